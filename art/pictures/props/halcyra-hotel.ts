/*
 * Draws a hotel's furniture, signs and computer screens as small pixel pictures and collects them
 * in one table keyed by name. Furniture is painted straight onto canvases of fixed size, while
 * lettered signs and screens are functions that wait for a variant, because their wording or
 * lettering depends on it. Pieces that share a build, such as counters, neon signs and desktops,
 * come from small factories that take just what differs. Painting order does the work of depth: a
 * later fill covers an earlier one, so moving a line changes what stands in front.
 */
import {
  animation,
  box,
  Canvas,
  type Color,
  ellipse,
  mix,
  polygon,
  type Ramp,
  random,
  rope,
  still,
  toneOf,
} from '#art/kit';
import type { Variant } from '#art/types';
import { pictureWords, type Words } from '#assets/catalog';
import { hostAtRest } from '../battlers/vexalon';
import { moving, type Pictures, post, prop, solid } from '../forms';
import { stuff } from '../materials';
import { chanceAt, drawDust, drawStars } from '../sky';
import { lettering, wordIn, wordOn } from '../ui/lettering';
import { showLetters } from './halcyra-show';
import { plate } from './household';
import { vendingMachine } from './outlands';

const { cherry, clay, copper, gold, sand, teal, violet, white } = stuff;
/**
 * Upholstery is the cherry ramp under a second name. Changing it recolors pillars, dining chairs,
 * bed, food counter, vending machine and one neon sign together, but not the fills that name
 * 'cherry' themselves, such as the blanket on the bed.
 */
const velvet: Ramp = cherry;

/** A pillar of the hotel, bulbs running up it. In the diagonal halls its plates are turned with the wall. */
const pillar = (turn: -1 | 0 | 1) =>
  moving([34, 80], 6, 4, (c, frame) => {
    for (let y = 8; y < 72; y++) {
      for (let i = -10; i < 10; i++) c.set(17 + i, y, toneOf(velvet, i < -6 ? 1.8 : i > 4 ? 0.3 : 1, 2));
      // A bulb is the first four rows of each ten. Frame 0 lights bulbs 3 and 6, frame 1 bulbs 2
      // and 5, frame 2 bulbs 1, 4 and 7, so the light climbs. The pattern repeats after three
      // frames; a frame count that isn't a multiple of three would jump at the loop.
      if (y % 10 < 4) c.fill(box(15, y, 4, 1), (Math.floor(y / 10) + frame) % 3 === 0 ? 'white' : 'honey');
    }
    // With turn 1 the upper plate slants from y 1 at the right to 17 at the left, and the lower
    // one from 63 to 79, which just fits the 80 rows. The plates come after the shaft, so that
    // they cover its ends.
    for (const top of [5, 67])
      c.part(
        gold,
        polygon([
          [2, top + 4 * turn],
          [32, top - 4 * turn],
          [32, top + 8 - 4 * turn],
          [2, top + 8 + 4 * turn],
        ]),
        { depth: 2 },
      );
  });

/** A desk with a brass front, as high as its keeper's chest. */
const desk = (width: number, ramp: Ramp, things: (c: Canvas) => unknown) =>
  prop([width, 46], c => {
    solid(c, { x: 1, y: 12, width: width - 2, height: 33, top: 8 }, ramp);
    // Panels are 16 wide and start 20 apart, and the bound keeps the last one inside the desk:
    // width 120 gives five, with the last edge at x 103, and width 140 gives six, with the last
    // edge at 123.
    for (let x = 7; x < width - 16; x += 20)
      c.fill(box(x, 25, 16, 15), ramp[0])
        .fill(box(x + 1, 26, 14, 13), mix(ramp[0], ramp[1], 0.5))
        .fill(box(x + 7, 31, 2, 2), 'honey');
    c.fill(box(1, 21, width - 2, 1), 'honey').fill(box(1, 43, width - 2, 2), 'honey');
    things(c);
  });

