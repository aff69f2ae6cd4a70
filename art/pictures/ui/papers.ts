/*
 * Paints printed matter: comic pages whose pictures move, a piece of gum stuck to one of them, and
 * a punch card. A strip is a list of frames, a frame is a list of three panels, and a panel is a
 * function that paints on its own small canvas. drawStrip turns each frame into a page through
 * drawPage and plays the pages in a loop of the given pace. The helpers for ground, rocket and
 * words hand back the canvas they got, so that panels can chain further fills, and later ones lie
 * in front.
 */
import { animation, box, Canvas, type Color, ellipse, polygon, random, rope, still } from '#art/kit';
import type { Drawing, Variant } from '#art/types';
import { pictureWords } from '#assets/catalog';
import { lettering, wordIn } from './lettering';
import { stamp } from './stamp';

// What is printed: a comic about an astronaut who always comes late, and a card that is good for one punch.

const [pageWidth, pageHeight] = [89, 206];

/**
 * Eleven by eleven dots. Put at y 31 or 32, his feet meet the line of the ground at 42.
 */
const nebbler = [
  '...kkkkk...',
  '..kwwwwwk..',
  '.kwqqqqqwk.',
  '.kwqkqkqwk.',
  '.kwqqqqqwk.',
  '..kwwwwwk..',
  '.kkkccckkk.',
  'kwkcccckkwk',
  'kkkwwwwwkkk',
  '..kwwkwwk..',
  '..kkk.kkk..',
];
const inks: Record<string, Color> = { k: 'ink', w: 'white', q: 'aqua', c: 'coral' };
/**
 * A new canvas for each call, optionally with other inks.
 */
const hero = (colors = inks) => stamp(nebbler, colors);

/**
 * What a panel returns is ignored; only what it paints on the given canvas counts.
 */
type Panel = (canvas: Canvas, variant: Variant) => unknown;

/** A page of three pictures under the title. */
function drawPage(panels: readonly Panel[], variant: Variant, color: Color): Canvas {
  const page = new Canvas(pageWidth, pageHeight).fill(box(0, 0, pageWidth, pageHeight), 'bone');
  const title = lettering('NEBBLER', 'ink', { font: 'fOsbrick', spacing: -2 });
  page.fill(box(4, 4, 81, 17), color).put(title, Math.floor((pageWidth - title.width) / 2), 8);
  for (const [index, draw] of panels.entries()) {
    // A panel counts from its own corner and need not know its place on the page. The third frame
    // ends at 24 + 120 + 58 = 202, so a page of 206 has no room for a fourth.
    const picture = new Canvas(79, 56);
    draw(picture, variant);
    page.fill(box(4, 24 + index * 60, 81, 58), 'ink').put(picture, 5, 25 + index * 60);
  }
  return page;
}

const ground = (canvas: Canvas, sky: Color, floor: Color): Canvas =>
  canvas
    .fill(box(0, 0, 79, 56), sky)
    .fill(box(0, 42, 79, 14), floor)
    .fill(box(0, 42, 79, 1), 'ink');

const space: Panel = canvas => {
  canvas.fill(box(0, 0, 79, 56), 'navy');
  // The seed is the same word on each call, so the stars stay where they are from one frame to the
  // next and only what lies over them seems to move.
  const stars = random('comic');
  for (let star = 0; star < 30; star++)
    canvas.set(stars.int(0, 78), stars.int(0, 55), stars.chance(0.3) ? 'white' : 'sky');
};

/**
 * Takes the middle of the hull, which ends at y + 12; flames are added by the panels from there.
 * The ink shape is a pixel larger than the bone one and remains as its outline.
 */
