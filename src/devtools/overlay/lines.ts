import { systemsText } from '#game/texts';
import { objectInspectCompat } from '../console/inspect';

type Label = keyof typeof systemsText.developer.inspect.debug;

export const label = (name: Label): string => systemsText.developer.inspect.debug[name];

export const line = (name: Label, value: unknown): string => `${label(name)}: ${value}`;

export const yesNo = (value: boolean): string => label(value ? 'true' : 'false');

/** The text without its display codes. */
export const uncoded = (text: string): string => text.replace(/§[^§]*§?/g, '');

/** What an object holds, without going deeper. */
export const contents = (value: unknown, quoteStyle: 'single' | 'double' = 'single'): string =>
  uncoded(objectInspectCompat(value, { depth: 1, indent: 3, quoteStyle }));

/** The name of a value's type. */
export const typeOf = (value: unknown): string =>
  value === undefined || value === null ? 'null' : (Object(value).constructor?.name ?? 'Object');

type Color = 'white' | 'red' | 'green';

const codes: Record<Color, string> = { green: '§fill=#00ff00§', red: '§fill=#ff0000§', white: '§fill=#ffffff§' };

/** The text in a color, and whatever follows it in white. */
export const colored = (color: Color, text: string): string => codes[color] + text + codes.white;

/** The signs that fit side by side over the game's picture. */
export const WIDTH = 78;

/** Breaks the lines that would run into the panel. Codes take no room, unless they are shown. */
export function wrap(text: string, plain: boolean): string {
  let column = 0;
  return text.replace(plain ? /./gs : /§[^§]*§|./gs, sign => {
    if (sign.length > 1) return sign;
    if (sign === '\n') column = 0;
    else if (column++ === WIDTH) {
      column = 1;
      return `\n${sign}`;
    }
    return sign;
  });
}
