import type { Frame } from '#art/types';
import type { Canvas } from './canvas';
import { alpha, blue, type Color, green, lightness, nearest, pixel, red, rgba, solid } from './palette';

const night: readonly Color[] = ['ink', 'pitch', 'slate', 'iron', 'wine'];

/** The picture as the dark route shows it: nearly colorless, only the accent stays, in cherry. */
export function darkened(canvas: Canvas, accent?: Color): Canvas {
  const kept = accent === undefined ? -1 : pixel(accent);
  return canvas.copy().each(value => {
    if (solid(value) === kept) return pixel('cherry');
    const gray = lightness(value) * 255;
    const dim = (channel: number) => (gray + (channel - gray) * 0.35) * 0.45;
    return nearest(rgba(dim(red(value)), dim(green(value)), dim(blue(value))), night);
  });
}

/** The picture as the archive remembers it: four tones, every seventh row slipped aside. */
export function archived(canvas: Canvas, accent?: Color): Canvas {
  const kept = accent === undefined ? -1 : pixel(accent);
  const tones = canvas.copy().each(value => {
    if (solid(value) === kept) return pixel('signalPurple');
    const light = lightness(value);
    return pixel(light < 0.16 ? 'black' : light < 0.42 ? 'petrol' : light < 0.78 ? 'aqua' : 'white');
  });
  const slipped = tones.blank();
  for (let y = 0; y < tones.height; y++) {
    const aside = y % 7 === 3 ? 2 : 0;
    for (let x = 0; x < tones.width; x++) slipped.set(x, y, tones.get(x - aside, y));
  }
  return slipped;
}

/** A color in the light of a lamp: a little paler and warmer, but the same person's at first sight. */
function warm(value: number): number {
  const gray = lightness(value) * 255;
  const pale = (channel: number) => gray + (channel - gray) * 0.8;
  return rgba(Math.min(255, pale(red(value)) * 1.05), pale(green(value)), pale(blue(value)) * 0.9, alpha(value));
}

/** The finished picture as a lamp shows it, or in full light. What shines by itself looks the same in both. */
export function litBy(light: 'lamp' | 'day', { pixels, ...frame }: Frame): Frame {
  const seen = new Uint32Array(pixels.slice().buffer);
  const known = new Map<number, number>();
  seen.forEach((value, index) => {
    if (!value) return;
    let color = known.get(value);
    if (color === undefined) {
      color = light === 'day' || solid(value) !== value ? solid(value) : warm(value);
      known.set(value, color);
    }
    seen[index] = color;
  });
  return { ...frame, pixels: new Uint8ClampedArray(seen.buffer) };
}
