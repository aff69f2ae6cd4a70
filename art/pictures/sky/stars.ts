import { type Canvas, type Color, mix, type Random } from '#art/kit';
import { clouds } from './noise';

export interface DustOptions {
  /** The height at which most of it lies, and how far it reaches from there. */
  axis?: number;
  spread?: number;
  seed?: number;
}

/** How thick the dust of space lies at a place, from 0 to 3. */
export function dustAt(x: number, y: number, { axis = 165, spread = 170, seed = 21 }: DustOptions = {}): number {
  const density = clouds(x / 95, y / 24, seed) * 1.1 - 0.42 - Math.abs(y - axis) / spread;
  return density > 0.2 ? 3 : density > 0.08 ? 2 : density > 0 ? 1 : 0;
}

const dust: readonly Color[] = ['ink', mix('ink', 'pitch', 0.4), mix('ink', 'pitch', 0.75), mix('pitch', 'navy', 0.06)];

/** The large dark: flat bands of dust, thickest along one height. */
export function drawDust(canvas: Canvas, options?: DustOptions, colors = dust): void {
  for (let y = 0; y < canvas.height; y++)
    for (let x = 0; x < canvas.width; x++) canvas.set(x, y, colors[dustAt(x, y, options)]);
}

/** Stars, more of them towards the top. */
export function drawStars(canvas: Canvas, random: Random, count: number, height = canvas.height): void {
  for (let index = 0; index < count; index++) {
    const brightness = random();
    const x = random.int(0, canvas.width - 1);
    const y = Math.floor(random() * random() * height);
    canvas.set(x, y, brightness < 0.7 ? 'slate' : brightness < 0.93 ? 'iron' : 'fog');
    if (brightness > 0.985)
      for (const [i, j] of [
        [1, 0],
        [-1, 0],
        [0, 1],
        [0, -1],
      ])
        canvas.set(x + i, y + j, 'slate');
  }
}
