import { box, type Canvas, ellipse, rope } from '#art/kit';
import type { Pictures } from '../forms';
import { bullet, flying } from './forms';

interface Pose {
  /** Half its width. */
  half?: number;
  rows?: number;
  eyes?: 'open' | 'shut' | 'sad';
  barks?: boolean;
  /** Which way the handle wags, and which feet are lifted. */
  tail?: number;
  step?: number;
}

/** The small dog as a bullet: a brush in white bristles, facing left, on the given foot line. */
function brush(
  c: Canvas,
  x: number,
  foot: number,
  { half = 14, rows = 17, eyes = 'open', barks = false, tail = 0, step = 0 }: Pose = {},
): void {
  const top = foot - rows;
  c.part(
    ['clay', 'sand', 'cream'],
    rope([
      [x + half - 5, top - 1, 2],
      [x + half - 1 + tail, top - 6, 2],
    ]),
    { depth: 1, line: false },
  );
  for (let i = -half; i < half; i++) {
    const tuft = (i + 60) % 5;
    const foremost = i < 0 ? step : -step;
    const length = rows - [0, 0, 1, 3, 1][tuft] - (foremost > 0 ? 2 : 0) - (i === -half || i === half - 1 ? 3 : 0);
    c.fill(box(x + i, top, 1, length), tuft === 3 ? 'mist' : i > half - 4 ? 'mist' : 'white');
  }
  c.part(['clay', 'sand', 'cream'], box(x - half + 1, top - 3, half * 2 - 2, 5), { depth: 1, line: false });
  const face = x - Math.round(half * 0.4);
  const y = top + 5;
  for (const side of [-5, 3]) {
    if (eyes === 'shut') c.fill(box(face + side - 1, y + 1, 4, 1), 'ink');
    else c.fill(box(face + side, y, 2, 3), 'ink');
    if (eyes === 'sad') c.fill(box(face + side - (side < 0 ? 1 : -1), y - 2, 2, 1), 'ink');
  }
  if (eyes === 'sad') c.fill(box(face - 5, y + 4, 2, 3), 'sky');
  c.fill(box(face - 1, y + 2, 3, 2), 'ink');
  if (barks) c.fill(box(face - 3, y + 5, 6, 5), 'ink').fill(box(face - 2, y + 7, 4, 3), 'coral');
  else c.fill(box(face - 2, y + 5, 4, 1), 'ink');
}

const size = [36, 30] as const;
const standing = (pose: Pose) => bullet(size, c => brush(c, 17, 28, pose));
const jumping = (pose: Pose) =>
  bullet(size, c => {
    brush(c, 17, 24, { ...pose, tail: 2, step: 1 });
    c.fill([box(8, 22, 2, 4), box(24, 21, 2, 4)], 'white');
  });
const moves = (pose: (frame: number) => Pose) => flying(size, 2, 4, (c, frame) => brush(c, 17, 28, pose(frame)));
const walking = (pose: Pose) => moves(frame => ({ ...pose, step: frame ? 1 : -1, tail: frame }));

const lying = (eyes: 'shut' | 'open', sleeps: boolean) =>
  flying([40, 28], 2, sleeps ? 15 : 3, (c, frame) => {
    const breath = sleeps && frame ? 1 : 0;
    brush(c, 18, 26, {
      half: 16,
      rows: (sleeps ? 12 : 16) + breath,
      eyes,
      barks: !sleeps && frame === 0,
      tail: sleeps ? 3 : frame * 2,
    });
    if (!sleeps) return;
    c.fill([ellipse(31, 24, 4, 2), ellipse(5, 24, 3, 2)], 'white');
  });

export const dog: Pictures = {
  ibbPomwag: moves(frame => ({ tail: frame ? 3 : -2 })),
  ibbPomwalk: walking({}),
  ibbPomwalkSad: walking({ eyes: 'sad' }),
  ibbPombark: standing({ barks: true, tail: 2 }),
  ibbPombarkSad: standing({ barks: true, eyes: 'sad', tail: -2 }),
  ibbPomjump: jumping({}),
  ibbPomjumpSad: jumping({ eyes: 'sad' }),
  ibbPomSad: standing({ eyes: 'sad', tail: -3, rows: 15 }),
  ibbPomsleep: lying('shut', true),
  ibbPomwake: lying('open', false),
};
