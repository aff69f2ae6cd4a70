/*
 * Draws the frames that surround the game window and hands them out by name. A table of recipes
 * supplies for each frame a ground, often a painter for the left strip, and two line colours. One
 * routine runs a recipe in a fixed order: ground over the whole canvas, then the strip and its
 * mirror image, then the line and the black opening on top. The exported record holds functions,
 * so a picture is painted only when its function is called. The name of a recipe also seeds the
 * random numbers of its strip.
 */
import {
  archived,
  box,
  Canvas,
  type Colour,
  ellipse,
  mix,
  polygon,
  type Random,
  random,
  rope,
  still,
  toneOf,
} from '#art/kit';
import type { Drawing } from '#art/types';
import { chanceAt, clouds, drawDust, drawFarLight, drawIsle, drawStars, halo } from '../sky';
import { lantern } from './lantern';

// Frames round the game's window: 80 pixels stay visible at each side and 15 above and below. They are drawn at half
// their size, so that their pixels are as large as those of the game.

const [width, height] = [480, 270];
/**
 * These are half-size pixels: 80 + 320 + 80 = 480 and 15 + 240 + 15 = 270, so the opening sits in
 * the middle. Several painters below write the strip's width as a plain 80, 79 or 77, so a new x
 * here means changing those as well.
 */
const view = { x: 80, y: 15, width: 320, height: 240 };
/**
 * The centre column of the 80 pixel strip. Lamps hang here, and the lamplight is measured from
 * here and from its mirror, column 440.
 */
const middle = 40;

/** Paints the left side; the right one is its mirror image. */
type Side = (side: Canvas, random: Random) => unknown;

/**
 * The ground paints the full canvas, while the side gets only the left strip, with the ground
 * already on it.
 */
interface Border {
  /** What lies everywhere behind the rest. */
  ground: (canvas: Canvas) => unknown;
  side?: Side;
  /** The line round the game. */
  line: Colour;
  /**
   * Covers the outer pixel of the line along the top and the left, as if light came from there.
   */
  glint: Colour;
}

/**
 * The order matters: the ground would wipe out the strips, and the frame has to cover the inner
 * five columns of each strip, 75 to 79 on the left.
 */
function drawBorder({ ground, side, line, glint }: Border, seed: string): Canvas {
  const canvas = new Canvas(width, height);
  ground(canvas);
  if (side) {
    // Cropped after the ground is painted, so halos have something to brighten. The strip takes
    // that ground along, so the right edge of the picture mirrors the left one, ground included.
    const left = canvas.crop(0, 0, view.x, height);
    side(left, random(seed));
    canvas.put(left).put(left.mirrored(), width - view.x);
  }
  const { x, y, width: wide, height: high } = view;
  // Each box covers the middle of the last one. What stays visible is one pixel of ink, two of
  // line and then black, which reaches two pixels beyond the opening.
  canvas.fill(box(x - 5, y - 5, wide + 10, high + 10), 'ink').fill(box(x - 4, y - 4, wide + 8, high + 8), line);
  canvas.fill([box(x - 4, y - 4, wide + 8, 1), box(x - 4, y - 4, 1, high + 8)], glint);
  return canvas.fill(box(x - 2, y - 2, wide + 4, high + 4), 'black');
}

/** Stones, boards or tiles, each in one tone. */
function pieces(
  canvas: Canvas,
  ramp: readonly Colour[],
  { wide, high, light = () => 0.5 }: { wide: number; high: number; light?: (x: number, y: number) => number },
): void {
  for (let y = 0; y < canvas.height; y++) {
    const row = Math.floor(y / high);
    for (let x = 0; x < canvas.width; x++) {
      // Odd rows move by half a piece, so upright joints do not run on from row to row. With
      // pieces of 22 by 10, the place (30, 15) is in row 1, moved by 11: column 1, with u = 19 and
      // v = 5.
      const aside = row % 2 ? wide / 2 : 0;
      const column = Math.floor((x + aside) / wide);
      const [u, v] = [Math.floor(x + aside) % wide, y % high];
      // Light is taken at the centre of the piece, not at the pixel, which keeps a whole stone in
      // one tone. In the example above the centre is (22, 15).
      const at = light(column * wide + wide / 2 - aside, row * high + high / 2);
      // Light picks the place in the ramp and chance lifts each piece by up to 0.4. The left
      // column and bottom row turn darker as a joint, the top row a little lighter. With five
      // tones and light 0.5, a piece gets 2 to 2.4 and its joint 1.3 to 1.7.
      const tone =
        at * (ramp.length - 1) +
        chanceAt(column, row, wide) * 0.4 -
        (u === 0 || v === high - 1 ? 0.7 : v === 0 ? -0.25 : 0);
      canvas.set(x, y, toneOf(ramp, tone));
    }
  }
}

