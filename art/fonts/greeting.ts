import { Dots } from './dots';
import { readHan } from './han';
import type { Letter } from './typeface';

const tables = import.meta.glob<Record<string, string>>('../../src/languages/*/systems/greeting.json', {
  eager: true,
  import: 'default',
});

/** What the languages say before one is chosen: with these signs the game's first font can show them all. */
export const greetingSigns: ReadonlySet<string> = new Set(
  Object.values(tables).flatMap(table => Object.values(table).flatMap(line => [...line])),
);

/** An Asian letter, if a greeting needs it, with its middle at that of Latin capitals. */
export function greet(sign: string): Letter | undefined {
  const letter = greetingSigns.has(sign) ? readHan(sign, 'zh-Hant') : undefined;
  return letter && { ...letter, dots: new Dots(letter.dots.width, 16).add(letter.dots, 0, -1) };
}
