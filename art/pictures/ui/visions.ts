/*
 * Paints larger pictures and offers them as functions in a table, so a picture is drawn only when
 * its entry is called. The scenes are built from back to front on a canvas, where later strokes
 * cover earlier ones, so the order of statements is the depth of the scene. Skies, halos and
 * islands come from shared helpers, and the random parts use fixed seeds. Some pictures are laid
 * out small and enlarged at the end, while two return animation frames instead of a still.
 */
import {
  animation,
  box,
  Canvas,
  type Color,
  ellipse,
  mix,
  pixel,
  polygon,
  random,
  rope,
  still,
  toneOf,
} from '#art/kit';
import type { Drawing } from '#art/types';
import { chanceAt, clouds, combAt, drawDust, drawFarLight, drawIsle, drawPlanet, drawStars, glow, halo } from '../sky';
import { drawOrenthe } from './orenthe';
import { cut } from './story/slide';

// Pictures that fill the screen for a moment.

/** Corrow: two shallow seas that shine by themselves, and nobody in a hurry. */
function drawHomeworld(): Drawing {
  const canvas = new Canvas(320, 240);
  const sky: readonly Color[] = [
    'ink',
    mix('ink', 'plum', 0.6),
    'plum',
    mix('plum', 'violet', 0.6),
    mix('violet', 'rose', 0.4),
    'salmon',
    'cream',
  ];
  // The tone index climbs from 0 at the top to 6, the last colour, at row 140, and noise bends the
  // bands. Rows from 140 down get painted too, but the sea covers them later.
  for (let y = 0; y < 240; y++)
    for (let x = 0; x < 320; x++)
      canvas.set(x, y, toneOf(sky, (y / 140) * 6 + (clouds(x / 70, y / 9, 3) - 0.5) * 0.9, 1));
  drawStars(canvas, random('homeworld'), 170, 110);
  canvas
    .fill(ellipse(224, 122, 30), mix('salmon', 'cream', 0.5))
    .fill(ellipse(224, 122, 26), 'cream')
    .fill(ellipse(224, 122, 19), 'white');
  canvas
    .fill(ellipse(74, 46, 17), mix('lilac', 'plum', 0.3))
    .fill(ellipse(70, 43, 15), 'lilac')
    .fill([ellipse(64, 40, 3), ellipse(76, 47, 2)], 'orchid');
  canvas.fill(ellipse(112, 30, 5), 'ice');
  const hills = (base: number, high: number, wave: number, color: Color, rim: Color) => {
    for (let x = 0; x < 320; x++) {
      const top = base - Math.round(clouds(x / wave, 0.5, base) * high);
      // Each column reaches down to row 141, two rows into the sea. The sea is painted afterwards
      // and trims it, so no gap of sky can show at the shore.
      canvas.fill(box(x, top, 1, 142 - top), color).set(x, top, rim);
    }
  };
  // The farther ridge goes first, so that the lower, nearer one overlaps it.
  hills(138, 26, 44, mix('violet', 'rose', 0.35), 'salmon');
  hills(141, 16, 27, mix('plum', 'violet', 0.7), mix('violet', 'rose', 0.6));
  // The nearer sea is aqua, the farther one rose; a bar of sand parts them.
  for (let y = 140; y < 240; y++) {
    for (let x = 0; x < 320; x++) {
      // Two sine waves keep the middle of the sandbar between rows 169 and 183.
      const bar = 176 + Math.sin(x / 46) * 5 + Math.sin(x / 17) * 2;
      // Neighbouring pixels in a row share one random number. The shared run grows from 3 pixels
      // at row 140 to about 19 at the bottom, so ripples widen towards the viewer.
      const ripple = chanceAt(Math.floor(x / (3 + (y - 140) / 6)), y, 5);
      // The glitter lies under the bright disk at x 224 and spreads from 16 pixels on either side
      // to about 40.
      const glitter = Math.abs(x - 224) < 16 + (y - 140) * 0.25 && ripple > 0.5;
      if (Math.abs(y - bar) < 3) canvas.set(x, y, y < bar ? 'cream' : 'sand');
      else if (y < bar)
        canvas.set(
          x,
          y,
          glitter ? 'cream' : toneOf(['violet', 'magenta', 'rose', 'salmon'], 0.8 + ripple * 1.1 + (176 - y) / 40, 2),
        );
      else
        canvas.set(
          x,
          y,
          glitter ? 'ice' : toneOf(['abyss', 'petrol', 'teal', 'aqua'], 2.4 - (y - 176) / 34 + ripple * 0.5, 2),
        );
    }
  }
  // Lanterns on the water, for whoever comes home late.
  for (const [x, y, size] of [
    [40, 160, 1],
    [92, 154, 1],
    [148, 162, 1],
    [284, 158, 1],
    [62, 204, 2],
    [132, 222, 3],
    [262, 210, 2],
  ] as const) {
    // The halo comes before the lantern, so the lantern itself keeps its plain colours.
    halo(canvas, [x + size / 2, y], 5 + size * 4, 'honey', { strength: 0.35 });
    canvas
      .fill(box(x - size, y + size, size * 3, 1), 'rust')
      .fill(box(x - size + 1, y - size, size * 2, size * 2), 'honey')
      .fill(box(x, y - size + 1, size, size), 'white');
    // A reflection, with one row of water left between it and the lantern.
    canvas.fill(box(x - size + 1, y + size + 2, size * 2, 1), 'amber');
  }
  return still(canvas.scaled(640, 480));
}

