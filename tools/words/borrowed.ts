// Words that text modules import from each other, such as answers and amounts. They have to be in the same language as
// the sentence that they stand in.
import { parseSync } from 'vite';
import { code, sentencesIn } from './sentences.ts';
import { type Table, translate } from './tables.ts';

/** Marks an import that shall stay English. */
export const english = '?english';

type Node = { type: string; start: number; end: number } & Record<string, unknown>;

const isNode = (value: unknown): value is Node => typeof (value as Node | null)?.type === 'string';
const childrenOf = (node: Node): Node[] => Object.values(node).flat().filter(isNode);

/** Whether it is a leaf of a text tree, or something that such leaves are made of. */
const isPassage = ({ type }: Node) => /^(Property|VariableDeclarator|FunctionDeclaration)$/.test(type);

/**
 * Whether a language has translated nothing in a module. Abbreviations don't count, since all languages share them:
 * "$(hp) HP."
 */
export function isForeign(source: string, table: Table): boolean {
  const said = sentencesIn(source).filter(({ spoken, text }) => spoken && /\p{L}{3}/u.test(text.replace(code, '')));
  return said.length > 0 && said.every(sentence => translate(table, sentence) === undefined);
}

/**
 * Where a sentence isn't translated, the imported words in it have to stay English as well: an English question has
 * English answers. Returns the module with imports of those English words added.
 * @param isText whether an import names a module of texts
 */
export function borrow(source: string, table: Table, isText: (module: string) => boolean): string {
  const spoken = sentencesIn(source).filter(sentence => sentence.spoken);
  // With words of its own for everything, it takes nothing from the English ones.
  if (spoken.every(sentence => translate(table, sentence) !== undefined)) return source;
  const { program } = parseSync('words.ts', source);
  const ownOf = (node: Node) => spoken.filter(({ start, end }) => start >= node.start && end <= node.end);
  const isAllEnglish = isForeign(source, table);
  const imports = new Map<string, { name: string; module: string }>();
  const edits: { start: number; end: number; text: string }[] = [];
  const used = new Set<string>();

  function speakEnglish(node: Node): void {
    if (isBranch(node)) return;
    if (node.type === 'Identifier') {
      const name = node.name as string;
      if (!imports.has(name)) return;
      used.add(name);
      edits.push({ start: node.start, end: node.end, text: `${name}$english` });
      return;
    }
    // The names of properties aren't imported words.
    const aside =
      node.type === 'Property' ? node.key : node.type === 'MemberExpression' && !node.computed ? node.property : null;
    if (node.type === 'Property' && node.shorthand) {
      const { name, end } = node.key as Node & { name: string };
      if (imports.has(name)) edits.push({ start: end, end, text: `: ${name}$english` });
      if (imports.has(name)) used.add(name);
      return;
    }
    for (const child of childrenOf(node)) if (child !== aside && !child.type.startsWith('TSType')) speakEnglish(child);
  }

  /** Whether a node only passes on what another module says. That module has a table of its own. */
  function isBranch({ argument, init, type, value }: Node): boolean {
    const held = { SpreadElement: argument, Property: value, VariableDeclarator: init } as Record<string, unknown>;
    let passed = held[type] as Node | undefined;
    if (!passed || ownOf(passed).length > 0) return false;
    while (passed.object ?? passed.callee) passed = (passed.object ?? passed.callee) as Node;
    const from = passed.type === 'Identifier' ? imports.get(passed.name as string) : undefined;
    return from !== undefined && !from.module.endsWith('/lines');
  }

  function visit(node: Node): void {
    if (node.type === 'ImportDeclaration') return;
    const own = ownOf(node);
    const isEnglish =
      isAllEnglish || (own.length > 0 && own.every(sentence => translate(table, sentence) === undefined));
    if (isEnglish && isPassage(node)) speakEnglish(node);
    else for (const child of childrenOf(node)) visit(child);
  }

  for (const item of program.body as unknown as Node[]) {
    const module = (item.source as { value?: string } | null)?.value;
    if (item.type !== 'ImportDeclaration' || item.importKind === 'type' || !isText(module!)) continue;
    for (const { imported, importKind, local } of item.specifiers as Record<'imported' | 'local', { name: string }>[] &
      { importKind?: string }[])
      if (importKind !== 'type' && imported) imports.set(local.name, { module: module!, name: imported.name });
  }
  if (imports.size > 0) visit(program as unknown as Node);

  let text = source;
  for (const edit of edits.sort((a, b) => b.start - a.start))
    text = text.slice(0, edit.start) + edit.text + text.slice(edit.end);
  const added = [...used].map(local => {
    const { module, name } = imports.get(local)!;
    return `import { ${name} as ${local}$english } from ${JSON.stringify(module + english)};\n`;
  });
  return added.join('') + text;
}
