/*
 * Paints a shop's back wall with its goods, and the two birds who keep it, as stills and
 * animations made when the exported functions are called. A bird's colors and trinkets are plain
 * data: parrot() turns them and an expression into one frame, and wing() draws a lifted wing in
 * the same plumage. The lists of faces and hands are mapped in order, so a place in a list is the
 * number of its frame. Painting runs from back to front, and a piece gets its ink contour after
 * its last part.
 */
import {
  animation,
  blob,
  box,
  Canvas,
  ellipse,
  lathe,
  mix,
  pair,
  polygon,
  type Ramp,
  rope,
  still,
  where,
} from '#art/kit';
import { stuff } from '../materials';
import { face } from '../portraits/face';
import { type Expression, type Mood, moodOf } from '../portraits/moods';
import { type Lamp, wall } from './scene';
import { shelf } from './wares';

// Second-hand things and second-hand news: two parrots who finish each other's stories, wrongly.

const { amber, aqua, blush, cream, gold, jade, lilac, mint, orchid, rose, white } = stuff;

/**
 * Only wall() takes these, so moving one changes the light on the wall but not the lamp among the
 * wares.
 */
const lamps: readonly Lamp[] = [
  { x: 110, y: 20, reach: 130, strength: 0.7 },
  { x: 268, y: 40, reach: 90, strength: 0.8 },
];

/** Coats on a rail, each with a former life. */
function rail(c: Canvas): void {
  const hung = new Canvas(104, 74).part(gold, box(1, 3, 102, 3), { depth: 1 });
  for (const [index, ramp] of [jade, amber, lilac, rose, aqua, cream].entries()) {
    // Coats hang 16 apart but are 16 to 20 wide, and a sleeve sticks out to the left, so going
    // from left to right lets each one cover the edge of its neighbor.
    const x = 12 + index * 16;
    hung.fill(rope(`${x},6,.6 ${x},10,.6`), 'mist');
    // Length goes by threes and width by twos, which gives six coats six cuts: a hem at row 54, 60
    // or 66, and half a width of 8 or 10.
    hung.part(
      ramp,
      [lathe(x, `10,3 15,8 ${54 + (index % 3) * 6},${8 + (index % 2) * 2}`), rope(`${x - 6},16,2.6 ${x - 8},36,2.4`)],
      { depth: 2 },
    );
    hung.fill(box(x, 14, 1, 36), ramp[0]);
    if (index % 2) for (const y of [22, 30, 38]) hung.set(x + 2, y, 'white');
  }
  c.put(hung.outline('ink'), 212, 10);
}

function background(): Canvas {
  const c = wall({
    ramp: ['plum', 'wine', mix('wine', 'rose', 0.4), mix('rose', 'cream', 0.25), 'cream'],
    lamps,
    piece: [20, 240],
    least: 0.6,
  });
  // Every other column of the wallpaper sits 8 lower, half the distance of its rows: column 0
  // starts at row 8, column 20 at row 16.
  for (let x = 0; x < 320; x += 20)
    for (let y = 8; y < 120; y += 16) c.rows(x + 7, y + (x % 40 ? 8 : 0), ['.y.', 'yky', '.y.']);
  shelf(c, [4, 30], 84, 'teapot:rose clock radio:teal cup:lilac', ['rust', 'copper', 'amber']);
  shelf(c, [110, 24], 90, 'doll:teal lamp bottle:lilac book:green book:red', ['rust', 'copper', 'amber']);
  rail(c);
  const chair = new Canvas(62, 44).part(jade, [box(8, 4, 46, 30), ellipse(31, 6, 23, 6)], { depth: 3 });
  chair.part(jade, [box(1, 18, 13, 26), box(48, 18, 13, 26)], { depth: 3 });
  for (const [x, y] of [
    [22, 12],
    [31, 10],
    [40, 12],
    [26, 20],
    [36, 20],
  ])
    chair.fill(ellipse(x, y, 1.4), 'honey');
  // The coats' canvas ends at row 84 (10 + 74), right where the chair's begins, so neither hides
  // the other.
  return c.put(chair.outline('ink'), 238, 84);
}

// ---- Parrots. Wings that gesture are pictures of their own.

