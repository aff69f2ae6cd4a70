import '#areas';
import { KintarTyper } from '#engine/text';
import { speech } from '#game/core';
import { fits, misfits } from '#game/texts/misfits.fixture';

/** What a text tree says in the present story. Each function is asked once, since some go on to the next page. */
function answers(texts: unknown): unknown {
  if (typeof texts === 'function') return answers(texts());
  if (Array.isArray(texts)) return texts.map(answers);
  if (!texts || typeof texts !== 'object') return texts;
  // A song may stand among the words.
  if (Object.getPrototypeOf(texts) !== Object.prototype) return undefined;
  return Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, answers(text)]));
}

/** The lines of such a tree, list by list. */
function lists(texts: unknown): string[][] {
  if (!texts || typeof texts !== 'object') return [];
  const list = Array.isArray(texts) ? texts.filter(line => typeof line === 'string') : [];
  return list.length > 0 ? [list] : Object.values(texts).flatMap(lists);
}

/** The faces that a list asks for and nobody has, as "speaker/number". */
function strangers(list: string[]): string[] {
  let speaker = '';
  return list
    .flatMap(line => [...line.matchAll(/\{#([pf])\/(\w+)\}/g)])
    .map(([, code, name]) => (code === 'p' ? `${(speaker = name)}/0` : `${speaker}/${name}`))
    .filter(cue => {
      const [name, face] = cue.split('/');
      return speech.presets.get(name)?.faces[Number(face)] === undefined;
    });
}

/** How many letters the answers of the left and the right column have room for. */
const columns = [14, 11];

/** A question and its answers share three rows, and two answers share each. */
const isCramped = (line: string): boolean => {
  const [, question, code] = /^\{#p\/human\}([^{]*)\{#c\/\d+([^}]*)\}$/.exec(line) ?? [];
  if (question === undefined) return false;
  const answers = code.split('/').slice(1);
  const isWide = (answer: string, index: number) =>
    KintarTyper.strip(answer)
      .split('\n')
      .some(row => row.length > columns[index % 2]);
  // Six answers leave no room for a question.
  const rows = question ? question.split('\n').length : 0;
  return rows + Math.ceil(answers.length / 2) > 3 || answers.some(isWide);
};

/** Osbrick's letters are as wide as those in Zimble's bubble, but he speaks in a box. */
const shouted = (list: string[]): string[] =>
  list.some(line => /^<18>.*\{#p\/osbrick/.test(line))
    ? list.filter(line => line.startsWith('<18>') && !fits(line, 3))
    : [];

const words = (said: unknown): string[] => {
  if (typeof said === 'string') return [said];
  return said && typeof said === 'object' ? Object.values(said).flatMap(words) : [];
};

/** All that an area's texts say in the present state of the story: lines, labels and names. */
export const wordsOf = (texts: object): string[] => words(answers(texts));

/** What is wrong with an area's texts in the present state of the story: lines without room, speakers without a face. */
export function slips(texts: object): string[] {
  const said = answers(texts);
  const spoken = lists(said);
  return [
    ...misfits(said),
    ...spoken.flatMap(strangers),
    ...spoken.flatMap(shouted),
    ...spoken.flat().filter(isCramped),
  ];
}
