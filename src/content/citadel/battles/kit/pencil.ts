// What is drawn beside a line: it shows how things were worked out, and hurts nobody.
import { KintarRectangle, type SizedOptions } from '#engine/scene';

const THIN = 0.5;

/** Tessop's tools are of colored glass: what belongs to a ring is teal, what belongs to a square amber. */
export const TEAL = 0x59d1d6;
export const AMBER = 0xf2a033;
/** How much is seen of the glass between its marks. */
export const GLASS = 0.7;

/** A stroke of that length from its place on. */
export const pencil = (length: number, fill: number, options: SizedOptions = {}): KintarRectangle =>
  new KintarRectangle({ anchor: { x: -1, y: 0 }, border: 0, fill, size: { x: length, y: THIN }, ...options });

/** A small cross in the middle of things. */
export const cross = (fill: number): KintarRectangle[] =>
  [0, 90].map(rotation => pencil(6, fill, { anchor: 0, rotation }));