const rocket = (canvas: Canvas, x: number, y: number) => {
  canvas.fill(
    polygon([
      [x, y - 14],
      [x + 7, y - 4],
      [x + 7, y + 12],
      [x - 7, y + 12],
      [x - 7, y - 4],
    ]),
    'ink',
  );
  canvas.fill(
    polygon([
      [x, y - 12],
      [x + 6, y - 3],
      [x + 6, y + 11],
      [x - 6, y + 11],
      [x - 6, y - 3],
    ]),
    'bone',
  );
  canvas
    .fill(ellipse(x, y + 1, 3), 'ink')
    .fill(ellipse(x, y + 1, 2), 'aqua')
    .fill(
      polygon([
        [x - 7, y + 5],
        [x - 12, y + 14],
        [x - 6, y + 12],
      ]),
      'cherry',
    );
  return canvas.fill(
    polygon([
      [x + 7, y + 5],
      [x + 12, y + 14],
      [x + 6, y + 12],
    ]),
    'cherry',
  );
};

const shout = (canvas: Canvas, variant: Variant, y = 3, color: Color = 'cherry') => {
  const text = lettering(wordIn(pictureWords.ieNebblerA, variant), color, { font: 'fDotumChe', spacing: -2, variant });
  // A panel is 79 wide, so 75 leaves two pixels on each side; whatever is longer loses its end.
  const fine = text.width > 75 ? text.crop(0, 0, 75, text.height) : text;
  return canvas.put(fine, Math.floor((79 - fine.width) / 2), y);
};

/**
 * The hour is the tip of the short-time hand in the panel's coordinates, not relative to the
 * clock: '66,14' on a clock at (60, 14) points right, to three. The other hand always points
 * straight up.
 */
const clock = (canvas: Canvas, x: number, y: number, hour: string) =>
  canvas
    .fill(ellipse(x, y, 9), 'ink')
    .fill(ellipse(x, y, 8), 'white')
    .fill([rope(`${x},${y},0.6 ${hour},0.6`), rope(`${x},${y},0.6 ${x},${y - 6},0.6`)], 'ink');

/**
 * Read as strip, then frame, then panel. Panels at the same place in two frames alternate, so they
 * tell a before and an after.
 */
