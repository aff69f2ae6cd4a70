// What is drawn beside a line: it shows how things were worked out, and hurts nobody.
import { KintarRectangle, type SizedOptions } from '#engine/scene';

const THIN = 0.5;

/**
 * Tessop's tools: what belongs to a ring is of violet glass, what belongs to a square of wood. Each has the colour of its
 * marks, and those of its ground, which is lost in the dark away from the line that is drawn along it.
 */
export const GLASS = { ground: [0x4c2e66, 0x2f1c40, 0x180f21], marks: 0xa162d8 };
export const WOOD = { ground: [0x513525, 0x332118, 0x1a110c], marks: 0x8c5b40 };
/** Tools lie under all that hurts. */
export const BENEATH = -1;

/** A stroke of that length from its place on. */
export const pencil = (length: number, fill: number, options: SizedOptions = {}): KintarRectangle =>
  new KintarRectangle({ anchor: { x: -1, y: 0 }, border: 0, fill, size: { x: length, y: THIN }, ...options });

/** A small cross in the middle of things. */
export const cross = (fill: number): KintarRectangle[] =>
  [0, 90].map(rotation => pencil(6, fill, { anchor: 0, rotation }));