const rooms: Pictures = {
  iooAReccolumn: pillar(0),
  iooAReccolumnLeft: pillar(1),
  iooAReccolumnRight: pillar(-1),
  iooABedcounter: desk(120, violet, c => {
    c.fill(box(20, 10, 16, 5), 'white')
      .fill(box(22, 12, 11, 1), 'fog')
      .part(gold, ellipse(96, 12, 6, 4), { depth: 1 })
      .fill(box(95, 7, 2, 2), 'honey');
  }),
  iooAFoodcounter: desk(140, velvet, c => {
    for (const [x, ramp] of [
      [6, stuff.leaf],
      [31, stuff.honey],
      [82, stuff.coral],
    ] as const)
      c.part(
        stuff.steel,
        polygon([
          [x, 16],
          [x + 22, 16],
          [x + 19, 12],
          [x + 3, 12],
        ]),
        { depth: 1 },
      ).part(ramp, ellipse(x + 11, 10, 8, 4), { depth: 2 });
    c.part(stuff.steel, [ellipse(120, 12, 12, 8)], { depth: 3 })
      .fill(box(108, 12, 24, 6), 0)
      .fill(box(108, 12, 24, 2), 'mist')
      .fill(ellipse(120, 3, 2), 'honey');
  }),
  iooADinnertable: prop([88, 58], c => {
    for (const x of [1, 69]) {
      c.part(velvet, [box(x, 14, 18, 24)], { depth: 2 }).fill(box(x, 13, 18, 2), 'honey');
      post(c, x + 3, 38, 3, 13, gold);
    }
    const table = c.blank();
    table
      .fill(box(41, 40, 6, 14), 'copper')
      .part(copper, ellipse(44, 54, 12, 3), { depth: 1 })
      .part(white, [ellipse(44, 24, 27, 11), box(17, 24, 54, 12)], { depth: 3 });
    // Six points hang from the cloth's lower edge at y 36, and six times 9 is 54, the width of the
    // cloth. Changing that width means changing this loop's bounds, too.
    for (let x = 18; x < 70; x += 9)
      table
        .fill(
          polygon([
            [x, 36],
            [x + 9, 36],
            [x + 4.5, 42],
          ]),
          'white',
        )
        .fill(
          rope([
            [x + 4.5, 30, 0.6],
            [x + 4.5, 40, 0.6],
          ]),
          'mist',
        );
    plate(table, 30, 23, 7, 3.4);
    plate(table, 58, 23, 7, 3.4);
    table
      .fill(box(43, 12, 3, 11), 'cream')
      .fill(rope('44.5,11,1 44.5,7,.4'), 'signalOrange')
      .fill(ellipse(44.5, 23, 5, 2), 'honey');
    c.put(table, 0, 0, 'ink');
  }),
  iooARoombed: prop([54, 64], c => {
    c.part(gold, [ellipse(27, 12, 25, 11), box(2, 11, 50, 12)], { depth: 3 }).part(
      velvet,
      [ellipse(27, 13, 20, 8), box(7, 12, 40, 10)],
      { depth: 2 },
    );
    c.fill(box(4, 22, 46, 34), 'white')
      .part(white, [box(7, 22, 18, 11), box(29, 22, 18, 11)], { depth: 2 })
      .fill(box(4, 36, 46, 18), 'cherry')
      .fill(box(4, 36, 46, 3), 'coral')
      .fill(box(2, 54, 50, 7), 'amber')
      .fill(box(2, 54, 50, 1), 'cream');
  }),
  iooARoombedCover: prop([50, 32], c => {
    c.part(velvet, polygon('1,4 49,4 49,31 1,31'), { depth: 3 }).fill(box(1, 4, 48, 4), 'salmon');
    for (let x = 7; x < 42; x += 12)
      for (let y = 13; y < 28; y += 8)
        c.fill(
          polygon([
            [x, y],
            [x + 3, y - 3],
            [x + 6, y],
            [x + 3, y + 3],
          ]),
          'honey',
        );
  }),
  iooARoomtable: prop([36, 34], c => {
    for (const x of [4, 28]) post(c, x, 16, 3, 17, gold);
    solid(c, { x: 1, y: 9, width: 34, height: 10, top: 6 }, violet);
    c.fill(box(12, 3, 9, 9), 'cream')
      .fill(box(12, 3, 9, 2), 'honey')
      .fill(box(16, 12, 1, 1), 'copper')
      .fill(box(24, 10, 6, 2), 'white');
  }),
  iooAFlowertable: prop([30, 28], c => {
    post(c, 13, 9, 4, 14, gold);
    c.part(violet, ellipse(15, 5, 13, 4), { depth: 1 }).part(gold, ellipse(15, 24, 9, 3), {
      depth: 1,
    });
  }),
  iooAPottedtable: prop([64, 54], c => {
    c.fill(box(29, 34, 6, 16), 'copper')
      .part(copper, ellipse(32, 50, 11, 3), { depth: 1 })
      .part(white, [ellipse(32, 31, 29, 9)], { depth: 2 });
    // A rope's points are x, y and thickness, written as a string here and as number triples
    // elsewhere. The five stems taper away from one root at 32, 24, and the pot is painted after
    // them, so the root disappears behind it.
    c.part(
      stuff.leaf,
      [
        rope('32,24,2 22,10,1'),
        rope('32,24,2 32,4,1'),
        rope('32,24,2 42,9,1'),
        rope('32,24,1.6 16,19,1'),
        rope('32,24,1.6 48,18,1'),
      ],
      { depth: 1 },
    ).part(stuff.orchid, polygon('24,22 40,22 38,32 26,32'), { depth: 2 });
  }),
  iooAMirrortableShort: prop([76, 38], c => {
    for (const x of [4, 66]) post(c, x, 16, 5, 21, gold);
    c.part(gold, box(1, 8, 74, 10), { depth: 2 })
      .fill(box(2, 8, 72, 6), 'ice')
      .fill(polygon('10,14 20,8 26,8 16,14'), 'white')
      .fill(polygon('44,14 54,8 57,8 47,14'), 'white')
      .fill(box(8, 20, 60, 13), 'sky')
      .fill(polygon('16,33 30,20 36,20 22,33'), 'ice');
  }),
  iooAChesstable: moving([48, 44], 2, 12, (c, frame) => {
    for (const x of [6, 37]) post(c, x, 26, 4, 17, clay);
    solid(c, { x: 1, y: 12, width: 46, height: 18, top: 14 }, clay);
    for (let row = 0; row < 4; row++)
      for (let column = 0; column < 8; column++)
        c.fill(box(8 + column * 4, 13 + row * 3, 4, 3), (row + column) % 2 ? 'cream' : 'copper');
    // Frame 0 counts as false, so the meeting shows first and the three men of the game come in
    // frame 1. Places are pixels and not cells of the board, which is how one man can lie beside
    // it at 6, 26.
    const men: readonly (readonly [number, number, Color])[] = frame
      ? [
          [14, 14, 'ink'],
          [30, 20, 'white'],
          [6, 26, 'white'],
        ]
      : [
          // A meeting, in a circle.
          [16, 14, 'ink'],
          [28, 14, 'ink'],
          [36, 17, 'ink'],
          [28, 21, 'white'],
          [16, 21, 'ink'],
          [8, 17, 'ink'],
        ];
    for (const [x, y, color] of men) c.fill([ellipse(x + 1.5, y, 1.6), box(x, y, 3, 4)], color);
    if (frame) c.fill(box(6, 27, 5, 2), 'white');
  }),
  // Left of its pivot, so that it stands on the table and not on a guest's head.
  iooAHotelfood: moving([30, 22], 4, 7, (c, frame) => {
    // The bowl keeps still while eyes and feeler switch between two poses, so four frames show
    // each pose twice. On even frames the eyes are at y 9 and 10, on odd ones at 10 and 9; whites
    // and pupils carry the same offset and have to change together.
    c.part(white, polygon('1,12 21,12 17,20 5,20'), { depth: 2 })
      .fill(ellipse(11, 12, 9, 2.8), 'plum')
      .fill(ellipse(11, 11.6, 7, 1.8), 'orchid');
    // It looks back.
    c.fill([ellipse(8, 9 + (frame % 2), 2), ellipse(14, 10 - (frame % 2), 2)], 'white')
      .fill([box(8, 9 + (frame % 2), 1, 1), box(14, 10 - (frame % 2), 1, 1)], 'ink')
      .fill(
        rope([
          [17, 11, 1],
          [19 + (frame % 2), 5, 0.7],
        ]),
        'orchid',
      );
  }),
  iooACardboard: prop([120, 40], c => {
    for (const [x, width, high] of [
      [2, 34, 28],
      [42, 40, 36],
      [88, 30, 22],
    ] as const) {
      // A box ends at y 39 whatever its height: 28 high starts at y 11, 36 high at y 3. The pen
      // marks below have fixed coordinates, so moving a box in this list would leave its drawing
      // behind.
      solid(c, { x, y: 39 - high, width, height: high, top: 5 }, sand);
      c.fill(box(x + (width >> 1) - 2, 39 - high, 5, high - 1), mix('sand', 'cream', 0.6));
    }
    // Drawn on with a thick pen: a window, a door, a bell.
    c.fill([box(9, 20, 12, 1), box(9, 30, 12, 1), box(9, 20, 1, 11), box(20, 20, 1, 11), box(14, 20, 1, 11)], 'ink')
      .fill([box(50, 16, 1, 21), box(62, 16, 1, 21), box(50, 16, 13, 1)], 'ink')
      .fill(ellipse(104, 28, 4), 'ink')
      .fill(ellipse(104, 28, 3), 'coral');
  }),
  iooAVender: vendingMachine([30, 50], 5, 8, {
    ramp: velvet,
    goods: ['honey', 'mint', 'orchid', 'white'],
    // Two uprights and a crossbar make an H, 8 wide and 5 high, set around the point that is
    // handed in.
    sign: (at, x, y) => at.fill([box(x - 4, y - 2, 3, 5), box(x + 1, y - 2, 3, 5), box(x - 1, y, 2, 2)], 'cherry'),
  }),
};

