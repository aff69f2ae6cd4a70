/*
 * Builds the pictures that are screens or pieces of paper: gray snow, a crossword small and large,
 * a letter, a page with posts, and a game cabinet with its moving parts. The small pictures are
 * painted inside callbacks given to prop or moving; the large ones make a Canvas of their own and
 * hand it to still or animation. Painting goes from back to front, so the order of the fills
 * decides what stays visible. Chance and stars come from the sky helpers, words from the lettering
 * helpers, and the table at the end ties the drawings to their picture names.
 */
import { animation, box, Canvas, type Color, ellipse, mix, polygon, random, rope, still, where } from '#art/kit';
import type { Drawing, Variant } from '#art/types';
import { pictureWords } from '#assets/catalog';
import { moving, type Pictures, prop } from '../forms';
import { chanceAt, drawStars } from '../sky';
import { lettering, wordIn } from '../ui/lettering';

/** How thick the snow lies at a place: it drifts in banks, flake by flake, and only some of the flakes flicker. */
function thickness(x: number, y: number, frame: number): number {
  // The canvas is cut into cells of 20 by 12 pixels, which gives 8 columns and 10 rows on 160 by
  // 120. At x 30, y 6 the cell is column 1, row 0, and the place lies in its very middle, so its
  // four corners count alike.
  const [column, row] = [Math.floor(x / 20), Math.floor(y / 12)];
  const [right, down] = [(x % 20) / 20, (y % 12) / 12];
  // The seed has no frame in it, so the banks stand still. The remainders by 8 and 10 must match
  // the number of cells: they make the last column blend into the first, and the last row into the
  // first.
  const bank = (dx: number, dy: number) => chanceAt((column + dx) % 8, (row + dy) % 10, 7);
  const upper = bank(0, 0) * (1 - right) + bank(1, 0) * right;
  const lower = bank(0, 1) * (1 - right) + bank(1, 1) * right;
  // The weights add up to 1, which keeps the thresholds in noise valid; change one and the others
  // must follow. Only the last term depends on the frame, and its seeds 41 to 44 stay clear of the
  // still grain's 40.
  return 0.5 * (upper * (1 - down) + lower * down) + 0.3 * chanceAt(x, y, 40) + 0.2 * chanceAt(x, y, frame + 41);
}

/** A screen's gray snow, thick as fog: a black outline shows in it, and it is bright enough for its negative. */
const noise = () =>
  animation(
    [0, 1, 2, 3].map(frame => {
      const c = new Canvas(160, 120);
      for (let y = 0; y < 120; y++)
        for (let x = 0; x < 160; x += 2) {
          // Two pixels share one value, so a flake is wider than it is high. With a bank of 0.6
          // and still grain of 0.5, a flicker of 0.1 gives 0.47 and iron, while 0.2 gives 0.49 and
          // fog: such flakes near a threshold are the ones seen to change.
          const value = thickness(x, y, frame);
          const tone: Color = value < 0.3 ? 'slate' : value < 0.48 ? 'iron' : value < 0.7 ? 'fog' : 'mist';
          c.set(x, y, tone).set(x + 1, y, tone);
        }
      return c;
    }),
    2,
  );

const note = prop([14, 17], c => {
  c.fill(box(1, 1, 12, 15), 'white')
    .fill(box(12, 2, 1, 14), 'mist')
    .fill(box(1, 15, 12, 1), 'mist');
  // Squares of 2 at a pitch of 2.5 start at 2, 4.5, 7 and 9.5, so they end at 11.5, just before
  // the shaded edge at 12.
  for (let row = 0; row < 4; row++)
    for (let column = 0; column < 4; column++)
      c.fill(box(2 + column * 2.5, 2 + row * 2.5, 2, 2), chanceAt(column, row, 3) < 0.4 ? 'ink' : 'fog');
  c.fill([box(2, 13, 8, 1)], 'fog');
});

