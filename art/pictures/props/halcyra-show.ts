/*
 * Draws a television show as pixel pictures: its prizes, podiums, stage, lamps, light effects,
 * audience and lettered title cards. Two tables, one of props and one of stage pieces, are joined
 * into the exported set, and small helpers paint what recurs, such as bulbs, podiums and
 * spectators. Effects such as the spotlights are worked out pixel by pixel from the distance to a
 * pool or a beam of light. Title cards are functions of the variant, since their words are looked
 * up and measured when the picture is made. The shaded lettering is exported, because the hotel's
 * screens use it too.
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
  rope,
  still,
  toneOf,
  where,
} from '#art/kit';
import type { Variant } from '#art/types';
import { pictureWords, type Words } from '#assets/catalog';
import { moving, type Pictures, prop, solid } from '../forms';
import { stuff } from '../materials';
import { chanceAt } from '../sky';
import { lettering, wordIn, wordOn } from '../ui/lettering';

const { cherry, clay, cobalt, copper, ice, iron, rose, rust, steel, violet, white } = stuff;

/** Rays from a place, in two colors that take turns. */
const rays = (
  c: Canvas,
  [x, y]: readonly [number, number],
  reach: number,
  colors: readonly [Color, Color],
  count = 16,
  turn = 0,
) => {
  // A ray is half as wide as the step to the next one, so gaps as wide as the rays stay unpainted,
  // and the caller decides what shows there. With 20 rays the step is 18 degrees and a ray takes
  // 9. An odd count would put two rays of the same color side by side where the circle closes.
  for (let ray = 0; ray < count; ray++) {
    const angle = ((ray + turn) * 2 * Math.PI) / count;
    const wide = Math.PI / count;
    c.fill(
      polygon([
        [x, y],
        [x + reach * Math.cos(angle), y + reach * Math.sin(angle)],
        [x + reach * Math.cos(angle + wide), y + reach * Math.sin(angle + wide)],
      ]),
      colors[ray % 2],
    );
  }
  return c;
};

/** Large letters with a shadow, as television likes them. */
export function showLetters(word: Words, variant: Variant, [color, shade]: readonly [Color, Color], scale = 2): Canvas {
  const text = lettering(wordIn(word, variant), color, { variant, scale });
  // The shade lies 2 pixels right of and below the letters. At offset 3 it ends one pixel short of
  // a canvas that is 4 larger than the text, which leaves room for the outline; a longer shadow
  // needs a larger canvas.
  const c = new Canvas(text.width + 4, text.height + 4);
  c.put(lettering(wordIn(word, variant), shade, { variant, scale }), 3, 3).put(text, 1, 1, 'ink');
  return c.outline('ink');
}

/** Title card of the craft show. */
const craftCard = (variant: Variant) => {
  const c = new Canvas(240, 120);
  c.part(cherry, [box(6, 26, 228, 74), ellipse(120, 30, 92, 24), ellipse(120, 96, 92, 20)], {
    depth: 5,
  });
  // This shape is a stencil: it tells where the rays may show, and its ink never gets onto the
  // card. The rays themselves reach 150, past the corners of the card, and would otherwise run
  // over the cherry frame.
  const inside = c.blank().fill([box(14, 32, 212, 62), ellipse(120, 34, 84, 18), ellipse(120, 92, 84, 15)], 'ink');
  const sun = rays(c.blank(), [120, 62], 150, ['honey', 'amber'], 20);
  inside.each((_, x, y) => {
    // The gaps between rays are empty and fall back to honey, which is also the color of every
    // second ray. What the eye sees is therefore ten amber rays on a honey ground.
    c.set(x, y, sun.get(x, y) || 'honey');
    return 0;
  });
  // Stretching the cosine and sine and then cutting them off at 1 presses the circle into a
  // rounded board. Bulb 0 sits at x 229, y 62, and bulb 2 is still at x 229 but near y 82. The
  // count is even, so that white and cream alternate right round.
  for (let bulb = 0; bulb < 34; bulb++) {
    const angle = (bulb / 34) * Math.PI * 2;
    const [x, y] = [
      120 + 109 * Math.max(-1, Math.min(1, Math.cos(angle) * 1.2)),
      62 + 42 * Math.max(-1, Math.min(1, Math.sin(angle) * 1.3)),
    ];
    c.fill(ellipse(x, y, 2.4), bulb % 2 ? 'white' : 'cream');
  }
  const letters = showLetters(pictureWords.iooAArtsncrafts, variant, ['white', 'cherry']);
  c.put(letters, 120 - (letters.width >> 1), 62 - (letters.height >> 1));
  c.part(steel, rope('30,104,2 44,88,2'), { depth: 1 })
    .part(copper, rope('206,104,2.4 194,90,2'), { depth: 1 })
    .part(steel, [ellipse(46, 86, 4)], { depth: 1 });
  return still(c.outline('ink'));
};

