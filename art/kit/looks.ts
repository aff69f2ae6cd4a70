import type { Canvas } from './canvas';
import { blue, type Colour, green, lightness, nearest, pixel, red, rgba } from './palette';

const night: readonly Colour[] = ['ink', 'pitch', 'slate', 'iron', 'wine'];

/** The picture as the dark route shows it: nearly colourless, only the accent stays, in cherry. */
export function darkened(canvas: Canvas, accent?: Colour): Canvas {
  const kept = accent === undefined ? -1 : pixel(accent);
  return canvas.copy().each(value => {
    if (value === kept) return pixel('cherry');
    const grey = lightness(value) * 255;
    const dim = (channel: number) => (grey + (channel - grey) * 0.35) * 0.45;
    return nearest(rgba(dim(red(value)), dim(green(value)), dim(blue(value))), night);
  });
}

/** The picture as the archive remembers it: four tones, every seventh row slipped aside. */
export function archived(canvas: Canvas, accent?: Colour): Canvas {
  const kept = accent === undefined ? -1 : pixel(accent);
  const tones = canvas.copy().each(value => {
    if (value === kept) return pixel('signalPurple');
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
