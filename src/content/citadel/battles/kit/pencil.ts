// What is drawn beside a line: it shows how things were worked out, and hurts nobody.
import { KintarRectangle, type SizedOptions } from '#engine/scene';

const THIN = 0.5;

/** The wood of Tessop's tools from the line outwards, and the marks on it, in the colors of her apron. */
export const WOOD = [
  { color: 0xbf6a2b, part: 0.2 },
  { color: 0x7a3b1e, part: 0.55 },
  { color: 0x4a2e24, part: 0.25 },
];
export const MARKS = 0xf0c08a;
/** Tools lie under all that hurts. */
export const BENEATH = -1;

/** A stroke of that length from its place on. */
export const pencil = (length: number, fill: number, options: SizedOptions = {}): KintarRectangle =>
  new KintarRectangle({ anchor: { x: -1, y: 0 }, border: 0, fill, size: { x: length, y: THIN }, ...options });

/** A small cross in the middle of things. */
export const cross = (fill: number): KintarRectangle[] =>
  [0, 90].map(rotation => pencil(6, fill, { anchor: 0, rotation }));