// Signs and screens.

const label = (word: Words, variant: Variant, color: Color, most: number): Canvas => {
  // The normal lettering is measured first and kept if it is no wider than the limit; otherwise
  // the word is set again in the other font. That second result isn't measured, so a new long word
  // has to be checked against the limit by eye.
  const text = wordIn(word, variant);
  const large = lettering(text, color, { variant });
  return large.width <= most ? large : lettering(text, color, { variant, font: 'fCryptOfTomorrow' });
};

/** Letters with a tube of light behind them. */
const neon =
  (word: Words, color: Color, back: Ramp, [width, height]: readonly [number, number]) =>
  (variant: Variant) => {
    const c = new Canvas(width, height);
    c.part(back, box(1, 1, width - 2, height - 2), { depth: 2 }).fill(box(4, 4, width - 8, height - 8), 'ink');
    const text = label(word, variant, color, width - 14);
    return still(c.put(text, (width - text.width) >> 1, (height - text.height) >> 1).outline('ink'));
  };

/** A countdown plate and a progress plate; the game writes the numbers. */
const plateOf = (word: Words, clock: boolean) => (variant: Variant) => {
  const c = new Canvas(101, 26);
  c.part(violet, box(1, 1, 99, 24), { depth: 2 }).fill(box(4, 4, 93, 18), 'ink');
  // The word may take 38 of the 93 pixels inside the frame. Beside the clock it starts at x 25 and
  // ends by 63; on the other plate it is pushed right and ends at 94 whatever its length. What
  // remains is the room for the numbers.
  const text = label(word, variant, 'honey', 38);
  if (clock) {
    c.fill(ellipse(14, 13, 7), 'white')
      .fill(ellipse(14, 13, 5.6), 'violet')
      .fill([box(13, 9, 2, 5), box(13, 12, 5, 2)], 'white')
      .put(text, 25, 13 - (text.height >> 1));
  } else c.put(text, 94 - text.width, 13 - (text.height >> 1));
  return still(c.outline('ink'));
};

