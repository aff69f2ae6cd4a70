/*
 * Draws a barrel-shaped figure on a 30 by 34 canvas: the feet first, each raised by its own value
 * from the gait, then a body layer that sinks as one piece, then the outline. Every facing but
 * 'up' shows the same face.
 */
import { box, Canvas, ellipse, lathe, pair, rope } from '#art/kit';
import { stuff } from '../materials';
import { gait, type Person, type Pose } from './pose';

const { cherry, clay, iron, rust, white } = stuff;

/** A barrel with a moustache. He never speaks; the moustache does. */
export function torvash(pose: Pose): Canvas {
  const c = new Canvas(30, 34);
  const { left, right, sink } = gait(pose);
  c.part(rust, [ellipse(10, 31.6 - left, 3.4, 2), ellipse(20, 31.6 - right, 3.4, 2)], { depth: 1 });
  const body = c.blank();
  body.part(clay, lathe(15, '4,8 8,9.6 16,11 24,9.8 30,8.4'), { depth: 3 });
  // Dark joints between the staves, from row 5 down. They come before the hoops, so that the iron
  // runs across them unbroken.
  for (const x of [8, 12, 18, 22]) body.weave('clay', 'bark', (px, y) => px === x && y > 4);
  body.part(iron, [box(5, 8, 20, 2), box(4.6, 24, 21, 2)], { depth: 2, drop: 0 });
  body.part(clay, pair(15, rope('5.6,17,1.8 2.6,21,1.6 4,24,2')), { depth: 1 });
  if (pose.facing === 'up') body.rows(10, 18, ['u.......u', '.uuuuuuu.', '..u...u..']);
  else {
    // One pixel of lift for the middle and tips of the moustache, while its root stays at 17.
    const open = pose.talks ? 1 : 0;
    body.rows(9, 11, ['bbbb....bbbb', '.wo......ow.', '.oo......oo.']);
    body.part(rust, pair(15, rope(`14,17,1.8 9,${18 - open},2.2 5,${15.6 - open},1`)), {
      depth: 1,
    });
    body.rows(13, 14, ['.cc.', 'cccC', '.CC.']);
    body.part(white, box(10, 21, 10, 8), { depth: 1, line: 'bark' });
    body.rows(14, 22, ['ff', '..', 'ff']);
  }
  body.part(cherry, box(11, 1, 8, 3), { depth: 1 });
  c.put(body, 0, sink);
  return c.outline('ink');
}

export const person: Person = { figure: torvash };