const burst = (frame: number, variant: Variant) => {
  const c = new Canvas(90, 80);
  const size = 14 + frame * 6;
  // The four stars of a frame are painted from large to small, so that each leaves a rim of the
  // one before. They share the same chances for their corners and so keep the same outline at
  // different sizes, while the frame number in the chance gives the next frame new points.
  const star = (reach: number, color: Color) =>
    c.fill(
      polygon(
        Array.from({ length: 20 }, (_, corner) => {
          // Odd corners are the notches, at 0.62 of the reach; even ones are the ten tips, at 0.86
          // to 1.06 of it for chances from 0 to 1.
          const away = corner % 2 ? reach * 0.62 : reach * (0.86 + chanceAt(corner, frame, 4) * 0.2);
          const angle = (corner * Math.PI) / 10;
          return [45 + away * Math.cos(angle), 40 + away * 0.84 * Math.sin(angle)];
        }),
      ),
      color,
    );
  star(size + 4, 'cherry');
  star(size, 'signalOrange');
  star(size * 0.72, 'honey');
  star(size * 0.42, 'white');
  // The word waits until frame 3, when the size has grown from 14 to 32 and there is fire enough
  // behind it.
  if (frame > 2) {
    const letters = showLetters(pictureWords.iooABomburst, variant, ['white', 'cherry']);
    c.put(letters, 45 - (letters.width >> 1), 40 - (letters.height >> 1));
  }
  return c.outline('ink');
};

/** Two lists of bulbs round a board: one set burns while the other rests. */
const bulbs = (c: Canvas, x: number, y: number, width: number, height: number, phase: number) => {
  // The first loop sets the top and bottom rows with their corners, and the second leaves the
  // corners out, so that no bulb is painted twice. Width and height should be multiples of 8, as
  // 160 and 40 are, or the far corners stay without a bulb. Adding 1 to the phase swaps the two
  // colors.
  for (let i = 0; i <= width; i += 8)
    for (const j of [0, height]) c.fill(ellipse(x + i, y + j, 1.7), (i / 8 + phase) % 2 ? 'honey' : 'white');
  for (let j = 8; j < height; j += 8)
    for (const i of [0, width]) c.fill(ellipse(x + i, y + j, 1.7), (j / 8 + phase) % 2 ? 'honey' : 'white');
};

/** The host flies before the middle of the board, and times and prices appear in its upper half. */
const quizTitle = (variant: Variant) => {
  const c = new Canvas(168, 48);
  c.part(violet, box(1, 1, 166, 46), { depth: 3 });
  bulbs(c, 4, 4, 160, 40, 0);
  // The field is painted after the bulbs and hides the top row between its corners, so that lamps
  // remain at the sides and below. The two words then go into the lower part, centered on y 33,
  // which keeps the middle and the upper half free.
  c.fill(box(7, 2, 154, 39), 'ink');
  for (const [sign, x] of [34, 134].entries()) {
    const letters = lettering(wordIn(wordOn(pictureWords.iooAShowtext, sign), variant), 'white', { variant });
    c.put(letters, x - (letters.width >> 1), 33 - (letters.height >> 1));
  }
  return still(c.outline('ink'));
};