const liftSign = (text: string) => (variant: Variant) => {
  const c = new Canvas(54, 24);
  c.part(gold, box(1, 1, 52, 22), { depth: 2 }).fill(box(4, 4, 46, 16), 'plum');
  // It points at the lift below it.
  for (const x of [10, 43]) c.fill(polygon(`${x - 3},9 ${x + 4},9 ${x + 0.5},15`), 'honey');
  const letters = lettering(text, 'white', { variant });
  return still(c.put(letters, 27 - (letters.width >> 1), 12 - (letters.height >> 1)).outline('ink'));
};

/** Half a page of writing: long lines, short lines, one that matters. */
const lines = (c: Canvas, x: number, y: number, width: number, count: number, color: Color, seed: number) => {
  // Rows are 6 apart and 2 thick, so 16 of them from y 34 end at 126. For chances from 0 to 1 a
  // row gets 45 to 100 percent of the width. Length and color pass chanceAt a different last
  // number, so that a lime row isn't tied to one length.
  for (let line = 0; line < count; line++)
    c.fill(
      box(x, y + line * 6, Math.round(width * (0.45 + chanceAt(line, seed, 2) * 0.55)), 2),
      chanceAt(line, seed, 5) > 0.86 ? 'lime' : color,
    );
};

/**
 * Callbacks draw at 320 by 240 and the result is doubled to 640 by 480, so one step in their
 * coordinates is two pixels on the screen. The task bar is painted after the callback and covers
 * whatever reaches below y 226.
 */
