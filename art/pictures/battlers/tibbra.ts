import { box, Canvas, ellipse, lathe, pair, polygon, rope, where } from '#art/kit';
import { stuff } from '../materials';
import { face } from '../portraits/face';
import { moodOf } from '../portraits/moods';
import { frames, leaning, once, type Pictures } from './stage';

const { bark, cherry, clay, copper, cream, gold, plum, rose, rust, violet, white } = stuff;

// ---- Tibbra: a copper spider who bakes. Every joint hangs on the next.

/** A spider's leg is ringed, and dark at the tip. */
const banded = (part: Canvas) => part.weave('copper', 'bark', (x, y) => (x + y) % 9 < 3);

const spider = {
  legs: () => {
    const c = new Canvas(44, 20);
    for (const side of [-1, 1])
      c.part(white, rope(`${22 + side * 8},1,4.4 ${22 + side * 9},14,3.4`)).part(
        plum,
        ellipse(22 + side * 11, 16.6, 6, 3),
        { depth: 1 },
      );
    c.weave('white', 'magenta', (_, y) => y % 6 < 3 && y < 14);
    return c.outline('bone');
  },
  /** Behind the trousers stands a spider's round back, with rings like a loaf that was scored before baking. */
  pants: () => {
    const c = new Canvas(64, 28);
    c.part(copper, ellipse(32, 14.4, 29, 13.4), { depth: 5, drop: 3, rim: 2 });
    for (const ring of [20, 25])
      c.fill(
        where(
          (x, y) =>
            Math.abs(Math.hypot(x - 32, (y - 14.4) * 1.9) - ring) < 1 && Math.abs(x - 32) > 12 && c.get(x, y) !== 0,
        ),
        'bark',
      );
    return c
      .part(white, lathe(32, '9,10 15,14 27,13'), { depth: 4 })
      .weave('white', 'magenta', x => x > 17 && x < 47 && x % 6 < 3)
      .part(plum, box(21, 8, 22, 3), { depth: 1 })
      .outline('bone');
  },
  shirt: () =>
    new Canvas(40, 20)
      .part(plum, lathe(20, '2,8 6,14 14,12 19,12'), { depth: 4, drop: 1 })
      .part(cream, lathe(20, '9,7 14,8 19,9'), { depth: 1, line: 'violet' })
      .rows(15, 2, ['VV.....VV', 'VVVV.VVVV', '.VVVVVVV.', 'VVVV.VVVV'])
      .outline('bone'),
  /** The eyes are parts of their own; here is what they look out of, and the fangs above the collar. */
  head: (hurt = false) => {
    const c = new Canvas(56, 38)
      .part(clay, [ellipse(28, 12, 18.4, 11), pair(28, rope('40,5,1.8 49,3.4,1.4'))], { depth: 3 })
      .part(copper, [ellipse(28, 17.4, 15, 14.4), ellipse(28, 28, 8, 8)], { depth: 4, drop: 3 })
      // Down round the eyes, as pale as flour, or they would be lost in her face.
      .part(cream, pair(28, ellipse(34, 13, 8.4, 8.6)), { depth: 2, line: 'rust' })
      .fill(pair(28, ellipse(38.6, 23.6, 2.4, 1.4)), 'rose');
    // The smallest two of her eight eyes; the others blink by themselves. No mouth: two jaws, and on each a fang.
    c.fill(pair(28, ellipse(41, 19.6, 1.5)), 'ink');
    const apart = hurt ? 4.6 : 3;
    for (const side of [-1, 1]) {
      const x = 28 + side * apart;
      const fang = rope(`${x + side * 0.8},24,1.5 ${x + side * 0.6},26.4,1.2 ${x - side},28.6,.6`);
      c.part(white, fang, { depth: 0, raw: true, line: 'bark' });
      c.part(rust, ellipse(x, 22.4, 3, 2.2), { depth: 1, line: 'bark' });
    }
    return c.outline('bone');
  },
  /** A bun, rolled like a pastry and held by a pin. */
  hair: () =>
    new Canvas(20, 30)
      .part(clay, ellipse(9, 19.4, 7.6, 7.6), { depth: 2 })
      .fill(rope('9,14,.8 13.6,17,.8 12.6,23.4,.8 6.4,24,.8 4.8,18.6,.8 9,17.8,.8 9.6,20.4,.8'), 'cream')
      .part(gold, rope('4,12,.9 14,27,.9'), { depth: 0, raw: true, line: 'ink' })
      .part(rose, ellipse(4, 11.6, 2.2), { depth: 1 })
      .outline('bone'),
  arm1: (wave: number) =>
    new Canvas(36, 24)
      .part(copper, rope(`3.6,8,2.6 17,${5 - wave / 2},2.2 31,${19 + wave},1.2`), { depth: 1, detail: banded })
      .outline('bone'),
  upper: (width: number, height: number) =>
    new Canvas(width, height)
      .part(copper, rope(`3.4,4,2.4 ${width - 3},${height - 3},2.2`), { depth: 1, detail: banded })
      .outline('bone'),
  fore: () =>
    new Canvas(10, 13)
      .part(copper, rope('3,10,2.2 6.4,3,1.2'), { depth: 1 })
      .part(bark, ellipse(6.6, 3, 1.6), { depth: 1 })
      .outline('bone'),
  arm3: () =>
    new Canvas(20, 30)
      .part(copper, rope('3.4,27,2.2 14,19,2.2 10,3,1.1'), { depth: 1, detail: banded })
      .outline('bone'),
  teapot: () =>
    new Canvas(28, 22)
      .part(
        rose,
        where((x, y) => Math.abs(Math.hypot(x - 5.4, y - 12) - 3.4) < 1.1 && x < 7),
        { depth: 0 },
      )
      .part(rose, [ellipse(14, 13, 8, 7.2), rope('20,14,1.8 25,8,1.4')], { depth: 3 })
      .part(gold, ellipse(14, 4.6, 2.2, 2), { depth: 1 })
      .rows(10, 11, ['w.w.w.w', '.w.w.w.'])
      .outline('bone'),
};
/** Blinks once: lid down, lid up. */
const spiderEye = (size: number) => (frame: number) => {
  const c = new Canvas(size, size);
  const middle = size / 2;
  if (frame) return c.fill(rope(`1,${middle},.8 ${middle},${middle + 1},.9 ${size - 1},${middle},.8`), 'ink');
  c.fill(ellipse(middle, middle, middle), 'ink');
  return c.fill(box(Math.round(size * 0.25), Math.round(size * 0.2), size > 6 ? 2 : 1, size > 6 ? 2 : 1), 'white');
};
/** Put together as the game does it, her eyes squeezed shut. */
const struck = () => {
  const c = new Canvas(150, 116);
  /** Where a part's upper left corner lies, seen from the point between her feet. */
  const place = (part: Canvas, left: number, up: number) => c.put(part, Math.round(75 + left), 116 - up);
  const both = (part: Canvas, out: number, up: number) =>
    place(part, out, up).put(part.mirrored(), Math.round(75 - out - part.width), 116 - up);
  place(spider.legs(), -22, 20);
  both(spider.arm1(2), 9, 36);
  both(spider.upper(13, 15), 8, 44);
  both(spider.fore(), 21, 42);
  // Both pots have left her hands.
  both(spider.teapot().turned(), 34, 84);
  both(spider.upper(14, 16), 2, 59);
  both(spider.arm3(), 16, 73);
  place(spider.pants(), -32, 48);
  both(spider.hair(), 18, 107);
  place(spider.head(true), -28, 89);
  place(spider.shirt(), -20, 60);
  for (const [x, y] of [
    [31, 62],
    [27, 70],
    [117, 62],
    [122, 71],
  ] as const)
    c.part(copper, ellipse(x, y, 1.6, 2.6), { depth: 1 });
  c.rows(62, 36, [
    'ooo....................ooo',
    '..ooo................ooo..',
    '....ooo............ooo....',
    '..ooo................ooo..',
    'ooo....................ooo',
    'S.......................S.',
    'SS.....................SS.',
    'wS.....................wS.',
  ]);
  return c.rows(67, 31, [
    'o.o..........o.o',
    '.o............o.',
    'o.o...o.o....o.o',
    '.......o........',
    '......o.o.......',
  ]);
};
const smallSpider = (c: Canvas, x: number, floor: number, step: number) => {
  for (const side of [-1, 1])
    for (const leg of [0, 1, 2])
      c.fill(
        rope(
          `${x},${floor - 7},.8 ${x + side * (7 + leg * 1.5)},${floor - 11 + leg * 3},.8 ${x + side * (8 + leg * 1.6)},${floor - 1 - ((leg + step) % 2)},.8`,
        ),
        'clay',
      );
  c.part(copper, ellipse(x, floor - 8, 6, 5.4));
  return c.rows(Math.round(x) - 4, floor - 11, ['oo....oo', 'ow....ow', '..o..o..', '...oo...']);
};
/** A board on a post, folded and unfolded. What is served next is put on it, 34 pixels above its foot. */
const sign = (open: number) => {
  const c = new Canvas(60, 60).part(bark, rope('30,59,1.2 30,30,1.2'), { depth: 0 });
  if (!open) return c.part(cream, box(22, 20, 16, 12), { depth: 2 }).outline('bone');
  return c.part(violet, box(4, 14, 52, 24), { depth: 2 }).outline('bone');
};

