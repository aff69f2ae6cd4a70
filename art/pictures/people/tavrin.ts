/*
 * Draws one figure on a 38 by 33 canvas from a pose. The soles go down first, then a separate
 * upper layer with clothes, ears, hair and face, moved down by the sink of the gait, and an ink
 * outline closes the picture. Only a facing of 'left' gets the profile; every other value ends in
 * the front view, which becomes the back view for 'up'. Parts paint over one another, so the order
 * of the calls decides what stays visible.
 */
import type { Ramp } from '#art/kit';
import { blob, Canvas, ellipse, pair, rope } from '#art/kit';
import { stuff } from '../materials';
import { gait, type Pose, soles } from './pose';

const { salmon: fur } = stuff;

// Only colors whose red is 0 or 255: his true form is found by leaving out all others.
const mane: Ramp = ['petrol', 'teal', 'teal'];
const wool: Ramp = ['honey', 'cream', 'white'];
const horn: Ramp = ['honey', 'cream', 'white'];
const tassel = ['y', 'y', 't', 'y', 'y'];

function poncho(c: Canvas, aside: boolean) {
  c.part(
    wool,
    blob(
      aside
        ? '16,19 22,19 26,23.5 27.6,28 19,29.6 10,28 12,23.5'
        : '15,19 23,19 27.5,23.5 29.5,28 19,29.6 8.5,28 10.5,23.5',
    ),
    { drop: 1 },
  );
  // A diagonal stripe four pixels wide, running down to the right: at y 24 it covers x 16 to 19,
  // at y 25 x 17 to 20.
  const band = (x: number, y: number) => x - y >= -8 && x - y <= -5;
  c.weave('cream', 'petrol', band);
  c.weave('white', 'petrol', band);
  // The third shade of the wool gets a color of its own, so the shading still shows inside the
  // stripe.
  c.weave('honey', 'abyss', band);
}

function cardigan(c: Canvas, aside: boolean) {
  c.part(mane, blob(aside ? '16,19 22,19 24,24 24,29 14,29 14,24' : '15,19 23,19 26,24 25.5,29.4 12.5,29.4 12,24'), {
    drop: 1,
  });
}

function front(c: Canvas, { facing, talks, traits }: Pose) {
  const back = facing === 'up';
  const shut = traits.has('Shut');
  // Closed eyes bring the sad ears and mouth with them here; side() keeps the two traits apart.
  const sad = traits.has('Sad') || shut;
  (traits.has('Home') ? cardigan : poncho)(c, false);
  const hangs = traits.has('Crying');
  // The ear and its tassel share the tip: calm at 13 hangs the tassel from row 15, sad at 17 from
  // row 19, crying at 21 from row 23.
  const [out, tip] = hangs ? [5, 21] : [2, sad ? 17 : 13];
  const ear = hangs ? rope('13,12,2 8,14,2.6 6.4,21,1.6') : rope(`13,13,2 7.5,${sad ? 13.4 : 11.4},2.6 3.4,${tip},1.3`);
  c.part(fur, pair(19, ear), { depth: 1 });
  c.rows(out, tip + 2, tassel);
  // The canvas has columns 0 to 37, so 37 - out mirrors out: 2 becomes 35.
  c.rows(37 - out, tip + 2, tassel);
  c.part(mane, blob('10,17 9.6,10 28.4,10 28,17 26,22 22.6,20.6 19,23 15.4,20.6 12,22'), { depth: 1 });
  if (!back) c.part(fur, ellipse(19, 13.6, 8, 6.8), { depth: 1, drop: 1, line: 'petrol' });
  c.part(horn, pair(19, rope('14.5,6,1.3 13.5,2.4,1.1')), { depth: 1, line: 'petrol' });
  if (back) {
    c.part(mane, blob('10.2,14 12,7 15,4.8 19,3.6 23,4.8 26,7 27.8,14 27,20 23,21.6 19,24 15,21.6 11,20'), {
      depth: 2,
    });
    c.rows(13, 9, ['t....t....t', '.t...t...t.', '.t...t...t.']);
  } else
    c.part(
      mane,
      blob('10.4,11.6 12,7 15,4.8 19,3.6 23,4.8 26,7 27.6,11.6 25,8.8 22.6,8 20.4,9.4 18.4,7.6 15.4,9 12.6,9'),
      { depth: 1 },
    );
  c.rows(14, 4, ['..www.', 'ww....', 'w.....']);
  // The rows below are eyes, nose and mouth, which must not land on the back of the head.
  if (back) return;
  c.rows(13, 10, [
    shut ? '............' : sad ? '..oo....oo..' : '.oo......oo.',
    shut ? 'o..o....o..o' : '.oo......oo.',
    shut ? '.oo......oo.' : '.oo......oo.',
    '....kttk....',
    sad ? '...kkttkk...' : 'u..kkttkk..u',
    talks ? '...kAccAk...' : sad ? '....kAAk....' : 'u..kAkkAk..u',
    talks ? '....kAAk....' : sad ? '...kAkkAk...' : '....kAAk....',
  ]);
}

function side(c: Canvas, { talks, traits }: Pose) {
  const sad = traits.has('Sad');
  (traits.has('Home') ? cardigan : poncho)(c, true);
  c.part(mane, blob('12,16 12,9 18,4.4 25,6 28,12 27.4,19 24,21 21,23 18,21'), { depth: 1 });
  c.part(fur, [ellipse(16.6, 13.8, 7, 6.6), ellipse(10.6, 16, 3, 2.6)], { depth: 1, drop: 1, line: 'petrol' });
  c.part(horn, rope('15.6,6,1.3 14,2.4,1.1'), { depth: 1, line: 'petrol' });
  c.part(mane, blob('11.6,11 13,6.6 17,4 22,4 26,7 27.6,12 26,18 22.4,17 21,12.4 18.6,9 15.4,10 13.6,8.6'), {
    depth: 1,
  });
  const tip = sad ? 18.5 : 15;
  c.part(fur, rope(`21,11.6,2 24.6,12.6,2.6 27.6,${tip},1.4`), { depth: 1, line: 'petrol' });
  c.rows(27, tip + 2, tassel);
  const eye = traits.has('Shut') ? ['......', '...o..o', 'tt..oo'] : [sad ? '....oo' : '....wo', '....oo', 'tt..oo'];
  c.rows(8, 11, [...eye, 'ttk...', 'kkk..u', talks ? '.kAc..' : '.kAA..']);
}

export function tavrin(pose: Pose): Canvas {
  const c = new Canvas(38, 33);
  c.part(fur, soles(pose, { aside: [17, 20], ahead: [15.5, 22.5], y: 30.6, rx: 2.8, ry: 2 }), { depth: 1 });
  // A layer of its own, so that the body can sink without taking the soles along.
  const upper = c.blank();
  (pose.facing === 'left' ? side : front)(upper, pose);
  c.put(upper, 0, gait(pose).sink);
  return c.outline('ink');
}
