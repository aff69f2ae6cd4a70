/*
 * Draws a mouth in one of two ways, depending on its half width. Up to 5 it stamps a fixed pixel
 * picture, chosen by shape and by whether the speaker talks; above 5 it works the shape out from
 * ellipses, ropes and boxes, so that it scales. drawMouth makes the choice and passes place and
 * colors on. Among the worked-out shapes, bowl gives the hanging half ellipse, laugh the open
 * mouth, and wider the extra opening in speech.
 */
import { box, type Canvas, type Color, ellipse, rope, where } from '#art/kit';
import { stamp, type Tints } from './features';
import type { Mouth } from './moods';

/** Shut and open: the second is shown while the speaker talks. */
const smallMouths: Readonly<Record<Mouth, readonly [readonly string[], readonly string[]]>> = {
  line: [['oooooooo'], ['.oooooo.', 'ommmmmmo', '.orrrro.', '..oooo..']],
  smile: [
    ['o........o', 'oo......oo', '.oooooooo.'],
    ['o........o', 'oooooooooo', '.ommmmmmo.', '..orrrro..', '...oooo...'],
  ],
  open: [
    ['oooooooooo', 'owwwwwwwwo', '.ommmmmmo.', '..orrrro..', '...oooo...'],
    ['oooooooooo', 'owwwwwwwwo', 'ommmmmmmmo', '.omrrrrmo.', '.orrrrrro.', '..oooooo..'],
  ],
  grin: [
    ['o..........o', 'oowwowwowwoo', '.owwowwowwo.', '..oooooooo..'],
    ['o..........o', 'oowwowwowwoo', '.ommmmmmmmo.', '.owwowwowwo.', '..oooooooo..'],
  ],
  smirk: [
    ['........oo', '.....oooo.', 'oooooo....'],
    ['........oo', '..oooooomo', '.ommrrrmo.', '..oooooo..'],
  ],
  frown: [
    ['..oooooo..', '.oo....oo.', 'oo......oo'],
    ['..oooooo..', '.oommmmoo.', 'oommrrmmoo', '.oooooooo.'],
  ],
  wave: [
    ['.oo...oo..', 'oooo.oooo.', '...ooo..oo'],
    ['.ooo..ooo.', 'ommmoommmo', 'omrrrrrrmo', '.ooo..ooo.'],
  ],
  teeth: [
    ['.oooooooooo.', 'owwowwwwowwo', 'oooooooooooo', 'owwowwwwowwo', '.oooooooooo.'],
    ['.oooooooooo.', 'owwowwwwowwo', 'ommmmmmmmmmo', 'owwowwwwowwo', '.oooooooooo.'],
  ],
  grit: [
    ['...oooooo...', '.oowwowwooo.', 'owwowwowwowo', 'owoooooooowo', 'oo........oo'],
    ['...oooooo...', '.oowwowwooo.', 'owwowwowwowo', 'ommmmmmmmmmo', 'owwoooooowwo', 'oo........oo'],
  ],
  o: [
    ['..oooo..', '.ommmmo.', '.ommmmo.', '.orrrro.', '..oooo..'],
    ['..oooo..', '.ommmmo.', 'ommmmmmo', 'ommmmmmo', '.orrrro.', '..oooo..'],
  ],
  sigh: [
    ['oooooo', '.ommo.', '..oo..'],
    ['oooooo', 'ommmmo', '.ommo.', '..oo..'],
  ],
};

/** Where a mouth is, and half of its width. */
interface Lips {
  x: number;
  /**
   * The line that shapes are built around, not their top: an open mouth begins above it, and a
   * frown's corners drop below it.
   */
  y: number;
  half: number;
  talks: boolean;
  tints: Tints;
}

/** Half an ellipse that hangs from a line. */
const bowl = (c: Canvas, { half, x }: Lips, top: number, deep: number, shrink: number, color: Color): Canvas =>
  c.fill(
    where((px, py) => {
      // Runs from -1 to 1 across the bowl. With half 11 and shrink 1, a point 6 to the side gives
      // 0.6, and the bowl there has 0.8 of its full depth. half has to be greater than shrink.
      const out = (px - x) / (half - shrink);
      return Math.abs(out) <= 1 && py >= top && py <= top + deep * Math.sqrt(1 - out * out);
    }),
    color,
  );

/** How much farther it opens to talk. */
const wider = ({ talks }: Lips): number => (talks ? 1.5 : 0);

/** Opens as deep as that for something to be seen in it. Tells where it begins, and how deep it is. */
function laugh(c: Canvas, lips: Lips, depth: number, inside: Color): [top: number, deep: number] {
  const deep = depth + wider(lips);
  // Four tenths of the depth go above the line. A smile with half 11 is 5.34 deep, or 6.84 in
  // speech, so its top rises from 2.14 to 2.74 above y.
  const top = lips.y - deep * 0.4;
  bowl(c, lips, top, deep * 1.3 + 0.6, 0, lips.tints.line);
  // Starting 1 lower and 1 narrower on each side leaves the first bowl visible as a lip, about 0.6
  // thick at the bottom.
  bowl(c, lips, top + 1, deep * 1.3 - 1, 1, inside);
  return [top, deep];
}

