import { Canvas, ellipse, lathe, pair, polygon, rope } from '#art/kit';
import { stuff } from '../materials';
import { gait, type Person, type Pose } from './pose';

const { fur, moss, leaf } = stuff;

/** Ridged, crossed on top like a crown. */
const horns = [
  '...k.........k...',
  '...kd.......kB...',
  '...kkd.....kdB...',
  '....kkkdkkdkdB...',
  '..kkBkdBkdBkdBdd.',
  '.kkdBddBddBddBddB',
  '.kdBBddBddBddBBdB',
  '.BBB.BBBBBBBB.BBB',
  '.kdB.........kdB.',
  '.kdB.........kdB.',
  '..BB.........BB..',
];
const hornsAside = [
  '.k.......k..',
  '.kd.....kd..',
  '.kkd...kkd..',
  '..kkdkkdkdB.',
  'kkdBkdBkdBdd',
  'kdBddBddBddB',
  'BB.BBBBBkddB',
  '.......kkdB.',
  '.......kdB..',
  '........B...',
];
const jar = ['.rr.', 'iyyi', 'yyky', 'ayya', '.aa.'];

function face(c: Canvas, { talks, traits }: Pose) {
  const low = traits.has('Sad') || traits.has('Mad');
  c.rows(7, 12, [
    low ? '.ii.....ii.' : '.wo.....wo.',
    '.oo.....oo.',
    '.oo.....oo.',
    '...nooon...',
    low ? '...nnonn...' : 'uu.nnonn.uu',
    talks ? '...noCon...' : traits.has('Sad') ? '...inini...' : '...innni...',
    '....iii....',
  ]);
  if (traits.has('Mad')) c.rows(7, 11, ['o.........o', '.oo.....oo.']);
}

function front(c: Canvas, pose: Pose) {
  const back = pose.facing === 'up';
  c.part(moss, lathe(12.5, '19,4 22,6 28,7 36,9 43,11.2 46.5,11.5'), { depth: 3, drop: 0 });
  if (back) {
    c.rows(8, 25, ['LllgGllgg', '.glgGllg.', '...lGg...', '..lg.lg..', '..lg.lg..', '.lg...lg.']);
  } else {
    c.part(['moss', 'leaf', 'lime'], lathe(12.5, '27,4.6 35,5.4 43.6,7'), { depth: 1, drop: 0, line: 'pine' });
    for (const row of [29, 34, 39]) {
      for (const column of [7, 11, 15]) c.rows(column, row, ['GGG', 'ggg', 'ggg']);
    }
    c.rows(7, 28, ['..y.....w..']).rows(7, 33, ['w...q......']).rows(7, 38, ['....w...RC.']);
  }
  c.part(moss, rope('6.5,23,2 4.4,28,2.2 4.8,32,2.4'), { depth: 1 });
  c.part(moss, rope('18.5,23,2 20.6,28,2.2 20.2,32,2.4'));
  c.part(fur, pair(12.5, ellipse(4.8, 35, 2.7, 2.6)), { depth: 1, line: 'pine' });
  if (!back) c.rows(8, 25, ['rprprprpr']).rows(13, 25, jar, { glows: true });
  c.part(fur, pair(12.5, ellipse(4, 7.4, 3, 3.1)), { depth: 1 });
  if (!back) c.rows(3, 7, ['F', 'F']).rows(21, 7, ['F', 'F']);
  c.part(fur, [ellipse(12.5, 13.4, 8.2, 7), ellipse(12.5, 15.6, 8.8, 4)], { depth: 1, drop: 1, line: 'iron' });
  c.rows(4, 1, horns, { line: 'bark' });
  if (!back) face(c, pose);
}

function side(c: Canvas, { talks, traits }: Pose) {
  c.part(moss, lathe(13.5, '19,3.6 22,5 28,6 36,8 43,10 46.5,10.4'), { depth: 3, drop: 0 });
  c.part(leaf, polygon('7.4,27 11,27 10,44 3.4,44'), { depth: 1, line: 'pine' });
  for (const [x, y] of [
    [7, 29],
    [6, 34],
    [5, 39],
  ] as const)
    c.rows(x, y, ['GGG', 'ggg', 'ggg']);
  c.rows(8, 25, ['rprprprprpr']).rows(6, 25, jar, { glows: true });
  c.part(moss, rope('14.6,23,2.3 14.4,28,2.4 12.4,32,2.5'), { depth: 2 });
  c.part(fur, ellipse(11.6, 35, 2.7, 2.6), { depth: 1, line: 'pine' });
  c.part(fur, [ellipse(13.4, 13.4, 7.8, 7), ellipse(12, 16, 8, 4)], { depth: 1, drop: 1, line: 'iron' });
  c.part(['fog', 'bone', 'white'], ellipse(7.4, 16.6, 3.8, 3.2), { depth: 1, line: false });
  c.part(fur, ellipse(20, 7, 3, 3.2), { depth: 1, line: 'iron' });
  c.rows(5, 1, hornsAside, { line: 'bark' });
  const low = traits.has('Sad') || traits.has('Mad');
  c.rows(3, 12, [
    low ? '.....ii' : '.....wo',
    '.....oo',
    'oo...oo',
    'oonn...',
    'nnnn..u',
    talks ? '.noC...' : '.nii...',
  ]);
}

export function morvena(pose: Pose): Canvas {
  const c = new Canvas(25, 50);
  const { left, right, sink, stride } = gait(pose);
  const aside = pose.facing === 'left';
  const feet = aside
    ? [ellipse(10.5 - 3 * stride, 47.6, 3.6, 2), ellipse(14.5 + 3 * stride, 47.6, 3.6, 2)]
    : [ellipse(8.5, 47.6 - left, 3.4, 2), ellipse(16.5, 47.6 - right, 3.4, 2)];
  c.part(fur, feet, { depth: 1, line: 'iron' });
  const upper = c.blank();
  (aside ? side : front)(upper, pose);
  return c.put(upper, 0, sink, 'iron').outline('ink');
}

export const person: Person = { figure: morvena };
