/** The colors of the whole game, dark to light within each ramp. Signal colors belong to hearts, bullets and warnings. */
const hexes = {
  black: '000000',
  ink: '000A14',
  pitch: '161A2B',
  slate: '2A3147',
  iron: '47526B',
  fog: '7C88A0',
  mist: 'B3BDCB',
  bone: 'EDE6D3',
  white: 'FFFFFF',
  wine: '5A1730',
  cherry: 'B3243F',
  coral: 'FF604D',
  rose: 'E2588F',
  salmon: 'FF9C80',
  blush: 'FFC2CF',
  rust: '7A3B1E',
  copper: 'BF6A2B',
  amber: 'F2A033',
  honey: 'FFD05A',
  cream: 'FFE9C7',
  bark: '4A2E24',
  clay: '8C5B40',
  sand: 'CFA878',
  pine: '12392F',
  moss: '2F6B45',
  leaf: '5DA84F',
  jade: '2FA98A',
  lime: 'B4E05A',
  mint: 'A5F0CF',
  abyss: '00263F',
  petrol: '005566',
  teal: '008B99',
  aqua: '59D1D6',
  ice: 'C3F3F5',
  navy: '1B2F73',
  cobalt: '2F5BD0',
  sky: '7DB4F5',
  plum: '34184F',
  violet: '6338A0',
  magenta: 'C0307F',
  orchid: 'A162D8',
  lilac: 'D4B5F2',
  signalRed: 'FF2B2B',
  signalOrange: 'FF9A1F',
  signalYellow: 'FFF12E',
  signalGreen: '2CE05A',
  signalCyan: '27E0FF',
  signalBlue: '2B6BFF',
  signalPurple: 'D535D9',
} as const;

export type ColorName = keyof typeof hexes;

/** A name of the palette, or a pixel: red in the lowest byte, opacity in the highest, 0 is clear. */
export type Color = ColorName | number;

/** The pixel of six or eight hex digits, for the few colors outside the palette. */
export function hex(digits: string): number {
  const value = Number.parseInt(digits.padEnd(8, 'f'), 16);
  return (((value & 255) << 24) | ((value & 0xff00) << 8) | ((value >>> 8) & 0xff00) | (value >>> 24)) >>> 0;
}

const pixels = Object.fromEntries(Object.entries(hexes).map(([name, digits]) => [name, hex(digits)])) as Record<
  ColorName,
  number
>;

export const pixel = (color: Color): number => (typeof color === 'number' ? color : pixels[color]);

export const red = (value: number): number => value & 255;
export const green = (value: number): number => (value >>> 8) & 255;
export const blue = (value: number): number => (value >>> 16) & 255;
export const alpha = (value: number): number => value >>> 24;

export const rgba = (r: number, g: number, b: number, a = 255): number =>
  ((Math.round(a) << 24) | (Math.round(b) << 16) | (Math.round(g) << 8) | Math.round(r)) >>> 0;

/** Marks a pixel that shines by itself by an opacity that no eye tells from a full one. */
export const shining = (value: number): number => (alpha(value) === 255 ? (value & 0xfeffffff) >>> 0 : value);

/** The pixel as it is seen, without that mark. */
export const solid = (value: number): number => (alpha(value) === 254 ? (value | 0xff000000) >>> 0 : value);

/** A color on the way from one to another. */
export function mix(from: Color, to: Color, amount: number): number {
  const a = pixel(from);
  const b = pixel(to);
  const step = (channel: (value: number) => number) => channel(a) + (channel(b) - channel(a)) * amount;
  return rgba(step(red), step(green), step(blue), step(alpha));
}

/** The color at a place on a ramp, in quarter steps: 0 is its first color, 1.25 a quarter past its second. */
export function toneOf(ramp: readonly Color[], place: number, steps = 4): number {
  const snapped = Math.max(0, Math.min(ramp.length - 1, Math.round(place * steps) / steps));
  const lower = Math.min(ramp.length - 2, Math.floor(snapped));
  return mix(ramp[lower], ramp[lower + 1], snapped - lower);
}

/** How light a pixel looks, from 0 to 1. */
export const lightness = (value: number): number =>
  (red(value) * 0.299 + green(value) * 0.587 + blue(value) * 0.114) / 255;

/** The color out of a choice that looks most like a pixel. */
export function nearest(value: number, choice: readonly Color[]): number {
  let best = 0;
  let least = Infinity;
  for (const color of choice) {
    const other = pixel(color);
    const distance =
      (red(other) - red(value)) ** 2 + (green(other) - green(value)) ** 2 + (blue(other) - blue(value)) ** 2;
    if (distance < least) {
      least = distance;
      best = other;
    }
  }
  return best;
}
