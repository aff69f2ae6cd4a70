/*
 * Draws a ghost's record shop in three pictures: a background, a keeper with one frame for each
 * mood, and a looping pair of eyes. The keeper is drawn without eyes; they come on a canvas of the
 * same size, built from the same `features`, and so fall into place when laid on him at the same
 * spot. A row of `faces` sets the glow and, through the air of its mood, the pose of the sleeves.
 */
import { animation, box, Canvas, ellipse, mix, polygon, type Ramp, rope, still, tick } from '#art/kit';
import { ribs } from '../battlers/ghosts';
import { stuff } from '../materials';
import { face } from '../portraits/face';
import { type Expression, type Mood, moodOf } from '../portraits/moods';
import { halo } from '../sky';
import { hang, type Lamp, wall } from './scene';
import { shelf } from './wares';

// Records, pies and a little silence, sold by a ghost who looks past his customers.

const { iron, lilac, orchid, plum, rose } = stuff;

/**
 * All three light the wall, but only the first two are hung as lanterns in background(), so the
 * order counts.
 */
const lamps: readonly Lamp[] = [
  { x: 52, y: 22, reach: 84, strength: 0.7 },
  { x: 262, y: 22, reach: 84, strength: 0.7 },
  { x: 160, y: 70, reach: 96, strength: 0.8 },
];

function paperLamp(): Canvas {
  const c = new Canvas(20, 20).part(['lilac', 'cream', 'white'], ellipse(10, 10, 8.4, 7.4), { depth: 2 });
  c.weave('cream', 'lilac', (_, y) => y % 4 === 1);
  return c.fill([box(7, 1, 6, 2), box(7, 17, 6, 2)], 'violet').outline('ink');
}

/** A loudspeaker as tall as a guest. */
function speaker(): Canvas {
  const c = new Canvas(44, 62).part(plum, box(1, 1, 42, 60), { depth: 3 });
  for (const [y, r] of [
    [16, 8],
    [42, 14],
  ] as const)
    c.part(iron, ellipse(22, y, r), { depth: 2 })
      .fill(ellipse(22, y, r - 3), 'ink')
      .part(orchid, ellipse(22, y, r / 3), { depth: 1 });
  return c.outline('ink');
}

/** The deck on which he plays when nobody is there. */
function deck(): Canvas {
  const c = new Canvas(74, 34).part(iron, box(1, 12, 72, 21), { depth: 2 });
  c.fill(ellipse(26, 14, 22, 9), 'ink')
    .fill(ellipse(26, 13, 21, 8), 'pitch')
    .fill(ellipse(26, 13, 15, 5.6), 'slate');
  c.fill(ellipse(26, 13, 14, 5), 'pitch')
    .fill(ellipse(26, 13, 6, 2.4), 'rose')
    .set(26, 13, 'white');
  c.part(lilac, rope('60,6,1.4 54,10,1.4 42,14,1.4'), { depth: 0 }).part(orchid, ellipse(61, 7, 3), { depth: 1 });
  // Each slot covers rows 18 to 29, and `high` counts down from its top: 6 puts the knob on rows
  // 24 to 26. Up to 9 the knob stays within the slot.
  for (const [x, high] of [
    [56, 3],
    [61, 6],
    [66, 2],
  ] as const)
    c.fill(box(x, 18, 2, 12), 'ink').fill(box(x - 1, 18 + high, 4, 3), 'aqua');
  return c.outline('ink');
}

/** It rings when it is opened, so he rarely does. */
function till(): Canvas {
  const c = new Canvas(58, 42).part(orchid, polygon('8,12 46,12 54,41 2,41'), { depth: 3 });
  c.part(iron, box(16, 1, 24, 13), { depth: 1 })
    .fill(box(18, 3, 20, 8), 'ink')
    .rows(22, 4, ['MMM.M.M', 'M.M.MM.', 'M.M.M.M', 'MMM.M.M']);
  // Four keys to a row, the last of each in rose: key 7 is column 3 of row 1 and lands at x 39, y
  // 24.
  for (let key = 0; key < 12; key++)
    c.part(key % 4 === 3 ? rose : lilac, box(12 + (key % 4) * 9, 18 + Math.floor(key / 4) * 6, 6, 4), { depth: 1 });
  return c.outline('ink');
}

function background(): Canvas {
  const c = wall({
    ramp: ['ink', 'pitch', 'plum', mix('plum', 'violet', 0.7), mix('violet', 'orchid', 0.3)],
    lamps,
    piece: [16, 52],
    upright: true,
    least: 0.5,
  });
  shelf(c, [8, 62], 86, 'disc disc book:lilac disc radio:violet', ['plum', 'violet', 'orchid']);
  shelf(c, [226, 48], 86, 'cup:lilac loaf lamp:lilac doll:violet', ['plum', 'violet', 'orchid']);
  shelf(c, [226, 82], 86, 'bottle:rose bottle:lilac jar:violet clock', ['plum', 'violet', 'orchid']);
  for (const lamp of lamps.slice(0, 2)) hang(c, paperLamp(), lamp, 'orchid');
  halo(c, [160, 66], 74, 'orchid', { strength: 0.16, rings: 3 });
  // Put last, these stand before the shelves and the glow. Their lower edges, at 138, 126 and 124,
  // pass the middle of the 240-high wall, where the visible half ends.
  c.put(speaker(), 4, 76).put(deck(), 50, 92).put(till(), 252, 82);
  return c;
}

