import { blob, box, type Canvas, ellipse, mix, polygon, rope, without } from '#art/kit';
import type { Pictures } from '../forms';
import { stuff } from '../materials';
import { bullet, flying } from './forms';

// The props of Vexalon's last show come from one workshop: teal lacquer, porcelain and rose silk, and gold on every edge.

const { gold, teal } = stuff;
const plain = { depth: 1, line: false } as const;

/** A bulb of the footlights in its socket. */
const bulb = ['.aa.', 'aywa', 'ayya', '.aa.'];

/** His own glove, at the end of an arm as long as the stage: it holds the live wire, lets go, and is open. */
const gloves = [
  [
    '..wwwwwww....',
    '.wwwwwwwwww..',
    'wwwwFwwwwwww.',
    'wwwFwwwwwwww.',
    'wwwFFFFFFFFF.',
    'wwwwwwwwwwwap',
    'wwwFwwwwwwwap',
    'wwwFFFFFFFFF.',
    'wwwFwwwwwwww.',
    'wwwwFFFFFFF..',
    '.wwwwwwwwww..',
    '..fffffff....',
  ],
  [
    '...wwww......',
    '..wwwwwwww...',
    'wwwwwFFFwwww.',
    'wwwwwFwwwwww.',
    'wwwwwFFFFF...',
    'wwwwwwwwwwww.',
    'wwwwwFFFFFww.',
    'wwwwwwwwww...',
    'wwwwwFFFwwww.',
    'wwwwwwwwwwww.',
    '..wwwwFFF....',
    '...ffff......',
  ],
  [
    '....www..www.',
    '..wwwwwwwww..',
    'wwwwwwww.....',
    'wwwwwwwwwwwww',
    'wwwwwwwwwwww.',
    'wwwwwww......',
    'wwwwwwwwwwwww',
    'wwwwwwwwwwww.',
    'wwwwwww......',
    'wwwwwwwwwwww.',
    '..wwwwwwwwww.',
    '...ffff......',
  ],
];

/** The mask of tragedy, out of his wardrobe, and in a rage: porcelain, a golden rim and ribbons that fly. */
const fury = (c: Canvas, frame: number) => {
  const wave = [0, 0.8, 0, -0.8][frame];
  const ribbons = [-1, 1].map(side =>
    rope([
      [20 + side * 15, 14, 1.8],
      [20 + side * 18, 20, 1.8],
      [20 + side * (15.6 + wave), 27, 1.8],
      [20 + side * (18 - wave), 33, 1.8],
      [20 + side * (15 + wave), 39, 1.2],
    ]),
  );
  const shape = (edge: number) =>
    blob([
      [3 + edge, 1 + edge],
      [20, 4 + edge],
      [37 - edge, 1 + edge],
      [35.4 - edge, 17],
      [30 - edge, 32 - edge / 2],
      [20, 39.6 - edge],
      [10 + edge, 32 - edge / 2],
      [4.6 + edge, 17],
    ]);
  return c
    .part(teal, ribbons, plain)
    .part(gold, shape(0), { depth: 2, line: false })
    .part(['blush', 'white', 'white'], shape(2), { depth: 2, line: false })
    .fill([polygon('7,8 18,15 17,19.4 10.6,18.6'), polygon('33,8 22,15 23,19.4 29.4,18.6')], 'ink')
    .fill(polygon('20,22 24.4,23 27,26 28,32 24,30 20,29.4 16,30 12,32 13,26 15.6,23'), 'ink');
};

const tips = [-2, -1, 0, 1, 2];