interface Parrot {
  feathers: Ramp;
  /** Belly and cheeks. */
  pale: Ramp;
  beak: Ramp;
  /**
   * Gets the middle column of the head and runs after the face is painted, so that glasses lie
   * over the eyes.
   */
  wear: (c: Canvas, x: number) => unknown;
}

const yimmy: Parrot = {
  feathers: orchid,
  pale: lilac,
  beak: gold,
  // A rose behind the ear hole, pearls that were a bargain.
  wear: (c, x) => {
    c.part(amber, [ellipse(x + 17, 28, 4), ellipse(x + 22, 32, 4), ellipse(x + 16, 34, 4)], { depth: 1 }).fill(
      ellipse(x + 18.5, 31.5, 2),
      'cream',
    );
    // The string sags as a parabola: its middle bead is at row 80, the outermost two, 16 to either
    // side, at row 72.
    for (let bead = -4; bead <= 4; bead++)
      c.part(white, ellipse(x + bead * 4, 80 - bead * bead * 0.5, 2.2), { depth: 1 });
  },
};
const pellox: Parrot = {
  feathers: rose,
  pale: blush,
  beak: cream,
  // Curlers, and glasses for reading other people's letters.
  wear: (c, x) => {
    for (const side of [-11, 0, 11]) c.part(mint, box(x + side - 5, 15 + Math.abs(side) * 0.3, 10, 6), { depth: 1 });
    // One rim is a ring around a point 10 beside the middle, with a radius of 8.6 and not quite 2
    // thick; pair() adds the other.
    c.fill(
      pair(
        x,
        where((px, y) => Math.abs(Math.hypot(px - x - 10, y - 41) - 8.6) < 0.9),
      ),
      'teal',
    );
    c.part(mint, polygon(`${x - 17},74 ${x},84 ${x + 17},74 ${x + 5},96 ${x - 5},96`), { depth: 2 });
  },
};

/**
 * How far the three tips of the crest lie to the side of the head's middle. Their height comes
 * from parrot().
 */
const crests: Readonly<Record<Mood['air'], readonly number[]>> = {
  calm: [-6, 0, 7],
  glad: [-12, 0, 12],
  low: [6, 14, 20],
  fierce: [-16, -8, 0],
  startled: [-14, 0, 14],
};

function parrot(
  { feathers, pale, beak, wear }: Parrot,
  expression: Expression,
  { folded = true, lean = 0 } = {},
): Canvas {
  const c = new Canvas(100, 110);
  const mood = moodOf(expression);
  const x = 50 + lean;
  // A row, so less is higher: a startled crest stands up to row 4, a low one only reaches row 10.
  const rise = mood.air === 'startled' ? 4 : mood.air === 'low' ? 10 : 5;
  for (const tip of crests[mood.air])
    c.part(feathers, rope(`${x},26,3 ${x + tip * 0.7},16,2.8 ${x + tip},${rise},2`), { depth: 1 });
  c.part(feathers, lathe(50, '62,14 74,23 92,28 110,29'), { depth: 5, drop: 2, rim: 2 });
  c.part(pale, lathe(50, '74,8 86,15 110,18'), { depth: 3, line: false });
  for (let y = 84; y < 110; y += 6)
    for (let px = 38 + (y % 12 ? 0 : 4); px < 64; px += 8)
      c.rows(px, y, ['o.o', '.o.']).weave('ink', feathers[1], (i, j) => i >= px && i < px + 3 && j >= y && j < y + 2);
  // Head and neck come after the crest, whose roots at row 26 vanish under a head that begins at
  // row 22.
  c.part(feathers, [rope(`50,74,14 ${x},60,14`), ellipse(x, 42, 23, 20)], { depth: 5, drop: 2, rim: 2 });
  c.part(pale, pair(x, ellipse(x + 10, 43, 11, 10)), { depth: 0, line: false });
  const open = mood.mouth === 'open' || mood.mouth === 'o' || mood.mouth === 'grin' ? 5 : 0;
  // The lower beak and the throat have to be there before the upper beak, which covers their top.
  // Any other mouth leaves the beak shut.
  if (open) c.part(beak, ellipse(x, 58 + open, 5, 4), { depth: 1 }).fill(ellipse(x, 56 + open / 2, 4, 3), 'wine');
  c.part(beak, blob(`${x - 8},48 ${x},43 ${x + 8},48 ${x + 6},56 ${x + 1},63 ${x - 5},57`), { depth: 3 });
  c.rows(x - 4, 48, ['o.....o']);
  face(
    c,
    {
      x,
      y: 41,
      gap: 12,
      rx: 4,
      skin: pale[1],
      iris: feathers[0],
      brows: { color: feathers[0], thick: 1, rise: 0 },
      mouth: false,
      sweat: [x - 22, 25],
    },
    mood,
  );
  wear(c, x);
  // Left out for frames in which a separate wing gestures, or the bird would have one too many.
  if (folded) c.part(feathers, pair(50, blob('70,76 80,82 82,98 74,112 62,112 66,94')), { depth: 4, rim: 2 });
  return c.outline('ink');
}

