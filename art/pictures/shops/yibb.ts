/*
 * Draws a flake seller's stall and its keeper in loose pieces: body, box, hat, cup, and a face of
 * separate brows, eyes, mouths and sweat. The body has cheeks but no eyes or mouth, so the
 * expression depends on which pieces are laid over it. The eyes are small grids of letters,
 * doubled by `same` or `twice` and turned into canvases by `rows`. Only the box uses the variant,
 * because a word is written on it.
 */
import { animation, box, Canvas, type Color, ellipse, mix, polygon, rope, still, where } from '#art/kit';
import type { Variant } from '#art/types';
import { pictureWords } from '#assets/catalog';
import { solid } from '../forms';
import { stuff } from '../materials';
import { lettering, wordIn } from '../ui/lettering';
import { type Lamp, wall } from './scene';

// Flakes at three prices; it is the same flake.

const { cream, gold, sand, sky, slate, white } = stuff;

/**
 * They light the wall but are not drawn themselves.
 */
const lamps: readonly Lamp[] = [
  { x: 60, y: 40, reach: 110, strength: 0.7 },
  { x: 260, y: 40, reach: 110, strength: 0.7 },
];

/** A packet of flakes. They differ in nothing. */
function packet(): Canvas {
  const c = solid(new Canvas(22, 30), { x: 1, y: 1, width: 20, height: 28, top: 4 }, gold);
  c.fill(box(3, 8, 15, 12), 'cream').fill(
    [ellipse(7, 14, 2.6, 2), ellipse(12, 12, 2.4, 2), ellipse(13, 17, 2.6, 2)],
    'amber',
  );
  return c
    .fill(box(3, 22, 15, 2), 'cherry')
    .fill(box(5, 25, 10, 1), 'rust')
    .outline('ink');
}

function tag(price: string): Canvas {
  const c = new Canvas(24, 18).part(white, polygon('2,9 6,2 22,2 22,16 6,16'), { depth: 1 });
  const words = lettering(price, 'cherry');
  // Centred on 14 and not on 12, the middle of the canvas, because the left end of the tag is a
  // point and its straight part runs from 6 to 22.
  return c.put(words, Math.round(14 - words.width / 2), Math.round(9 - words.height / 2)).outline('ink');
}

/** Yibbies paint walls the way they talk. */
function background(): Canvas {
  const patches: readonly Color[] = ['ink', 'abyss', 'navy', mix('navy', 'cobalt', 0.6), 'cobalt'];
  const c = wall({ ramp: patches, lamps, piece: [40, 30], least: 0.2 });
  // Goes over the pieces of wall() once more, so the 40, the 30 and the half shift of 20 on odd
  // rows must agree with `piece`. It stops at 120, as the lower half is not seen.
  for (let y = 0; y < 120; y += 30)
    for (let x = (y / 30) % 2 ? -20 : 0; x < 320; x += 40) {
      // Along a row x / 20 grows by 2, so the kinds follow each other as 0, 2, 4, 1, 3: one patch
      // in five is striped, one dotted, the rest plain. The 100 is a multiple of 5 and does not
      // change the result.
      const kind = (x / 20 + y / 30 + 100) % 5;
      if (kind === 1)
        c.fill(box(x + 1, y + 1, 38, 28), mix('copper', 'plum', 0.25)).fill(
          where((px, py) => px > x + 1 && px < x + 39 && py > y + 1 && py < y + 29 && (px + py) % 12 < 5),
          mix('copper', 'amber', 0.3),
        );
      if (kind === 3)
        for (let j = 5; j < 28; j += 7)
          for (let i = 6; i < 38; i += 8) c.fill(ellipse(x + i, y + j, 1.6), mix('cobalt', 'sky', 0.6));
      // Stitches two pixels long with gaps of two, on the top and left edges only; the neighbors
      // supply the other two.
      for (let i = 2; i < 38; i += 4) c.set(x + i, y, 'fog').set(x + i + 1, y, 'fog');
      for (let j = 2; j < 28; j += 4) c.set(x, y + j, 'fog').set(x, y + j + 1, 'fog');
    }
  for (const [left, price, rows] of [
    [2, '2', 3],
    [54, '4', 2],
    [238, '20', 3],
  ] as const) {
    // From the lowest row up: steps of 28 for packets 30 high make each row overlap the one below
    // by 2. Odd rows sit 3 further right.
    for (let row = 0; row < rows; row++)
      for (let column = 0; column < (price === '20' ? 3 : 2); column++)
        c.put(packet(), left + column * 22 + (row % 2) * 3, 92 - row * 28);
    // The tag ends just above the top packet: with three rows it covers 18 to 35, and the packet
    // begins at 36.
    c.put(tag(price), left + 12, 122 - rows * 28 - 20);
  }
  return c;
}