export const show: Pictures = {
  ibbBuzzpillar: flying(
    [220, 12],
    3,
    2,
    (c, frame) => {
      const end = 204;
      c.part(teal, box(0, 0, end, 12), { depth: 0, line: false }).fill(
        [box(0, 0, end, 2), box(0, 10, end, 2)],
        'honey',
      );
      c.fill(box(0, 11, end, 1), 'amber').fill(box(0, 9, end, 1), 'petrol');
      for (let x = end - 18; x > -4; x -= 14) c.rows(x, 4, bulb, { line: 'petrol' });
      return c.part(gold, box(end - 1, 0, 5, 12), plain).rows(end + 3, 0, gloves[frame]);
    },
    0,
  ),
  ibbExFury: flying([40, 40], 4, 2, fury, 0),
  // Wept: white in the middle, where it hurts, and water round that.
  ibbExTear: bullet(
    [22, 30],
    c => {
      const drop = (edge: number) => [
        ellipse(11, 19.6, 9.8 - edge, 9.4 - edge),
        polygon([
          [11, edge * 2.6],
          [14 - edge / 2, 6 + edge],
          [20 - edge, 16],
          [2 + edge, 16],
          [8 + edge / 2, 6 + edge],
        ]),
      ];
      c.fill(drop(0), 'signalCyan')
        .fill(drop(1.6), mix('signalCyan', 'white', 0.3))
        .fill([ellipse(9.6, 17.6, 5.2, 5.8), polygon('10.6,7 13,14 6,14')], 'white')
        .fill(rope('17.4,19,.7 16,23,.9 12,25.8,.7'), 'white');
    },
    1,
  ),
  // Lips as large as they hurt, with a white line round them.
  ibbExKiss: bullet(
    [24, 20],
    c =>
      c
        .part(['magenta', 'rose', 'blush'], blob('3,9 7,3.6 10,3 12,4.6 14,3 17,3.6 21,9 17,15 12,16.6 7,15'), {
          depth: 2,
          line: false,
        })
        .fill([rope('3,9,.9 8,9.6,1.1 12,8.8,1 16,9.6,1.1 21,9,.9')], 'wine')
        .fill([box(7, 5, 3, 2), box(9, 12, 6, 2)], 'white')
        .outline('white'),
    1,
  ),
  // What a kiss leaves in the air behind it: puffs of powder, round and dim, since they do no harm.
  ibbExKissWake: bullet(
    [50, 12],
    c => {
      for (const [x, size, thick] of [
        [30, 4.8, 0.8],
        [19, 3.8, 0.6],
        [10, 2.8, 0.45],
        [3, 1.8, 0.3],
      ] as const)
        for (let j = 0; j < 12; j++)
          for (let i = 0; i < 50; i++) {
            const far = Math.hypot(i + 0.5 - x, j + 0.5 - 6);
            if (far < size) c.blend(i, j, far < size - 1.6 ? 'lilac' : 'orchid', far < size - 1.6 ? thick / 2 : thick);
          }
      return c;
    },
    0,
  ),
  // A tiny cabinet like the one he once was, under a parasol of his silk.
  ibbExTiny2: flying(
    [46, 33],
    13,
    2,
    (c, frame) => {
      const puckers = frame > 6;
      const canopy = [
        ellipse(23, 14, 21, 12),
        without(box(0, 14, 46, 20), ...tips.map(rib => ellipse(23 + rib * 8.4, 14.4, 4.2, 2.2))),
      ];
      c.part(['magenta', 'rose', 'blush'], canopy, { depth: 2, line: false });
      c.weave('rose', 'white', (x, y) => Math.abs(((x - 23) / Math.sqrt(Math.max(0.05, (y - 1) / 13)) / 8.4) % 2) > 1);
      c.weave('blush', 'white').weave('magenta', 'rose');
      for (const rib of [-2.5, -1.5, -0.5, 0.5, 1.5, 2.5]) c.fill(box(22 + rib * 8.2, 12, 2, 2), 'honey');
      c.fill([box(22, 0, 2, 3), box(22, 13, 2, 4)], 'honey')
        .part(teal, [box(15, 16, 17, 12)], { depth: 2, line: false })
        .fill([box(15, 16, 17, 1), box(15, 27, 17, 1)], 'honey')
        .fill(box(18, 18, 11, 7), 'white')
        .fill([box(18, 28, 3, 4), box(26, 28, 3, 4)], 'mist')
        .fill(rope([[32, 23, 1.3], puckers ? [28, 25, 1.3] : [37, 26, 1.3]]), 'white');
      return c.rows(
        19,
        19,
        puckers
          ? ['v.....v..', '...R.R...', '..RRRRR..', '..CCCCC..', '...RRR...']
          : ['.oo...oo.', '.oo...oo.', '.........', '..R...R..', '...RRR...'],
      );
    },
    1,
  ),
};