/** A lamp on each side lights what is near it. */
const sideLamps =
  (y: number, reach = 120) =>
  (x: number, py: number): number =>
    Math.max(0.12, 1 - Math.hypot(Math.min(x - middle, width - middle - x) * 1.3, py - y) / reach);

/**
 * The glow comes before the lantern, so it lights the wall and the cord but does not wash over the
 * lantern itself.
 */
const hang = (side: Canvas, y: number) => {
  side.fill(box(middle, 0, 1, y), 'ink');
  halo(side, [middle + 0.5, y + 12], 34, 'amber', { strength: 0.35 });
  return side.put(lantern(), middle - 8, y);
};

/**
 * The first colour is the shaded leaf and the others are picked for its light spot, so the list
 * needs at least two. Each vine is between a third of the given length and all of it.
 */
function leaves(side: Canvas, random: Random, colours: readonly Colour[], top: number, long: number, count = 26): void {
  for (let vine = 0; vine < count; vine++) {
    const x = random.int(0, view.x - 8);
    const length = random.int(long / 3, long);
    for (let y = top; y < top + length; y += 3) {
      // The number of the vine shifts the wave, so neighbours do not sway in step. The sway is at
      // most two pixels either way.
      const sway = Math.round(Math.sin(y / 11 + vine) * 2);
      side
        .fill(box(x + sway - 1, y, 3, 2), colours[0]!)
        .fill(box(x + sway - 1, y, 2, 1), random.pick(colours.slice(1)));
    }
  }
}

/**
 * Dust sets every pixel, so the stars have to come after it.
 */
const nightSky = (seed: number) => (canvas: Canvas) => {
  drawDust(canvas, { axis: 150, spread: 210, seed });
  drawStars(canvas, random(`sky ${seed}`), 330, height);
};

function rafts(side: Canvas): void {
  for (const [x, y] of [
    [14, 40],
    [58, 62],
    [30, 108],
    [64, 152],
    [12, 178],
    [48, 250],
  ])
    drawFarLight(side, x!, y!);
  // The near rafts come last and hide whatever far lights they overlap. The lower one is closer
  // and so less mixed with the dark.
  drawIsle(side, 10, 88, ['gable', 'tree'], 0.7);
  drawIsle(side, 26, 212, ['tower', 'dome'], 0.85);
}

/** A picture frame or a shelf on a wall at home. */
const shelf = (side: Canvas, y: number, jars: readonly Colour[]) => {
  side.fill(box(10, y, 58, 4), 'bark').fill(box(10, y, 58, 1), 'sand');
  // Jars stand 13 pixels apart on a board that ends before column 68. Four reach to 62; a fifth
  // would hang over the end.
  for (const [index, colour] of jars.entries()) {
    const x = 14 + index * 13;
    side
      .fill(box(x, y - 11, 9, 11), 'ink')
      .fill(box(x + 1, y - 9, 7, 8), colour)
      .fill(box(x + 1, y - 9, 2, 5), 'white')
      .fill(box(x, y - 12, 9, 2), 'copper');
  }
};

/**
 * Returns a painter for the ground. Paper tones run from dark to light, and the board needs at
 * least three tones, because the third one is its top edge.
 */