/** The field, and the crack along which its halves will fly apart. */
function drawBarrier(): Drawing {
  const whole = new Canvas(320, 240);
  for (let y = 0; y < 240; y++) {
    for (let x = 0; x < 320; x++) {
      // 1 in the centre and falling outwards, to about -0.13 in the corners, so the field is
      // brightest in the middle.
      const near = 1 - Math.hypot((x - 160) / 200, (y - 120) / 150);
      const { wall, column, row } = combAt(x, y, 24);
      // One number for each column and row, so a whole cell brightens evenly.
      const cell = chanceAt(column, row, 2) * 0.5;
      whole.set(
        x,
        y,
        wall
          ? toneOf(['petrol', 'aqua', 'ice', 'white'], near * 3.4, 1)
          : toneOf(['ink', 'abyss', 'petrol', 'teal', 'aqua'], near * 3.4 + cell, 2),
      );
    }
  }
  // Joins offsets ten rows apart with straight lines; the second list is the first moved on by
  // one. Row 25 lies midway between 13 and 6, which gives 169.5. The pattern repeats after 120
  // rows without a jump, because the second list ends on the 0 that the first begins with.
  const crack = (y: number) =>
    160 +
    [0, 7, 13, 6, -3, -11, -4, 5, 11, 2, -8, -2][Math.floor(y / 10) % 12] * (1 - (y % 10) / 10) +
    [7, 13, 6, -3, -11, -4, 5, 11, 2, -8, -2, 0][Math.floor(y / 10) % 12] * ((y % 10) / 10);
  const half = (side: -1 | 1) => {
    // Each half needs its own copy, since each would otherwise cut into the whole that the other
    // half still needs.
    const part = whole.copy();
    return part.each((value, x, y) => {
      // Distance from the crack, positive on the side that is kept. At x 171, y 25 it is 2 for the
      // right half, which paints ice, and -2 for the left half, which writes 0.
      const away = (x + 0.5 - crack(y)) * side;
      return away < 0 ? 0 : away < 2 ? pixel('white') : away < 4 ? pixel('ice') : value;
    });
  };
  // These frames are the two pieces, left first and right second, rather than two moments of one
  // movement.
  return animation([half(-1), half(1)], 3);
}

