/*
 * Draws a junk shop and the tortoise who keeps it, split into arm, body and head. Those three use
 * one canvas size and one centre line, `x`, so that they fit together when laid at the same spot;
 * only the head has a frame for each face. The background is built from back to front: wall,
 * relics, shelves, lanterns, and last a heap at either edge, which one function draws for both
 * sides.
 */
import { animation, blob, box, Canvas, ellipse, lathe, pair, polygon, rope, still, where } from '#art/kit';
import { stuff } from '../materials';
import { face } from '../portraits/face';
import { type Expression, moodOf } from '../portraits/moods';
import { lantern } from '../props/household';
import { hang, type Lamp, wall } from './scene';
import { shelf } from './wares';

// A house full of things that nobody wanted back.

const { aqua, cherry, clay, cream, gold, iron, jade, sand, steel, white } = stuff;

const lamps: readonly Lamp[] = [
  { x: 74, y: 26, reach: 92, strength: 0.8 },
  { x: 250, y: 20, reach: 96, strength: 0.8 },
];

/** The sword that he laid down hangs over a banner; a spider has moved in. */
function relics(c: Canvas): void {
  const cloth = new Canvas(64, 74).part(cherry, polygon('4,2 60,2 60,62 46,56 32,70 18,56 4,62'), { depth: 2 });
  // `where` fills the points that pass the test: here a ring of radius 13, about 3 wide, around
  // the diamond below.
  cloth.part(
    gold,
    where((x, y) => Math.abs(Math.hypot(x - 32, y - 30) - 13) < 1.6),
    { depth: 0 },
  );
  cloth.part(gold, [polygon('32,18 36,30 32,42 28,30')], { depth: 0 });
  // 128 plus half of 64 is 160, the middle of the shop. The sword, 124 wide and put at 98, has the
  // same middle.
  c.put(cloth.outline('ink'), 128, 6);
  const sword = new Canvas(124, 16).part(white, polygon('34,5 112,5 120,8 112,11 34,11'), { depth: 1 });
  sword
    .fill(box(36, 8, 76, 1), 'fog')
    .part(gold, box(29, 1, 5, 14), { depth: 1 })
    .part(clay, box(12, 6, 17, 5), { depth: 1 });
  c.put(sword.part(gold, ellipse(10, 8.5, 3.6), { depth: 1 }).outline('ink'), 98, 10);
  // Threads at the tip of the blade, drawn on `c` because they reach beyond the sword's own
  // canvas. Each pair is joined into one path, such as '206,0,.5 222,20,.5'.
  for (const [from, to] of [
    ['206,0', '222,20'],
    ['222,0', '212,22'],
    ['200,10', '226,10'],
  ])
    c.fill(rope(`${from},.5 ${to},.5`), 'iron');
}

/** Wheels, kettles, half a boat: a slope of it on either side. */
function heap(c: Canvas, left: number, way: 1 | -1): void {
  // Counts inward from the edge of the shop. Pictures are placed by their left side, so with `way`
  // at -1 the distance must include their width: the wheel, 52 wide, goes to 0 on one side and to
  // 320 - 52 = 268 on the other.
  const at = (x: number) => left + way * x;
  const wheel = new Canvas(52, 52).part(
    clay,
    where((x, y) => Math.abs(Math.hypot(x - 26, y - 26) - 18) < 3),
    { depth: 1 },
  );
  // Eight spokes in steps of 45 degrees, from 4 to 24 out of the middle, so that they stick out
  // past the rim, which ends at 21. The hub comes later and covers their inner ends.
  for (let spoke = 0; spoke < 8; spoke++) {
    const [u, v] = [Math.cos((spoke * Math.PI) / 4), Math.sin((spoke * Math.PI) / 4)];
    wheel.part(clay, rope(`${26 + u * 4},${26 + v * 4},1.4 ${26 + u * 24},${26 + v * 24},1.6`), { depth: 0 });
  }
  c.put(wheel.part(gold, ellipse(26, 26, 4.4), { depth: 1 }).outline('ink'), at(way > 0 ? 0 : 52), 74);
  const pot = new Canvas(40, 34).part(steel, [lathe(20, '8,13 16,17 26,15 33,10'), rope('4,14,2 20,1,2 36,14,2')], {
    depth: 4,
  });
  c.put(pot.outline('ink'), at(way > 0 ? 44 : 84), 92);
  const pipe = new Canvas(30, 46).part(aqua, [rope('8,46,4 8,14,4 16,7,4 28,7,4'), box(2, 24, 12, 5)], { depth: 2 });
  // Of the three pieces only the pipe is flipped, so that its bend points inward on both sides.
  c.put(way > 0 ? pipe.outline('ink') : pipe.outline('ink').mirrored(), at(way > 0 ? 78 : 108), 84);
}

function background(): Canvas {
  const c = wall({ ramp: ['ink', 'abyss', 'petrol', 'iron', 'fog'], lamps, piece: [34, 20], least: 0.4 });
  // One speck per piece of the wall. Odd rows of pieces are set off by half of 34, and the specks
  // must follow: y / 20 leaves 0.15 on even rows and 1.15 on odd ones, hence the test against 1.
  for (let x = 20; x < 320; x += 34)
    for (let y = 3; y < 120; y += 20) c.set(x - ((y / 20) % 2 > 1 ? 17 : 0), y, 'slate');
  relics(c);
  shelf(c, [6, 64], 84, 'gear:copper lamp:copper radio:green gear clock:copper', ['rust', 'copper', 'amber']);
  shelf(c, [230, 60], 84, 'teapot:teal gear disc tin:copper bottle:teal', ['rust', 'copper', 'amber']);
  for (const lamp of lamps) hang(c, lantern(), lamp);
  heap(c, 0, 1);
  heap(c, 320, -1);
  return c;
}

