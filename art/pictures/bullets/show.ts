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

/** A ruff of rose and white silk round a porcelain face that has had enough. It trembles. */
const fury = (c: Canvas, frame: number) => {
  const [aside, up] = [
    [0, 0],
    [1, -1],
    [0, 1],
    [-1, 0],
  ][frame];
  const ruff = (far: number, size: number) =>
    Array.from({ length: 14 }, (_, index) => {
      const angle = (index / 7) * Math.PI + frame * 0.11;
      return ellipse(20 + Math.cos(angle) * far, 20 + Math.sin(angle) * far, size);
    });
  return c
    .fill(ruff(16, 3.9), 'rose')
    .fill(ruff(15.6, 2.4), 'white')
    .fill(ellipse(20, 20, 16), 'amber')
    .fill(ellipse(19.6, 19.6, 15.4), 'honey')
    .part(['blush', 'white', 'white'], ellipse(20, 20, 14), { depth: 2, line: false })
    .rows(8 + aside, 11 + up, [
      '.vvv................vvv.',
      '.vvvvvv..........vvvvvv.',
      '...vvvvvvv....vvvvvvv...',
      '..ooovvvvvv..vvvvvvooo..',
      '..oqqqovvvv..vvvvoqqqo..',
      '..oqqqqoov....vooqqqqo..',
      '...oqqooo......oooqqo...',
      'RR..oooo........oooo..RR',
      'RRR..................RRR',
      '....CCCCCCCCCCCCCCCC....',
      '....CwwowwwowwwowwwC....',
      '....CwwowwwowwwowwwC....',
      '....CooooooooooooooC....',
      '....CwowwwowwwowwwoC....',
      '.....CCCCCCCCCCCCCC.....',
    ]);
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
  // It is seen through a little: the more its water shines.
  ibbExTear: bullet(
    [22, 30],
    c =>
      c
        .part(
          ['signalCyan', mix('signalCyan', 'white', 0.5), 'white'],
          [ellipse(11, 19.5, 9.2, 9), polygon('11,0 14,6 19.6,15 2.4,15 8,6')],
          { depth: 4, rim: 1, line: false },
        )
        .fill([ellipse(7.6, 18, 2.6, 4.4), box(10, 5, 2, 5), ellipse(12.6, 24.6, 1.6)], 'white')
        .outline('white'),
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