/** The puzzle held close: one word is filled in, in pencil, in a hand that leans. */
const crosswordScreen = (variant: Variant): Drawing => {
  const c = new Canvas(200, 180);
  c.fill(box(0, 0, 200, 180), 'bone')
    .fill([box(0, 0, 200, 2), box(0, 0, 2, 180)], 'white')
    .fill([box(0, 177, 200, 3), box(197, 0, 3, 180)], 'mist');
  // Spread into characters, since each gets a square of its own. Nine squares end at x 185; a
  // tenth would run over the right edge of the sheet at 200.
  const letters = [...wordIn(pictureWords.iooSCrosswordScreen, variant)];
  const cell = 18;
  // The word going down crosses at the third letter, or at the last one if the word is shorter:
  // two letters give column 1.
  const down = Math.min(2, letters.length - 1);
  const square = (column: number, row: number, sign?: string) => {
    const [x, y] = [22 + column * cell, 16 + row * cell];
    // Squares are drawn 19 wide at a pitch of 18, so neighbors share one ink line instead of
    // doubling it.
    c.fill(box(x, y, cell + 1, cell + 1), 'ink').fill(box(x + 1, y + 1, cell - 1, cell - 1), 'white');
    if (!sign) return;
    const letter = lettering(sign, 'iron', { variant });
    const [left, top] = [x + ((cell - letter.width) >> 1) + 1, y + ((cell - letter.height) >> 1) + 1 - (column % 2)];
    // The slant comes from moving each row sideways by a quarter of its distance from the middle.
    // In a letter 12 high the top row moves 2 to the right and the bottom row 1 to the left.
    letter.each((value, u, v) => {
      if (value) c.set(left + u + Math.round((letter.height / 2 - v) / 4), top + v, 'iron');
      return value;
    });
  };
  // Empty squares come first and the lettered row last, because square paints its own white ground
  // and would wipe out a letter at the crossing.
  for (let row = 0; row < 7; row++) square(down, row);
  for (let column = 0; column < 8; column++) square(column, 5);
  for (const [column, letter] of letters.entries()) square(column, 2, letter);
  for (let line = 0; line < 4; line++)
    c.fill(box(22, 150 + line * 6, 70 + Math.floor(chanceAt(line, 1) * 70), 1), 'fog');
  c.fill(rope('150,148,1.6 178,120,1.6'), 'honey').fill(rope('148,150,1 150,148,1'), 'ink');
  return still(c.outline('ink'));
};

/**
 * Frame 0 is the dark tile and frame 1 the lit one, with a white glint in its corner. The boxes
 * lie inside one another, and what stays uncovered of each forms the borders.
 */
const tile = moving([20, 20], 2, 4, (c, frame) => {
  c.fill(box(1, 1, 18, 18), frame ? 'teal' : 'slate')
    .fill(box(1, 1, 18, 1), frame ? 'ice' : 'iron')
    .fill(box(3, 3, 14, 14), 'ink')
    .fill(box(4, 4, 12, 12), frame ? 'signalCyan' : 'pitch');
  if (frame) c.fill(box(6, 6, 5, 2), 'white').fill(box(6, 8, 2, 3), 'white');
});

/**
 * The tower's game, behind its own dusty glass: a field in a glowing line, with room for words above and below it, in a
 * cabinet with a row of bulbs.
 */
const widescreen = () => {
  const c = new Canvas(320, 240);
  c.fill(box(0, 0, 320, 240), 'plum')
    .fill([box(0, 0, 320, 1), box(0, 0, 1, 240)], 'orchid')
    .fill([box(0, 239, 320, 1), box(319, 0, 1, 240)], 'ink')
    .fill(box(10, 15, 300, 215), 'ink');
  // The stripe down both sides leans towards the middle.
  for (let y = 16; y < 229; y++)
    for (const [x, color] of [
      [3, 'honey'],
      [5, 'coral'],
      [7, 'magenta'],
    ] as const)
      if ((y >> 2) % 6 !== x % 6) c.set(x, y, color).set(319 - x, y, color);
  // Bulbs at a pitch of 16 run from x 16 to 304, which leaves 16 on both sides. As their number is
  // odd, the row begins and ends in cream.
  for (let bulb = 0; bulb < 19; bulb++) {
    const [x, color] = [16 + bulb * 16, bulb % 2 ? 'amber' : 'cream'] as const;
    c.fill(ellipse(x, 8, 3), mix('plum', 'amber', 0.35))
      .fill(ellipse(x, 8, 2), color)
      .set(x - 1, 7, 'white');
  }
  // The sky is 2 pixels smaller than the dark opening on all sides, which leaves a rim. The field
  // has to come after it, to cover the stars where the game is played.
  const sky = new Canvas(296, 211).fill(box(0, 0, 296, 211), 'black');
  drawStars(sky, random('tower'), 90);
  c.put(sky, 12, 17);
  c.fill(box(50, 65, 220, 110), mix('black', 'navy', 0.3));
  for (let x = 60; x < 272; x += 20) c.fill(box(x, 65, 1, 110), mix('black', 'cobalt', 0.32));
  for (let y = 80; y < 175; y += 20) c.fill(box(50, y, 220, 1), mix('black', 'cobalt', 0.32));
  // A reach of 0 lies on the outermost pixels of the field, and each further step goes one pixel
  // outwards. At 4 the line runs from 46 to 273 across and from 61 to 178 down.
  const frame = (reach: number, color: Color) =>
    c.fill(
      [
        box(50 - reach, 65 - reach, 220 + 2 * reach, 1),
        box(50 - reach, 174 + reach, 220 + 2 * reach, 1),
        box(50 - reach, 65 - reach, 1, 110 + 2 * reach),
        box(269 + reach, 65 - reach, 1, 110 + 2 * reach),
      ],
      color,
    );
  frame(0, mix('black', 'violet', 0.8));
  frame(1, 'signalPurple');
  frame(2, 'blush');
  frame(3, 'signalPurple');
  frame(4, mix('black', 'violet', 0.8));
  return still(c);
};

