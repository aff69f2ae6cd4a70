// What the pages of the settings are written with.
import { content } from '#assets';
import type { KintarText, TextOptions } from '#engine/text';
import { menuFinder, menuText } from './menu-text';

/** A box, ticked or empty: signs that only the game's fonts have. */
export const checkbox = (on: boolean): string => (on ? '\u4dc5' : '\u4dc4');

/** Stands over the lines that belong together. */
export const menuHeading = (x: number, y: number, words: () => string): KintarText =>
  menuText(x, y, words, { fill: 0x00ffff, fontFamily: content.fDiaryOfAn8BitMage, fontSize: 10 });

export interface ValueOptions extends TextOptions {
  x: number;
  y: number;
  /** It is chosen while this menu is open and its cursor on this entry. */
  menu: string;
  entry: unknown;
  words(): string;
  /** Whether it can be turned down and up; nothing while it can't be turned at all. */
  canTurn?(): readonly [down: boolean, up: boolean] | undefined;
}

/** A value that the left and right keys change. While the cursor is on it, arrows around it show where it can go. */
export function menuValue({
  x,
  y,
  menu,
  entry,
  words,
  canTurn = () => [true, true],
  ...look
}: ValueOptions): KintarText {
  const arrow = (sign: string, free: boolean) => `§fill=${free ? '#ff0' : '#808000'}§${sign}`;
  let framed = false;
  const write = () => {
    const chosen = menuFinder(menu, entry);
    const ends = chosen ? canTurn() : undefined;
    framed = ends !== undefined;
    if (!ends) return (chosen ? '§fill=#ff0§' : '') + words();
    return `${arrow('< ', ends[0])}§fill=#ff0§${words()}${arrow(' >', ends[1])}`;
  };
  const text = menuText(x, y, write, look);
  const offset = text.offsets[0];
  // The value itself stays where it is.
  return text.on('pre-render', () => {
    offset.x = framed ? -text.measure('< ') : 0;
  });
}
