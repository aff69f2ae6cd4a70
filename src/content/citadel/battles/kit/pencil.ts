// What is drawn beside a line with a hard pencil: it shows how things were worked out, and hurts nobody.
import { KintarRectangle, type SizedOptions } from '#engine/scene';

const THIN = 0.5;
const GREY = 0x7c88a0;

/** A stroke of that length from its place on. */
export const pencil = (length: number, options: SizedOptions = {}): KintarRectangle =>
  new KintarRectangle({ anchor: { x: -1, y: 0 }, border: 0, fill: GREY, size: { x: length, y: THIN }, ...options });

/** A small cross in the middle of things. */
export const cross = (): KintarRectangle[] => [0, 90].map(rotation => pencil(6, { anchor: 0, rotation }));
