/*
 * Paints a horned, crowned head whose mane and crown change with the mood, and maps expression
 * names to moods. The air of the mood picks the mane from a table, and slip turns air, eyes,
 * mouth, raised and tear into a place for the crown. Horns and crown are each drawn either before
 * or after the face and fringe, and that moment decides whether they lie behind or in front.
 * portrait fixes the kind of horns and returns the painter.
 */
import { blob, Canvas, ellipse, type Points, pair, polygon, rope, type Shape } from '#art/kit';
import { stuff } from '../materials';
import { face } from './face';
import { type Head, size } from './heads';
import type { Air, Expression, Mood } from './moods';

const { copper, fur, petrol, sand, bone } = stuff;

/** The horns as they are, and bent close for where there is no room. */
const yokes = {
  wide: [
    '45,27,3.6 55,27,4.2 60.6,19,3.8 57.6,10,2.8 49,6.4,1.6',
    '21,27,3.6 11,27,4.2 5.4,19,3.8 8.4,10,2.8 17,6.4,1.6',
  ],
  close: ['43.4,28,3 45.6,21,2.9 45,13,2.4 41,6,1.4', '22.6,28,3 20.4,21,2.9 21,13,2.4 25,6,1.4'],
} as const;

/** The mane is his mood: it hangs in sorrow, bristles in anger, curls with pleasure and stands up in a fright. */
const manes: Readonly<Record<Air, { behind: Shape; fringe: Points }>> = {
  calm: {
    behind: blob('12,58 10,44 13,30 22,19 33,16 44,19 53,30 56,44 54,58 44,62 33,60 22,62'),
    fringe: '16,34 17,24 24,18 33,16.4 42,18 49,24 50,34 46,27 40,24.4 36,27.6 33,24 29,27.6 25,24.4 20,27',
  },
  glad: {
    behind: blob('15,56 8,63 2,58 6,54 9,44 13,30 22,19 33,16 44,19 53,30 57,44 60,54 64,58 58,63 51,56 33,60'),
    fringe: '16,30 17,23 24,17 33,15.4 42,17 49,23 50,30 45,24 39,22 33,21 27,22 21,24',
  },
  low: {
    behind: blob('15,63 12,46 15,31 23,20 33,17 43,20 51,31 54,46 51,63 44,60 33,63 22,60'),
    fringe:
      '21,61 15,54 14,38 16,25 24,19 33,17 42,19 50,25 52,38 51,54 45,61 47,47 47,36 42,28.4 36,30 33,26 30,30 24,28.4 19,36 19,47',
  },
  fierce: {
    behind: polygon(
      '15,24 4,30 11,35 1,41 9,45 2,53 11,54 7,63 19,59 25,64 33,59 41,64 47,59 59,63 55,54 64,53 57,45 65,41 55,35 62,30 51,24 33,15',
    ),
    fringe: '15,32 15,23 23,17 33,15.4 43,17 51,23 51,32 46,25 43,28 39,23 35,29 33,25 31,29 27,23 23,28 20,25',
  },
  startled: {
    behind: polygon(
      '14,58 9,48 4,44 10,38 5,31 15,26 21,12 26,17 29,3 33,14 38,2 40,17 46,11 51,26 61,31 56,38 62,44 57,48 52,58 33,61',
    ),
    fringe: '16,30 17,23 22,15 27,18 30,9 34,16 39,8 40,18 45,14 49,23 50,30 45,24 39,22 33,21 27,22 21,24',
  },
};

/** How far the crown has slipped from the horns' tips: down, aside, and round in degrees. At rest it touches the hair. */
function slip({ air, eyes, mouth, raised = 0, tear }: Mood): readonly [down: number, aside: number, turn: number] {
  // Both 9 and 12 are over the painter's limit of 4, so a crown worn in sorrow sits in front of
  // the fringe.
  if (air === 'low') return tear ? [12, 4, 20] : [9, 0, 0];
  if (air === 'glad') return eyes === 'smiling' || eyes === 'star' ? [5, 7, 24] : [4, 3, 11];
  if (air === 'fierce') return mouth === 'teeth' ? [3, 0, 0] : [7, 0, 0];
  if (air === 'startled') return [2, -12, -34];
  // Any raised value other than 0 tips the crown to the left; how great it is makes no difference.
  return raised ? [4, -4, -13] : [3, 0, 0];
}

function crown(c: Canvas, mood: Mood): void {
  const [down, aside, turn] = slip(mood);
  // Math wants radians. As y grows downward, a positive turn goes clockwise.
  const [cos, sin] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
  // Corners are measured from the crown's center, which lies at 33 + aside, 7 + down. At rest down
  // is 3, so the base, 6 lower, comes to 16, level with the top of the calm mane. The limit of 1
  // keeps points on the canvas: in a fright the corner 14,-5 would otherwise come to about -3.
  const corners = [
    [-14, -5],
    [-8, 0],
    [0, -6],
    [8, 0],
    [14, -5],
    [12, 6],
    [-12, 6],
  ].map(([x, y]) => [33 + aside + x * cos - y * sin, Math.max(1, 7 + down + x * sin + y * cos)]);
  c.part(copper, polygon(corners), { depth: 3, line: 'rust' });
}