/** Wide mouths are worked out; small ones would turn to mush. */
const wideMouths: Readonly<Record<Mouth, (c: Canvas, lips: Lips) => void>> = {
  line(c, lips) {
    const { half, talks, tints, x, y } = lips;
    // The tongue's radius of half - 5 stays positive because drawMouth sends nothing of 5 or less
    // here.
    if (talks) bowl(c, lips, y - 1, 4.4, 2, tints.line).fill(ellipse(x, y + 1, half - 5, 1), tints.tongue);
    else
      c.fill(
        rope(`${x - half},${y - 1.2},.6 ${x - half + 2.4},${y},.7 ${x + half - 2.4},${y},.7 ${x + half},${y - 1.2},.6`),
        tints.line,
      );
  },
  smile(c, lips) {
    laugh(c, lips, 1.6 + lips.half * 0.34, lips.tints.tongue);
  },
  open(c, lips) {
    const [top] = laugh(c, lips, 3 + lips.half * 0.5, lips.tints.tongue);
    bowl(c, lips, top + 1, 1.6, 1, lips.tints.teeth);
  },
  grin(c, lips) {
    const { half, tints, x } = lips;
    const [top, deep] = laugh(c, lips, 3 + half * 0.5, tints.teeth);
    // With x 33 and half 11 the gaps fall at 25, 28, 31, 34, 37 and 40; 43 is no longer below the
    // limit.
    for (let tooth = x - half + 3; tooth < x + half - 1; tooth += 3)
      c.fill(box(Math.round(tooth), top, 1, deep), tints.line);
  },
  smirk(c, lips) {
    const { half, tints, x, y } = lips;
    c.fill(
      rope(`${x - half * 0.8},${y + 1},.7 ${x},${y + 0.8},.7 ${x + half * 0.7},${y - 1.4 - wider(lips)},.8`),
      tints.line,
    );
  },
  frown(c, { half, talks, tints, x, y }) {
    const drop = y + 1.6 + half * 0.15;
    if (talks) c.fill(ellipse(x, y + 2, half * 0.6, 2), tints.deep);
    const [left, right] = [`${x - half},${drop},.7 ${x - half / 2},${y + 0.2},.7`, `${x + half / 2},${y + 0.2},.7`];
    c.fill(rope(`${left} ${x},${y - 0.4},.7 ${right} ${x + half},${drop},.7`), tints.line);
  },
  wave(c, lips) {
    const { half, tints, x, y } = lips;
    // Points alternate below and above the line, starting low and ending high; speech lifts the
    // whole wave by 0.5.
    const bend = (part: number, index: number) =>
      `${x + half * part},${y + (index % 2 ? -1.2 : 1.2) - wider(lips) / 3},.8`;
    c.fill(rope([-1, -0.6, -0.2, 0.2, 0.6, 1].map(bend).join(' ')), tints.line);
  },
  teeth(c, lips) {
    const { half, tints, x, y } = lips;
    const wide = Math.round(half) + 1;
    c.fill(box(x - wide, y - 2, 2 * wide, 5 + wider(lips)), tints.line);
    for (let tooth = 1 - wide; tooth < wide - 1; tooth++)
      if ((tooth + wide) % 3) c.set(x + tooth, y - 1, tints.teeth).set(x + tooth, y + 1 + wider(lips), tints.teeth);
  },
  grit(c, lips) {
    const { half, tints, x, y } = lips;
    // A band along a parabola that lies 3 lower at the corners than in the middle. A greater inset
    // makes it thinner and narrower, so the second fill leaves a border of the first.
    const arch = (inset: number) =>
      where(
        (px, py) =>
          Math.abs(px - x) < half + 1 - inset &&
          Math.abs(py - y - ((px - x) / half) ** 2 * 3) < 3 + wider(lips) / 2 - inset,
      );
    c.fill(arch(0), tints.line).fill(arch(1), tints.teeth);
    for (let tooth = -half + 2; tooth < half; tooth += 3) c.fill(box(Math.round(x + tooth), y - 2, 1, 7), tints.line);
  },
  o(c, lips) {
    const { half, tints, x, y } = lips;
    const r = 2.6 + half * 0.22 + wider(lips) / 2;
    c.fill(ellipse(x, y + 1.6, r, r + 0.6), tints.line);
    c.fill(ellipse(x, y + 1.6, r - 1, r - 0.4), tints.deep);
    c.fill(ellipse(x, y + 1.6 + r * 0.55, r - 1.4, r * 0.35), tints.tongue);
  },
  // With half 11 this gives a radius of 3.41 instead of the 5.02 of a plain o; talks is carried
  // over, so it still opens in speech.
  sigh: (c, lips) => wideMouths.o(c, { ...lips, half: lips.half / 3 }),
};

export function drawMouth(c: Canvas, mouth: Mouth, lips: Lips): void {
  const { half, talks, tints, x, y } = lips;
  if (half > 5) {
    wideMouths[mouth](c, lips);
    return;
  }
  const rows = smallMouths[mouth][talks ? 1 : 0];
  const key = { o: tints.line, w: tints.teeth, m: tints.deep, r: tints.tongue };
  // Pictures of three rows or fewer start on y, taller ones a row higher: with y 47 a smile covers
  // rows 47 to 49 shut and 46 to 50 open. Both pictures of a shape are equally wide, so the mouth
  // does not jump sideways in speech.
  stamp(c, x - rows[0].length / 2, Math.round(y) - (rows.length > 3 ? 1 : 0), rows, key);
}