const desktop = (draw: (c: Canvas, variant: Variant) => unknown) => (variant: Variant) => {
  const c = new Canvas(320, 240);
  c.fill(box(0, 0, 320, 240), 'pine');
  for (let x = 0; x < 320; x += 16) c.fill(box(x, 0, 1, 240), mix('pine', 'moss', 0.4));
  for (let y = 0; y < 240; y += 16) c.fill(box(0, y, 320, 1), mix('pine', 'moss', 0.4));
  draw(c, variant);
  c.fill(box(0, 226, 320, 14), 'petrol')
    .fill(box(0, 226, 320, 1), 'jade')
    .fill([box(4, 229, 20, 8), box(28, 229, 30, 8)], 'teal')
    .fill(box(288, 231, 26, 4), 'mint');
  return still(c.scaled(640, 480));
};

/**
 * Windows stack in the order of the calls, so the contents of one must be drawn before the next
 * one opens. The title bar takes 14 rows, and the ground leaves a border of one pixel at the sides
 * and the bottom. Without a title the bar stays blank.
 */
const window = (
  c: Canvas,
  [x, y, width, height]: readonly [number, number, number, number],
  title: Canvas | undefined,
  ground: Color = 'abyss',
) => {
  c.fill(box(x + 3, y + 3, width, height), 'ink')
    .fill(box(x, y, width, height), 'jade')
    .fill(box(x + 1, y + 14, width - 2, height - 15), ground)
    .fill(box(x, y, width, 1), 'mint')
    .fill([box(x + width - 10, y + 4, 6, 6)], 'coral');
  if (title) c.put(title, x + 5, y + 7 - (title.height >> 1));
};