const props: Pictures = {
  // These three are low: whoever stands behind the counter looks over them.
  iooABeaker: prop([18, 14], c => {
    c.part(ice, polygon('6,1 12,1 12,4 17,13 1,13 6,4'), { depth: 2 })
      .fill(polygon('5,7 13,7 16,12 2,12'), 'signalPurple')
      .fill(polygon('5,7 9,7 7,11 3,11'), 'lilac')
      .fill(box(5, 1, 8, 2), 'white');
  }),
  iooAHexogen: prop([18, 17], c => {
    c.part(ice, box(2, 4, 14, 12), { depth: 2 })
      .fill(box(3, 6, 12, 9), 'cream')
      .part(copper, box(1, 1, 16, 4), { depth: 1 });
    c.fill(box(5, 7, 8, 7), 'signalYellow')
      .fill(polygon('9,7 13,14 5,14'), 'ink')
      .set(9, 11, 'signalYellow');
  }),
  iooAOneOilyBoi: prop([16, 14], c => {
    c.part(['bark', 'amber', 'honey'], [polygon('5,4 11,4 15,7 15,13 1,13 1,7')], { depth: 2 })
      .fill(box(6, 2, 4, 3), 'amber')
      .fill(box(5, 0, 6, 2), 'bark')
      .fill(box(4, 7, 8, 5), 'cream')
      .fill(ellipse(8, 9.5, 2, 1.6), 'leaf');
  }),
  iooASyringe: prop([26, 12], c => {
    c.fill(box(0, 5, 7, 1), 'mist')
      .part(ice, box(6, 3, 12, 6), { depth: 1 })
      .fill(box(7, 4, 6, 4), 'signalGreen')
      .fill([box(18, 5, 6, 2), box(23, 2, 2, 8)], 'fog')
      .fill(box(17, 1, 2, 10), 'mist');
  }),
  iooATablaphone: prop([22, 30], c => {
    c.part(['ink', 'slate', 'iron'], box(2, 1, 18, 28), { depth: 2 })
      .fill(box(4, 4, 14, 19), 'petrol')
      .fill([box(6, 7, 9, 2), box(6, 11, 6, 1), box(6, 14, 8, 1)], 'aqua')
      .fill(ellipse(11, 26, 1.6), 'fog')
      .fill(rope('5,20,.5 9,16,.5 12,19,.5 17,12,.5'), 'white');
  }),
  // On Tessop's desk: a phone with a note stuck to it.
  iooACompactlazerdeluxe: prop([16, 10], c =>
    c
      .part(['ink', 'slate', 'iron'], box(1, 1, 14, 8), { depth: 1 })
      .fill(box(3, 3, 5, 4), 'aqua')
      .fill(box(8, 2, 6, 6), 'signalYellow')
      .fill([box(9, 4, 4, 1), box(9, 6, 3, 1)], 'bark'),
  ),
  iooASonic: prop([26, 14], c => {
    c.part(cobalt, rope('3,9,2.4 9,5,2.6 16,8,2.4 23,5,2'), { depth: 1 });
    for (const x of [6, 12, 18]) c.fill(box(x, 4, 2, 6), 'white');
    c.fill([box(22, 7, 1, 4), box(24, 6, 1, 4)], 'cobalt');
  }),
  iooAMoonPie: prop([18, 12], c =>
    c
      .part(rust, ellipse(9, 8, 8, 3.4), { depth: 1 })
      .fill(box(2, 5, 14, 3), 'white')
      .part(rust, ellipse(9, 4, 8, 3), { depth: 1 })
      .fill(polygon('14,2 18,0 18,7 15,6'), 0)
      .set(6, 3, 'amber'),
  ),
  iooACorndog: prop([14, 34], c => {
    c.fill(box(6, 22, 2, 11), 'sand')
      .fill(box(6, 22, 1, 11), 'cream')
      .part(['rust', 'copper', 'honey'], [box(2, 6, 10, 14), ellipse(7, 6, 5, 5), ellipse(7, 20, 5, 4)], { depth: 2 })
      .fill(rope('4,7,.8 10,10,.8 4,14,.8 10,18,.8'), 'signalYellow');
  }),
  iooAMoneyFireworks: prop([30, 30], c => {
    solid(c, { x: 2, y: 14, width: 26, height: 15, top: 4 }, cherry);
    for (const [x, y, color] of [
      [6, 3, 'cobalt'],
      [13, 0, 'honey'],
      [20, 4, 'jade'],
    ] as const)
      c.fill(box(x, y + 5, 4, 10), color)
        .fill(
          polygon([
            [x - 1, y + 5],
            [x + 2, y],
            [x + 5, y + 5],
          ]),
          'cherry',
        )
        .fill(box(x, y + 8, 4, 1), 'white');
    c.fill([box(13, 20, 3, 7), box(11, 22, 7, 3)], 'honey').fill(box(13, 22, 3, 3), 'white');
    c.fill(rope('3,15,1 5,8,1 14.5,5,1 24,8,1 26,15,1'), 'honey');
  }),
  iooAMoneyRadio: prop([32, 28], c => {
    // The aerial goes first, so that its foot at 24, 8 vanishes behind the curved top of the case.
    c.fill(rope('24,8,.7 30,0,.7'), 'fog').part(rust, [box(2, 11, 28, 16), ellipse(16, 12, 13, 6)], { depth: 3 });
    c.fill(ellipse(10, 18, 6), 'bark').fill(ellipse(10, 18, 5), 'jade');
    for (const x of [7, 10, 13]) c.fill(box(x, 14, 1, 8), 'moss');
    c.fill(box(18, 14, 9, 4), 'cream')
      .fill(box(21, 14, 1, 4), 'cherry')
      .fill([ellipse(20, 22, 1.8), ellipse(26, 22, 1.8)], 'honey');
  }),
  /** The doll that everybody wants, nobody knows why. */
  iooAMoneyMew: prop([26, 32], c => {
    c.part(rose, [polygon('4,31 6,18 20,18 22,31')], { depth: 2 }).part(
      ['fog', 'white', 'white'],
      ellipse(13, 11, 10, 9),
      { depth: 2 },
    );
    c.part(['fog', 'white', 'white'], [polygon('4,8 3,0 10,4'), polygon('22,8 23,0 16,4')], { depth: 1 }).fill(
      [polygon('5,6 5,2 8,4'), polygon('21,6 21,2 18,4')],
      'rose',
    );
    c.fill([ellipse(9, 11, 2, 2.6), ellipse(17, 11, 2, 2.6)], 'ink')
      .set(8, 10, 'white')
      .set(16, 10, 'white')
      .fill(box(12, 14, 2, 1), 'rose')
      .fill([box(5, 14, 2, 1), box(19, 14, 2, 1)], 'blush')
      .fill(polygon('8,19 13,21 8,23'), 'signalRed')
      .fill(polygon('18,19 13,21 18,23'), 'signalRed');
  }),
  iooAWishflower: prop([24, 34], c => {
    c.fill(rope('12,24,1 12,10,1'), 'moss').fill([rope('12,20,1 6,16,.7'), rope('12,18,1 18,14,.7')], 'leaf');
    // Stalks alternate between a reach of 5 and 7.4, which makes a loose ball instead of a hard
    // ring; with 14 of them the alternation also fits where the circle closes.
    for (let seed = 0; seed < 14; seed++) {
      const angle = (seed / 14) * Math.PI * 2;
      const reach = 5 + (seed % 2) * 2.4;
      c.fill(
        rope([
          [12, 9, 0.4],
          [12 + reach * Math.cos(angle), 9 + reach * 0.9 * Math.sin(angle), 0.5],
        ]),
        'mist',
      ).set(12 + reach * Math.cos(angle), 9 + reach * 0.9 * Math.sin(angle), 'white');
    }
    c.fill(ellipse(12, 9, 2), 'cream')
      .part(stuff.orchid, polygon('4,23 20,23 18,33 6,33'), { depth: 2 })
      .fill(box(3, 22, 18, 3), 'lilac')
      .fill([box(8, 27, 2, 2), box(14, 28, 2, 2)], 'honey');
  }),
};