const strips: Readonly<Record<'A' | 'B' | 'C', readonly (readonly Panel[])[]>> = {
  // He runs for the rocket; it leaves. He sits down; it comes back for its keys.
  A: [
    [
      canvas => clock(ground(canvas, 'honey', 'sand'), 60, 14, '66,14').put(hero(), 8, 32),
      canvas =>
        rocket(ground(canvas, 'salmon', 'sand'), 62, 30)
          .put(hero(), 18, 31)
          .fill([box(5, 34, 9, 1), box(3, 38, 10, 1), box(7, 41, 7, 1)], 'white'),
      (canvas, variant) => {
        ground(canvas, 'sky', 'sand');
        // The flame starts at y 24, which is the rocket's 12 plus the 12 down to the end of its
        // hull.
        rocket(canvas, 60, 12).fill(polygon('54,24 66,24 62,38 60,30 57,37'), 'amber');
        return shout(canvas, variant, 45).put(hero(), 12, 31);
      },
    ],
    [
      canvas =>
        ground(canvas, 'violet', 'plum')
          .fill(ellipse(62, 12, 6), 'honey')
          .put(hero(), 32, 31),
      canvas => {
        ground(canvas, 'plum', 'ink').put(hero(), 22, 31);
        return rocket(canvas, 58, 14)
          .fill(ellipse(48, 34, 2), 'honey')
          .fill([box(49, 34, 6, 1), box(53, 34, 1, 3)], 'honey');
      },
      canvas => {
        // The variant is passed because the type of a panel asks for it; the stars make no use of
        // it.
        space(canvas, 'plain');
        // Only the helmet is cut out of the figure, seven columns and six rows, and laid over the
        // round window.
        return rocket(canvas, 30, 26)
          .put(hero().crop(2, 0, 7, 6), 27, 22)
          .fill(polygon('24,38 36,38 32,52 30,44 27,51'), 'amber');
      },
    ],
  ],
  // A parcel for him: gum. He chews, it grows, he floats off and misses his own party.
  B: [
    [
      canvas =>
        ground(canvas, 'mint', 'leaf')
          .fill(box(44, 30, 18, 13), 'ink')
          .fill(box(45, 31, 16, 11), 'sand')
          .fill(box(52, 31, 2, 11), 'cherry')
          .put(hero(), 14, 32),
      canvas => ground(canvas, 'mint', 'leaf').put(hero(), 34, 32),
      canvas =>
        ground(canvas, 'blush', 'rose')
          .fill(ellipse(50, 28, 13), 'ink')
          .fill(ellipse(50, 28, 12), 'rose')
          .fill(ellipse(46, 23, 3), 'blush')
          .put(hero(), 28, 32),
    ],
    [
      canvas =>
        canvas
          .fill(box(0, 0, 79, 56), 'sky')
          .fill(ellipse(40, 17, 15), 'ink')
          .fill(ellipse(40, 17, 14), 'rose')
          .fill(ellipse(35, 11, 4), 'blush')
          .put(hero(), 34, 34),
      canvas => {
        ground(canvas, 'navy', 'plum');
        // Pennants, each a triangle ten pixels wide that hangs from y 4 to 13.
        for (const [x, color] of [
          [12, 'honey'],
          [28, 'aqua'],
          [48, 'coral'],
          [64, 'lime'],
        ] as const)
          canvas.fill(
            polygon([
              [x - 5, 4],
              [x + 5, 4],
              [x, 13],
            ]),
            color,
          );
        // A cake, its candle and the flame.
        return canvas
          .fill(box(28, 36, 24, 7), 'bone')
          .fill(box(38, 30, 2, 6), 'white')
          .fill(ellipse(39, 28, 1.5, 2), 'honey');
      },
      (canvas, variant) =>
        shout(ground(canvas, 'navy', 'plum'), variant, 8, 'honey')
          .fill(box(28, 38, 24, 5), 'bone')
          .put(hero(), 58, 32),
    ],
  ],
  // Only the stars move: he has fallen asleep at the wheel.
  C: [0, 1].map(beat => [
    canvas => {
      // On the second beat the rocket shifts by one pixel and its flame grows from 47 to 52.
      space(canvas, 'plain');
      return rocket(canvas, 40 + beat, 27).fill(
        polygon([
          [34, 40],
          [46, 40],
          [40, beat ? 52 : 47],
        ]),
        'amber',
      );
    },
    canvas => {
      // The two stars in the window drift towards each other, by 4 and by 3 pixels.
      ground(canvas, 'slate', 'pitch')
        .fill(box(6, 6, 34, 24), 'navy')
        .fill([box(12 + beat * 4, 12, 2, 2), box(30 - beat * 3, 20, 2, 2)], 'white');
      const sleeping = lettering(beat ? 'Zz' : 'z', 'white', { font: 'fDotumChe', spacing: -2 });
      // The teal visor comes from a copy of the inks, so the other panels keep theirs. He sinks by
      // a pixel as the letters rise by two.
      return canvas.put(hero({ ...inks, q: 'teal' }), 46, 31 + beat).put(sleeping, 60, 18 - beat * 2);
    },
    (canvas, variant) => shout(ground(canvas, 'honey', 'sand'), variant, 5 + beat).put(hero(), 33, 31 - beat * 2),
  ]),
};

/**
 * Painting waits until the returned function gets a variant, since the words differ. More ticks
 * make a slower strip: C has 15 where A and B have 3.
 */
function drawStrip(strip: 'A' | 'B' | 'C', color: Color, ticks: number): (variant: Variant) => Drawing {
  return variant =>
    animation(
      strips[strip].map(panels => drawPage(panels, variant, color)),
      ticks,
    );
}