/** A page with a portrait, a list of friends and four posts. The texts are written over it by the game. */
const tindralo = () => {
  // Everything is laid out at half size and doubled at the end, so a post at x 96 here is found at
  // 192 in the finished picture. Texts placed over it must reckon with that.
  const c = new Canvas(320, 240);
  c.fill(box(0, 0, 320, 240), 'abyss')
    .fill(box(0, 0, 320, 18), 'orchid')
    .fill(box(0, 17, 320, 1), 'violet');
  const name = lettering('TINDRALO', 'white');
  c.put(name, 8, 4)
    .fill(ellipse(300, 9, 4), 'honey')
    .fill(box(262, 6, 28, 7), 'violet')
    .fill(box(264, 9, 16, 1), 'lilac');
  const panel = (x: number, y: number, width: number, height: number, color: Color = 'navy') =>
    c.fill(box(x, y, width, height), color).fill(box(x, y, width, 1), mix(color, 'white', 0.3));
  panel(10, 22, 82, 210);
  c.fill(box(21, 19, 56, 60), 'lilac').fill(box(23, 21, 52, 56), 'plum');
  // Gaps of 4 separate the posts, and the last ends at 196 + 36 = 232, level with the panels left
  // and right.
  for (const [y, height] of [
    [22, 50],
    [76, 56],
    [136, 56],
    [196, 36],
  ] as const)
    panel(96, y, 132, height);
  panel(232, 22, 82, 98, 'violet');
  c.fill([box(238, 100, 70, 1), box(238, 106, 46, 1)], 'lilac')
    .fill(ellipse(273, 38, 11), 'plum')
    .fill(ellipse(273, 38, 8), 'rose')
    .fill(ellipse(270, 35, 2.4), 'blush');
  panel(232, 126, 82, 106);
  for (let friend = 0; friend < 4; friend++)
    c.fill(box(300, 132 + friend * 22, 10, 10), (['coral', 'jade', 'honey', 'sky'] as const)[friend]).fill(
      [box(302, 135 + friend * 22, 2, 2), box(306, 135 + friend * 22, 2, 2)],
      'ink',
    );
  return still(c.scaled(640, 480));
};

/**
 * The large screens stand here as functions, not as results, so their canvases are made when an
 * entry is called.
 */
export const brumewickScreens: Pictures = {
  iooSNoise: noise,
  iooSCrossword: note,
  // By hand, in capitals, with a red heart for a signature.
  iooSLetter: prop([13, 16], c => {
    c.fill(box(0, 0, 13, 16), 'ink')
      .fill(box(1, 1, 11, 14), 'white')
      .fill(polygon('8,1 12,1 12,5'), 'mist');
    c.fill([box(3, 3, 4, 1), box(3, 6, 7, 1), box(3, 8, 6, 1), box(3, 10, 7, 1)], 'iron').fill(
      box(8, 12, 2, 2),
      'cherry',
    );
  }),
  iooSCrosswordScreen: crosswordScreen,
  iooSPuzzle3Tile: tile,
  iooSTindralo: tindralo,
  iooSWidescreen: widescreen,
  iooSWidescreenBullet: prop(
    [5, 9],
    c => c.fill(box(1, 1, 3, 7), 'signalYellow').fill(box(2, 2, 1, 4), 'white'),
    false,
  ),
  iooSWidescreenPlayer: moving([17, 19], 2, 3, (c, frame) => {
    c.fill(box(7, 2, 3, 12), 'mist')
      .fill(box(8, 2, 1, 12), 'white')
      .fill([box(2, 11, 13, 4), box(4, 9, 9, 2)], 'teal')
      .fill(box(2, 11, 13, 1), 'ice')
      .fill([box(2, 15, 3, 2), box(12, 15, 3, 2)], 'honey');
    if (frame) c.fill(ellipse(8.5, 2, 3, 2), 'signalYellow').set(8, 1, 'white');
  }),
  // White, since the game colors it by its age.
  iooSWidescreenReticle: moving(
    [16, 16],
    4,
    3,
    (c, frame) => {
      // The ring takes in pixels whose distance from the center is between 5.1 and 6.9.
      c.fill(
        where((x, y) => Math.abs(Math.hypot(x - 8, y - 8) - 6) < 0.9),
        'white',
      )
        .fill(ellipse(8, 8, frame % 2 ? 2.4 : 1.8), 'mist')
        .fill(ellipse(8, 8, 1), 'white');
      // Four frames of an eighth of a half turn make a quarter turn, after which the four arms
      // fall on each other's places; so the loop closes without a jump.
      const angle = (frame * Math.PI) / 8;
      for (let arm = 0; arm < 4; arm++)
        c.fill(
          rope([
            [8 + 4 * Math.cos(angle + arm * 1.571), 8 + 4 * Math.sin(angle + arm * 1.571), 0.6],
            [8 + 7 * Math.cos(angle + arm * 1.571), 8 + 7 * Math.sin(angle + arm * 1.571), 0.6],
          ]),
          'white',
        );
    },
    false,
  ),
};
