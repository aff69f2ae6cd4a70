/*
 * Draws small household things as pixel pictures, in two manners. Lantern, kettle, plant, book and
 * blanket are set from rows of letters, while cup, bowl and ivy are composed of shapes; these
 * calls return a canvas of their own. Plate, cactus, bin and the armchair's two halves paint on a
 * canvas that the caller hands in, and all but the cactus hand it back for further strokes. On
 * such a shared canvas a later call covers an earlier one, so the caller's order decides what
 * stands in front.
 */
import { box, Canvas, type Color, ellipse, polygon, type Ramp, rope, where } from '#art/kit';
import { stuff } from '../materials';
import { chanceAt } from '../sky';

// Small things that stand or hang about in many rooms.

const drawn = (rows: readonly string[]): Canvas =>
  new Canvas(Math.max(...rows.map(row => row.length)), rows.length).rows(0, 0, rows);

/** A storm lantern that somebody keeps lit. */
export const lantern = (): Canvas =>
  new Canvas(16, 18).rows(0, 0, [
    '......oooo......',
    '.....on..Fo.....',
    '....on....Fo....',
    '....o.oooo.o....',
    '....ooaaproo....',
    '...ooaapprroo...',
    '...oooooooooo...',
    '..okyyyyyyyyao..',
    '..oyyykwwkyyao..',
    '.okyykwwwwkyyao.',
    '.okyywwwwwwyyao.',
    '.okyywwwwwwyyao.',
    '.oyyykwwwwkyyao.',
    '..oyyykwwkyyao..',
    '..oayyyyyyyaao..',
    '...oooooooooo...',
    '..oaapppppprro..',
    '..oooooooooooo..',
  ]);

/** A jar with a light in it, hung by its neck. */
export const jarLamp = (): Canvas =>
  drawn([
    '..oooo..',
    '..oapo..',
    '.oooooo.',
    '.oappro.',
    'oooooooo',
    'oQqqqqTo',
    'oQqwwqTo',
    'oQwwwwTo',
    'oQwwwwTo',
    'oQqwwqTo',
    'oqqqqTTo',
    '.oooooo.',
  ]);

/**
 * The grid sets its own size: drawn takes the longest row for the width and the number of rows for
 * the height, here 17 by 13.
 */
export const pottedPlant = (): Canvas =>
  drawn([
    '....oo.....ooo...',
    '...oLlo.ooolLo...',
    '.oollgooLloglo...',
    'oLllgolollgooooo.',
    'olgoolLlogoolLllo',
    '.oollollgoolllgoo',
    'oLllgooglollgooo.',
    'olloooooooooooLo.',
    'ogoappppppprrollo',
    '.ooopppppprrooglo',
    '..oapppppprro.ogo',
    '..ooppppprroo..o.',
    '...ooooooooo.....',
  ]);

export const kettle = (): Canvas =>
  drawn([
    '...........ooo.............',
    '..........oapro............',
    '.......ooooooooooo.........',
    '......oapppppppprro..ooo...',
    '.....oaappppppppprrooapo...',
    '....oakapppppppppprropro...',
    '....oaappppppppppprroro....',
    '...oaappppooooopppprrro....',
    '...oappppoqnnfopppprro.....',
    '...oapppponkofopppprro.....',
    '...oppppponfofopppprro.....',
    '...oppppppoooopppprrro.....',
    '....opppppppppppprrro......',
    '....oopppppppppprrroo......',
    '.....ooooooooooooooo.......',
    '.....oso........oso........',
  ]);

/** A cup with a band round it. */
export const cup = (band: Color, glaze: Color = 'white'): Canvas =>
  new Canvas(9, 8)
    .fill([box(1, 1, 5, 5), box(2, 6, 3, 1), box(6, 2, 2, 1), box(7, 3, 1, 1), box(6, 4, 2, 1)], glaze)
    .fill(box(1, 3, 5, 2), band)
    .outline('ink');