/** Still in its wrapper, stuck over the middle picture. */
function drawGum(): Drawing {
  // As large as a whole page, so it fits when laid over one at the same corner. The middle picture
  // spans y 85 to 141, and the gum lies within it.
  const canvas = new Canvas(pageWidth, pageHeight).fill(polygon('28,106 58,100 62,116 32,122'), 'ink');
  canvas
    .fill(polygon('29,107 57,101.5 60.5,115 32.5,120.5'), 'rose')
    .fill(polygon('36,105.5 50,103 53.5,116.5 39.5,119.5'), 'blush');
  return still(
    canvas.fill([ellipse(44, 111, 3)], 'honey').fill(polygon('29,107 57,101.5 57.5,103 29.5,108.5'), 'white'),
  );
}

/** Rows of figures, some of them holes, and one hole that no machine has made. */
function drawCard(variant: Variant): Drawing {
  const canvas = new Canvas(320, 240).fill(box(0, 0, 320, 240), 'ink');
  // The bark shape is the sand one moved by 4 and 6 pixels, which makes it a shadow; its corner
  // must change along with the card's.
  canvas
    .fill(polygon('34,34 304,34 304,214 18,214 18,50'), 'bark')
    .fill(polygon('30,28 300,28 300,208 14,208 14,44'), 'sand');
  canvas.fill(polygon('32,30 298,30 298,206 16,206 16,45'), 'cream');
  const words = lettering(wordIn(pictureWords.iePunchcard, variant), 'wine', {
    variant,
    font: variant.startsWith('zh') || variant.startsWith('ja') ? 'fKorrimono' : 'fKorrisoft',
  });
  canvas.put(words, Math.floor((320 - words.width) / 2), 38).fill([box(40, 56, 250, 1), box(40, 196, 250, 1)], 'rust');
  // The fixed seed makes the same holes for each language. One chance is drawn per place, row by
  // row, so an additional draw would shift all holes after it.
  const holes = random('punch card');
  for (let row = 0; row < 10; row++) {
    const digit = lettering(String(row), 'copper', { font: 'fCryptOfTomorrow' });
    for (let column = 0; column < 30; column++) {
      // Thirty columns end at 26 + 29 · 9 + 5 = 292 and ten rows at 188, above the lower rule at
      // 196.
      const [x, y] = [26 + column * 9, 63 + row * 13];
      if (holes.chance(0.17)) canvas.fill(box(x, y - 1, 5, 9), 'ink').fill(box(x, y + 7, 5, 1), 'clay');
      else canvas.put(digit, x, y);
    }
  }
  // Corners of the tear, relative to its middle, in order around it.
  const torn = [
    [0, -26],
    [9, -17],
    [24, -20],
    [20, -6],
    [31, 4],
    [17, 9],
    [19, 25],
    [5, 17],
    [-8, 27],
    [-11, 12],
    [-28, 12],
    [-18, -1],
    [-25, -16],
    [-9, -14],
  ];
  // The point [31, 4] at size 1.25 lands on (244.75, 131).
  const hole = (size: number) => polygon(torn.map(([x, y]) => [206 + x * size, 126 + y * size]));
  // From large to small, so that each size leaves a thin torn rim around the next. It comes after
  // the figures because it has to swallow those beneath it.
  canvas.fill(hole(1.25), 'sand').fill(hole(1.12), 'white').fill(hole(0.95), 'ink');
  return still(canvas);
}

const arrow = ['##.....', '####...', '######.', '#######', '######.', '####...', '##.....'];

export const papers: Readonly<Record<string, (variant: Variant) => Drawing>> = {
  ieNebblerA: drawStrip('A', 'honey', 3),
  ieNebblerB: drawStrip('B', 'blush', 3),
  ieNebblerC: drawStrip('C', 'aqua', 15),
  // Seven dots doubled make an arrow of 14 by 14 pixels that points right.
  ieNebblerArrow: () => still(stamp(arrow, { '#': 'white' }, 2)),
  ieNebblerBGum: drawGum,
  iePunchcard: drawCard,
};
