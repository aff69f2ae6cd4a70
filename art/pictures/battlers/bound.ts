import { Canvas, lathe, pixel, type Ramp, rope } from '#art/kit';
import { stuff } from '../materials';
import type { Head } from '../portraits/heads';
import { type Expression, moodOf } from '../portraits/moods';
import { type Draw, frames, once } from './stage';

const { jade } = stuff;
const width = 45;

/** A friend in the flower's vines. Two run up the sides, so that nobody is wider than the room between two neighbours. */
interface Captive {
  head?: Head;
  coat: Ramp;
  height: number;
  /** Still, struggling, at the end of their strength. */
  faces: readonly Expression[];
}

function bound({ head, coat, height, faces }: Captive, frame: number): Canvas {
  const c = new Canvas(width, height);
  const top = head ? 36 : 4;
  const pull = frame % 2;
  c.part(
    coat,
    lathe(22.5, `${top},8 ${top + 8},14 ${top + (height - top) * 0.5},17 ${height - 8},13 ${height - 1},7`),
    { depth: 5 },
  );
  for (let y = top + 12 + pull; y < height - 6; y += 13) {
    c.part(jade, rope(`4,${y + 5},2 16,${y + 1},2.3 30,${y + 5},2.3 41,${y - 1},2`), { depth: 1 });
    c.rows(14 + (y % 3) * 5, y - 2, ['.L', 'LL']);
  }
  // Hair and ears end where the outer vines stand.
  if (head) c.put(head(moodOf(faces[frame]!), false).crop(13, 0, 39, 66), 3, 2);
  c.part(
    jade,
    [
      rope(`5,3,1.6 3,${height / 3},1.6 4.4,${height * 0.7},1.8 8,${height - 2},1.6`),
      rope(`40,3,1.6 42,${height / 3},1.6 40.6,${height * 0.7},1.8 37,${height - 2},1.6`),
    ],
    { depth: 1 },
  );
  return c.outline('bone');
}

/** The same figure as the current draws it: a white line that jumps from side to side. */
function shocked(figure: Canvas): Canvas {
  const c = figure.blank();
  for (let y = 0; y < figure.height; y++) {
    const jump = [0, 1, 2, 1, 0, -1, -2, -1][y % 8]!;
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
