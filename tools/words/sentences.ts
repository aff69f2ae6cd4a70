// Finds the words in a module of texts. Whatever else is written between quotes there belongs to the logic.
import { parseSync } from 'vite';

export interface Sentence {
  /** As tables write it: each hole has its number, "You take ${1}." */
  readonly text: string;
  /** Names of the properties and variables that it stands in, the innermost first. */
  readonly place: readonly string[];
  /** Whether it says something, and isn't only punctuation around other sentences. */
  readonly spoken: boolean;
  readonly start: number;
  readonly end: number;
  readonly holes: readonly { start: number; end: number }[];
}

type Node = { type: string; start: number; end: number } & Record<string, unknown>;

const isNode = (value: unknown): value is Node => typeof (value as Node | null)?.type === 'string';

const wholeCode = /<#?\d+>|\{[^}]*\}|§[^§]*§|\$\(\w+\)|\$\{\d+\}/g;
/**
 * The codes in a text: players never see them. A text that others continue may begin or end inside a code:
 * `basic}{#n1`, `<17>{#p/nereth}{#e/nereth`.
 */
export const code = new RegExp(`^\\w+\\}|\\{[^}]*$|${wholeCode.source}`, 'g');

/**
 * Whether a string is a single name, which is meant for the program unless it stands where texts do. Some faces have
 * names in capitals.
 */
const isName = (text: string) => /^([a-z_$][\w$]*|AYAYA|FR|IDK\d?|WTF\d?|XD)$/.test(text);
/** A color, or who speaks with which picture: `basic}{#n1`. */
const isCode = (text: string) => /^(#[\da-f]{6}|\w+\}\{#[^}]*)$/i.test(text);

/** What each module says, by its source: every language asks for it, several times. */
const known = new Map<string, readonly Sentence[]>();

/** Everything that a module says, in its order; a sentence comes before those in its holes. */
export function sentencesIn(source: string): readonly Sentence[] {
  const sentences = known.get(source) ?? findSentences(source);
  known.set(source, sentences);
  return sentences;
}

function findSentences(source: string): Sentence[] {
  const found: Sentence[] = [];
  const add = (node: Node, text: string, place: string[], holes: Node[] = []) =>
    found.push({
      text,
      place,
      start: node.start,
      end: node.end,
      // A percent sign counts as spoken, since languages differ in where they put it.
      spoken: !isCode(text) && /[\p{L}%]/u.test(text.replace(wholeCode, '')),
      holes: holes.map(({ start, end }) => ({ start, end })),
    });

  /** @param worded whether a bare name would be a word here */
  function visit(node: Node, place: string[], worded = false): void {
    const { type } = node;
    // Types and the names of modules aren't said.
    if (/^(Import|ExportAll|TS(?!As|Satisfies|NonNull))/.test(type)) return;
    if (type === 'Literal') {
      const { value } = node;
      if (typeof value === 'string' && (worded || !isName(value))) add(node, value, place);
      return;
    }
    if (type === 'TemplateLiteral') {
      const quasis = node.quasis as { value: { cooked: string } }[];
      const holes = node.expressions as Node[];
      const text = quasis.map(({ value }, index) => value.cooked + (holes[index] ? `\${${index + 1}}` : '')).join('');
      add(node, text, place, holes);
      for (const hole of holes) visit(hole, place, true);
      return;
    }
    // What is compared, or looks something up, is no word either.
    if (type === 'BinaryExpression' && /^[!=]=/.test(node.operator as string)) return;
    const aside = type === 'MemberExpression' ? node.property : type === 'SwitchCase' ? node.test : node.source;
    if (type === 'Property' || type === 'VariableDeclarator') {
      const key = (node.key ?? node.id) as Node;
      const name = (key.name ?? key.value) as string | undefined;
      const value = (node.value ?? node.init) as Node | null;
      if (value) visit(value, name === undefined ? place : [String(name), ...place], type === 'Property');
      return;
    }
    const passes = /^(Conditional|Logical|Parenthesized|TS)/.test(type);
    for (const child of Object.values(node).flat())
      if (isNode(child) && child !== aside) visit(child, place, worded && passes);
  }

  const { program, errors } = parseSync('words.ts', source);
  if (errors.length > 0) throw new Error(errors[0].message);
  visit(program as unknown as Node, []);
  return found.sort((a, b) => a.start - b.start || b.end - a.end);
}

/** Writes a module anew with other words in it. What isn't given a new wording stays as it is. */
export function exchange(source: string, say: (sentence: Sentence) => string | undefined): string {
  const sentences = sentencesIn(source);
  const print = (start: number, end: number): string => {
    let printed = '';
    let at = start;
    for (const sentence of sentences) {
      if (sentence.start < at || sentence.end > end) continue;
      printed += source.slice(at, sentence.start) + write(sentence);
      at = sentence.end;
    }
    return printed + source.slice(at, end);
  };
  const write = (sentence: Sentence): string => {
    const text = say(sentence) ?? sentence.text;
    if (sentence.holes.length === 0) return JSON.stringify(text);
    const parts = text.split(/\$\{(\d+)\}/).map((part, index) => {
      if (index % 2 === 0) return part.replace(/[\\`]|\$(?=\{)/g, '\\$&');
      const hole = sentence.holes[Number(part) - 1];
      return `\${${print(hole.start, hole.end)}}`;
    });
    return `\`${parts.join('')}\``;
  };
  return print(0, source.length);
}
