// What menus write, and the heart that stands before the chosen line. All places are pixels of the frame, two to a
// logical one. Whatever a function tells is read anew on every tick, so a menu follows the game and the language.
import { content } from '#assets';
import { KintarUtils, type Provider } from '#engine/core';
import { type KintarObject, KintarSprite } from '#engine/scene';
import { KintarText, type TextOptions } from '#engine/text';
import { atlas } from '#game/core';

/** Keeps an object at a place that may change. */
function place<Thing extends KintarObject>(object: Thing, x: Provider<number>, y: number): Thing {
  object.position.set(typeof x === 'number' ? x / 2 : 0, y / 2);
  if (typeof x === 'number') return object;
  return object.on('tick', () => {
    object.position.x = x() / 2;
  });
}

/** A text of a menu: white, unless `fill` leaves the color to what it lies in. */
export function menuText(
  x: Provider<number>,
  y: number,
  words: Provider<string>,
  options: TextOptions = {},
  fill = true,
): KintarText {
  const text = new KintarText({ fill: fill ? 0xffffff : undefined, stroke: -1, ...options });
  text.on('tick', () => {
    text.content = KintarUtils.provide(words);
  });
  return place(text, x, y);
}

/** Whether the menu is open with its cursor on a column and row, or, without a row, on an entry. */
export function menuFinder(menu: string, entry: unknown, row?: Provider<number | undefined>): boolean {
  if (atlas.target !== menu) return false;
  const navigator = atlas.navigators.of(menu);
  const y = KintarUtils.provide(row);
  if (y === undefined) return navigator.selection() === entry;
  return navigator.position.x === entry && navigator.position.y === y;
}

/** The heart that marks an entry while the cursor is on it. */
export function menuSOUL(
  x: Provider<number>,
  y: number,
  menu: string,
  entry: unknown,
  row?: Provider<number | undefined>,
): KintarSprite {
  const heart = new KintarSprite({ alpha: 0, frames: [content.ieSOUL], priority: 1 });
  heart.on('tick', () => {
    heart.alpha.value = menuFinder(menu, entry, row) ? 1 : 0;
  });
  return place(heart, x, y);
}

export interface EntryOptions extends TextOptions {
  /** Where the words begin. */
  x: Provider<number>;
  y: number;
  /** How far before them the heart stands. */
  gap?: number;
  words: Provider<string>;
  /** It is chosen while this menu is open and its cursor on this entry. */
  menu: string;
  entry: unknown;
  row?: Provider<number | undefined>;
  /** Whether the words are yellow while it is chosen. */
  lit?: boolean;
}

/** A line that can be chosen: the heart and the words. */
export function menuEntry(options: EntryOptions): [heart: KintarSprite, text: KintarText] {
  const { x, y, gap = 24, menu, entry, row } = options;
  const before = typeof x === 'number' ? x - gap : () => x() - gap;
  return [menuSOUL(before, y + 4, menu, entry, row), menuChoice(options)];
}

/** The words alone, for menus without a heart. */
export function menuChoice({ x, y, gap, words, menu, entry, row, lit = true, ...look }: EntryOptions): KintarText {
  const colored = () => (lit && menuFinder(menu, entry, row) ? '§fill=#ff0§' : '') + KintarUtils.provide(words);
  return menuText(x, y, colored, look);
}