/** Through an old telescope: a far raft where somebody has put out a second cup. */
function drawTelescope(): Drawing {
  const canvas = new Canvas(320, 240);
  drawDust(canvas, { axis: 120, spread: 160, seed: 77 });
  drawStars(canvas, random('telescope'), 420, 240);
  drawPlanet(canvas, {
    x: 214,
    y: 78,
    radius: 25,
    sea: ['ink', 'navy', 'cobalt', 'sky'],
    land: ['ink', 'bark', 'clay', 'sand'],
    cloud: ['slate', 'fog', 'white', 'white'],
    air: 'sky',
    seed: 12,
  });
  drawIsle(canvas, 112, 152, ['tree', 'kettle'], 1);
  // Small, but waving.
  canvas
    .fill([box(138, 147, 3, 5), box(138, 144, 3, 3), box(141, 143, 1, 5)], 'leaf')
    .fill(box(138, 144, 3, 2), 'mist');
  for (const [x, y] of [
    [92, 84],
    [138, 66],
    [232, 140],
    [206, 168],
    [98, 176],
  ])
    drawFarLight(canvas, x, y);
  for (let y = 0; y < 240; y++) {
    for (let x = 0; x < 320; x++) {
      // Measured from pixel centres, after the scene is finished, because the tube covers it and
      // the outer glass darkens what is already there. The view stays untouched up to 92 pixels
      // from the middle.
      const away = Math.hypot(x + 0.5 - 160, y + 0.5 - 120);
      if (away > 112) canvas.set(x, y, 'black');
      else if (away > 108) canvas.set(x, y, x + y < 240 ? 'amber' : 'rust');
      else if (away > 105) canvas.set(x, y, 'ink');
      else if (away > 92) canvas.set(x, y, mix(canvas.get(x, y), 'ink', 0.55));
    }
  }
  for (let mark = 0; mark < 72; mark++) {
    const angle = (mark * Math.PI) / 36;
    // Marks stand 5 degrees apart, and every eighteenth, at each quarter turn, is long. They run
    // inwards from radius 103 to 95 at most, which keeps them inside the darkened ring.
    const long = mark % 18 ? 3 : 9;
    for (let k = 0; k < long; k++)
      glow(
        canvas,
        Math.floor(160 + Math.cos(angle) * (103 - k)),
        Math.floor(120 + Math.sin(angle) * (103 - k)),
        'aqua',
        0.5,
      );
  }
  // Somebody scratched an arrow into the glass, so that whoever comes next finds the planet.
  for (let k = 0; k < 14; k++) canvas.set(166 + k, 78, 'fog');
  // The head starts back from 179, where the shaft ends, ten pixels short of the planet's edge at
  // 189. Move the arrow along with the planet.
  for (let k = 1; k < 5; k++) canvas.set(179 - k, 78 - k, 'fog').set(179 - k, 78 + k, 'fog');
  return still(canvas);
}