/** Tells: listens, begins a story, points, checks who is near, remembers, shuts her eyes, gasps, dances, hops, spins. */
const yimmyFaces: readonly (readonly [Expression, { folded?: boolean; lean?: number }?])[] = [
  ['neutral'],
  [['star', { eyes: 'open', mouth: 'open' }], { folded: false }],
  [['sly', { mouth: 'open' }], { folded: false }],
  ['side'],
  ['think', { folded: false }],
  ['shut'],
  ['shock'],
  ['laugh', { folded: false }],
  ['star', { folded: false }],
  [['smile', { mouth: 'open' }], { folded: false }],
];
/** Knows better: waits, agrees, leans in, cannot hold it, doubts, waves, is shocked, has had enough. */
const pelloxFaces: readonly Expression[] = [
  'neutral',
  'smile',
  ['sly', { mouth: 'open' }],
  ['star', { mouth: 'open' }],
  'doubt',
  'laugh',
  'shock',
  ['tired', { lids: [0.3, 0.62] }],
];

/** A wing seen from its elbow: long feathers that do for fingers. */
function wing(
  { feathers, pale }: Parrot,
  [width, height]: readonly [number, number],
  fingers: readonly (readonly [x: number, y: number])[],
  shoulder?: string,
): Canvas {
  const c = new Canvas(width, height);
  const x = width / 2;
  // A shoulder of one's own must start at the middle column and row 20, as '30,20' does in a wing
  // 60 wide, because the fingers grow from there.
  c.part(feathers, rope(shoulder ?? `${x},${height},7 ${x},${height - 20},6.4 ${x},20,5.6`), { depth: 3 });
  // A finger has a sideways offset but a fixed row for its tip. At half its height it is already
  // 0.6 of the way out, so it bows: [-9, 10] in a wing 28 wide runs from 14,20 over 8.6,15 to
  // 5,10.
  for (const [tip, y] of fingers)
    c.part(feathers, rope(`${x},20,3 ${x + tip * 0.6},${(20 + y) / 2},2.8 ${x + tip},${y},2.2`), { depth: 1 });
  return c.fill(ellipse(x - 1, 21, 2.6, 3), pale[1]).outline('ink');
}

/**
 * Both birds use the first of these, so a change to it shows in both.
 */
const hands = [
  [[-5, 12] as const, [0, 10] as const, [5, 12] as const],
  [[-9, 10] as const, [-3, 4] as const, [4, 4] as const, [9, 11] as const],
  [[-6, 13] as const, [1, 3] as const, [6, 14] as const],
];

export const gossip = {
  isGossipBackground: () => still(background()),
  isGossipKeeper1: () =>
    animation(
      yimmyFaces.map(([expression, options]) => parrot(yimmy, expression, options)),
      4,
    ),
  isGossipKeeper2: () =>
    animation(
      pelloxFaces.map(expression => parrot(pellox, expression, { folded: false })),
      4,
    ),
  isGossipArm1: () =>
    animation(
      hands.map(fingers => wing(yimmy, [28, 62], fingers)),
      4,
    ),
  isGossipArm2: () => still(wing(pellox, [60, 92], hands[0], '30,20,5.6 29,36,6 34,52,7 58,60,7')),
};
