// What is drawn beside a line: it shows how things were worked out, and hurts nobody.
import { KintarRectangle, type SizedOptions } from '#engine/scene';

const THIN = 0.5;

/** Tessop's tools: what belongs to a ring is of violet glass, what belongs to a square of wood. */
export const VIOLET = 0xa162d8;
/** The marks on that glass. */
export const PALE = 0xd4b5f2;
export const WOOD = 0xcfa878;
/** The same wood between its marks. */
export const BARK = 0x8c5b40;
/** How much is seen of a tool between its marks. */
export const FAINT = 0.55;

/** A stroke of that length from its place on. */
export const pencil = (length: number, fill: number, options: SizedOptions = {}): KintarRectangle =>
  new KintarRectangle({ anchor: { x: -1, y: 0 }, border: 0, fill, size: { x: length, y: THIN }, ...options });

/** A small cross in the middle of things. */
export const cross = (fill: number): KintarRectangle[] =>
  [0, 90].map(rotation => pencil(6, fill, { anchor: 0, rotation }));
