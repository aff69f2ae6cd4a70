import { battler } from '#framework';
import { unclear } from '../../lines';

const bytes = (text: string): string =>
  [...new TextEncoder().encode(text)].map(byte => byte.toString(16).padStart(2, '0')).join('');

/** A memory has its name back when it can be let go. Before that it's a row of numbers. */
export const called = (name: string) => (): string => `* ${battler.volatile[0]?.sparable ? name : bytes(name)}`;

/**
 * What a memory says, in its bubble. A word in brackets is the one it can't get hold of, which flickers in the color of
 * whoever dreams it.
 */
export const says =
  (speaker: string, color = '') =>
  (...lines: string[]): string[] =>
    lines.map((line, index) => {
      const said = line.replace(/\[(.+)\]/, (_, word: string) => `{@fill=${color}}${unclear(word)}{@fill=#ffffff}`);
      return `<11>${index ? '' : `{#p/${speaker}}`}{~}${said}`;
    });

/** Said in passing: it can't be skipped, and doesn't wait. */
export const briefly = (line: string): string => `{*}${line}{^30}{%}`;

/** What the menu tells, and what the player does: whoever dreams has nobody to tell it. */
export { think as deed, think as status } from '../../lines';
