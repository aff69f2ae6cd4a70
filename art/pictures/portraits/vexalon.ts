/*
 * Paints one fixed portrait of an armored figure, with no mood or speech to choose. A single
 * expression goes through moodOf to the shared face, which leaves out the mouth. Antennae and
 * collar come first, then the pale head, the bone helmet and the gem, and at the end a guard over
 * the place of the mouth.
 */
import { box, Canvas, ellipse, lathe, pair, polygon, rope } from '#art/kit';
import { stuff } from '../materials';
import { face } from './face';
import { size } from './heads';
import { moodOf } from './moods';

const { bone, gold, rose, white } = stuff;

/** The armored host: porcelain behind bone plates, antenna rods for hair. */
export const neo = (): Canvas => {
  const c = new Canvas(size, size);
  // The rods all start at 33,34, which the head covers later; the first ends at 4,24 under a gold
  // ball.
  for (const side of [-1, 1])
    for (const [out, y] of [
      [29, 24],
      [25, 12],
      [13, 5],
    ] as const)
      c.fill(rope(`33,34,1.2 ${33 + side * out},${y},1`), 'fog').part(gold, ellipse(33 + side * out, y, 2.6), {
        depth: 1,
      });
  c.part(bone, pair(33, polygon('44,64 62,46 60,65')), { depth: 3 });
  c.part(rose, ellipse(33, 57, 27, 7), { depth: 2 }).part(white, ellipse(33, 55, 25, 5.6), { depth: 2, line: 'rose' });
  // Twelve pleats fan out: the top of each has 0.6 of the distance of its foot, so the last runs
  // from 46.2 to 55.
  for (let pleat = -22; pleat <= 22; pleat += 4) c.fill(rope(`${33 + pleat * 0.6},52,.7 ${33 + pleat},59,.8`), 'mist');
  c.part(white, lathe(33, '13,8 17,15 25,20 34,21 43,19 50,14 56,6'), { depth: 4, drop: 3, line: 'fog' });
  c.part(bone, [lathe(33, '9,7 13,15 20,20 24,21'), box(10, 22, 6, 20), box(50, 22, 6, 20)], {
    depth: 3,
    line: 'iron',
  });
  c.part(gold, polygon('33,5 39,14 33,23 27,14'), { depth: 2 });
  face(
    c,
    {
      y: 33,
      gap: 7,
      rx: 6,
      ry: 5,
      skin: 'orchid',
      ball: 'white',
      iris: 'aqua',
      brows: { color: 'violet', thick: 1, rise: 1 },
      mouth: false,
    },
    moodOf(['angry', { lids: [0.4, 0.36], blush: true }]),
  );
  // The outline comes after the guard and the rest, so that it encloses the rods too.
  return c
    .rows(25, 44, ['..CCCC..CCCC...', '.CCCCCCCCCCCCC.', 'CCCooooooooooCC', '..cccccccccccc.', '....cccccccc...'])
    .outline('bone');
};