/** A shallow bowl, and what one sees over its rim. */
export function bowl(glaze: Ramp, contents: readonly Color[] = []): Canvas {
  // Only the part of the ellipse below row 5 is kept, which gives a round belly with a flat top.
  // It ends near row 10.4, so the outline still has room beneath it on a canvas 12 high.
  const c = new Canvas(17, 12).part(
    glaze,
    where((x, y) => y > 5 && Math.hypot((x - 8.5) / 7, (y - 5) / 5.4) < 1),
  );
  // The rim covers the flat top of the belly, and the darker hollow inside it leaves a thin ring
  // of glaze. The ramp must hold at least three tones.
  c.fill(ellipse(8.5, 5, 7, 2), glaze[2]).fill(ellipse(8.5, 5.2, 5.8, 1.3), glaze[0]);
  // A heap: two in the first row, then three, then four.
  for (const [index, color] of contents.entries()) {
    const row = index < 2 ? 0 : index < 5 ? 1 : 2;
    // Each row has its own left start and a pitch of three. Index 3 is the second item of row 1,
    // so x is 4 + (3 - 2) * 3 = 7; index 5 opens row 2 at 2 + 0 + 1 = 3. Nine items fill the heap,
    // and a tenth would land at x 15, on the right border.
    const x = [5, 4, 2][row] + (index - [0, 2, 5][row]) * 3 + (row === 1 ? 0 : 1);
    c.fill(box(x, 1 + row * 2, 2, 2), color).set(x, 1 + row * 2, 'white');
  }
  // The outline comes last, so that bowl and heap share one contour.
  return c.outline('ink');
}

/** A plate, seen a little from above. */
export const plate = (c: Canvas, x: number, y: number, rx: number, ry: number): Canvas =>
  c
    .fill(ellipse(x, y, rx, ry), 'white')
    .fill(ellipse(x, y, rx * 0.72, ry * 0.62), 'mist')
    .fill(ellipse(x, y + 0.4, rx * 0.66, ry * 0.5), 'white');

/** A book that lies open where somebody has stopped reading. */
export const openBook = (): Canvas =>
  drawn([
    'ooooooooooooo',
    'owwwwwokkkkko',
    'owFFFwokFFFko',
    'owwwwwokkkkko',
    'owFFwwokFFFko',
    'owwwwwokkkkko',
    'owFFFwokFFkko',
    'oooooooooooooo',
  ]);

/** Folded for whoever may be cold, with its corner turned up. */
export const foldedBlanket = (): Canvas =>
  drawn([
    '..ooooooooooooooo...',
    '.ommcmmcmmcmmcmmmo..',
    'ommcmmcmmcmmcmmcmoo.',
    'occccccccccccccccCCo',
    'okkkkkkkkkkkkkkkkddo',
    'ommmmmmmmmmmmmmmmcco',
    'oCCCCCCCCCCCCCCCCWWo',
    'okkkkkkkkkkkkkkkkddo',
    '.oooooooooooooooooo.',
  ]);

/** Small leaves, laid like scales, that hang over an edge. */
export function ivy(width: number, length: number, seed = 1): Canvas {
  // A leaf is three wide and two high, on a grid of the same pitch. The three spare columns take
  // the shift of odd rows and the last leaf's width.
  const canvas = new Canvas(width + 3, length * 2 + 4);
  const greens: readonly Color[] = ['pine', 'moss', 'leaf', 'lime'];
  for (let row = length; row >= 0; row--) {
    for (let i = 0; i < width; i += 3) {
      // How far the strand in column i hangs down. The chance depends on column and seed but not
      // on the row, so a strand has no holes. Strands at the sides are shorter: with length 10 and
      // a chance of 0.5 the middle reaches 6.75 rows, the left edge about 4.4.
      const reach = length * (0.35 + 0.65 * chanceAt(i, seed, 2)) * (1 - Math.abs(i / width - 0.5) * 0.7);
      if (row > reach) continue;
      const x = 1 + i + (row % 2);
      const y = row * 2;
      // A lit leaf takes every tone one step lighter; the highest index, 2 + 1, is the last of the
      // four greens.
      const lit = chanceAt(x, y, seed) < 0.35 ? 1 : 0;
      canvas.fill(box(x - 1, y, 3, 2), 'ink').fill(box(x - 1, y, 3, 1), greens[1 + lit]);
      canvas.set(x, y + 1, greens[lit]).set(x - 1, y, greens[2 + lit]);
    }
  }
  return canvas;
}

