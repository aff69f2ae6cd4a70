import { fileURLToPath } from 'node:url';
import type { CallExpression, Node } from 'typescript/ast';
import { isCallExpression, isExpressionStatement, isPropertyAccessExpression } from 'typescript/ast/is';
import { API } from 'typescript/sync';
import { expect, test } from 'vitest';
import { pathFrom } from './paths.ts';

const root = fileURLToPath(new URL('..', import.meta.url));

/** Calls whose answer is dropped, unless they are the end of a promise and see to its failure. */
function droppedCalls(file: Node): CallExpression[] {
  const calls: CallExpression[] = [];
  const visit = (node: Node): void => {
    if (isExpressionStatement(node) && isCallExpression(node.expression)) calls.push(node.expression);
    node.forEachChild(visit);
  };
  visit(file);
  return calls.filter(({ arguments: { length }, expression }) => {
    const name = isPropertyAccessExpression(expression) ? expression.name.text : '';
    return name !== 'catch' && (name !== 'then' || length < 2);
  });
}

// The linter has a rule for this, which doesn't see what `battler`, `player.position` or `instance(…)` answer.
test('whoever begins something waits for it, or says `void`', () => {
  const api = new API({ cwd: root });
  const [{ checker, program }] = api.createSnapshot({ openProjects: [`${root}tsconfig.json`] }).getProjects();
  const sources = program.getSourceFileNames().filter(name => !/node_modules|\.d\.ts$/.test(name));
  const forgotten = sources.flatMap(name => {
    const calls = droppedCalls(program.getSourceFile(name)!);
    const answers = checker.getTypeAtLocation(calls).map(type => checker.typeToString(type));
    return calls
      .filter((_, index) => answers[index].startsWith('Promise<'))
      .map(call => `${pathFrom(root, name)}: ${call.getText()}`);
  });
  api.close();
  expect(forgotten).toEqual([]);
});
