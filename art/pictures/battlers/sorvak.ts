import { box, Canvas, ellipse, lathe, pair, polygon, rope } from '#art/kit';
import { stuff } from '../materials';
import { face } from '../portraits/face';
import { moodOf } from '../portraits/moods';
import { leaning, once, type Pictures } from './stage';

const { bark, gold, lime, magenta, white } = stuff;

// ---- Sorvak juggles without hands, under the lid of a teapot.

const sorvak = {
  Cape: () =>
    new Canvas(64, 48)
      .part(['violet', 'orchid', 'lilac'], lathe(32, '1,8 10,18 26,25 40,29 46,28'), { depth: 4, rim: 2 })
      .fill(pair(32, rope('20,16,.8 16,30,.9 13,44,.8'), rope('27,30,.8 26,38,.9 25,46,.8')), 'violet')
      .rows(8, 34, ['.y.', 'yyy', '.y.'])
      .rows(52, 30, ['.y.', 'yyy', '.y.'])
      .outline('bone'),
  Dress: () =>
    new Canvas(44, 38)
      .part(magenta, lathe(22, '1,7 8,11 20,14 34,18'), { depth: 4 })
      .rows(20, 8, ['yy', '..', '..', 'yy', '..', '..', 'yy', '..', '..', 'yy'])
      .weave('magenta', 'rose', (x, y) => y > 28 && (x + y) % 4 < 2)
      .outline('bone'),
  Boot: () =>
    new Canvas(16, 24)
      .part(gold, rope('8,4.6,3.4 8,14,3.4'))
      .part(gold, rope('8.6,16,3.6 5,18,3 3.4,13.6,1.4'), { depth: 1 })
      .outline('bone'),
  Lapel: () => new Canvas(20, 16).part(gold, polygon('1,15 17,1 18,12'), { depth: 2 }).outline('bone'),
  Orb: () =>
    new Canvas(16, 16)
      .part(['teal', 'aqua', 'white'], ellipse(8, 8, 6.4), { depth: 3 })
      .rows(6, 6, ['..w..', 'wwwww', '.www.', 'w...w'])
      .outline('bone'),
  Hat: () =>
    new Canvas(46, 24)
      .part(white, lathe(23, '9,6 11,12 15,17 19,19'), { depth: 4 })
      .rows(11, 13, ['O..OO...OO...OO...OO..O', '.OO..O.O..O.O..O.O..OO.'])
      .part(gold, [ellipse(23, 5, 3.6), box(21, 8, 4, 2)], { depth: 1 })
      .part(gold, rope('3,20.4,1.5 43,20.4,1.5'), { depth: 1 })
      .outline('bone'),
  Head: (struck = false) => {
    const c = new Canvas(32, 30)
      .part(lime, ellipse(16, 16, 13, 12), { depth: 4, drop: 2 })
      .part(bark, pair(16, rope('18,23,1.4 24,24,1.6 28,20,.9')), { depth: 0, raw: true });
    face(
      c,
      {
        x: 16,
        y: 14,
        gap: 3,
        rx: 3.4,
        ry: 3.8,
        skin: 'lime',
        iris: 'violet',
        brows: { colour: 'moss', thick: 0.9 },
        mouth: false,
      },
      moodOf(struck ? 'pain' : ['sly', { eyes: 'open' }]),
    );
    return c.outline('bone');
  },
};
const sorvakWhole = () => {
  const c = new Canvas(100, 96);
  for (const [part, x, y] of [
    [sorvak.Cape(), 18, 40],
    [sorvak.Boot(), 25, 70],
    [sorvak.Boot().mirrored(), 59, 70],
    [sorvak.Dress(), 28, 42],
    [sorvak.Head(true), 34, 18],
    [sorvak.Hat(), 27, 0],
    [sorvak.Orb(), 5, 30],
    [sorvak.Orb(), 79, 34],
  ] as const)
    c.put(part, x, y);
  return leaning(c, 10);
};

export const sorvakPictures: Pictures = {
  ibcSorvakBoot: once(sorvak.Boot),
  ibcSorvakCape: once(sorvak.Cape),
  ibcSorvakDress: once(sorvak.Dress),
  ibcSorvakHat: once(sorvak.Hat),
  ibcSorvakHead: once(() => sorvak.Head()),
  ibcSorvakLapel: once(sorvak.Lapel),
  ibcSorvakOrb: once(sorvak.Orb),
  ibcSorvakHurt: once(sorvakWhole),
};