/** A desk, with its screen or its sign at that height. */
const podium = (c: Canvas, ramp: Ramp, lit: boolean, y = 20) => {
  // The screen's height can be chosen because one podium has prizes hanging before it and needs
  // its sign lower, at 28. The screen is painted last and lies over the body.
  c.part(ramp, polygon('4,12 36,12 33,45 7,45'), { depth: 3 }).part(
    [ramp[1], ramp[2], 'white'],
    polygon('1,8 39,8 36,13 4,13'),
    { depth: 1 },
  );
  c.fill(box(11, y, 18, 14), 'ink').fill(box(12, y + 1, 16, 12), lit ? 'honey' : 'plum');
};

const stage: Pictures = {
  iooAPedastal: prop([40, 46], c => {
    // The prizes hang before its sign.
    podium(c, cherry, true, 28);
    c.part(['ink', 'signalRed', 'salmon'], ellipse(20, 7, 7, 4), { depth: 1 })
      .fill(ellipse(18, 5.6, 2, 1), 'white')
      .fill(polygon('20,30 25,39 15,39'), 'ink')
      .fill(box(19, 33, 2, 3), 'honey');
  }),
  iooAPedastalReverse: moving([40, 46], 5, 3, (c, frame) => {
    const lit = frame === 4;
    podium(c, violet, false);
    // This repaints the inside of the screen that podium has just drawn, so its box has to match
    // the default height of 20 there. Frames 0 to 3 step through the four tones from plum to
    // lilac, and frame 4 is the flash, when the bars and the microphone light up too.
    c.fill(box(12, 21, 16, 12), lit ? 'signalYellow' : toneOf(['plum', 'violet', 'orchid', 'lilac'], frame, 1));
    for (const [row, y] of [23, 27].entries()) c.fill(box(15, y, 10, 2), lit ? 'white' : row ? 'plum' : 'violet');
    // The microphone stands at the side, where it grows out of nobody's head.
    c.fill(rope('35,9,.7 37,2,.7'), 'fog').fill(ellipse(37, 1.6, 2, 1.6), lit ? 'signalYellow' : 'slate');
  }),
  // Whoever stands at its front edge has the lamps below their feet.
  iooAStage: prop([260, 126], c => {
    // Holding y at 68 turns the lower half of the ellipse into straight sides. Above 68 the shape
    // narrows toward the back of the stage; at y 100 the second term is 0 and everything within
    // 128 of the middle is filled, down to the cut at 110.
    c.part(
      violet,
      where((x, y) => Math.hypot((x - 130) / 128, (Math.min(y, 68) - 68) / 66) < 1 && y < 110),
      { depth: 6 },
    );
    c.fill(ellipse(130, 63, 116, 54), 'wine').fill(ellipse(130, 62, 112, 51), 'cherry');
    // The rings lie at 0.24, 0.48, 0.72 and 0.96 of the floor's own ellipse. Their thickness is a
    // share of it too, about 2.7 pixels at the sides but 1.2 at front and back, so that they look
    // painted on a floor seen at a slant.
    for (let ring = 0; ring < 4; ring++)
      c.fill(
        where((x, y) => Math.abs(Math.hypot((x - 130) / 112, (y - 62) / 51) - 0.24 * (ring + 1)) < 0.012),
        ring % 2 ? 'honey' : 'coral',
      );
    // A lever that nobody is to pull.
    c.fill(box(170, 45, 17, 8), 'ink')
      .fill(box(171, 46, 15, 6), 'fog')
      .fill(rope('178,48,1.8 185,34,1.8'), 'ink')
      .fill(rope('178,48,.9 185,34,.9'), 'white')
      .fill(ellipse(186, 32, 4.4), 'ink')
      .fill(ellipse(186, 32, 3.4), 'signalRed');
    c.fill(box(2, 110, 256, 15), 'plum').fill(box(2, 110, 256, 2), 'honey');
    for (let x = 8; x < 254; x += 12)
      c.fill(ellipse(x, 118, 4), 'ink').fill(ellipse(x, 118, 3), x % 24 === 8 ? 'honey' : 'white');
  }),
  iooAStageoverlay: prop([260, 60], c => {
    // Loudspeakers on towers of poles, which come up from below.
    for (const x of [2, 206]) {
      for (const [i, j] of [
        [4, 46],
        [46, 4],
      ] as const)
        c.fill(rope(`${x + i},45,1 ${x + j},60,1`), 'copper');
      c.fill([box(x + 3, 44, 3, 16), box(x + 46, 44, 3, 16)], 'amber');
      c.part(copper, box(x - 1, 40, 54, 5), { depth: 1, line: 'ink' });
      solid(c, { x: x + 5, y: 1, width: 42, height: 39, top: 4 }, ['ink', 'slate', 'iron']);
      c.fill([ellipse(x + 26, 26, 12), ellipse(x + 26, 11, 4.6)], 'ink')
        .fill(ellipse(x + 26, 26, 10), 'iron')
        .fill(ellipse(x + 26, 26, 4), 'fog')
        .fill(ellipse(x + 26, 11, 3), 'fog');
    }
  }),
  iooAStagecloud: prop(
    [64, 44],
    c => {
      for (const [x, y, r] of [
        [18, 28, 15],
        [34, 20, 18],
        [48, 29, 14],
        [32, 34, 12],
      ] as const)
        c.part(white, ellipse(x, y, r, r * 0.82), { depth: 3, line: false });
    },
    false,
  ),
  iooAStagelight: moving([48, 46], 2, 4, (c, frame) => {
    c.fill(box(22, 0, 4, 12), 'iron')
      .part(['ink', 'slate', 'iron'], polygon('10,14 36,8 42,30 20,38'), { depth: 3 })
      .part(frame ? ['amber', 'honey', 'white'] : iron, ellipse(31, 34, 12, 7), { depth: 1 });
    c.fill([polygon('16,38 10,44 20,44'), polygon('42,30 47,36 44,26')], 'slate');
    if (frame) c.fill(ellipse(30, 33, 6, 3), 'white');
  }),
  iooADiscoball: moving([40, 66], 6, 4, (c, frame) => {
    c.fill(box(19, 0, 2, 32), 'fog').fill(box(16, 29, 8, 4), 'copper');
    for (let y = 33; y < 65; y++)
      for (let x = 4; x < 36; x++) {
        // Position on the ball runs from -1 to 1 in both directions, measured from its center at
        // 20, 49 with a radius of 16. Pixels outside the circle are skipped, which also keeps the
        // square root below from getting a negative number.
        const [u, v] = [(x + 0.5 - 20) / 16, (y + 0.5 - 49) / 16];
        if (u * u + v * v > 1) continue;
        // The arcsine turns a flat position into one round the ball, so the 12 tiles across get
        // narrower toward the rim. The extra 0.0001 keeps the quotient below 1 there, since
        // rounding above 1 would give NaN. A frame moves the tiles by 0.34, so three frames make
        // about one tile.
        const across = Math.floor((Math.asin(u / Math.sqrt(1.0001 - v * v)) / Math.PI) * 12 + frame * 0.34);
        const row = Math.floor(v * 5);
        // Light falls from the upper left: the tone starts at 2.2 in the middle and sinks as u and
        // v grow. The chance belongs to the tile and not to the pixel, so that a whole tile
        // glitters as one.
        const tone = 2.2 - (u + v) * 1.3 + (chanceAt(across, row, 4) - 0.5) * 2.2;
        c.set(x, y, toneOf(['slate', 'iron', 'fog', 'mist', 'white'], tone, 1));
      }
    c.fill([box(10, 40, 1, 5), box(8, 42, 5, 1)], 'white');
  }),
  // An empty seat, seen from behind, and then the same with somebody in it. Some have brought something to wave.
  iooASeat: moving(
    [20, 30],
    13,
    1,
    (c, frame) => {
      // Frame 0 is the empty seat, and frames 1 to 12 are twelve different guests. The guest must
      // be painted first: the chair then covers the lower body, and the bright rim that spectator
      // adds to the topmost pixels doesn't land on the chair.
      if (frame) spectator(c, frame);
      c.fill([box(4, 19, 12, 10), box(5, 18, 10, 1)], 'wine').fill(box(5, 18, 10, 1), 'coral');
      c.fill(box(4, 19, 1, 9), 'cherry').fill([box(5, 27, 2, 2), box(13, 27, 2, 2)], 'honey');
    },
    false,
  ),
  iooAConfetti: moving(
    [8, 8],
    3,
    3,
    (c, frame) =>
      c.fill(
        frame === 0 ? box(1, 2, 6, 4) : frame === 1 ? box(2, 3, 4, 2) : polygon('1,5 5,2 7,3 3,6'),
        frame === 1 ? 'mist' : 'white',
      ),
    false,
  ),
  iooASparkler: moving(
    [15, 15],
    5,
    3,
    (c, frame) => {
      // One reach for each of the five frames, growing to 7 and shrinking again; another frame
      // count needs another list.
      const reach = [2, 5, 7, 5, 3][frame];
      c.fill(
        [
          rope([
            [7.5 - reach, 7.5, 0.4],
            [7.5, 7.5, 1],
            [7.5 + reach, 7.5, 0.4],
          ]),
          rope([
            [7.5, 7.5 - reach, 0.4],
            [7.5, 7.5, 1],
            [7.5, 7.5 + reach, 0.4],
          ]),
        ],
        frame > 3 ? 'cream' : 'white',
      );
      if (frame === 2)
        for (const [x, y] of [
          [3, 3],
          [11, 3],
          [3, 11],
          [11, 11],
        ] as const)
          c.set(x, y, 'honey');
    },
    false,
  ),
  iooAShowbarrier: moving(
    [20, 84],
    4,
    2,
    (c, frame) => {
      for (const y of [0, 76])
        c.fill(box(3, y, 14, 8), 'ink')
          .fill(box(4, y + 1, 12, 6), 'copper')
          .fill(box(4, y + 1, 12, 1), 'honey');
      // Three beams run between the sockets, each with a half-strength glow at its left. Shifting
      // y by 2 gives four rows in a run the same color. As x is 7, 10 or 13 and a frame adds 5,
      // the sums never repeat in the four frames, so no beam copies another's flicker.
      for (const x of [7, 10, 13])
        for (let y = 8; y < 76; y++)
          c.blend(x - 1, y, 'signalPurple', 0.5).set(
            x,
            y,
            chanceAt(y >> 2, x + frame * 5, 3) < 0.8 ? 'lilac' : 'signalPurple',
          );
    },
    false,
  ),
  iooAShowglow: () =>
    // Multiplied with the hall: white leaves it as it is. One lamp looks at the chalk cross, and then three light it all.
    animation(
      [
        { lamps: [], half: 0, dark: 0.1, beam: 0.1 },
        { lamps: [240], half: 32, dark: 0.24, beam: 0.4 },
        { lamps: [110, 240, 370], half: 54, dark: 0.74, beam: 0.86 },
      ].map(({ beam, dark, half, lamps }) => {
        const c = new Canvas(480, 240);
        for (let y = 0; y < 240; y++)
          for (let x = 0; x < 480; x++) {
            // A pool is three times as wide as it is high: half 54 reaches 54 to the sides but 18
            // up and down from y 178. The cone above it widens from 10 at the top to the same
            // half, so that the two meet without a step. With no lamps both tests are false, and
            // the whole hall gets the dark value.
            const isLit = lamps.some(at => Math.hypot(x - at, 3 * (y - 178)) < half);
            const isUnder = y < 178 && lamps.some(at => Math.abs(x - at) < 10 + ((half - 10) * y) / 178);
            // Near the floor the beam is as bright as the floor, so that it lights faces, too.
            const near = Math.min(1, Math.max(0, Math.floor((y - 100) / 8) / 5));
            // The pool wins over the cone and the cone over the dark. With beam 0.4 the cone keeps
            // 0.4 down to y 107, has 0.76 at y 124 and is fully white from 140 on, in steps of
            // eight rows.
            const light = isLit ? 1 : isUnder ? beam + (1 - beam) * near : dark;
            c.set(x, y, mix('plum', 'white', light));
          }
        return c;
      }),
      6,
    ),
  iooABeam: () => {
    const c = new Canvas(200, 60);
    for (let x = 0; x < 200; x++) {
      // The beam opens from 3 at the left to almost 29 on either side of the middle, just inside
      // the 60 rows. Its inner half is blended at 0.85 and the outer at 0.45, and both fade to
      // about 0.3 of that at the right end.
      const half = 3 + x * 0.13;
      for (let y = 0; y < 60; y++) {
        const out = Math.abs(y + 0.5 - 30) / half;
        if (out < 1) c.blend(x, y, 'white', (out < 0.5 ? 0.85 : 0.45) * (1 - (x / 200) * 0.7));
      }
    }
    return still(c);
  },
  ...Object.fromEntries(
    (
      [
        ['iooASpotlight', 155, 118],
        ['iooASpotlightAlt', 160, 90],
      ] as const
    ).map(([key, cx, cy]) => [
      key,
      () => {
        const c = new Canvas(320, 240);
        for (let y = 0; y < 240; y++)
          for (let x = 0; x < 320; x++) {
            const pool = Math.hypot((x + 0.5 - cx) / 52, (y + 0.5 - cy) / 52);
            // The beam ends at the center of the pool, where its half width has grown from 12 to
            // nearly 50. That is a little less than the pool's 52, so no corner of it sticks out.
            // With the center at y 118, row 59 gets 12 + 19 = 31.
            const beam = y < cy && Math.abs(x + 0.5 - cx) < 12 + (y / cy) * 38;
            c.set(
              x,
              y,
              pool < 0.84
                ? 'white'
                : pool < 1
                  ? mix('plum', 'white', 0.78)
                  : beam
                    ? mix('plum', 'white', 0.42)
                    : mix('ink', 'plum', 0.7),
            );
          }
        return still(c);
      },
    ]),
  ),
  // The pale side columns cover the middle 20 rows and the white core all 40, so the streak tapers
  // at both ends.
  iooASpeedline: () =>
    still(new Canvas(3, 40).fill(box(1, 0, 1, 40), 'white').fill([box(0, 10, 1, 20), box(2, 10, 1, 20)], 'mist')),
  iooABom: prop(
    [32, 32],
    c => {
      c.part(['ink', 'slate', 'iron'], ellipse(20, 18, 10.5), { depth: 4 })
        .part(steel, box(16, 5, 8, 5), { depth: 1 })
        .fill(rope('20,5,.9 16,1,.9 10,3,.9'), 'sand')
        .fill(ellipse(9, 4, 2.6), 'signalOrange')
        .fill(ellipse(9, 4, 1.2), 'white')
        .fill(ellipse(16, 14, 2.4, 3), 'fog');
      // It falls out of a dark sky.
      c.outline('ink').outline('cream');
    },
    false,
  ),
  iooABomburst: variant =>
    animation(
      [0, 1, 2, 3, 4, 5].map(frame => burst(frame, variant)),
      2,
    ),
  iooAArtsncrafts: craftCard,
  iooAShowtext: quizTitle,
  iooASakuraLeaf: prop(
    [9, 9],
    c =>
      c.fill(polygon('1,5 3,1 7,1 8,4 6,8 3,8'), 'blush').fill(polygon('3,2 7,1 6,5 3,6'), 'white').set(6, 7, 'rose'),
    false,
  ),
  iooADeadLeaf: prop(
    [9, 9],
    c => c.fill(polygon('1,5 3,1 7,1 8,4 6,8 3,8'), 'bark').fill(rope('2,7,.5 6,2,.5'), 'clay').set(7, 2, 'rust'),
    false,
  ),
  iooAPathtile: prop([62, 62], c => {
    for (let row = 0; row < 3; row++)
      for (let column = 0; column < 3; column++)
        c.fill(box(1 + column * 20, 1 + row * 20, 20, 20), 'honey')
          .fill(box(2 + column * 20, 2 + row * 20, 18, 18), (row + column) % 2 ? 'orchid' : 'violet')
          .fill(box(2 + column * 20, 2 + row * 20, 18, 1), 'lilac');
  }),
  iooALabcounter: prop([150, 46], c => {
    solid(c, { x: 1, y: 14, width: 148, height: 31, top: 9 }, ['fog', 'white', 'white']);
    // Six doors, 24 apart and 21 wide, the last one ending at x 146, inside the counter.
    for (let x = 5; x < 140; x += 24)
      c.fill(box(x, 27, 21, 15), 'mist')
        .fill(box(x + 1, 28, 19, 13), 'mint')
        .fill(box(x + 9, 30, 4, 1), 'jade');
    c.fill(box(4, 15, 30, 6), 'ink')
      .fill(box(5, 16, 28, 4), 'fog')
      .fill(rope('9,16,1 9,5,1 17,5,1 17,9,1'), 'mist');
    c.part(clay, box(62, 13, 28, 5), { depth: 1 }).fill(polygon('70,13 84,10 86,12 72,15'), 'white');
    // A microscope: foot, arm, table, and a tube to look through.
    c.part(steel, [box(133, 16, 15, 3), rope('145,16,1.4 147,10,1.4 142,4,1.4')], { depth: 1, line: 'ink' })
      .fill(box(133, 12, 9, 2), 'slate')
      .part(white, rope('136,10,2 141,3,2'), { depth: 1, line: 'ink' });
  }),
};

