import { blob, box, Canvas, ellipse, lathe, pair, rope } from '#art/kit';
import { stuff } from '../materials';
import { frames, leaning, once, type Pictures } from './stage';

const { bark, clay, cobalt, gold, sky, white } = stuff;

// ---- Somnard: a knight made of his bed, a pillow for a visor.

const bedstead = () => {
  const c = new Canvas(120, 112);
  for (const side of [-1, 1])
    c.part(gold, [rope(`${60 + side * 44},14,3 ${60 + side * 44},108,3`)], { depth: 2 }).part(
      gold,
      ellipse(60 + side * 44, 9, 5.4),
    );
  c.part(clay, [box(18, 22, 84, 8), box(18, 92, 84, 10)], { depth: 3 });
  c.part(cobalt, lathe(60, '30,24 40,33 70,37 96,36 104,33'), { depth: 8, drop: 3, rim: 2 });
  for (let y = 40; y < 102; y += 12)
    for (let x = 28; x < 94; x += 12) if (c.get(x, y)) c.rows(x, y, ['.y.', 'yyy', '.y.']);
  c.part(sky, lathe(60, '40,20 48,24 60,25 66,22'), { depth: 3, line: 'navy' });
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
      ? ['oooooo......................oooooo', '.oooo........................oooo.']
      : [
          '.oooo........................oooo.',
          'owwoo........................owwoo',
          '.oooo........................oooo.',
        ],
  );
const pillow = (closed: number) => {
  const c = new Canvas(48, 54);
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

const staff = () =>
  new Canvas(18, 64)
    .part(gold, rope('8,4,2.4 8,60,2.2'), { depth: 1 })
    .part(gold, ellipse(8, 5, 4.4), { depth: 1 })
    .part(cobalt, rope('10,29,4.8 18,30.6,4.4'))
    .outline('bone');
const ball = (breath: number) =>
  new Canvas(28, 28)
    .part(white, ellipse(14, 14, 11 + breath * 0.6), { depth: 4 })
    .rows(9, 10, ['SSSSS', '...S.', '..S..', '.S...', 'SSSSS'])
    .outline('bone');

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
            `4,3 54,3 52,14 47,${10 + frame} 43,20 37,${14 + frame} 29,26 21,${14 + frame} 15,20 11,${10 + frame} 6,14`,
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
        .rows(64, 46, [
          'oo...oo..................oo...oo',
          '..ooo......................ooo..',
          'oo...oo..................oo...oo',
        ]),
    ),
  ),
};
