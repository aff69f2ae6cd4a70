import { Canvas, lathe, pair, pixel, type Ramp, rope } from '#art/kit';
import { stuff } from '../materials';
import type { Head } from '../portraits/heads';
import { type Expression, moodOf } from '../portraits/moods';
import { type Draw, frames, once } from './stage';

const { jade } = stuff;
const width = 45;

/** A friend in the flower's vines. Two run up the sides, so that nobody is wider than the room between two neighbors. */
interface Captive {
  head?: Head;
  coat: Ramp;
  height: number;
  /** Still, struggling, at the end of their strength. */
  faces: readonly Expression[];
}

/** A vine that climbs at one side and winds as it goes; its end curls round what it can find. */
const climbing = (side: -1 | 1, height: number) => {
  const at = (inward: number) => (side < 0 ? inward : width - inward);
  return rope([
    [at(8), height - 2, 1.8],
    ...[0.84, 0.68, 0.52, 0.36, 0.22].map((part, turn) => [
      at((turn + (side > 0 ? 1 : 0)) % 2 ? 6 : 3.4),
      height * part,
      1.9,
    ]),
    [at(3.2), 9, 1.5],
    [at(4.6), 4, 1.2],
    [at(8.4), 3.4, 1],
    [at(9), 7, 0.9],
    [at(6.6), 7.6, 0.8],
  ]);
};

function bound({ head, coat, height, faces }: Captive, frame: number): Canvas {
  const c = new Canvas(width, height);
  const top = head ? 36 : 4;
  const pull = frame % 2;
  // The arms are pressed to the sides.
  c.part(
    coat,
    lathe(22.5, `${top},8 ${top + 7},13 ${top + (height - top) * 0.5},14 ${height - 8},12 ${height - 1},7`),
    {
      depth: 5,
    },
  );
  c.part(coat, pair(22.5, rope(`34,${top + 10},3.8 37,${top + 22},3.4 33,${top + 35},3`)), { depth: 2 });
  for (let y = top + 12 + pull, turn = 0; y < height - 5; y += 13, turn++) {
    const slant = turn % 2 ? -3 : 3;
    c.part(
      jade,
      rope(
        `4,${y - slant},1.9 13,${y + 3 - slant / 2},2.5 23,${y + 4},2.7 33,${y + 3 + slant / 2},2.5 41,${y + slant},1.9`,
      ),
      { depth: 1, line: 'pine' },
    );
    c.rows(
      turn % 2 ? 12 : 26,
      y - 2 - pull,
      turn % 2 ? ['LL..', 'lLL.', '.lLL', '..ll'] : ['..LL', '.LLl', 'LLl.', 'll..'],
      {
        line: 'pine',
      },
    );
  }
  // Hair and ears end where the outer vines stand.
  if (head) c.put(head(moodOf(faces[frame]), false).crop(13, 0, 39, 66), 3, 2);
  c.part(jade, [climbing(-1, height), climbing(1, height)], { depth: 1, line: 'pine' });
  return c.outline('bone');
}

/** The same figure as the current draws it: a white line that jumps from side to side. */
function shocked(figure: Canvas): Canvas {
  const c = figure.blank();
  for (let y = 0; y < figure.height; y++) {
    const jump = [0, 1, 2, 1, 0, -1, -2, -1][y % 8];
    for (let x = 0; x < figure.width; x++) {
      const value = figure.get(x, y);
      if (!value) continue;
      const edge = value === pixel('bone') || !figure.get(x - 1, y) || !figure.get(x + 1, y);
      if (edge) c.set(Math.max(0, Math.min(width - 1, x + jump)), y, y % 3 ? 'white' : 'ice');
    }
  }
  return c;
}

export const wrapped = (name: string, captive: Captive): Record<string, Draw> => ({
  [`ibc${name}Wrap`]: frames(captive.faces.length, frame => bound(captive, frame), 8),
  [`ibc${name}WrapShock`]: once(() => shocked(bound(captive, 0))),
});
