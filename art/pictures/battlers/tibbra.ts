import { box, Canvas, ellipse, lathe, pair, polygon, rope, where } from '#art/kit';
import { stuff } from '../materials';
import { face } from '../portraits/face';
import { moodOf } from '../portraits/moods';
import { frames, leaning, once, type Pictures } from './stage';

const { bark, cherry, clay, copper, cream, gold, plum, rose, violet, white } = stuff;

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
  /** On her apron stands what she is known for. */
  shirt: () =>
    new Canvas(40, 20)
      .part(['plum', 'violet', 'orchid'], lathe(20, '2,8 6,14 14,12 19,12'), { depth: 3, drop: 1, rim: 2 })
      .part(cream, lathe(20, '7,6 10,9 19,10'), { depth: 1, line: 'plum' })
      .rows(16, 9, ['...CC...', '.uRRRRu.', 'uRRRRRRV', '.pdpdpd.', '.pdpdpd.', '..pdpd..'])
      .rows(14, 1, ['RR.......RR', 'RRRR.y.RRRR', '.RRRyyyRRR.', 'VVVV.y.VVVV', 'VV.......VV'])
      .outline('bone'),
  /** The eyes are parts of their own; here is what they look out of, and a smile with two fangs in it. */
  head: (sighs = false) => {
    const c = new Canvas(56, 38)
      .part(clay, [ellipse(28, 12.6, 19.6, 12), pair(28, rope('40,6,2.2 49,3.8,1.6'))], { depth: 4, rim: 2 })
      .part(copper, [ellipse(28, 17, 16.4, 14), ellipse(28, 28, 8, 8)], { depth: 4, drop: 3, rim: 2, line: 'bark' })
      // Down round the eyes, as pale as flour, or they would be lost in her face.
      .part(cream, [pair(28, ellipse(34, 14.4, 9.6, 8.6)), ellipse(28, 9, 10, 7)], { depth: 2, line: 'rust' })
      .fill(pair(28, ellipse(39, 23.4, 2.8, 1.7)), 'rose');
    if (sighs) return c.rows(24, 24, ['..oooo..', '.owWWwo.', '..oooo..']).outline('bone');
    return c
      .rows(22, 23, ['o..........o', 'oo........oo', '.oooooooooo.', '..owo..owo..', '...o....o...'])
      .outline('bone');
  },
  /** A bun, rolled like a pastry and iced. */
  hair: () =>
    new Canvas(20, 30)
      .part(clay, ellipse(9.4, 19, 8.4, 8.4), { depth: 3, rim: 2 })
      .fill(rope('9,12.6,1 14.4,16,1 14,23,1 7.6,25,1 3.8,20,1 6,15.6,1 10.4,16,1 11,20,1 8.4,20.6,.9'), 'cream')
      .part(cherry, ellipse(6, 11.4, 2.6), { depth: 1 })
      .set(5, 10, 'white')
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
/** Blinks once: lid down, lid up. The large ones hang a little lower than the corner that holds them. */
const largeEye = (frame: number) =>
  new Canvas(9, 11).rows(
    0,
    2,
    frame % 2
      ? ['.........', '.........', '.........', 'oo.....oo', '.ooooooo.', '..o.o.o..']
      : ['..ooooo..', '.ooooooo.', 'oowwooooo', 'oowwooooo', 'ooooooooo', 'oovvvvwoo', '.ohhhhho.', '..ooooo..'],
  );
const smallEye = (frame: number) =>
  new Canvas(5, 5).rows(
    0,
    0,
    frame % 2 ? ['.....', '.....', 'o...o', '.ooo.'] : ['.....', '.ooo.', 'owooo', 'ooooo', '.ooo.'],
  );
/** Put together as the game does it, and at rest for once: all five eyes are shut, and both pots hang still. */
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
  both(spider.teapot(), 30, 52);
  both(spider.upper(14, 16), 2, 59);
  both(spider.arm3(), 16, 73);
  place(spider.pants(), -32, 48);
  both(spider.hair(), 18, 107);
  place(spider.head(true), -28, 89);
  place(spider.shirt(), -20, 60);
  both(largeEye(1), -11, 80);
  both(smallEye(1), -8, 85);
  return place(smallEye(1), -2, 87);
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
  ibcTibbraArm1: frames(4, frame => spider.arm1([0, 2, 0, -2][frame]), 5),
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
  ibcTibbraEye1: frames(3, largeEye, 2),
  ibcTibbraEye2: frames(3, smallEye, 2),
  ibcTibbraEye3: frames(3, smallEye, 2),
  ibcTibbraHurt: once(() => leaning(struck())),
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
          brows: { color: 'wine', thick: 1.6 },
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
