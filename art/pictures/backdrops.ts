import { animation, box, Canvas, type Color, mix, type Random, random, still, where } from '#art/kit';
import type { Drawing } from '#art/types';
import { clouds } from './sky';

// Space behind the rooms, and the terrace behind the friends in the last fight. Space is painted in the pixels of the world and laid down twice as large.

const [width, height] = [320, 240];
const count = 10;

/** How thick a cloud lies, in whole steps; every picture has its own drift and slant. */
function mist(seed: number, steps: number): (x: number, y: number) => number {
  const slant = ((seed * 37) % 11) / 10 - 0.5;
  return (x, y) => {
    const [u, v] = [x / 120 + seed * 7, (y + x * slant) / 44];
    const bent = clouds(u * 0.8, v * 0.6, seed + 40) * 1.6;
    const thick = clouds(u + bent, v + bent * 0.5, seed) * 1.35 - 0.34;
    return Math.max(0, Math.min(steps - 1, Math.floor(thick * steps)));
  };
}

const paint = (tones: readonly Color[], seed: number): Canvas => {
  const canvas = new Canvas(width, height);
  const thick = mist(seed, tones.length);
  for (let y = 0; y < height; y++) for (let x = 0; x < width; x++) canvas.set(x, y, tones[thick(x, y)]);
  return canvas;
};

function scatter(canvas: Canvas, chance: Random, stars: number, colors: readonly Color[]): Canvas {
  for (let index = 0; index < stars; index++) {
    const [x, y, bright] = [chance.int(0, width - 1), chance.int(0, height - 1), chance()];
    canvas.set(x, y, colors[Math.floor(bright ** 2 * colors.length)]);
    if (bright < 0.97) continue;
    for (const [i, j] of [
      [1, 0],
      [-1, 0],
      [0, 1],
      [0, -1],
    ])
      canvas.set(x + i, y + j, colors[0]);
  }
  return canvas;
}

const large = (canvas: Canvas) => canvas.scaled(width * 2, height * 2);
const stills = (draw: (index: number) => Canvas): Drawing =>
  animation(
    Array.from({ length: count }, (_, index) => large(draw(index))),
    1,
  );

// The game shows both at a quarter of their light or less until the story has ended, so they are far too bright here.
const gray: readonly Color[] = ['pitch', mix('pitch', 'slate', 0.6), 'slate', mix('slate', 'iron', 0.5), 'iron'];
const blue: readonly Color[] = ['black', 'abyss', 'navy', 'cobalt', mix('cobalt', 'sky', 0.5), 'sky', 'ice'];

/** Two arms of stars wind round a bright middle, seen from above and aslant. */
function galaxy(): Canvas {
  const canvas = new Canvas(width, height);
  const tones: readonly Color[] = [
    'black',
    'plum',
    'violet',
    mix('violet', 'orchid', 0.5),
    'orchid',
    'lilac',
    'cream',
    'white',
  ];
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) {
      const [dx, dy] = [x - 160, (y - 118) * 1.9 + (x - 160) * 0.5];
      const far = Math.hypot(dx, dy);
      const arm = Math.cos((Math.atan2(dy, dx) - Math.log(far + 6) * 2.4) * 2) * 0.5 + 0.5;
      const dust = clouds(x / 16, y / 10, 3);
      const light =
        Math.max(0, 1 - far / 178) * (arm * 0.75 + 0.12) * (0.55 + dust * 0.8) + Math.max(0, 1 - far / 38) * 0.9;
      canvas.set(x, y, tones[Math.min(tones.length - 1, Math.floor(light * tones.length * 1.15))]);
    }
  return scatter(canvas, random('galaxy'), 260, ['slate', 'iron', 'fog', 'white']);
}

/** The paved end of the king's road, as one sees it who stands on it: the stones, and what is left of four columns. */
function terrace(): Canvas {
  const canvas = new Canvas(width, height);
  const rim = (x: number) => 154 + 7 * ((x - 160) / 160) ** 2;
  const [dark, joint, lit] = [mix('ink', 'pitch', 0.7), 'ink', mix('pitch', 'slate', 0.7)] as const;
  for (const [x, top] of [
    [18, 118],
    [112, 128],
    [216, 108],
    [292, 94],
  ] as const) {
    for (let i = -9; i < 9; i++) {
      const broken = top + Math.round(3 * Math.sin(i * 1.3) + i / 2);
      const tone = i % 4 === 0 ? dark : i < -3 ? 'slate' : lit;
      canvas.fill(box(x + i, broken, 1, 166 - broken), tone).set(x + i, broken, 'iron');
    }
    canvas.fill(box(x - 12, 156, 24, 8), lit).fill(box(x - 12, 156, 24, 1), 'iron');
  }
  canvas
    .fill(
      where((x, y) => y > rim(x)),
      dark,
    )
    .fill(
      where((x, y) => {
        const depth = (y - rim(x)) / 86;
        const row = Math.floor(5 * depth ** 0.6);
        const isRow = row !== Math.floor(5 * Math.max(depth - 1 / 86, 0) ** 0.6);
        const along = (x - 160) / (0.45 + 0.8 * depth) / 44 + (row % 2) / 2;
        return y > rim(x) && (isRow || along - Math.floor(along) < 0.03);
      }),
      joint,
    );
  // Its edge catches the light of what is behind it.
  return canvas.fill(
    where((x, y) => y > rim(x) && y < rim(x) + 1.5),
    'iron',
  );
}

const backdrops: Readonly<Record<string, () => Drawing>> = {
  ibBlue: () => stills(index => paint(blue, index + 1)),
  ibGrey: () =>
    stills(index => scatter(paint(gray, index + 21), random(`space ${index}`), 190, ['iron', 'fog', 'mist', 'white'])),
  ibGalaxy: () => still(large(galaxy())),
  ibTerrace: () => still(terrace()),
};

export const drawBackdrop = (key: string): Drawing | undefined => backdrops[key]?.();
