import type { Sprite } from 'pixi.js';
import { KintarImageUtils } from '#engine/assets';
import { KintarMath } from '#engine/core';
import { comp } from './comp';

const SQRT_THIRD = Math.sqrt(1 / 3);

/** The character to draw for a written one, or none, while a code picks words at random or scrambles letters. */
export function disguise(character: string): string {
  const { cursor, wordify, mystify, mystify_bucket } = comp;
  if (wordify.index !== -1) {
    character = wordify.word.charAt(wordify.index++);
    if (wordify.index === wordify.word.length) cursor.x += wordify.room * cursor.stretch;
  }
  if (mystify.length === 0 || character === '') return character;
  const [taken] = mystify.splice(Math.floor(Math.random() * mystify.length), 1);
  // All characters have been shown: they become available again, except the latest, which waits for the next round.
  if (mystify.length === 0) mystify.push(...mystify_bucket.splice(0));
  (mystify.length === 0 ? mystify : mystify_bucket).push(taken);
  return taken;
}

/** The color of a glyph, `part` of the way from the left edge of its text to the right one. */
export function shade(part: number): number {
  const { fill, stroke } = comp;
  if (stroke === -1 || stroke === fill) return fill;
  return KintarImageUtils.gradient(fill, stroke, Math.min(Math.max(part || 0, 0), 1));
}

/** Moves a glyph away from its place, as far as codes shake or swirl it; `index` is its place in the text. */
export function stir(glyph: Sprite, time: number, index: number): void {
  const { cursor, shake, swirl } = comp;
  glyph.x += shake.x * cursor.stretch * (Math.random() - 0.5);
  glyph.y += shake.y * (Math.random() - 0.5);
  if (swirl.r === 0 || swirl.s === 0) return;
  const turned = (time / KintarMath.FRAME) * 360 * swirl.s;
  const angle = (turned % 360) + (swirl.p === 0 ? 0 : (index * 360) / swirl.p);
  glyph.x += swirl.r * cursor.stretch * KintarMath.cos(angle);
  glyph.y += swirl.r * KintarMath.sin(angle);
  if (swirl.h) glyph.tint = rotateHue(glyph.tint, angle);
}

const byte = (value: number) => Math.min(Math.max(Math.round(value), 0), 255);

/** Turns a 24-bit color on the color wheel; grays stay as they are. Far cheaper than a filter for each glyph. */
function rotateHue(color: number, degrees: number): number {
  const red = color >> 16;
  const green = (color >> 8) & 255;
  const blue = color & 255;
  const cos = KintarMath.cos(degrees);
  const sin = KintarMath.sin(degrees) * SQRT_THIRD;
  const grey = ((1 - cos) * (red + green + blue)) / 3;
  return (
    (byte(cos * red + grey + sin * (blue - green)) << 16) |
    (byte(cos * green + grey + sin * (red - blue)) << 8) |
    byte(cos * blue + grey + sin * (green - red))
  );
}
