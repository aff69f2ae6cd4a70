import { fileURLToPath } from 'node:url';
import type { Node } from 'typescript/ast';
import { isFunctionLike, isIdentifier, isObjectLiteralExpression, isSpreadAssignment } from 'typescript/ast/is';
import { API, SymbolFlags } from 'typescript/sync';
import { expect, test } from 'vitest';
import { pathFrom } from './paths.ts';

const root = fileURLToPath(new URL('..', import.meta.url));

/** The tables that a module joins from others, by their names. What a function answers may well replace something. */
function joinsIn(file: Node): { own: Set<string>; joined: Node[] }[] {
  const joins: { own: Set<string>; joined: Node[] }[] = [];
  const visit = (node: Node): void => {
    if (isFunctionLike(node)) return;
    if (isObjectLiteralExpression(node)) {
      const { properties } = node;
      const joined = properties.flatMap(part =>
        isSpreadAssignment(part) && isIdentifier(part.expression) ? [part.expression] : [],
      );
      const own = properties.flatMap(part => (isSpreadAssignment(part) ? [] : [part.name!.getText()]));
      if (joined.length > 1) joins.push({ joined, own: new Set(own) });
    }
    node.forEachChild(visit);
  };
  visit(file);
  return joins;
}

// Of two equal keys the compiler takes the later one without a word, and a scene or a sentence is gone.
test('no two tables that are joined have the same key', () => {
  const api = new API({ cwd: root });
  const [{ checker, program }] = api.createSnapshot({ openProjects: [`${root}tsconfig.json`] }).getProjects();
  const keysOf = (table: Node) =>
    checker
      .getPropertiesOfType(checker.getTypeAtLocation(table)!)
      .flatMap(({ flags, name }) => (flags & SymbolFlags.Optional ? [] : [name]));
  const sources = program
    .getSourceFileNames()
    .filter(name => /\/src\/content\/.*(?<!\.(test|fixture|d))\.ts$/.test(name));
  const lost = sources.flatMap(name =>
    joinsIn(program.getSourceFile(name)!).flatMap(({ joined, own }) => {
      const keys = joined.flatMap(keysOf);
      // A key that both have may be joined by hand.
      const twice = keys.filter((key, index) => keys.indexOf(key) < index && !own.has(key));
      return twice.map(key => `${pathFrom(root, name)}: ${key}`);
    }),
  );
  api.close();
  expect(lost).toEqual([]);
});