/** Somebody who watches. */
function spectator(c: Canvas, look: number): void {
  // Coats repeat after 6 looks, but the ears change every second look and repeat after 8. Looks 1
  // and 7 share coat and build, yet the first has no ears and the seventh a bun, so the twelve
  // guests of the seat all differ.
  const coat = (['violet', 'petrol', 'magenta', 'moss', 'cobalt', 'rust'] as const)[look % 6];
  const [tone, rim] = [mix(coat, 'ink', 0.35), mix(coat, 'white', 0.35)];
  const half = 5 + (look % 2);
  c.fill([ellipse(10, 13, half, half + 1), box(9 - half, 18, half * 2 + 2, 10)], tone);
  const ears = [
    [],
    [ellipse(11 - half, 7, 2, 4), ellipse(9 + half, 7, 2, 4)],
    [box(10 - half, 4, 2, 6), box(8 + half, 4, 2, 6)],
    [ellipse(10, 6, 3, 4)],
  ][(look >> 1) % 4];
  c.fill(ears, tone);
  // Among the looks 1 to 12 this holds for 5 and 10: a raised arm with a mint light for the one
  // and a honey light for the other.
  if (look % 5 === 0) c.fill(box(17, 6, 2, 14), tone).fill(box(17, 0, 2, 7), look % 2 ? 'mint' : 'honey');
  // Each column is searched from the top, and the first painted pixel becomes the rim, as if light
  // fell on the guest from the stage. The search stops there, so nothing below changes. Columns
  // from 17 on hold the arm and its light, which keep their own colors.
  for (let x = 0; x < c.width; x++)
    for (let y = 0; y < c.height; y++)
      if (c.get(x, y)) {
        if (x < 17) c.set(x, y, rim);
        break;
      }
}

export const halcyraShow: Pictures = { ...props, ...stage };
