/*
 * Draws a juggler as a set of parts, from cape and boots to the lid on his head, each a function
 * that returns a new canvas with its outline already on. The parts are exported singly, and
 * sorvakWhole also stacks most of them into one struck figure. There the head is the only part
 * that changes, by way of its argument.
 */
import { box, Canvas, ellipse, lathe, pair, polygon, rope } from '#art/kit';
import { stuff } from '../materials';
import { face } from '../portraits/face';
import { moodOf } from '../portraits/moods';
import { leaning, once, type Pictures } from './stage';

const { bark, gold, lime, magenta, white } = stuff;

// ---- Sorvak juggles without hands, under the lid of a teapot.

const sorvak = {
  Cape: () => {
    const stars = (part: Canvas) => {
      // The folds pass through pair and mirror at x 32, while the stars are placed one by one and
      // stay uneven.
      part.fill(pair(32, rope('21,14,.8 17,30,.9 12,46,.8'), rope('28,24,.8 27,38,.9 25,48,.8')), 'violet');
      for (const [x, y] of [
        [14, 21],
        [8, 37],
        [47, 23],
        [52, 37],
      ] as const)
        part.rows(x, y, ['.y.', 'yky', '.y.']);
    };
    const c = new Canvas(64, 48).part(['violet', 'orchid', 'lilac'], lathe(32, '1,8 10,18 26,25 40,29 46,28'), {
      depth: 4,
      rim: 2,
      detail: stars,
    });
    return c.part(gold, rope('4,44,1.3 18,46,1.3 32,45,1.3 46,46,1.3 60,44,1.3'), { depth: 1 }).outline('bone');
  },
  // The panel covers the middle of the dress and the brooch covers the top of the panel. The
  // brooch ends above y 12, clear of the first button at y 14.
  Dress: () =>
    new Canvas(44, 38)
      .part(magenta, lathe(22, '1,7 8,11 20,14 34,18'), { depth: 4, rim: 2 })
      .part(['wine', 'cherry', 'coral'], polygon('17,1 27,1 31,34 13,34'), { depth: 2, line: 'plum' })
      .fill([box(21, 14, 2, 2), box(21, 20, 2, 2), box(21, 26, 2, 2)], 'honey')
      .part(gold, rope('4.6,32.6,1.4 22,34,1.4 39.4,32.6,1.4'), { depth: 1 })
      // A brooch that looks back.
      .part(['teal', 'aqua', 'white'], ellipse(22, 8, 4, 3.6), { depth: 2, line: 'wine' })
      .rows(21, 6, ['oo', 'oo', 'oo'])
      .outline('bone'),
  // The toe curls to the left; for the other foot sorvakWhole mirrors the finished boot.
  Boot: () =>
    new Canvas(16, 24)
      .part(gold, rope('8,4.6,3.4 8,14,3.4'), { depth: 2 })
      .part(gold, rope('8.6,16,3.8 5,18,3.2 3.4,12.6,1.6'), { depth: 2 })
      .fill(ellipse(3.6, 11, 1.7), 'rose')
      .outline('bone'),
  Lapel: () =>
    new Canvas(20, 16)
      .part(gold, polygon('1,15 17,1 18,12'), { depth: 2 })
      .fill(rope('6,13,.6 15,5,.6'), 'amber')
      .outline('bone'),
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
  /** The lid hides his brow, so that all of him is eyes and moustache. */
  Head: (struck = false) => {
    // The face is painted straight into this canvas, so the lime head must be there first. The
    // moustache follows in the place of the mouth, which is switched off.
    const c = new Canvas(32, 30).part(lime, ellipse(16, 16, 14, 12.6), { depth: 4, drop: 2, rim: 2 });
    face(
      c,
      { x: 16, y: 15, gap: 3, skin: 'leaf', iris: 'orchid', brows: false, mouth: false, sweat: [25, 8] },
      moodOf(struck ? 'relief' : ['sly', { lids: [0.16, 0.24] }]),
    );
    c.part(bark, pair(16, rope('17,22.4,1.9 21.6,24,2 26,22.2,1.3 29,18.4,.8')), { depth: 1, raw: true });
    return c.outline('bone');
  },
};
/**
 * The list runs from back to front: the dress hides the tops of the boots, and the hat goes over
 * the head. All centers on x 50, for example the dress at 28 + 22 and the hat at 27 + 23; a part
 * that changes its width needs a new offset.
 */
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
  // The tilt moves the right orb by 3 pixels, to about x 98, so it still fits the width of 100.
  return leaning(c);
};

/**
 * The parts are handed over uncalled, which works because none of them uses this. Head gets no
 * argument here and keeps its calm look.
 */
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