// Arm, body and head share one canvas; arm and head nod while he talks.

const [width, height] = [132, 120];
const x = 66;

function arm(): Canvas {
  const c = new Canvas(width, height).part(jade, rope('88,88,8 108,84,7 112,66,6'), { depth: 3 });
  // Tea, of course.
  c.part(cream, [box(101, 46, 20, 16), where((px, y) => Math.abs(Math.hypot(px - 123, y - 54) - 4) < 1.3)], {
    depth: 2,
  });
  c.fill(box(103, 47, 16, 2), 'copper').rows(107, 52, ['g.g.g', '.ggg.', '..g..']);
  // The hand comes after the cup, to close over its lower edge.
  c.part(jade, ellipse(110, 64, 7.4, 5.4), { depth: 2 });
  return c.outline('ink');
}

function body(): Canvas {
  const c = new Canvas(width, height);
  c.part(clay, ellipse(x, 98, 46, 46), { depth: 7, drop: 3, rim: 2 });
  // Rings on the shell, clipped to what is already drawn: a pixel that is still 0 is empty and
  // stays so. This follows the outline of the shell only while nothing else is on the canvas, so
  // it must come before the limbs.
  for (const [px, y] of [
    [28, 92],
    [36, 70],
    [54, 57],
    [78, 57],
    [96, 70],
    [104, 92],
  ] as const)
    c.fill(
      where((i, j) => Math.abs(Math.hypot(i - px, j - y) - 10) < 0.8 && c.get(Math.floor(i), Math.floor(j)) !== 0),
      'bark',
    );
  // One arm only; the other is the picture made by arm().
  c.part(jade, [rope('38,88,9 26,104,8 36,118,7'), ellipse(x, 76, 17, 10)], { depth: 3 });
  c.part(sand, lathe(x, '78,15 88,25 104,27 120,25'), { depth: 5, line: 'bark' });
  for (const y of [92, 106]) c.fill(box(x - 25, y, 50, 1), 'clay');
  c.fill(box(x, 80, 1, 40), 'clay');
  // A waistcoat that has lost all buttons but one.
  c.part(cherry, [polygon('40,82 54,78 50,120 36,120'), polygon('92,82 78,78 82,120 96,120')], { depth: 2 });
  c.part(gold, ellipse(84, 100, 2.6), { depth: 0 });
  return c.outline('ink');
}

/** Trades, scolds, laughs, remembers, stares. */
const faces: readonly Expression[] = [
  ['smile', { blush: false, lids: [0.16, 0.34], brows: [1, 1, 3] }],
  ['angry', { mouth: 'frown' }],
  'laugh',
  ['sad', { mouth: 'line' }],
  ['shock', { mouth: 'line', sweat: false }],
];

/**
 * The neck runs down to row 78 and overlaps the jade patch that body() puts around row 76, which
 * hides the joint while the head moves.
 */
function head(expression: Expression): Canvas {
  const c = new Canvas(width, height).part(
    jade,
    [rope('66,78,11 66,54,10'), ellipse(x, 38, 22, 19), ellipse(x, 46, 19, 12)],
    {
      depth: 5,
      drop: 2,
      rim: 2,
    },
  );
  for (const [px, y] of [
    [52, 24],
    [57, 21],
    [82, 27],
  ])
    c.fill(ellipse(px, y, 2, 1.4), 'moss');
  // The beard must come before face(), because the mouth, at row 55, lies on top of it.
  c.part(white, blob('44,48 54,52 66,50 78,52 88,48 87,66 76,78 66,88 56,78 45,66'), { depth: 4, line: 'moss' });
  for (const [from, to] of [
    ['56,60', '58,74'],
    ['66,62', '66,80'],
    ['76,60', '74,74'],
  ])
    c.fill(rope(`${from},.6 ${to},.6`), 'mist');
  face(
    c,
    {
      x,
      y: 36,
      gap: 12,
      rx: 5,
      ry: 5,
      ball: 'white',
      skin: 'jade',
      iris: 'ice',
      brows: { color: 'white', thick: 1.7, rise: 0 },
      mouth: { y: 55 },
    },
    moodOf(expression),
  );
  c.rows(62, 44, ['.M....M.', '........']);
  // Half a moon of glass before each eye, for the small print.
  c.fill(
    pair(
      x,
      where((px, y) => Math.abs(Math.hypot(px - 77, y - 38) - 7) < 0.8 && y > 38),
    ),
    'amber',
  );
  // Follows the head and the face, since it covers the crown.
  c.part(iron, lathe(x, '15,9 18,17 24,21 27,22'), { depth: 4, drop: 2 }).part(gold, box(x - 23, 25, 46, 3), {
    depth: 0,
  });
  c.fill(rope('74,16,.6 79,21,.6 77,24,.6'), 'slate');
  return c.outline('ink');
}

export const tortoise = {
  isTortoiseBackground: () => still(background()),
  isTortoiseArm: () => still(arm()),
  isTortoiseBody: () => still(body()),
  isTortoiseKeeper: () => animation(faces.map(head), 4),
};