const [x, y] = [42, 42];

/** Answers, dares to smile, laughs, apologizes, is hurt, is startled, is praised, gives up. How much he glows depends on it. */
const faces: readonly (readonly [expression: Expression, glow: number])[] = [
  ['neutral', 11.5],
  [['neutral', { mouth: 'smile' }], 13],
  [['laugh', { mouth: 'open' }], 15],
  ['sweat', 12],
  ['cry', 9],
  ['shock', 14],
  [['blush', { mouth: 'smile' }], 15],
  [['sad', { mouth: 'wave' }], 7],
];

const features = {
  x,
  y: y + 1,
  gap: 9,
  ry: 5,
  skin: 'cream',
  iris: 'violet',
  brows: { color: 'violet', thick: 0.8, rise: 1.4 },
} as const;

/** Heights of elbow, hand and cuff; how far out the hand is. */
const sleeves: Readonly<Record<Mood['air'], readonly [elbow: number, hand: number, out: number, cuff: number]>> = {
  calm: [50, 70, 27, 59],
  glad: [46, 26, 36, 31],
  low: [52, 74, 24, 63],
  fierce: [48, 64, 32, 54],
  startled: [40, 16, 34, 21],
};

/**
 * `frame` is an index into `faces`, so the order of that list is the order of the frames. Parts go
 * from back to front, since later ones cover earlier ones.
 */
function keeper(frame: number): Canvas {
  const c = new Canvas(84, 94);
  const [expression, glows] = faces[frame];
  const mood = moodOf(expression);
  const [elbow, hand, out, cuff] = sleeves[mood.air];
  for (const side of [-1, 1]) {
    c.part(lilac, rope(`${x + side * 19},38,4.6 ${x + side * 31},${elbow},4.6 ${x + side * out},${hand},5`), {
      depth: 3,
    });
    // One call for each tone of the sleeve. With the cuff at 59 the stripes lie on rows 59, 60, 63
    // and 64; the distance of 24 keeps them outside the body, whose radius is 23.4.
    for (const color of ['lilac', 'white', 'orchid'] as const)
      c.weave(
        color,
        'magenta',
        (px, y) => Math.abs(px - x) > 24 && (y === cuff || y === cuff + 1 || y === cuff + 4 || y === cuff + 5),
      );
  }
  c.part(lilac, ellipse(x, y, 23.4, 24), { depth: 7, drop: 3, rim: 2 });
  // Only the last face, with 7, falls below the limit and takes the dull ramp.
  const light: Ramp = glows > 8 ? ['lilac', 'cream', 'white'] : ['orchid', 'lilac', 'lilac'];
  // The lower bounds keep some light in him: a glow of 15 gives radii of 16 and 15, while 9 and 7
  // both give 12 and 11 and differ by color alone.
  c.part(light, ellipse(x - 1, y + 2, Math.max(12, glows + 1), Math.max(11, glows)), { depth: 0, line: false });
  ribs(c, x, [18, 67], 24);
  c.part(plum, [box(x - 10, 15, 20, 5), box(x - 10, 64, 20, 5)], { drop: 1 });
  c.fill(rope(`${x - 5},14,1 ${x},9,1 ${x + 5},14,1`), 'violet');
  c.part(rose, rope(`${x},71,1.8 ${x},78,4.6 ${x},92,4.8`), { line: 'plum' });
  // His eyes are a picture of their own, laid over this one.
  const look = new Canvas(84, 94);
  // The face is drawn with shut eyes and then loses rows 41 to 45 around them, which leaves brows
  // and mouth. This happens on `look` because the same erasing on `c` would cut holes into the
  // body.
  face(look, { ...features, mouth: { y: y + 11 } }, { ...mood, eyes: 'shut' });
  for (const side of [-1, 1]) look.fill(box(x + side * 8.5 - 7, y - 1, 14, 5), 0);
  c.put(look);
  return c.outline('ink');
}

/** He looks at the floor, at you, quickly at the floor again. */
function eyes() {
  // Brows are left out, since keeper() has drawn them. Spreading `false` adds no property, so the
  // mood keeps its own eyes unless `shut` is set.
  const glance = (look: number, lids: readonly [number, number], shut = false) => {
    const c = new Canvas(84, 94);
    face(
      c,
      { ...features, brows: false },
      { ...moodOf('neutral'), look, lids, ...(shut && { eyes: 'shut' as const }) },
    );
    return c;
  };
  const [ahead, blink, aside] = [glance(0, [0.06, 0.2]), glance(0, [0, 0], true), glance(-2, [0.2, 0.3])];
  // Three drawings serve five frames; one round takes 70 + 4 + 40 + 36 + 4 = 154 ticks.
  return {
    frames: (
      [
        [ahead, 70],
        [blink, 4],
        [ahead, 40],
        [aside, 36],
        [blink, 4],
      ] as const
    ).map(([c, ticks]) => c.frame(ticks * tick)),
  };
}

export const moop = {
  isMoopBackground: () => still(background()),
  isMoopKeeper: () =>
    animation(
      faces.map((_, frame) => keeper(frame)),
      4,
    ),
  isMoopEyes: eyes,
};
