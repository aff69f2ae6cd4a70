import { type Signs, signs } from '../../src/languages/signs.ts';
import { code, type Sentence } from './sentences.ts';
import { type Table, translate } from './tables.ts';

/** The made-up language for finding text that bypasses the tables: its vowels all wear dots. */
export const marked = 'marked';

const dotted = 'aäeëiïoöuüAÄEËIÏOÖUÜ';

/** Changes only those parts of a text that players read, not its codes. */
const outsideCodes = (text: string, change: (part: string) => string): string => {
  const codes = text.match(code) ?? [];
  return text.split(code).reduce((all, part, index) => all + change(part) + (codes[index] ?? ''), '');
};

const mark = (text: string) =>
  outsideCodes(text, part => part.replace(/[aeiou]/gi, vowel => dotted[dotted.indexOf(vowel) + 1]));

/** Puts a language's own punctuation into a frame around sentences. */
function frame(text: string, { star, brackets, quotes, stop, shout, gap }: Signs): string {
  let open = false;
  const own = outsideCodes(text, part =>
    part
      .replace(/\* /g, star)
      .replace(/[()]/g, bracket => brackets['()'.indexOf(bracket)])
      .replace(/"/g, () => quotes[Number((open = !open) === false)]),
  );
  return own
    .replace(/(?<=\$\{\d+\}[.!]?) (?=\$\{)/g, gap)
    .replace(/(?<=\$\{\d+\})\.(?!\.)/g, stop)
    .replace(/(?<=\$\{\d+\})!/g, shout);
}

/** How a language says the sentences of one module. */
export const wording =
  (language: string, table: Table) =>
  (sentence: Sentence): string | undefined => {
    if (language === marked) return sentence.spoken ? mark(sentence.text) : undefined;
    return translate(table, sentence) ?? (sentence.spoken ? undefined : frame(sentence.text, signs[language]));
  };