/** A bean that stands up. Everything above its shoulders happens in other pictures. */
function body(): Canvas {
  const c = new Canvas(98, 119);
  c.fill(rope('56,16,1.6 60,6,1.5 68,4,1.4 71,10,1.3 66,12,1.2'), 'sky').fill(rope('55,15,.7 59,5,.7 67,3,.6'), 'ice');
  // Arms before the body, which then covers their inner ends.
  c.part(sky, [rope('27,82,5 17,70,5 13,58,5'), rope('71,82,5 82,74,5 86,66,5')], { depth: 2 });
  c.part(sky, rope('49,36,23 49,60,23 49,90,29 49,119,30'), { depth: 7, drop: 3, rim: 2 });
  c.part(['amber', 'honey', 'cream'], ellipse(67, 80, 13, 11), { depth: 2, line: false });
  c.part(['amber', 'honey', 'cream'], ellipse(37, 24, 5, 4), { depth: 1, line: false });
  c.fill([ellipse(36, 49, 3, 1.6), ellipse(62, 49, 3, 1.6)], 'blush');
  // Twelve stitches, one every 30 degrees, on an ellipse that runs 2.6 inside the edge of the
  // patch.
  for (let stitch = 0; stitch < 12; stitch++) {
    const turn = (stitch * Math.PI) / 6;
    c.set(67 + Math.cos(turn) * 10.4, 80 + Math.sin(turn) * 8.4, 'rust');
  }
  return c.outline('ink');
}

/** It came in this box and saw no reason to leave. */
function crate(variant: Variant): Canvas {
  const c = new Canvas(140, 52);
  c.part(sand, [polygon('1,16 18,4 30,7 14,20'), polygon('139,16 122,4 110,7 126,20')], { depth: 1 });
  c.part(sand, box(10, 7, 120, 46), { depth: 3, drop: 1 });
  c.fill(box(10, 12, 120, 1), 'clay')
    .fill(box(63, 13, 14, 39), 'cream')
    .fill([box(63, 13, 1, 39), box(76, 13, 1, 39)], 'clay');
  const words = lettering(wordIn(pictureWords.isYibbBox, variant), 'cherry', { variant, scale: 2 });
  // The plate takes its size from the word, so a longer word still has 6 pixels free at each side
  // and 3 above and below. It is then centred on x 70, the middle of the box.
  const plate = new Canvas(words.width + 12, words.height + 6).part(
    cream,
    box(1, 1, words.width + 10, words.height + 4),
    { depth: 1 },
  );
  c.put(plate.put(words, 6, 3).outline('ink'), Math.round(70 - plate.width / 2), 33 - (plate.height >> 1));
  c.rows(16, 18, ['..o..', '.ooo.', 'o.o.o', '..o..', '..o..', 'ooooo']);
  return c.outline('ink');
}

function coffee(frame: number): Canvas {
  const c = new Canvas(22, 24).part(white, box(2, 11, 13, 12), { depth: 2 });
  c.part(white, rope('15,14,1.2 19,15,1.2 18,19,1.2 15,20,1.2'), { depth: 0 })
    .fill(box(3, 12, 10, 2), 'rust')
    .fill(box(4, 17, 8, 2), 'cherry');
  // Outlined before the steam is added, or the wisps would get a dark line as well.
  c.outline('ink');
  // Each wisp is six pixels tall and fades upward from 0.8 to 0.25. The frame shifts the phase of
  // the sine, which makes it sway.
  for (const [x, y] of [
    [5, 8],
    [9, 6],
  ])
    for (let j = 0; j < 6; j++)
      c.blend(x + Math.round(Math.sin((j + frame * 1.5 + x) / 1.2)), y + 2 - j, 'white', 0.8 - j * 0.11);
  return c;
}

// ---- Faces in pieces: brows over eyes over a mouth.

const rows = (width: number, height: number, lines: readonly string[], line?: Color) => {
  // With a `line` color the drawing moves in by one pixel, to leave room for the outline. The size
  // comes from the caller and must hold the longest line.
  const c = new Canvas(width, height).rows(line ? 1 : 0, line ? 1 : 0, lines);
  return line ? c.outline(line) : c;
};
/**
 * Mirrors the second eye, for shapes that slant: 'o..' with a gap of 1 becomes 'o.....o'.
 */
const twice = (eye: readonly string[], gap: number) =>
  eye.map(line => line + '.'.repeat(gap) + [...line].reverse().join(''));
/**
 * Repeats the eye unmirrored, so that its highlight is on the same side in both: 'o..' with a gap
 * of 1 becomes 'o...o..'.
 */
const same = (eye: readonly string[], gap: number) => eye.map(line => line + '.'.repeat(gap) + line);

const calm = same(['.oooo.', 'owwooo', 'owwooo', 'oooooo', 'oooowo', 'oooooo', '.oooo.'], 7);
/**
 * Shares the grid of `calm`, 6 by 7 with a gap of 7, so that the line falls across the middle of
 * the open eyes when the two alternate.
 */
