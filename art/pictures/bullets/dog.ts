/*
 * Draws one small dog in many poses and turns these into still and moving bullets. The table at
 * the end picks a pose, a helper wraps it in bullet or flying, and dogOf paints it from back to
 * front: tail, feet, body, hair, head. Measures start from the middle x and the floor line foot,
 * so a pose can change the height without shifting the feet.
 */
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

/** The small dog as a bullet: white, with brown ears and so much hair that it sweeps the floor. It faces left. */
function dogOf(
  c: Canvas,
  x: number,
  foot: number,
  { half = 14, rows = 17, eyes = 'open', barks = false, tail = 0, step = 0 }: Pose = {},
): void {
  const coat = ['mist', 'white', 'white'] as const;
  // With the defaults at 17, 28 the top is at 11 and the back at 31. Tail and head hang from these
  // two, so they follow any change of half or rows.
  const top = foot - rows;
  const back = x + half;
  c.part(
    coat,
    rope([
      [back - 5, top + 6, 2.5],
      [back - 1, top + 1, 2.5],
      [back - 1 + tail, top - 4, 2],
    ]),
    { depth: 1, line: false },
  );
  // A foot at each corner: those on the far side are in the shade.
  for (const [index, way] of [-half + 5, -half + 10, half - 9, half - 4].entries()) {
    // A step of 1 lifts the two near feet, -1 the two far ones, and 0 leaves all four down.
    const lift = step && (index % 2 ? 1 : -1) === step ? 2 : 0;
    c.fill(box(x + way - 1, foot - 5 - lift, 4, 5), index % 2 ? 'white' : 'mist');
  }
  // The underside stays at foot - 2.5 whatever rows is; only the back rises or sinks. That is what
  // makes the sleeper breathe.
  c.part(coat, ellipse(x + 3, foot - 3 - (rows - 5) / 2, half - 4, (rows - 4) / 2), { depth: 2, line: false });
  // The hair hangs down in tufts.
  for (let i = 6 - half; i < half - 2; i++)
    c.fill(box(x + i, foot - 7, 1, [5, 5, 4, 2][(i + 60) % 4]), i % 4 ? 'white' : 'mist');

  const [face, y] = [x - half + 8, top + 4];
  c.part(coat, ellipse(face, y, 7, 6.5), { depth: 1, line: 'fog' });
  const droop = eyes === 'open' ? 0 : 2;
  for (const side of [-7, 6])
    c.part(['bark', 'clay', 'sand'], ellipse(face + side, y - 1 + droop, 2.5, 5), { depth: 1, line: 'fog' });
  for (const side of [-4, 2]) {
    if (eyes === 'shut') c.fill(box(face + side - 1, y, 3, 1), 'ink');
    else c.fill(box(face + side, y - 2, 2, 3), 'ink');
    if (eyes === 'sad') c.fill(box(face + side + (side < 0 ? -1 : 1), y - 4, 2, 1), 'ink');
  }
  if (eyes === 'sad') c.fill(box(face - 4, y + 2, 2, 3), 'sky');
  c.fill(box(face - 2, y + 1, 3, 2), 'ink');
  // Barking is tested first, so a sad dog can bark too and keeps its brows and tear. The smile
  // needs open eyes.
  if (barks) c.fill(box(face - 3, y + 3, 5, 5), 'ink').fill(box(face - 2, y + 5, 3, 3), 'coral');
  else if (eyes === 'open')
    c.fill([box(face - 3, y + 4, 5, 1), box(face - 4, y + 3, 1, 1), box(face + 2, y + 3, 1, 1)], 'ink').fill(
      box(face - 1, y + 5, 2, 2),
      'coral',
    );
  else c.fill(box(face - 2, y + 4, 3, 1), 'ink');
}

const size = [36, 30] as const;
const standing = (pose: Pose) => bullet(size, c => dogOf(c, 17, 28, pose));
const jumping = (pose: Pose) =>
  bullet(size, c => {
    // The spread comes first, so the jump decides tail and step. Foot 24 puts the dog four pixels
    // above where it stands.
    dogOf(c, 17, 24, { ...pose, tail: 2, step: 1 });
    c.fill([box(8, 22, 2, 4), box(24, 21, 2, 4)], 'white');
  });
const moves = (pose: (frame: number) => Pose) => flying(size, 2, 4, (c, frame) => dogOf(c, 17, 28, pose(frame)));
const walking = (pose: Pose) => moves(frame => ({ ...pose, step: frame ? 1 : -1, tail: frame }));

const lying = (eyes: 'shut' | 'open', sleeps: boolean) =>
  flying([40, 28], 2, sleeps ? 15 : 3, (c, frame) => {
    // Asleep, rows goes from 12 to 13 and back; awake, the dog barks on frame 0 and wags on frame
    // 1 instead.
    const breath = sleeps && frame ? 1 : 0;
    dogOf(c, 18, 26, {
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