function wallpaper(paper: readonly Colour[], leaf: Colour, board: readonly Colour[]): (canvas: Canvas) => void {
  return canvas => {
    for (let y = 0; y < height; y++) {
      for (let x = 0; x < width; x++) {
        // The nearer of the two lamps counts. Left of column 40 the difference is negative, but
        // the distance drops the sign: at (0, 70) it is 52 of 190, which gives about 0.73. Light
        // does not fall below 0.12.
        const light = sideLamps(70, 190)(x, y);
        // A small cross, four pixels high, that repeats every 16 columns and 14 rows. The second
        // one is the same, moved by half a repeat each way.
        const sprig = (x % 16 === 5 && y % 14 < 4) || ((x % 16 === 4 || x % 16 === 6) && y % 14 === 1);
        const moved = (x % 16 === 13 && (y + 7) % 14 < 4) || ((x % 16 === 12 || x % 16 === 14) && (y + 7) % 14 === 1);
        const tone = toneOf(paper, light * (paper.length - 1), 2);
        canvas.set(x, y, sprig || moved ? mix(tone, leaf, 0.5) : tone);
      }
    }
    for (let y = 196; y < height; y++) {
      for (let x = 0; x < width; x++) {
        const plank = x % 12;
        // Three rows of bright edge, then planks 12 pixels wide with a dark joint and a light
        // column beside it. They darken slowly downwards.
        canvas.set(
          x,
          y,
          y < 199 ? board[2]! : toneOf(board, 1 + (plank === 0 ? -1 : plank === 1 ? 0.5 : 0) - (y - 196) / 130, 4),
        );
      }
    }
  };
}

const curtain = (side: Canvas, dark: Colour, bright: Colour, trim: Colour) => {
  for (let x = 0; x < view.x - 6; x++) {
    // Four and a half waves across the 74 columns. Times 0.95 and plus 1, the fold stays between
    // 0.05 and 1.95, inside the three tones.
    const fold = Math.sin((x / 74) * Math.PI * 9);
    const end = 236 + Math.round(Math.sin(x / 6) * 4);
    side
      .fill(box(x, 0, 1, end), toneOf([mix(dark, 'ink', 0.35), dark, bright], 1 + fold * 0.95, 2))
      .fill(box(x, end - 5, 1, 3), trim);
  }
  // The cord goes on after the cloth. Its dark copy is thicker and one pixel lower, so it shows as
  // a shadow beneath.
  side.fill(rope('0,150,3 30,166,4 73,146,3'), 'ink').fill(rope('0,149,2 30,165,3 73,145,2'), trim);
};

/**
 * The key becomes part of the picture's name and seeds the strip, so renaming an entry also
 * changes its random details.
 */