export const tibbraPictures: Pictures = {
  ibcTibbraArm1: frames(4, frame => spider.arm1([0, 2, 0, -2][frame]!), 5),
  ibcTibbraArm2a: once(() => spider.upper(13, 15)),
  ibcTibbraArm2b: once(spider.fore),
  ibcTibbraArm3: once(spider.arm3),
  ibcTibbraShoulder: once(() => spider.upper(14, 16)),
  ibcTibbraLegs: once(spider.legs),
  ibcTibbraPants: once(spider.pants),
  ibcTibbraShirt: once(spider.shirt),
  ibcTibbraHead: once(() => spider.head()),
  ibcTibbraHair: once(spider.hair),
  ibcTibbraTeapot: once(spider.teapot),
  ibcTibbraEye1: frames(3, frame => spiderEye(9)(frame % 2), 2),
  ibcTibbraEye2: frames(3, frame => spiderEye(5)(frame % 2), 2),
  ibcTibbraEye3: frames(3, frame => spiderEye(5)(frame % 2), 2),
  ibcTibbraHurt: once(() => leaning(struck(), 10)),
  ibcTibbraDustrus: once(() =>
    new Canvas(26, 40)
      .part(violet, lathe(13, '1,.6 12,4 24,10 32,11 38,6'), { depth: 4, rim: 2 })
      .fill(ellipse(9, 28, 1.6, 3), 'white'),
  ),
  ibcTibbraCupcake: frames(
    2,
    frame => {
      const c = new Canvas(120, 120);
      c.part(copper, polygon('24,70 96,70 86,118 34,118'), { depth: 8 });
      c.weave('copper', 'rust', x => x % 8 < 3);
      c.part(rose, [ellipse(60, 56, 44, 18), ellipse(60, 40, 32, 15), ellipse(60, 25, 19, 12)], {
        depth: 9,
        drop: 4,
        rim: 2,
      });
      c.part(cherry, ellipse(60, 11, 8.4), { depth: 3 });
      for (const [x, y] of [
        [36, 52],
        [80, 44],
        [52, 36],
        [70, 28],
        [90, 58],
      ] as const)
        c.fill(rope(`${x},${y},1.2 ${x + 4},${y - 3},1.2`), 'honey');
      face(
        c,
        {
          x: 60,
          y: 62,
          gap: 14,
          rx: 8,
          ry: 8,
          skin: 'rose',
          ball: 'white',
          iris: 'ice',
          brows: { colour: 'wine', thick: 1.6 },
          mouth: { y: 84, half: 16 },
        },
        moodOf(frame ? ['evil', { mouth: 'grin' }] : 'laugh'),
      );
      return c.outline('bone');
    },
    15,
  ),
  ibcTibbraSpider: frames(2, step => smallSpider(new Canvas(30, 18), 15, 17, step).outline('bone'), 3),
  ibcTibbraSpiderSign: frames(2, sign, 6),
  ibcTibbraSpiderTelegram: once(() =>
    new Canvas(24, 18)
      .part(cream, box(1, 2, 22, 14))
      .fill([rope('2,3,.6 12,10,.7 22,3,.6')], 'clay')
      .fill(ellipse(12, 10, 2.6), 'cherry')
      .outline('bone'),
  ),
};
