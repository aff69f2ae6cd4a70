import { box, Canvas, ellipse, lathe, pair, polygon, rope, where } from '#art/kit';
import { stuff } from '../materials';
import { face } from '../portraits/face';
import { moodOf } from '../portraits/moods';
import { frames, leaning, once, type Pictures } from './stage';

const { bark, cherry, copper, cream, gold, plum, rose, violet, white } = stuff;

// ---- Tibbra: a copper spider who bakes. Every joint hangs on the next.

const spider = {
  legs: () => {
    const c = new Canvas(44, 20);
    for (const side of [-1, 1])
      c.part(white, rope(`${22 + side * 8},0,4.4 ${22 + side * 9},14,3.4`)).part(
        plum,
        ellipse(22 + side * 11, 16.6, 6, 3),
        { depth: 1 },
      );
    c.weave('white', 'magenta', (_, y) => y % 6 < 3 && y < 14);
    return c.outline('bone');
  },
  pants: () =>
    new Canvas(40, 22)
      .part(white, lathe(20, '1,11 8,15 21,14'), { depth: 4 })
      .weave('white', 'magenta', x => x % 6 < 3)
      .part(plum, box(9, 0, 22, 3), { depth: 1 })
      .outline('bone'),
  shirt: () =>
    new Canvas(40, 20)
      .part(plum, lathe(20, '2,8 6,14 14,12 19,12'), { depth: 4, drop: 1 })
      .part(cream, lathe(20, '9,7 14,8 19,9'), { depth: 1, line: 'violet' })
      .rows(15, 2, ['VV.....VV', 'VVVV.VVVV', '.VVVVVVV.', 'VVVV.VVVV'])
      .outline('bone'),
  /** The big eyes are parts of their own; here is what they look out of. */
  head: () =>
    new Canvas(44, 38)
      .part(bark, pair(22, rope('34,9,4.6 40,4,3.4')), { depth: 2 })
      .part(copper, ellipse(22, 19.5, 17, 17), { depth: 4, drop: 3 })
      .rows(14, 27, [
        'o..............o',
        'oo............oo',
        '.oooooooooooooo.',
        '..owwowwwwowwo..',
        '....w......w....',
      ])
      .fill(pair(22, ellipse(35, 26, 2.6, 1.6)), 'salmon')
      .outline('bone'),
  hair: () =>
    new Canvas(20, 30)
      .part(bark, ellipse(9, 19, 8.6, 9.6), { depth: 3 })
      .fill(rope('9,12,.9 14,16,.9 13,23,.9 6,24,.9 5,18,.9 9,17,.9'), 'clay')
      .outline('bone'),
  arm1: (wave: number) =>
    new Canvas(36, 24)
      .part(copper, rope(`2,8,2.8 16,${16 - wave},2.4 28,${10 + wave},2.4`))
      .part(white, ellipse(31, 9 + wave, 3.4), { depth: 1 })
      .outline('bone'),
  upper: (width: number, height: number) =>
    new Canvas(width, height)
      .part(copper, rope(`2,3,2.6 ${width - 3},${height - 3},2.4`), { depth: 1 })
      .outline('bone'),
  fore: () =>
    new Canvas(10, 13)
      .part(copper, rope('2,11,2.2 7,4,2.2'), { depth: 1 })
      .part(white, ellipse(7, 3.4, 2.6), { depth: 1 })
      .outline('bone'),
  arm3: () =>
    new Canvas(20, 30)
      .part(copper, rope('2,28,2.4 13,20,2.3 13,8,2.3'), { depth: 1 })
      .part(white, ellipse(13, 5, 3.4), { depth: 1 })
      .outline('bone'),
  teapot: () =>
    new Canvas(28, 22)
      .part(rose, [ellipse(13, 13, 8.4, 7.4), rope('20,14,1.8 25,8,1.4')], { depth: 3 })
      .part(
        rose,
        where((x, y) => Math.abs(Math.hypot(x - 4.6, y - 12) - 4) < 1.2 && x < 6),
        { depth: 0 },
      )
      .part(gold, ellipse(13, 4.6, 2.2, 2), { depth: 1 })
      .rows(9, 11, ['w.w.w.w', '.w.w.w.'])
      .outline('bone'),
};
/** Blinks once: lid down, lid up. */
const spiderEye = (size: number) => (frame: number) => {
  const c = new Canvas(size, size);
  const middle = size / 2;
  if (frame) return c.fill(rope(`1,${middle},.8 ${middle},${middle + 1},.9 ${size - 1},${middle},.8`), 'ink');
  c.fill(ellipse(middle, middle, middle), 'ink');
  c.fill(ellipse(middle, size * 0.74, size / 3.4, size / 7), 'orchid');
  return c.fill(box(Math.round(size * 0.25), Math.round(size * 0.2), size > 6 ? 2 : 1, size > 6 ? 2 : 1), 'white');
};
const tibbra = () => {
  const c = new Canvas(120, 112);
  const place = (part: Canvas, x: number, bottom: number) =>
    c.put(part, Math.round(60 + x), 112 - bottom - part.height);
  for (const side of [-1, 1]) {
    const beside = (part: Canvas, out: number, up: number) =>
      place(side > 0 ? part : part.mirrored(), side > 0 ? out : -out - part.width, up);
    beside(spider.arm1(0), 9, 12);
    beside(spider.upper(14, 16), 8, 28);
    beside(spider.arm3(), 14, 42);
  }
  place(spider.legs(), -22, 0);
  place(spider.pants(), -20, 20);
  place(spider.hair(), 16, 77);
  place(spider.hair().mirrored(), -36, 77);
  place(spider.head(), -22, 51);
  place(spider.shirt(), -20, 40);
  return c.rows(50, 34, ['o..o............o..o', '.oo..............oo.', 'o..o............o..o']);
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
const signSpider = (open: number) => {
  const c = smallSpider(new Canvas(60, 60), 30, 59, 0);
  c.part(bark, rope('30,50,1.2 30,30,1.2'), { depth: 0 });
  c.part(cream, open ? box(4, 6, 52, 26) : box(20, 20, 20, 12), {
    depth: 2,
  });
  if (open)
    c.rows(9, 12, [
      '.yyy.......RR.RR.......wwww..',
      'yaaay.....RRRRRRR....wwwwwwww',
      'yaaay.....RRRRRRR....RwRwRwRw',
      'yaaay......RRRRR.....rrrrrrrr',
      '.yyy........RRR.......rrrrrr.',
      '.............R...............',
    ]);
  return c.outline('bone');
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
  ibcTibbraHead: once(spider.head),
  ibcTibbraHair: once(spider.hair),
  ibcTibbraTeapot: once(spider.teapot),
  ibcTibbraEye1: frames(3, frame => spiderEye(9)(frame % 2), 2),
  ibcTibbraEye2: frames(3, frame => spiderEye(5)(frame % 2), 2),
  ibcTibbraEye3: frames(3, frame => spiderEye(5)(frame % 2), 2),
  ibcTibbraHurt: once(() => leaning(tibbra())),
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
  ibcTibbraSpiderSign: frames(2, signSpider, 6),
  ibcTibbraSpiderTelegram: once(() =>
    new Canvas(24, 18)
      .part(cream, box(1, 2, 22, 14))
      .fill([rope('2,3,.6 12,10,.7 22,3,.6')], 'clay')
      .fill(ellipse(12, 10, 2.6), 'cherry')
      .outline('bone'),
  ),
};
