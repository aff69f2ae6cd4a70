import type { Frame } from '#art/types';
import type { Canvas } from './canvas';
import { alpha, blue, type Colour, green, lightness, nearest, pixel, red, rgba, solid } from './palette';

const night: readonly Colour[] = ['ink', 'pitch', 'slate', 'iron', 'wine'];

/** The picture as the dark route shows it: nearly colourless, only the accent stays, in cherry. */
export function darkened(canvas: Canvas, accent?: Colour): Canvas {
  const kept = accent === undefined ? -1 : pixel(accent);
  return canvas.copy().each(value => {
    if (solid(value) === kept) return pixel('cherry');
    const grey = lightness(value) * 255;
    const dim = (channel: number) => (grey + (channel - grey) * 0.35) * 0.45;
    return nearest(rgba(dim(red(value)), dim(green(value)), dim(blue(value))), night);
  });
}

/** The picture as the archive remembers it: four tones, every seventh row slipped aside. */
export function archived(canvas: Canvas, accent?: Colour): Canvas {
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

/** A colour in the light of a lamp: a little paler and warmer, but the same person's at first sight. */
function warm(value: number): number {
  const grey = lightness(value) * 255;
  const pale = (channel: number) => grey + (channel - grey) * 0.8;
  return rgba(Math.min(255, pale(red(value)) * 1.05), pale(green(value)), pale(blue(value)) * 0.9, alpha(value));
}

/** The finished picture as a lamp shows it, or in full light. What shines by itself looks the same in both. */
export function litBy(light: 'lamp' | 'day', { pixels, ...frame }: Frame): Frame {
  const seen = new Uint32Array(pixels.slice().buffer);
  const known = new Map<number, number>();
  seen.forEach((value, index) => {
    if (!value) return;
    let colour = known.get(value);
    if (colour === undefined) {
      colour = light === 'day' || solid(value) !== value ? solid(value) : warm(value);
      known.set(value, colour);
    }
    seen[index] = colour;
  });
  return { ...frame, pixels: new Uint8ClampedArray(seen.buffer) };
}
