// What is drawn beside a line: it shows how things were worked out, and hurts nobody.
import { KintarRectangle, type SizedOptions } from '#engine/scene';

const THIN = 0.5;

/** The wood of Tessop's tools from the line outwards, as muted as her apron is bright, and the marks on it. */
export const WOOD = [
  { color: 0x8f5a2c, part: 0.2 },
  { color: 0x6e4220, part: 0.55 },
  { color: 0x45280f, part: 0.25 },
];
export const MARKS = 0xe0bd8c;
/** Tools lie under all that hurts. */
export const BENEATH = -1;

/** A stroke of that length from its place on. */
export const pencil = (length: number, fill: number, options: SizedOptions = {}): KintarRectangle =>
  new KintarRectangle({ anchor: { x: -1, y: 0 }, border: 0, fill, size: { x: length, y: THIN }, ...options });

/** A small cross in the middle of things. */
export const cross = (fill: number): KintarRectangle[] =>
  [0, 90].map(rotation => pencil(6, fill, { anchor: 0, rotation }));