/** A window at night with the lamp on, a letter and two cups: meant for whoever has played to the end. */
function drawReal(): Drawing {
  const canvas = new Canvas(160, 160);
  const wall: readonly Color[] = [mix('ink', 'plum', 0.5), 'plum', mix('plum', 'rust', 0.5), 'rust', 'copper', 'amber'];
  for (let y = 0; y < 160; y++)
    for (let x = 0; x < 160; x++)
      canvas.set(x, y, toneOf(wall, (1 - Math.hypot(x - 106, (y - 92) * 1.1) / 128) * 5, 2));
  // The view has its own canvas, so its edges clip whatever is drawn in it. At 24,20 it leaves two
  // pixels of ink inside the frame, and the window bars must follow it.
  const pane = new Canvas(92, 84);
  drawDust(pane, { axis: 50, spread: 120, seed: 9 });
  drawStars(pane, random('real'), 70, 70);
  drawFarLight(pane, 20, 44);
  drawFarLight(pane, 38, 36);
  drawFarLight(pane, 76, 48);
  drawIsle(pane, 38, 68, ['tree', 'gable'], 0.7);
  canvas
    .fill(box(18, 14, 104, 96), 'bark')
    .fill(box(18, 14, 104, 2), 'clay')
    .fill(box(22, 18, 96, 88), 'ink');
  canvas
    .put(pane, 24, 20)
    .fill([box(68, 20, 4, 84), box(24, 60, 92, 4)], 'bark')
    .fill([box(68, 20, 1, 84), box(24, 60, 92, 1)], 'clay');
  for (const [x, side] of [
    [12, 1],
    [128, -1],
  ] as const) {
    // Folds stand 4 pixels apart at the top and 3 at the bottom, so the cloth gathers towards its
    // outer edge. side mirrors the second curtain.
    for (let fold = 0; fold < 5; fold++) {
      canvas.fill(
        polygon([
          [x + fold * 4 * side, 8],
          [x + fold * 4 * side + 4, 8],
          [x + fold * 3 * side + 3, 108],
          [x + fold * 3 * side, 108],
        ]),
        fold % 2 ? 'wine' : 'cherry',
      );
    }
  }
  // Painted after the curtains, to hide their upper ends.
  canvas.fill(box(4, 6, 134, 4), 'copper').fill(box(4, 6, 134, 1), 'honey');
  canvas
    .fill(box(0, 112, 160, 48), 'clay')
    .fill(box(0, 112, 160, 3), 'sand')
    .fill(box(0, 124, 160, 36), 'bark')
    .fill(box(0, 124, 160, 2), 'ink');
  halo(canvas, [106, 88], 46, 'honey', { strength: 0.45, rings: 4 });
  cut(canvas, [box(98, 106, 18, 8), polygon('98,74 116,74 111,66 103,66')], 'rust', { rim: 'honey', light: 60 });
  canvas
    .fill(ellipse(107, 90, 11, 16), 'ink')
    .fill(ellipse(107, 90, 10, 15), 'honey')
    .fill(ellipse(107, 92, 7, 11), 'cream')
    .fill(ellipse(107, 94, 4, 7), 'white');
  canvas.fill(rope('103,66,0.8 101,58,0.8 107,54,0.8 113,58,0.8 111,66,0.8'), 'copper');
  canvas.fill(polygon('30,113 70,110 76,121 34,124'), 'white').fill(polygon('34,124 76,121 76,123 34,126'), 'mist');
  // Each line of writing moves 0.7 to the right for two rows down, following the slant of the
  // paper. The last is 16 wide instead of 30, like the end of a paragraph.
  for (let line = 0; line < 4; line++)
    canvas.fill(box(38 + line * 0.7, 114 + line * 2, 30 - (line === 3 ? 14 : 0), 1), 'fog');
  canvas.fill(ellipse(68, 120, 2), 'signalRed');
  for (const x of [86, 134]) {
    cut(
      canvas,
      [
        polygon([
          [x - 7, 104],
          [x + 7, 104],
          [x + 5, 115],
          [x - 5, 115],
        ]),
        rope([
          [x + 6, 106, 1],
          [x + 10, 108, 1],
          [x + 5, 112, 1],
        ]),
      ],
      'bone',
      { rim: 'white', light: 107 },
    );
    canvas.fill(box(x - 6, 104, 12, 2), 'rust');
    for (const [dx, dy] of [
      [0, -4],
      [2, -8],
      [-1, -12],
    ])
      canvas.blend(x + dx, 104 + dy, 'white', 0.5).blend(x + dx + 1, 104 + dy, 'white', 0.3);
  }
  // The room ends where the lamp's light does, so that the words under it stand in the same dark.
  canvas.each((value, x, y) => {
    // The fourth powers give a rounded rectangle instead of an ellipse, about 1 at the edges of
    // the picture.
    const away = (Math.abs((x - 79.5) / 80) ** 4 + Math.abs((y - 76) / 76) ** 4) ** 0.25;
    // Darkens in five visible steps: 0.85 gives 2 of 5, so 40 percent black, and anything above
    // 0.96 is fully black. That covers the whole border, so the picture has no visible edge on a
    // black page.
    return mix(value, 'black', Math.min(Math.max(Math.ceil((away - 0.76) * 20), 0) / 5, 1));
  });
  return still(canvas.scaled(1280, 1280));
}

/**
 * Signs pick the tone: 1 middle, 2 light, 3 dark. A dot has no entry in tones and is left empty.
 */
const hug = ['.11..11.', '12211111', '12111113', '11111133', '.111133.', '..1133..', '...33...'];

/** Two hearts that turn out to be one. */
function drawGay(): Drawing {
  const heart = (dark: Color, middle: Color, light: Color) => {
    const canvas = new Canvas(10, 9);
    const tones: Record<string, Color> = { 1: middle, 2: light, 3: dark };
    // Moved by one pixel, which leaves room for the outline around the 8 by 7 heart on its 10 by 9
    // canvas.
    for (const [y, row] of hug.entries())
      for (const [x, sign] of [...row].entries()) if (tones[sign]) canvas.set(x + 1, y + 1, tones[sign]);
    return canvas.outline('ink');
  };
  // The hearts take turns being one pixel higher. They overlap by three columns, with the second
  // in front.
  const frames = [0, 1].map(beat => {
    const canvas = new Canvas(18, 14);
    return canvas
      .put(heart('violet', 'orchid', 'lilac'), 0, 3 - beat)
      .put(heart('magenta', 'rose', 'blush'), 7, 3 - (1 - beat));
  });
  return animation(frames, 8);
}

export const visions: Readonly<Record<string, () => Drawing>> = {
  ieBarrier: drawBarrier,
  ieGay: drawGay,
  ieHomeworld: drawHomeworld,
  ieOrenthe: drawOrenthe,
  ieReal: drawReal,
  ieTelescope: drawTelescope,
};
