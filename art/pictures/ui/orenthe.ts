import { box, Canvas, type Color, mix, polygon, random, still, toneOf } from '#art/kit';
import type { Drawing } from '#art/types';
import {
  chanceAt,
  clouds,
  drawHouses,
  drawLampLine,
  drawPlanet,
  drawStars,
  glow,
  type House,
  halo,
  hills,
} from '../sky';

// The view from the balcony. Words cover its upper third, and those who look at it stand in the moon's path.

const HORIZON = 164;
const MOON = { x: 160, y: 130, radius: 36 };

const dusk: readonly Color[] = ['ink', mix('ink', 'navy', 0.4), mix('abyss', 'navy', 0.5), 'petrol', 'teal'];
const water: readonly Color[] = [mix('ink', 'navy', 0.3), 'abyss', 'petrol', 'teal', 'aqua', 'ice'];

/** The same few houses as on the rafts, set down on the shore: where each row begins, and its ground. */
const village: readonly (readonly [x: number, y: number, houses: readonly House[], near: number])[] = [
  [72, 163, ['dome', 'gable'], 0.45],
  [216, 163, ['gable', 'tower'], 0.45],
  [4, 177, ['tree', 'kettle', 'gable', 'tower'], 0.75],
  [258, 181, ['dome', 'tree', 'kettle', 'gable'], 0.75],
];

function drawSky(canvas: Canvas): void {
  for (let y = 0; y < HORIZON; y++)
    for (let x = 0; x < 320; x++) {
      const near = 1 - Math.hypot((x - MOON.x) / 300, (y - HORIZON) / 175);
      canvas.set(x, y, toneOf(dusk, Math.max(near, 0) ** 1.5 * 3.8 + (clouds(x / 80, y / 10, 55) - 0.5) * 0.7, 3));
    }
  const stars = new Canvas(320, 130);
  drawStars(stars, random('orenthe'), 330);
  for (let y = 0; y < stars.height; y++)
    for (let x = 0; x < 320; x++) if (stars.get(x, y)) glow(canvas, x, y, 'ice', 0.15 + chanceAt(x, y) ** 3 * 0.7);
  halo(canvas, [MOON.x, MOON.y], 47, 'aqua', { strength: 0.22, rings: 2 });
  drawPlanet(canvas, {
    ...MOON,
    sea: ['teal', 'jade', 'aqua', 'aqua', 'mint'],
    land: ['jade', 'aqua', 'mint', 'ice', 'ice'],
    cloud: ['jade', 'aqua', 'mint', 'ice', 'ice'],
    air: 'white',
    seed: 61,
  });
  // The outpost, where a lamp is still on.
  halo(canvas, [262.5, 94.5], 7, 'amber', { strength: 0.35, rings: 2 });
  canvas.fill([box(261, 94, 3, 1), box(262, 93, 1, 3)], 'honey').set(262, 94, 'white');
}

/** Mountains that sink towards the moon. */
function drawRidge(canvas: Canvas, height: number, seed: number, color: Color): void {
  for (let x = 0; x < 320; x++) {
    const aside = Math.min(Math.abs(x - MOON.x) / 140, 1);
    const top = HORIZON - Math.round(height * (0.22 + aside) * (0.4 + clouds(x / 30, 0.5, seed)));
    canvas.fill(box(x, top, 1, HORIZON - top), color).set(x, top, mix(color, 'aqua', 0.35 - aside * 0.25));
  }
}

function drawLake(canvas: Canvas): void {
  for (let y = HORIZON; y < 240; y++) {
    const depth = y - HORIZON;
    for (let x = 0; x < 320; x++) {
      const ripple = hills(x / (7 + depth / 3), y * 0.9, 5) - 0.5;
      const path = Math.exp(-(((x - MOON.x) / (34 + depth * 0.75)) ** 2));
      canvas.set(x, y, toneOf(water, 0.9 + path * 3.1 + ripple * (0.7 + path * 2), 2));
    }
  }
}

/** A tongue of land that runs out from one side of the picture, with firs on its back. */
function drawHeadland(canvas: Canvas, side: 0 | 319, length: number, ground: number): void {
  const earth = mix('ink', 'pine', 0.55);
  for (let along = 0; along < length; along++) {
    const x = Math.abs(side - along);
    const left = 1 - along / length;
    const top = ground + 2 - Math.round(left ** 0.8 * (16 + clouds(x / 14, 0.5, ground) * 12));
    canvas.fill(box(x, top, 1, ground + 3 - top), earth).set(x, top, mix('pine', 'moss', 0.4));
    canvas.fill(
      box(x, ground + 3, 1, 1 + Math.round(left * 5 + chanceAt(x >> 2, ground) * 2)),
      mix('ink', 'abyss', 0.5),
    );
    if (along % 5 || left < 0.15 || chanceAt(x, ground, 3) < 0.3) continue;
    const tall = 5 + Math.round(chanceAt(x, ground, 4) * 7 * left);
    canvas.fill(polygon(`${x - 2.5},${top + 2} ${x + 0.5},${top - tall} ${x + 3.5},${top + 2}`), earth);
  }
}

/** Every lit window lies in the water once more. */
function drawReflections(canvas: Canvas, left: number, width: number, shore: number, length: number): void {
  for (let x = left + 6; x < left + width; x += 13)
    for (let k = 0; k < length; k += 2) {
      const sway = Math.round(chanceAt(x, k) * 2) - 1;
      for (let i = -1; i <= 1 + (k % 4 ? 0 : 1); i++)
        glow(canvas, x + sway + i, shore + k, 'amber', 0.75 * (1 - k / length));
    }
}

/** Orenthe on a clear night: a large moon over a lake, and everybody's lamps around it. */
export function drawOrenthe(): Drawing {
  const canvas = new Canvas(320, 240);
  drawSky(canvas);
  drawRidge(canvas, 34, 8, mix('abyss', 'petrol', 0.45));
  drawRidge(canvas, 17, 19, mix('ink', 'abyss', 0.8));
  drawLake(canvas);
  drawHeadland(canvas, 0, 92, 177);
  drawHeadland(canvas, 319, 90, 181);
  for (const [x, y, houses, near] of village) {
    const width = drawHouses(canvas, x, y, houses, near);
    drawReflections(canvas, x, width, y + Math.round(near * 6), near * 28);
  }
  drawLampLine(canvas, [54, 167], [84, 175], { sag: 3, every: 7 });
  drawLampLine(canvas, [234, 179], [260, 173], { sag: 2, every: 7 });
  return still(canvas);
}
