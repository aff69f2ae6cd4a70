// Writes down what was said, for a person to read: by file, text by text.
import type { Said, Text } from './page';

interface Block {
  /** Tells the text's answers apart: the arguments that it got, and who speaks though dead. */
  notes: string[];
  lines: string[];
  /** Blocks of several moments with the same words here are written once. */
  words: string;
}

const notesOn = ({ dead = [], when }: Said): string[] => [when, ...dead.map(name => `though ${name} is dead`)];

const wordsOf = ({ lines }: Said): string => lines.join('\n');

/** Writes the blocks of a text, each of them once, with the moments at which it is said. */
function write({ key, said }: Text, blocksAt: (moment: string) => Block[]): string {
  const moments = Object.keys(said);
  const blocks = new Map<string, Block & { at: string[] }>();
  for (const moment of moments)
    for (const block of blocksAt(moment)) {
      const known = blocks.get(block.words);
      if (known) known.at.push(moment);
      else if (block.lines.length > 0) blocks.set(block.words, { ...block, at: [moment] });
    }
  return [...blocks.values()]
    .map(({ at, lines, notes }) => {
      const about = [...notes, at.length < moments.length && `at ${at.join(', ')}`].filter(Boolean).join('; ');
      return `${key}${about && ` (${about})`}\n${lines.join('\n')}\n`;
    })
    .join('');
}

function byFile(texts: readonly Text[], write: (text: Text, index: number) => string): string {
  const files = new Map<string, string>();
  for (const [index, text] of texts.entries()) files.set(text.file, (files.get(text.file) ?? '') + write(text, index));
  const faults = texts.flatMap(({ faults, file, key }) => faults.map(fault => `${file} ${key} at ${fault}`));
  return [
    ...[...files].filter(([, words]) => words).map(([file, words]) => `## ${file}\n${words}`),
    ...(faults.length > 0 ? [`These could not be asked:\n${faults.join('\n')}`] : []),
  ].join('\n');
}

export const show = (texts: readonly Text[]): string =>
  byFile(texts, text =>
    write(text, moment =>
      text.said[moment].map(answer => ({
        notes: notesOn(answer),
        lines: answer.lines.map(line => `    ${line}`),
        words: wordsOf(answer),
      })),
    ),
  );

/** How many lines that both pasts have in common are told around a difference. */
const CONTEXT = 2;

/** What one past has and the other hasn't, beside the longest sequence of lines that they have in common. */
function compare(before: string[], after: string[]): string[] {
  const common = Array.from({ length: before.length + 1 }, () => Array<number>(after.length + 1).fill(0));
  for (let i = before.length - 1; i >= 0; i--)
    for (let j = after.length - 1; j >= 0; j--)
      common[i][j] = before[i] === after[j] ? common[i + 1][j + 1] + 1 : Math.max(common[i + 1][j], common[i][j + 1]);
  const lines: string[] = [];
  for (let i = 0, j = 0; i < before.length || j < after.length; ) {
    if (i < before.length && before[i] === after[j]) {
      lines.push(`    ${before[i++]}`);
      j++;
    } else if (j === after.length || (i < before.length && common[i + 1][j] >= common[i][j + 1]))
      lines.push(`  - ${before[i++]}`);
    else lines.push(`  + ${after[j++]}`);
  }
  const isNear = (_: string, index: number) =>
    lines.slice(Math.max(index - CONTEXT, 0), index + CONTEXT + 1).some(line => !line.startsWith('    '));
  return lines
    .map((line, index) => (isNear(line, index) ? line : ''))
    .filter((line, index, all) => line || all[index - 1])
    .map(line => line || '    …');
}

const without = (answers: readonly Said[], others: readonly Said[]): Said[] =>
  answers.filter(answer => !others.some(other => wordsOf(other) === wordsOf(answer)));

export const differences = (before: readonly Text[], after: readonly Text[]): string =>
  byFile(after, (text, index) =>
    write(text, moment => {
      // With the other past, a player may never get to this moment.
      const old = before[index].said[moment];
      if (!old) return [];
      const [gone, come] = [without(old, text.said[moment]), without(text.said[moment], old)];
      return Array.from({ length: Math.max(gone.length, come.length) }, (_, index) => {
        const answer = come[index] ?? gone[index];
        const lines = compare(gone[index]?.lines ?? [], come[index]?.lines ?? []);
        return { notes: notesOn(answer), lines, words: wordsOf(answer) };
      });
    }),
  );