const screens: Pictures = {
  iooALabtext: neon(pictureWords.iooALabtext, 'mint', teal, [114, 26]),
  iooASnellies: neon(pictureWords.iooASnellies, 'honey', velvet, [92, 26]),
  iooAThrift: neon(pictureWords.iooAThrift, 'rose', violet, [100, 26]),
  iooATimer: plateOf(pictureWords.iooATimer, true),
  iooAProgresser: plateOf(pictureWords.iooAProgresser, false),
  iooAElevatorL1: liftSign('L1'),
  iooAElevatorL2: liftSign('L2'),
  iooAElevatorR1: liftSign('R1'),
  iooAElevatorR2: liftSign('R2'),
  /** A safe that says it's something else. */
  iooAFakeFireStation: variant =>
    animation(
      [0, 1, 2, 3, 4].map(frame => {
        const c = new Canvas(48, 52);
        solid(c, { x: 1, y: 1, width: 46, height: 50, top: 3 }, ['wine', 'signalRed', 'salmon']);
        if (!frame) {
          const text = label(pictureWords.iooAFakeFireStation, variant, 'white', 38);
          c.put(text, 24 - (text.width >> 1), 11)
            .fill(box(6, 28, 36, 18), 'wine')
            .fill(box(7, 29, 34, 16), 'cherry')
            .fill(ellipse(24, 37, 5), 'mist')
            .fill(box(23, 33, 2, 5), 'ink');
        } else {
          c.fill(box(5, 8, 38, 39), 'ink').fill([box(5, 20, 38, 2), box(5, 33, 38, 2)], 'iron');
          const things = [
            () => c.part(gold, ellipse(14, 16, 5, 4), { depth: 1 }),
            () => c.part(stuff.jade, box(26, 24, 10, 9), { depth: 1 }),
            () => c.part(stuff.rose, ellipse(16, 41, 6, 5), { depth: 1 }),
          ];
          // The things are functions, so that just those left in the slice get painted. Frame 1
          // shows all three, frame 2 has lost the gold, frame 3 the jade as well, and in frame 4
          // the slice is empty and the shelves are bare.
          for (const thing of things.slice(frame - 1)) thing();
        }
        return c.outline('ink');
      }),
      6,
    ),
  iooASignposter: variant =>
    animation(
      [0, 1].map(frame => {
        const c = new Canvas(76, 62);
        post(c, 34, 44, 6, 17, gold);
        c.part(gold, box(1, 1, 74, 46), { depth: 3 }).fill(box(5, 5, 66, 38), frame ? 'violet' : 'cherry');
        const text = label(wordOn(pictureWords.iooASignposter, 0), variant, 'white', 62);
        const name = lettering(wordIn(wordOn(pictureWords.iooASignposter, 1), variant), 'honey', {
          variant,
          font: 'fCryptOfTomorrow',
        });
        // Chinese signs are twice as high as the small capitals.
        const top = name.height > 9 ? 6 : 9;
        // The name keeps 16 rows from the top of the first text, or more if that text is tall. Two
        // texts 7 high give top 9, middle 25 and the rule at 35; two texts 14 high give 6, 22 and
        // 37.
        const middle = Math.max(top + 16, top + text.height + 2);
        const under = Math.max(35, middle + name.height + 1);
        c.put(text, 38 - (text.width >> 1), top)
          .put(name, 38 - (name.width >> 1), middle)
          .fill(box(12, under, 52, 1), 'cream')
          .fill([ellipse(frame ? 16 : 60, Math.min(under + 3, 41), 2)], 'honey');
        return c.outline('ink');
      }),
      12,
    ),
  iooAMewposter: () =>
    animation(
      [0, 1, 2, 3].map(frame => {
        const c = new Canvas(42, 58);
        c.fill(box(1, 1, 40, 56), 'white').fill(box(3, 3, 36, 52), 'sky');
        // Rays are an eighth of a turn apart, 0.785, and 0.4 wide, about half of that. A frame
        // turns them by a quarter of the gap, so a fifth frame would equal the first and the loop
        // has no jump.
        for (let ray = 0; ray < 8; ray++)
          c.fill(
            polygon([
              [21, 32],
              [21 + 26 * Math.cos((ray + frame * 0.25) * 0.785), 32 + 22 * Math.sin((ray + frame * 0.25) * 0.785)],
              [
                21 + 26 * Math.cos((ray + frame * 0.25) * 0.785 + 0.4),
                32 + 22 * Math.sin((ray + frame * 0.25) * 0.785 + 0.4),
              ],
            ]),
            'ice',
          );
        c.part(
          ['fog', 'white', 'white'],
          [ellipse(21, 28, 12, 10), polygon('11,24 9,11 19,18'), polygon('31,24 33,11 23,18')],
          { depth: 2 },
        ).fill(
          frame === 2 ? [box(14, 28, 4, 1), box(24, 28, 4, 1)] : [ellipse(16, 28, 2, 3), ellipse(26, 28, 2, 3)],
          'ink',
        );
        c.fill(polygon('20,32 23,32 21.5,34'), 'rose')
          .fill(box(8, 44, 26, 3), 'magenta')
          .fill(box(12, 49, 18, 2), 'rose');
        return c.outline('ink');
      }),
      18,
    ),
  iooAKittyemu2: variant => {
    const c = new Canvas(320, 240);
    drawDust(c, { axis: 130, spread: 140, seed: 9 }, ['black', 'plum', mix('plum', 'violet', 0.4), 'violet']);
    drawStars(c, random('kitty'), 120, 240);
    const title = showLetters(pictureWords.iooAKittyemu2, variant, ['white', 'magenta'], 3);
    c.put(title, 160 - (title.width >> 1), 30).part(stuff.orchid, ellipse(160, 150, 46), { depth: 12 });
    for (const [x, y, r] of [
      [140, 130, 8],
      [176, 160, 11],
      [150, 172, 6],
    ] as const)
      c.fill(ellipse(x, y, r, r * 0.7), 'violet');
    c.part(
      ['fog', 'white', 'white'],
      [ellipse(234, 110, 15, 12), polygon('222,106 219,88 232,98'), polygon('246,106 249,88 236,98')],
      { depth: 3 },
    )
      .fill([ellipse(228, 110, 2, 3), ellipse(240, 110, 2, 3)], 'ink')
      .part(stuff.rose, ellipse(234, 128, 12, 8), { depth: 2 });
    // The trail follows an ellipse about the planet's own center. Dot 0 lands near 234, 175,
    // straight below the cat, and dot 11 near 94, 118, a little over half a turn later.
    for (let dot = 0; dot < 12; dot++)
      c.fill(ellipse(160 + 84 * Math.cos(dot * 0.3 + 0.5), 150 + 52 * Math.sin(dot * 0.3 + 0.5), 1.6), 'honey');
    return still(c.fill([box(20, 214, 60, 6)], 'wine').fill(box(20, 214, 42, 6), 'signalRed'));
  },
  iooAScreen1: desktop((c, variant) => {
    window(c, [16, 12, 170, 130], label(pictureWords.iooAScreen1, variant, 'white', 130));
    lines(c, 24, 34, 150, 16, 'aqua', 1);
    // Opened after the first window's lines, this one covers the ends of those that run into it.
    // Its five rings take 90 points apiece and go round once, as 90 / 14.3 is about 6.29. The same
    // number of points on a longer way makes the outer rings look dotted.
    window(c, [150, 90, 156, 122], undefined, 'ink');
    // A heart in a net of measurements, never quite finished.
    for (let ring = 8; ring < 52; ring += 9)
      for (let step = 0; step < 90; step++)
        c.set(228 + ring * Math.cos(step / 14.3), 156 + ring * 0.8 * Math.sin(step / 14.3), 'teal');
    c.fill([ellipse(222, 148, 8), ellipse(234, 148, 8), polygon('214,151 242,151 228,169')], 'coral').fill(
      ellipse(220, 146, 3),
      'white',
    );
  }),
  iooAScreen1alt: desktop((c, variant) => {
    window(c, [40, 20, 240, 190], label(pictureWords.iooAScreen1alt, variant, 'white', 200), 'navy');
    // A house, drawn by somebody who has only ever drawn machines.
    c.fill(polygon('160,56 232,104 88,104'), 'coral')
      .fill(box(98, 104, 124, 74), 'cream')
      .fill([box(112, 118, 26, 24), box(182, 118, 26, 24)], 'honey')
      .fill(box(149, 130, 24, 48), 'jade')
      .fill(ellipse(168, 154, 1.8), 'white');
    for (let x = 70; x < 250; x += 11)
      c.fill(
        rope([
          [x, 178, 0.8],
          [x + 2, 170 - chanceAt(x, 1) * 8, 0.6],
        ]),
        'leaf',
      );
    lines(c, 60, 186, 190, 3, 'sky', 3);
  }),
  iooAScreen2: desktop((c, variant) => {
    window(c, [12, 14, 140, 196], label(pictureWords.iooAScreen2, variant, 'white', 110));
    c.put(hostAtRest(), 7, 36);
    // A note for each part, and from each note a line that ends on it.
    for (const [x, y, partX, partY] of [
      [18, 42, 70, 60],
      [128, 48, 100, 78],
      [128, 86, 98, 98],
      [18, 92, 40, 122],
      [104, 146, 84, 126],
    ] as const) {
      // Notes left of x 82, the middle of the window, send their line to the right, the others to
      // the left. The note at 18, 42 starts its line at x 36, runs level to 42 and slants to 70,
      // 60; the one at 128, 48 goes from 126 to 120 and on to 100, 78.
      const elbow = x < 82 ? x + 18 : x - 2;
      c.fill(
        [
          rope([
            [elbow, y + 1.5, 0.6],
            [x < 82 ? elbow + 6 : elbow - 6, y + 1.5, 0.6],
          ]),
          rope([
            [x < 82 ? elbow + 6 : elbow - 6, y + 1.5, 0.6],
            [partX, partY, 0.6],
          ]),
          ellipse(partX, partY, 2),
        ],
        'lime',
      ).fill([box(x, y, 16, 1), box(x, y + 3, 11, 1)], 'mint');
    }
    lines(c, 24, 158, 116, 8, 'aqua', 7);
    window(c, [164, 14, 144, 92], undefined, 'ink');
    // The absolute value folds the wave upward, so the trace rises from its base at y 80 by at
    // most 40. The slower cosine makes the peaks swell and fade.
    for (let x = 0; x < 132; x++)
      c.fill(box(170 + x, 80 - Math.round(Math.abs(Math.sin(x / 9) * Math.cos(x / 23)) * 40), 1, 2), 'signalGreen');
    window(c, [164, 116, 144, 94], undefined);
    lines(c, 172, 136, 128, 11, 'mint', 8);
  }),
};

/**
 * If both tables had the same name, the picture from the second would silently replace the first,
 * so names must be unique across the two.
 */
export const halcyraHotel: Pictures = { ...rooms, ...screens };