/** Broad and slow; horns like a yoke, on which the crown lies. */
export const portrait =
  (horns: keyof typeof yokes): Head =>
  (mood, talks) => {
    const c = new Canvas(size, size);
    const { behind, fringe } = manes[mood.air];
    c.part(petrol, behind, { depth: 5 });
    // Painted before the skull, which covers whatever part of the strands falls within it.
    for (const [x, top] of [
      [14, 38],
      [18, 50],
      [47, 50],
      [52, 38],
    ] as const)
      c.fill(rope(`${x},${top},.6 ${x - 1},${top + 8},.7 ${x + 1},${top + 15},.5`), x < 33 ? 'teal' : 'abyss');
    // A function because the moment depends on the kind of horns; exactly one of the two calls
    // below runs.
    const yoke = () => {
      for (const path of yokes[horns])
        c.part(sand, rope(path), { line: 'bark', detail: part => part.rings(path, 5, 'clay') });
    };
    // Wide horns grow from behind the skull, which hides their roots; the close ones come after
    // the fringe and lie over it.
    if (horns === 'wide') yoke();
    // Whoever struck him struck the crown off as well.
    const crowned = !(mood.air === 'low' && (mood.mouth === 'open' || mood.mouth === 'grit'));
    // The slip that places the crown also picks its layer: up to 4 it goes behind skull and
    // fringe, above that in front. A glad mood with smiling eyes has 5 and is in front; with plain
    // eyes it has 4 and is behind.
    const pressed = slip(mood)[0] > 4;
    if (crowned && !pressed) crown(c, mood);
    c.part(fur, [ellipse(33, 35, 16.4, 14), ellipse(33, 42, 14, 10)], { depth: 4, drop: 3, line: 'abyss' });
    c.part(petrol, blob(fringe), { depth: 3, drop: 1 });
    if (crowned && pressed) crown(c, mood);
    if (horns === 'close') yoke();
    c.part(bone, pair(33, ellipse(29, 46, 6.6, 5.6)), { drop: 2, line: 'fog' });
    c.rows(29, 39, ['.oooooo.', 'ooFFoooo', 'oooooooo', '.oooooo.', '...oo...']);
    const brows = { color: 'iron', thick: 1.3, rise: 1.4 } as const;
    face(
      c,
      { y: 33.6, gap: 11, rx: 3.6, ry: 3.8, mouth: { y: 48.4 }, skin: 'mist', iris: 'amber', brows, sweat: [52, 34] },
      mood,
      talks,
    );
    return c.outline('bone');
  };

export const head = portrait('wide');

/** At rest he looks like somebody who has just had tea. */
export const calm: Expression = ['neutral', { lids: [0.2, 0.2], brows: [0, 0, 1.4], mouth: 'smile' }];

/**
 * An air given here changes mane and crown too. Hmph is neutral with fierce air and a frown, which
 * brings the bristling mane and a slip of 7, so the crown is pressed over the fringe.
 */
export const faces: Readonly<Record<string, Expression>> = {
  Blank: ['blank', { air: 'low' }],
  Bound: ['angry', { eyes: 'shut', sweat: true }],
  Bouttacry: ['sad', { mouth: 'wave' }],
  Break1: ['cry', { mouth: 'teeth' }],
  Break2: ['cry', { mouth: 'open', crack: true }],
  Contemplative: ['shut', { brows: [-1, -1, 0], air: 'low' }],
  Cry1: ['sad', { tear: true }],
  Cry2: 'cry',
  Cutscene1: calm,
  Funni: ['laugh', { blush: false }],
  Hmph: ['neutral', { brows: [3, 0, -1], mouth: 'frown', air: 'fierce' }],
  HmphClosed: ['shut', { brows: [3, 0, -1], mouth: 'frown', air: 'fierce' }],
  Hopeful: ['smile', { brows: [-3, -2, 0], blush: false }],
  HopefulSide: ['smile', { brows: [-3, -2, 0], blush: false, look: 2 }],
  ItsHim: ['shock', { sweat: false, tear: true }],
  Loverboy: 'star',
  Mad: 'angry',
  MadClosed: ['angry', { eyes: 'shut' }],
  Pensive: ['tired', { lids: [0.36, 0.4] }],
  PensiveSmile: ['tired', { lids: [0.36, 0.4], mouth: 'smile', air: 'glad' }],
  Side: 'side',
  Smacked: ['pain', { air: 'startled' }],
  Wat: ['doubt', { mouth: 'o' }],
  WhatHaveYouDone: ['fear', { sweat: false, air: 'startled' }],
  WhatYouDoin: ['think', { mouth: 'frown' }],
};
