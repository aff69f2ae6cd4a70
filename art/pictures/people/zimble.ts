/*
 * Draws a flower with a face in its middle and builds the still and moving scenes from it. One
 * function makes each frame from two choices, how far the petals are open and which face they
 * surround; it stacks stem, petals and face in that order, so that the face hides the petals'
 * roots.
 */
import { animation, Canvas, ellipse, rope, still } from '#art/kit';
import { stuff } from '../materials';
import type { Person } from './pose';

const { magenta, cream } = stuff;

const faces = {
  /** So small that it suits whatever the portrait shows. */
  plain: ['..........', '..........', '.oo....oo.', '.oo....oo.', 'u........u', '....oo....'],
  sad: ['..........', '..........', '..........', '.oo....oo.', 't........t', 't..oooo..t', '..o....o..'],
  back: ['...P..P...', '..P.PP.P..', '....PP....', '...P..P...'],
} as const;

/** Seven petals that open and close like a hand. */
function zimble(open: number, face: keyof typeof faces = 'plain'): Canvas {
  const c = new Canvas(40, 42);
  const [x, y] = [20, 19];
  c.part(['petrol', 'teal', 'teal'], rope('20,25,1.6 22,30,1.7 19,36,1.9 20,41,2.4'), { depth: 1 });
  // The stripes are woven before the next rope is drawn, which shares petrol and teal with the
  // stem and stays plain.
  c.weave('teal', 'mint', (_, row) => row % 4 < 2);
  c.weave('petrol', 'jade', (_, row) => row % 4 < 2);
  c.part(['petrol', 'teal', 'mint'], rope('21,35,1 27,34.5,1 30.5,31,.9 29,28,.8 26.6,29,.7 27.4,31,.6'), {
    depth: 0,
    raw: true,
  });
  // From the outermost pair inwards, so that the upright petal 3 comes last and lies over its
  // neighbors.
  for (const petal of [0, 6, 1, 5, 2, 4, 3]) {
    const root = Math.PI * (1.1 - (petal * 1.2) / 6);
    // At open 0 the tips lean towards the upright petal, petal 0 by 3 * 0.09 = 0.27 radians; at
    // open 2 the factor is -0.01 and the petals are almost straight.
    const tip = root + (petal - 3) * (0.09 - open * 0.05);
    const at = (reach: number, radius: number, angle: number) => [
      x + reach * Math.cos(angle),
      y - reach * Math.sin(angle),
      radius,
    ];
    c.part(magenta, rope([at(5, 1.7, root), at(10, 2, root), at(14, 1.9, tip), at(17, 1.3, tip)]), { depth: 1 });
    c.fill(rope([at(16, 1.2, tip), at(17.2, 1, tip)]), 'white');
  }
  if (face === 'back') c.part(magenta, ellipse(x, y + 1, 7, 6.4), { line: 'plum' }).rows(x - 5, y - 1, faces.back);
  else c.part(cream, ellipse(x, y + 1, 7.4, 6.8), { drop: 1, line: 'plum' }).rows(x - 5, y - 3, faces[face]);
  return c.outline('ink');
}

export const person: Person = {
  figure: () => zimble(0),
  scenes: {
    Main: () =>
      animation(
        [0, 1, 2, 1].map(open => zimble(open)),
        8,
      ),
    MainBack: () => still(zimble(0, 'back')),
    Sad: () => animation([zimble(0, 'sad'), zimble(1, 'sad')], 8),
  },
};
