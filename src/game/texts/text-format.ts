import { KintarTyper } from '#engine/text';

/** A code for the typewriter or the display, which takes no room. */
const code = /\{[^}]*\}|§[^§]*§/.source;
const pieces = new RegExp(`${code}|[^]`, 'gu');
const words = new RegExp(`([ \n]?)((?:${code}|[^ \n])*)`, 'g');

/** The breath after each mark, in typing intervals. Each row works on what the rows before have left. */
const pauses: readonly (readonly [mark: RegExp, paced: string])[] = [
  [/-/g, '-{^2}'],
  [/,(?=[ \n])/g, ',{^3}'],
  [/~(?=[ \n])/g, '~{^4}'],
  [/(?=\n\*)/g, '{^5}'],
  [/[.?!](?=[ \n])/g, '$&{^5}'],
  [/:(?=[ \n])/g, ':{^6}'],
];

/** Wraps a text at a number of characters, and lets the speaker breathe unless it is plain. */
export function textFormat(text: string, width = Infinity, plain = false): string {
  const wrapped = wrap(text, width);
  return plain ? wrapped : breathe(wrapped);
}

function wrap(text: string, width: number): string {
  const lengthOf = (part: string) => KintarTyper.strip(part).length;
  // What is said behind a star goes on under its first word.
  const indent = KintarTyper.strip(text).startsWith('*') ? 2 : 0;
  let wrapped = '';
  let length = 0;
  const feed = (start: number) => {
    wrapped += `\n${' '.repeat(start)}`;
    length = start;
  };
  for (const [, gap, word] of text.matchAll(words)) {
    if (gap === '\n') feed(0);
    else if (gap && length + 1 + lengthOf(word) > width) feed(indent);
    else {
      wrapped += gap;
      length += gap.length;
    }
    for (const [piece] of word.matchAll(pieces)) {
      // Only a word that is longer than a row gets cut.
      if (length + lengthOf(piece) > width) feed(indent);
      wrapped += piece;
      length += lengthOf(piece);
    }
  }
  return wrapped;
}

const breathe = (text: string) =>
  text
    .split(new RegExp(`(${code})`))
    .map((part, index) =>
      index % 2 ? part : pauses.reduce((paced, [mark, pause]) => paced.replace(mark, pause), part),
    )
    .join('');

/** Whether the voice sounds again at a character, however many letters it has left out. */
export const textPunctuation = (character: string): boolean => /[\s.,!?~*-]/.test(character);