/** A cactus that has been hugged once. */
export const cactus = (c: Canvas, x: number, foot: number, high: number) => {
  // The arms below sit at fixed heights above the foot, whatever the height of the trunk. Their
  // tips reach 21 above it, and a plant much lower than 25 would be overtopped by its own arm.
  c.part(
    stuff.leaf,
    rope([
      [x, foot - 9, 4],
      [x, foot - high + 4, 3.6],
    ]),
    { depth: 2 },
  );
  c.part(
    stuff.leaf,
    rope([
      [x + 3, foot - 15, 1.8],
      [x + 8, foot - 16, 1.8],
      [x + 8, foot - 21, 1.8],
    ]),
    { depth: 1 },
  );
  c.part(
    stuff.leaf,
    rope([
      [x - 3, foot - 12, 1.6],
      [x - 7, foot - 13, 1.6],
      [x - 7, foot - 17, 1.6],
    ]),
    { depth: 1 },
  );
  for (let y = foot - high + 4; y < foot - 9; y += 4) c.set(x - 2, y, 'cream').set(x + 1, y + 2, 'cream');
  c.fill(ellipse(x, foot - high, 2.4, 1.8), 'rose').set(x, foot - high, 'white');
  // The pot is painted after the trunk because it has to hide the trunk's round lower end.
  c.part(
    stuff.copper,
    polygon([
      [x - 7, foot - 9],
      [x + 7, foot - 9],
      [x + 5, foot],
      [x - 5, foot],
    ]),
    { depth: 2 },
  ).fill(box(x - 7, foot - 10, 14, 3), 'amber');
};

/** A waste bin with something in it. */
export const bin = (c: Canvas, width: number, height: number) => {
  c.part(
    stuff.steel,
    polygon([
      [1, 4],
      [width - 1, 4],
      [width - 2, height - 1],
      [2, height - 1],
    ]),
    { depth: 2 },
  );
  c.fill(box(1, 3, width - 2, 2), 'mist').fill(box(2, 4, width - 4, 1), 'ink');
  for (let x = 4; x < width - 3; x += 3) c.fill(box(x, 7, 1, height - 10), 'iron');
  // The litter has fixed places up to column 10, whatever the width, and covers the rim because it
  // is drawn after it.
  return c.fill(box(3, 1, 5, 3), 'cream').fill(box(7, 2, 4, 2), 'honey');
};

/** The back and the seat of the caretaker's armchair: round, buttoned, mended once. */
export function cushions(c: Canvas): Canvas {
  // The middle of a canvas 47 wide. The numbers below, and those in armrests, are measured for
  // that width.
  const x = 23.5;
  // A round top joined to a straight block, so that the sides run down evenly from row 15 to the
  // seat.
  const back = where(
    (px, py) => ((px - x) / 16.5) ** 2 + ((py - 15) / 13.4) ** 2 <= 1 || (Math.abs(px - x) < 16 && py > 15 && py < 36),
  );
  c.part(stuff.teal, back, { depth: 4 });
  for (const [bx, by] of [
    [15, 9],
    [23, 7],
    [31, 9],
    [19, 15],
    [27, 15],
  ] as const)
    c.fill(box(bx, by, 2, 2), 'petrol').set(bx, by, 'ice');
  c.part(stuff.teal, box(11, 24, 25, 8), { depth: 2 }).fill(box(12, 24, 23, 2), 'aqua');
  return c.fill(box(11, 32, 25, 6), 'petrol').fill(box(9, 34, 3, 4), 'salmon');
}

/** Drawn by themselves, since they stand before whoever sits in the chair. */
export function armrests(c: Canvas): Canvas {
  // Columns 1 to 9 and 37 to 45 mirror each other about 23.5. The left one covers the first column
  // of the salmon patch, if the cushions were drawn before.
  for (const side of [1, 37])
    c.part(stuff.teal, [ellipse(side + 4.5, 21, 5.2, 4.6), box(side, 21, 9, 18)], { depth: 2 }).fill(
      ellipse(side + 4.5, 21, 2.6, 2.2),
      'petrol',
    );
  return c.fill([box(4, 39, 4, 3), box(39, 39, 4, 3)], 'clay');
}
