import { signsOf } from '../../art/fonts/charsets.ts';
import { tableFor } from './chinese.ts';
import { englishOf } from './coverage.ts';
import { code, type Sentence } from './sentences.ts';

/** The present English sentence that is most like one that has been changed or deleted. */
function nearest(lost: string, sentences: readonly Sentence[]): string {
  const words = new Set(lost.toLowerCase().match(/\p{L}+/gu));
  const likeness = ({ text }: Sentence) => {
    const own = text.toLowerCase().match(/\p{L}+/gu) ?? [];
    return own.filter(word => words.has(word)).length / (own.length + words.size);
  };
  return sentences.toSorted((a, b) => likeness(b) - likeness(a))[0]?.text ?? '';
}

const variable = /^\$/;

function marksOf(text: string) {
  const marks = text.match(code) ?? [];
  return { codes: marks.filter(mark => !variable.test(mark)), variables: marks.filter(mark => variable.test(mark)) };
}

/**
 * Whether a translation has the codes of its English sentence in the same order, and the variables and holes in any
 * order. A note added at its end may have a color.
 */
function keepsMarks(english: string, text: string): boolean {
  const [marks, own] = [marksOf(english), marksOf(text)];
  const notes = own.codes.splice(marks.codes.length);
  if (notes.some(mark => !mark.startsWith('§fill='))) return false;
  return `${own.codes}` === `${marks.codes}` && `${own.variables.sort()}` === `${marks.variables.sort()}`;
}

const drawn = new Map<string, Set<string>>();

/** All signs for which a language has letters. Asian languages have so many that the set is kept for all tables. */
function signsFor(language: string): Set<string> {
  // Noises begin with an invisible sign.
  const signs = drawn.get(language) ?? new Set(['\n', '\0', ...signsOf(language)]);
  drawn.set(language, signs);
  return signs;
}

/** What is wrong with a table, each fault in a sentence. */
export function faultsOf(root: string, language: string, name: string): string[] {
  const table = tableFor(root, language, name);
  const sentences = englishOf(root, name);
  const order = sentences.map(({ text }) => text);
  const signs = signsFor(language);
  const faults: string[] = [];
  let last = -1;
  for (const [english, entry] of Object.entries(table)) {
    const place = order.indexOf(english);
    const quoted = JSON.stringify(english);
    if (place < 0) faults.push(`${quoted} is said no longer. Perhaps: ${JSON.stringify(nearest(english, sentences))}`);
    else if (place < last) faults.push(`${quoted} stands further up in English`);
    last = Math.max(last, place);
    const names = typeof entry === 'string' ? [] : Object.keys(entry).filter(name => name !== '*');
    for (const name of names)
      if (!sentences[place]?.place.includes(name)) faults.push(`${quoted} isn't said in ${name}`);
    for (const text of typeof entry === 'string' ? [entry] : Object.values(entry)) {
      if (text && !keepsMarks(english, text)) faults.push(`${quoted} has other codes than ${JSON.stringify(text)}`);
      const unknown = [...text.replace(code, '')].filter(sign => !signs.has(sign));
      if (unknown.length > 0) faults.push(`No font has "${unknown.join('')}" of ${JSON.stringify(text)}`);
    }
  }
  return faults.map(fault => `${language}/${name}.json: ${fault}`);
}