const borders: Readonly<Record<string, Border>> = {
  main: { ground: nightSky(3), side: rafts, line: 'copper', glint: 'honey' },
  simple: { ground: canvas => canvas.fill(box(0, 0, width, height), 'ink'), line: 'slate', glint: 'iron' },
  outlands: {
    ground: canvas =>
      pieces(canvas, ['ink', 'plum', 'bark', 'clay', 'sand'], { wide: 22, high: 10, light: sideLamps(96) }),
    // Here random is the strip's own generator and hides the imported function of that name. The
    // lamp follows the leaves so that it hangs in front of them.
    side: (side, random) => {
      leaves(side, random, ['pine', 'moss', 'leaf'], 0, 60);
      hang(side, 80);
      side
        .fill(rope('0,214,4 20,206,3 36,220,3 60,210,2 74,222,1'), 'bark')
        .fill(rope('0,213,2 20,205,1.5 36,219,1.5 60,209,1'), 'clay');
    },
    line: 'clay',
    glint: 'sand',
  },
  morvena: {
    ground: wallpaper(['clay', 'sand', 'cream'], 'moss', ['pine', 'moss', 'leaf']),
    side: side => {
      hang(side, 40);
      shelf(side, 128, ['honey', 'cherry', 'leaf', 'amber']);
      shelf(side, 168, ['rose', 'sky', 'honey']);
    },
    line: 'bark',
    glint: 'clay',
  },
  orvald: {
    ground: wallpaper(['wine', 'cherry', 'salmon'], 'honey', ['bark', 'clay', 'sand']),
    side: side => {
      hang(side, 40);
      side
        .fill(box(16, 100, 48, 62), 'ink')
        .fill(box(17, 101, 46, 60), 'copper')
        .fill(box(20, 104, 40, 54), 'navy')
        .fill(box(17, 101, 46, 1), 'honey');
      // The coat ends at row 158, exactly where the navy opening ends. The hair is a flatter
      // ellipse three pixels above the face, painted last so that the lower face stays free.
      const child = (x: number, coat: Colour) =>
        side
          .fill(box(x, 138, 12, 20), coat)
          .fill(ellipse(x + 6, 131, 6), 'cream')
          .fill(ellipse(x + 6, 128, 6, 4), 'petrol');
      child(25, 'coral');
      child(43, 'aqua');
    },
    line: 'copper',
    glint: 'honey',
  },
  brumewick: {
    ground: canvas => {
      for (let y = 0; y < height; y++)
        for (let x = 0; x < width; x++)
          canvas.set(
            x,
            y,
            toneOf(
              ['ink', mix('ink', 'navy', 0.5), 'navy', mix('navy', 'lilac', 0.3)],
              (y / height) * 2.6 + (clouds(x / 60, y / 14, 8) - 0.5),
              2,
            ),
          );
      // A generator of its own, so another number of stars does not move the snowflakes of the
      // strip.
      drawStars(canvas, random('brumewick'), 90, 120);
    },
    side: (side, random) => {
      // From the smallest tree to the largest, so the bigger ones stand in front.
      for (const [x, base, size] of [
        [62, 236, 0.8],
        [12, 240, 1.1],
        [40, 252, 1.35],
      ] as const) {
        for (let tier = 0; tier < 6; tier++) {
          // Tiers go from the tip down, each wider than the last. One is 30 high but the next
          // begins 19 lower, so each covers the foot of the one above. At size 1 the tip is 120
          // above the base.
          const [top, half] = [base - (120 - tier * 19) * size, (7 + tier * 4.5) * size];
          side.fill(
            polygon([
              [x, top],
              [x + half, top + 30 * size],
              [x - half, top + 30 * size],
            ]),
            'abyss',
          );
          side.fill(
            polygon([
              [x, top],
              [x + half * 0.5, top + 12 * size],
              [x - half * 0.6, top + 15 * size],
            ]),
            tier ? 'petrol' : 'ice',
          );
        }
      }
      // Snow comes after the trees and buries their feet. The boxes run past the lower border on
      // purpose of simplicity: only the part on the canvas shows.
      for (let x = 0; x < view.x; x++) {
        const top = 240 + Math.round(Math.sin(x / 13) * 4);
        side
          .fill(box(x, top, 1, height), 'lilac')
          .fill(box(x, top, 1, 3), 'white')
          .fill(box(x, top + 3, 1, 4), 'ice');
      }
      for (let flake = 0; flake < 46; flake++)
        side.set(random.int(0, 79), random.int(0, 238), random.chance(0.3) ? 'white' : 'fog');
      hang(side, 46);
    },
    line: 'slate',
    glint: 'ice',
  },
  foundry: {
    ground: canvas =>
      pieces(canvas, ['ink', 'abyss', mix('petrol', 'iron', 0.3), 'iron', 'fog'], {
        wide: 30,
        high: 30,
        light: sideLamps(150, 170),
      }),
    side: side => {
      // Dark tube, a brighter part over six tenths of it and a narrow light stripe near the left,
      // which makes it look round. The collars reach three pixels past each edge, and the three
      // pipes are spaced so that they do not touch.
      const pipe = (x: number, wide: number, dark: Colour, bright: Colour, light: Colour) => {
        side
          .fill(box(x - 1, 0, wide + 2, height), 'ink')
          .fill(box(x, 0, wide, height), dark)
          .fill(box(x + 1, 0, wide * 0.6, height), bright)
          .fill(box(x + 2, 0, 2, height), light);
        for (let y = 18; y < height; y += 66)
          side
            .fill(box(x - 3, y, wide + 6, 9), 'ink')
            .fill(box(x - 2, y + 1, wide + 4, 7), dark)
            .fill(box(x - 2, y + 1, wide + 4, 2), light);
      };
      pipe(6, 14, 'rust', 'copper', 'amber');
      pipe(30, 10, 'petrol', 'teal', 'aqua');
      pipe(52, 16, 'rust', 'copper', 'amber');
      // The text is the tip of the hand. It is an absolute place, so it has to move along with the
      // gauge.
      for (const [x, y, hand] of [
        [60, 118, '65,113'],
        [13, 186, '10,180'],
      ] as const) {
        side
          .fill(ellipse(x, y, 14), 'ink')
          .fill(ellipse(x, y, 12.5), 'copper')
          .fill(ellipse(x, y, 10), 'bone');
        side.fill([rope(`${x},${y},0.8 ${hand},0.8`)], 'cherry').fill(ellipse(x, y, 1.8), 'ink');
      }
      for (const [x, y] of [
        [24, 250],
        [44, 242],
        [70, 252],
      ]) {
        halo(side, [x!, y!], 14, 'aqua', { strength: 0.3 });
        side
          .fill(box(x!, y!, 1, 28), 'teal')
          .fill([ellipse(x!, y!, 5, 3), ellipse(x!, y!, 3, 5)], 'aqua')
          .fill(ellipse(x!, y!, 2), 'white');
      }
    },
    line: 'copper',
    glint: 'amber',
  },
  halcyra: {
    ground: canvas => {
      for (let y = 0; y < height; y++) {
        for (let x = 0; x < width; x++) {
          // The wave swings 20 rows about row 82, and noise pushes its phase by up to 4, which
          // makes the ribbon uneven.
          const ribbon = Math.sin(x / 34 + clouds(x / 50, 1, 4) * 4) * 20 + 82;
          const aurora = Math.max(0, 1 - Math.abs(y - ribbon) / 42);
          // Rounding to quarters gives flat bands instead of a smooth fade. At 21 rows from the
          // ribbon the aurora is 0.5, so 2/9 of jade goes in; at its heart it is 4/9.
          canvas.set(
            x,
            y,
            mix(toneOf(['ink', 'plum', 'violet'], (y / height) * 1.7, 2), 'jade', Math.round(aurora * 4) / 9),
          );
        }
      }
      drawStars(canvas, random('halcyra'), 200, 170);
    },
    side: side => {
      for (const [x, top, wide, tone] of [
        [52, 118, 20, 0.5],
        [8, 92, 18, 0.3],
        [30, 140, 24, 0.1],
      ] as const) {
        // The share of ink falls from 0.75 to 0.35 through the list, so towers painted later are
        // brighter and seem nearer.
        const wall = mix('violet', 'ink', 0.25 + tone);
        side.fill(
          [
            box(x, top, wide, height),
            polygon([
              [x - 2, top],
              [x + wide + 2, top],
              [x + wide / 2, top - wide * 1.3],
            ]),
          ],
          wall,
        );
        side
          .fill([box(x, top, 1, height), box(x - 2, top, wide + 4, 2)], mix('honey', wall, 0.3))
          .fill(box(x + wide / 2, top - wide * 1.3 - 9, 1, 10), 'honey');
        for (let y = top + 7; y < 240; y += 9)
          for (let window = x + 3; window < x + wide - 3; window += 6)
            if (chanceAt(window, y, 6) > 0.4)
              side.fill(box(window, y, 3, 4), chanceAt(y, window) > 0.8 ? 'mint' : 'honey');
      }
      // The terrace starts at row 244, just below the lowest possible window, and covers the feet
      // of the towers.
      side
        .fill(box(0, 244, 80, 26), 'cream')
        .fill(box(0, 244, 80, 2), 'white')
        .fill(box(0, 250, 80, 1), 'honey');
      for (let x = 0; x < 80; x += 16) side.fill(box(x, 251, 1, 20), 'honey');
    },
    line: 'honey',
    glint: 'cream',
  },
  'rec-center': {
    ground: canvas => canvas.fill(box(0, 0, width, height), 'wine'),
    side: side => {
      curtain(side, 'cherry', 'rose', 'honey');
      side.fill(box(0, 242, 80, 28), 'bark').fill(box(0, 242, 80, 2), 'honey');
      // Six lamps, 13 pixels apart, each with its halo first so that the bulb stays clear.
      for (let x = 6; x < 80; x += 13) {
        halo(side, [x + 2, 254], 9, 'honey', { strength: 0.5, rings: 2 });
        side.fill(ellipse(x + 2, 254, 3.5), 'honey').fill(ellipse(x + 2, 254, 1.8), 'white');
      }
    },
    line: 'honey',
    glint: 'cream',
  },
  core: {
    ground: canvas => {
      for (let y = 0; y < height; y++) {
        for (let x = 0; x < width; x++) {
          const [u, v] = [x / 20, y / 17.3];
          // Odd rows of cells move by half a cell, as the net needs. A row is 17.3 high for cells
          // 20 wide.
          const shifted = Math.floor(v) % 2 ? u + 0.5 : u;
          const [a, b] = [Math.abs(shifted - Math.floor(shifted) - 0.5), v - Math.floor(v)];
          // Below the upper 0.32 of a row the walls are upright, at the cell's sides. Above it
          // they slant: at b = 0.32 the wall is at a = 0.5, the side, and at b = 0 it is near a =
          // 0, so two slants meet in a peak.
          const edge = a > 0.45 ? b > 0.32 : b < 0.32 && Math.abs(a - 0.5 + (0.32 - b) * 1.55) < 0.08;
          const heat = sideLamps(200, 210)(x, y);
          canvas.set(
            x,
            y,
            edge
              ? toneOf(['rust', 'copper', 'amber', 'honey'], heat * 3, 2)
              : toneOf(
                  ['ink', 'pitch', 'bark', 'rust'],
                  heat * 2.4 + chanceAt(Math.floor(shifted), Math.floor(v)) * 0.7,
                  2,
                ),
          );
        }
      }
    },
    side: side => {
      // Ever narrower boxes about the centre, columns 39 and 40, make a glowing tube.
      side
        .fill(box(28, 0, 24, height), 'ink')
        .fill(box(30, 0, 20, height), 'pitch')
        .fill(box(36, 0, 8, height), 'copper')
        .fill(box(38, 0, 4, height), 'honey')
        .fill(box(39, 0, 2, height), 'white');
      for (let y = 10; y < height; y += 40) {
        side.fill(box(24, y, 32, 12), 'ink');
        // Stripes are four pixels wide with gaps of four, and lean three pixels over their height.
        // Together they span columns 24 to 55, just the width of the clamp.
        for (let stripe = 0; stripe < 4; stripe++)
          side.fill(
            polygon([
              [27 + stripe * 8, y + 2],
              [31 + stripe * 8, y + 2],
              [28 + stripe * 8, y + 10],
              [24 + stripe * 8, y + 10],
            ]),
            'amber',
          );
      }
    },
    line: 'rust',
    glint: 'coral',
  },
  citadel: {
    ground: canvas =>
      pieces(canvas, ['ink', 'slate', 'iron', 'fog', 'mist'], { wide: 40, high: 54, light: sideLamps(110, 230) }),
    side: side => {
      side.fill(box(14, 0, 52, height), 'slate').fill(box(16, 0, 48, height), 'iron');
      for (let flute = 0; flute < 6; flute++)
        side.fill(box(18 + flute * 8, 0, 5, height), 'fog').fill(box(18 + flute * 8, 0, 1, height), 'mist');
      // The top and the foot cover the ends of the fluted shaft, so they have to follow it.
      side
        .fill([box(8, 0, 64, 20), box(8, 246, 64, 24)], 'ink')
        .fill([box(9, 0, 62, 18), box(9, 247, 62, 23)], 'mist')
        .fill([box(9, 14, 62, 4), box(9, 247, 62, 2)], 'bone');
      side
        .fill(polygon('24,34 56,34 56,140 40,126 24,140'), 'ink')
        .fill(polygon('25,35 55,35 55,138 40,124 25,138'), 'wine')
        .fill(polygon('25,35 29,35 29,134 25,138'), 'cherry');
      side
        .fill([ellipse(40, 74, 9, 11)], 'honey')
        .fill(ellipse(40, 75, 5, 7), 'white')
        .fill([box(34, 60, 12, 4), box(36, 86, 8, 3)], 'amber');
    },
    line: 'iron',
    glint: 'honey',
  },
  frontier: {
    ground: canvas => {
      for (let y = 0; y < height; y++)
        for (let x = 0; x < width; x++)
          canvas.set(
            x,
            y,
            toneOf(
              ['cobalt', 'sky', 'ice', 'cream', 'blush'],
              (y / 190) * 3.6 + (clouds(x / 60, y / 12, 2) - 0.5) * 0.8,
              1,
            ),
          );
      // From the farthest hill to the nearest. Each one fills down past the border and the next
      // covers its lower part; the base also shifts the wave, so the crests do not line up.
      for (const [base, wave, colour, rim] of [
        [196, 40, 'jade', 'mint'],
        [216, 27, 'leaf', 'lime'],
        [240, 33, 'moss', 'leaf'],
      ] as const) {
        for (let x = 0; x < width; x++) {
          const top = base + Math.round(Math.sin(x / wave + base) * 7);
          canvas.fill(box(x, top, 1, height), colour).set(x, top, rim);
        }
      }
    },
    side: (side, random) => {
      side.fill(rope('36,250,6 34,200,5 40,150,4'), 'bark').fill(rope('34,250,2 32,200,2 38,150,1.5'), 'clay');
      const crown = [
        [40, 120, 30],
        [20, 140, 18],
        [60, 142, 17],
        [36, 96, 20],
        [54, 104, 16],
      ] as const;
      // All dark balls come before any bright one. Done ball by ball, the dark rim of one would
      // cut through the lit leaves of its neighbour.
      for (const [x, y, radius] of crown) side.fill(ellipse(x, y, radius), 'pine');
      for (const [x, y, radius] of crown)
        side
          .fill(ellipse(x - 1, y - 2, radius - 2), 'moss')
          .fill(ellipse(x - radius * 0.25, y - radius * 0.3, radius * 0.62), 'leaf');
      for (let spot = 0; spot < 40; spot++)
        side.fill(box(random.int(14, 66), random.int(80, 152), 2, 1), random.chance(0.5) ? 'lime' : 'moss');
      for (let flower = 0; flower < 24; flower++) {
        const [x, y] = [random.int(2, 77), random.int(238, 262)];
        side
          .fill(box(x, y, 1, 6), 'pine')
          .fill([box(x - 1, y - 1, 3, 1), box(x, y - 2, 1, 3)], random.pick(['white', 'honey', 'coral', 'lilac']));
      }
    },
    line: 'bark',
    glint: 'sand',
  },
  'tavrin-battle': {
    ground: canvas => {
      const bands: readonly Colour[] = ['cherry', 'coral', 'amber', 'honey', 'lime', 'aqua', 'cobalt', 'orchid'];
      for (let y = 0; y < height; y++) {
        for (let x = 0; x < width; x++) {
          const [dx, dy] = [x - width / 2, y - height / 2];
          // The angle runs from 0 to 16, so the eight bands pass twice round the centre, and every
          // 60 pixels outwards turn them by one band. The remainder stays below 8, the number of
          // bands.
          const turn = ((Math.atan2(dy, dx) / Math.PI + 1) * 8 + Math.hypot(dx, dy) / 60) % 8;
          const strength = Math.min(0.9, Math.hypot(dx, dy) / 300);
          // Dark at the centre, stronger outwards in flat steps. At 150 pixels the strength is
          // 0.5, which mixes in 4/12 of the band; the cap of 0.9 gives 7/12.
          canvas.set(x, y, mix('ink', bands[Math.floor(turn)]!, Math.round(strength * 8) / 12));
        }
      }
      drawStars(canvas, random('tavrin'), 260, height);
    },
    side: side => {
      for (const [x, y, size] of [
        [38, 52, 17],
        [20, 128, 10],
        [54, 176, 13],
        [26, 236, 16],
      ] as const) {
        const star = (radius: number) =>
          polygon(
            Array.from({ length: 8 }, (_, corner) => {
              // Every second corner is pulled in to about a third, which leaves four points.
              // Corner 0 points straight up, since sine moves x and cosine moves y.
              const reach = corner % 2 ? radius * 0.32 : radius;
              return [x + Math.sin((corner * Math.PI) / 4) * reach, y - Math.cos((corner * Math.PI) / 4) * reach];
            }),
          );
        halo(side, [x, y], size * 1.5, 'white', { strength: 0.3 });
        side.fill(star(size), 'lilac').fill(star(size * 0.76), 'white');
      }
    },
    line: 'white',
    glint: 'white',
  },
};

/** Three of the places exist twice; the archive remembers them in four tones. */
const frames: Readonly<Record<string, () => Canvas>> = {
  ...Object.fromEntries(Object.entries(borders).map(([name, border]) => [name, () => drawBorder(border, name)])),
  ...Object.fromEntries(
    ['outlands', 'brumewick', 'foundry'].map(name => [
      `archive-${name}`,
      () => archived(drawBorder(borders[name]!, name)),
    ]),
  ),
};

/**
 * Each call paints anew and doubles the result to 960 by 540. The archive versions use the seed of
 * their plain twins, so they show the same picture in other tones.
 */
export const borderPictures: Readonly<Record<string, () => Drawing>> = Object.fromEntries(
  Object.entries(frames).map(([name, draw]) => [`border-${name}`, () => still(draw().scaled(width * 2, height * 2))]),
);