const eyelid = same(['......', '......', '......', 'oooooo', '......', '......', '......'], 7);
const trembling = same(
  ['..oooo..', '.owwwwo.', 'owwwwwwo', 'owwoowwo', 'owwoowwo', 'owwwwwwo', '.owwwwo.', '..oooo..'],
  10,
);
const worried = twice(['....oo', '..oooo', '.owwoo', 'oowwoo', 'oooooo', 'oooooo', '.oooo.'], 7);
const dreaming = same(['..oooo.', '.owwowo', 'oowwwoo', 'ooowooo', 'ooooooo', '.ooooo.'], 6);
/**
 * Brows are mirrored, eyes repeated. Both calls need the same width, 7, and the same gap, 8, or
 * the brows would not stand over the eyes.
 */
const pleading = [
  ...twice(['....oo.', '.ooo...', '.......'], 8),
  ...same(['.ooooo.', 'owwoooo', 'owwoooo', 'ooooooo', 'oooowwo', 'oooowwo', '.ooooo.'], 8),
];
const swirling = same(['..oooo.', '.o....o', 'o.ooo.o', 'o.o.o.o', 'o.o...o', '.o...o.', '..ooo..'], 8);

function scream(frame: number): Canvas {
  const c = new Canvas(24, 36);
  // Odd frames sit one pixel lower, with a mouth one pixel narrower on each side, so that two
  // frames in turn make it shake.
  const shift = frame % 2;
  c.rows(1, 2 + shift, [
    'oo................oo',
    '.ooo............ooo.',
    '...ooo........ooo...',
    '.ooo............ooo.',
    'oo................oo',
  ]);
  // The ink ellipse is larger by 1 all round and shows as a rim.
  c.fill(ellipse(11, 22 + shift, 9 - shift, 12), 'ink').fill(ellipse(11, 22 + shift, 8 - shift, 11), 'wine');
  return c.fill(ellipse(11, 28 + shift, 5.4, 4.6), 'coral').fill(box(5, 13 + shift, 12, 2), 'white');
}

/**
 * `bite` and `gap` begin with the same two rows, so the upper teeth stay still while the extra row
 * of `gap` lowers the jaw by one.
 */
const mouths = {
  small: ['.oo......oo..', '..oooooooo...'],
  bite: ['oooooooooooo', 'owowowowowoo', 'oooooooooooo', 'owowowowowoo', 'oooooooooooo'],
  gap: ['oooooooooooo', 'owowowowowoo', 'oCCCCCCCCCCo', 'oCCCCCCCCCCo', 'owowowowowoo', 'oooooooooooo'],
  cry: ['..oooo..', '.oWWWWo.', 'oWWWWWWo', 'oWWWWWWo', 'oWccccWo', 'oWccccWo', '.occcco.', '..oooo..'],
} as const;

export const yibb = {
  isYibbBackground: () => still(background()),
  isYibbBody: () => still(body()),
  isYibbBox: (variant: Variant) => still(crate(variant)),
  isYibbCoffee: () => animation([0, 1, 2, 3].map(coffee), 8),
  isYibbHat: () => {
    const c = new Canvas(28, 18)
      .part(slate, [box(6, 7, 14, 7)], { depth: 1 })
      .part(slate, polygon('0,6 13,1 26,6 13,11'), { depth: 1 });
    return still(c.part(gold, rope('13,6,.8 24,8,.8 24,14,1.3'), { depth: 0 }).outline('ink'));
  },
  isYibbEyebrows: () => still(rows(20, 5, ['..oooo......oooo..', '.oo............oo.'])),
  isYibbEyes1: () => animation([rows(20, 8, calm), rows(20, 8, eyelid)], 8),
  isYibbEyes2: () => still(rows(28, 10, trembling)),
  isYibbEyes3: () => still(rows(20, 8, worried)),
  isYibbEyes4: () => still(rows(22, 8, dreaming)),
  isYibbEyes5: () => still(rows(24, 11, pleading)),
  isYibbEyes6: () => still(rows(24, 9, swirling)),
  isYibbMouth1: () => animation([rows(14, 6, mouths.small), rows(14, 6, mouths.small)], 4),
  isYibbMouth2: () => animation([rows(14, 8, mouths.bite), rows(14, 8, mouths.gap)], 3),
  isYibbMouth3: () => still(rows(10, 10, mouths.cry)),
  isYibbMouth4: () => animation([0, 1].map(scream), 2),
  isYibbSweat: () =>
    still(
      rows(8, 16, ['.S..', '.S..', 'SwS.', 'SSS.', '.S..', '....', '..S.', '..S.', '.SwS', '.SSS', '..S.'], undefined),
    ),
};
