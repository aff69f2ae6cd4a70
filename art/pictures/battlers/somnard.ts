/*
 * Builds a sleeping knight from loose pieces: a bed with armor in its quilt, eyes, a pillow that
 * drops over the visor, a mouth, a staff and a spiked ball. Each piece is exported on a small
 * canvas of its own, and the moving ones are drawn once per frame. The struck picture calls the
 * same functions for the large pieces, puts them together at fixed offsets and tilts the result,
 * so moving something inside a piece shifts it there too.
 */
import { blob, box, Canvas, ellipse, lathe, pair, polygon, rope } from '#art/kit';
import { stuff } from '../materials';
import { frames, leaning, once, type Pictures } from './stage';

const { bark, clay, cobalt, dark, gold, steel, white } = stuff;

// ---- Somnard: a knight made of his bed, a pillow for a visor.

const bedstead = () => {
  const c = new Canvas(120, 112);
  // The bed is symmetrical about x 60, which puts the posts at 16 and 104.
  for (const side of [-1, 1])
    c.part(gold, [rope(`${60 + side * 44},14,3 ${60 + side * 44},108,3`)], { depth: 2 }).part(
      gold,
      ellipse(60 + side * 44, 9, 5.4),
    );
  c.part(clay, [box(18, 22, 84, 8), box(18, 92, 84, 10)], { depth: 3 });
  c.part(cobalt, lathe(60, '30,24 40,33 70,37 96,36 104,33'), { depth: 8, drop: 3, rim: 2 });
  // Stitches sit on a grid of 12 pixels, and one is skipped where its top left pixel is still
  // empty. They come before the armor, which then covers those beneath it.
  for (let y = 40; y < 102; y += 12)
    for (let x = 28; x < 94; x += 12) if (c.get(x, y)) c.rows(x, y, ['.y.', 'yyy', '.y.']);
  // A helmet and two shoulder plates look out of the quilt: he lay down in full armor.
  c.part(steel, pair(60, ellipse(88, 72, 12, 9)), { depth: 4, rim: 2 });
  c.part(steel, lathe(60, '24,12 30,20 42,25 60,25 70,19'), { depth: 6, drop: 3, rim: 2 });
  c.part(steel, box(58, 26, 4, 18), { depth: 1 });
  c.part(dark, box(39, 43, 42, 13), { depth: 0, line: 'slate' });
  // These slits mirror each other about x 60: their centers are 47 and 53 on the left, 67 and 73
  // on the right.
  for (const x of [46, 52, 66, 72]) c.fill([box(x, 59, 2, 2), box(x, 63, 2, 2)], 'ink');
  c.part(bark, pair(60, ellipse(78, 106, 12, 4.6)), { depth: 3 });
  // His sleeve reaches over the bedpost, to the staff that stands beside.
  c.part(cobalt, rope('34,62,5 16,66,4.6 0,58,4.4'), { depth: 3 });
  return c.outline('bone');
};
const sleepyEyes = (frame: number) =>
  new Canvas(38, 8).rows(
    2,
    0,
    frame
      ? ['..................................', '....yyyyyy..............yyyyyy....']
      : [
          '....aaaaaa..............aaaaaa....',
          '....ykkkky..............ykkkky....',
          '.....yyyy................yyyy.....',
        ],
  );
const pillow = (closed: number) => {
  const c = new Canvas(48, 54);
  // The pillow sinks 12 pixels per step. At step 2 its lowest points are at 29 + 24 = 53, the last
  // row of the canvas, so a further step would be cut off.
  const drop = closed * 12;
  c.part(
    white,
    blob(
      `4,${6 + drop} 12,${9 + drop} 24,${5 + drop} 36,${9 + drop} 44,${6 + drop} 42,${18 + drop} 44,${29 + drop} 34,${26 + drop} 24,${29 + drop} 13,${26 + drop} 4,${29 + drop} 6,${18 + drop}`,
    ),
    { depth: 4 },
  );
  c.fill(rope(`14,${14 + drop},.7 20,${17 + drop},.8 17,${22 + drop},.7`), 'mist');
  c.rows(30, 14 + drop, ['SSSS', '..S.', '.S..', 'SSSS']);
  return c.outline('bone');
};

/**
 * The short blue piece is the end of the sleeve. With the offsets of the struck picture it stops
 * near 23,58, just where the sleeve of the bedstead begins.
 */
const staff = () =>
  new Canvas(18, 64)
    .part(gold, rope('8,4,2.4 8,60,2.2'), { depth: 1 })
    .part(gold, ellipse(8, 5, 4.4), { depth: 1 })
    .part(cobalt, rope('10,29,4.8 18,30.6,4.4'))
    .outline('bone');
/**
 * The spikes go under the ball: their bases lie within 8.6 pixels of the center and the radius is
 * at least 9.6, so no gap opens as the ball swells to 10.2.
 */
const ball = (breath: number) =>
  new Canvas(28, 28)
    .part(
      gold,
      [
        polygon('14,0.6 17,6 11,6'),
        polygon('14,27.4 17,22 11,22'),
        polygon('0.6,14 6,11 6,17'),
        polygon('27.4,14 22,11 22,17'),
      ],
      { depth: 1 },
    )
    .part(steel, ellipse(14, 14, 9.6 + breath * 0.6), { depth: 4 })
    .rows(12, 12, ['wwww', '..w.', '.w..', 'wwww'])
    .outline('bone');

/**
 * In the struck picture the pillow is at step 1 and ends near y 43, where the visor begins, which
 * leaves room for the closed lids at y 48.
 */
export const somnard: Pictures = {
  ibcSomnardBase: once(bedstead),
  ibcSomnardArmstaff: once(staff),
  ibcSomnardArmball: frames(2, ball, 10),
  ibcSomnardDragonfur: frames(
    2,
    frame =>
      new Canvas(58, 30)
        .part(
          white,
          blob(
            `3,14 10,10 29,13 48,10 55,14 53,${22 + frame} 46,20 40,${25 + frame} 33,22 25,${25 + frame} 18,21 12,${24 + frame} 5,21`,
          ),
          { depth: 3 },
        )
        .outline('bone'),
    10,
  ),
  ibcSomnardEyes: frames(2, sleepyEyes, 20),
  ibcSomnardHeadpiece: frames(3, pillow, 4),
  ibcSomnardMouthpiece: frames(
    2,
    frame =>
      new Canvas(26, 10).rows(
        frame ? 9 : 8,
        2,
        frame ? ['.oooooo.', 'oWWWWWWo', '.occcco.', '..oooo..'] : ['oooooooooo', '..........'],
      ),
    20,
  ),
  ibcSomnardHurt: once(() =>
    leaning(
      new Canvas(164, 112)
        .put(bedstead(), 22, 0)
        .put(staff(), 5, 27)
        .put(ball(0), -1, 75)
        .put(pillow(1), 59, 2)
        // Whatever happens, he sleeps on.
        .rows(68, 48, ['y......y........y......y', 'yy....yy........yy....yy', '.yyyyyy..........yyyyyy.']),
    ),
  ),
};
