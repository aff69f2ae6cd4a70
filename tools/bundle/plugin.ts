import { posix } from 'node:path';
import type { Plugin, Rollup } from 'vite';
import { build, contentsOf, isOutside, pathOf, serve } from './bundle.ts';

const base = '/bundle/';
const isTest = (id: string) => /\.(test|fixture)\.ts$/.test(id);
const isGame = (id: string) => !isTest(id) && !id.includes('?words=');

interface TestBundle {
  /** By their addresses. */
  files: Map<string, string | Uint8Array>;
  /** By the paths of their sources, from the root. */
  tests: Map<string, Rollup.OutputChunk>;
}

async function make(tests: readonly string[]): Promise<TestBundle> {
  const output = await build(tests.map(pathOf), base, {
    chunkFileNames: '[name].js',
    codeSplitting: {
      includeDependenciesRecursively: false,
      groups: [
        { name: 'areas', test: id => isGame(id) && /^src\/(content|devtools)\//.test(pathOf(id)), priority: 1 },
        { name: 'game', test: isGame },
      ],
    },
    entryFileNames: ({ facadeModuleId }) => pathOf(facadeModuleId ?? '').replace('.ts', '.js'),
    sourcemap: true,
    // Runs only those modules of the game that a test imports.
    strictExecutionOrder: true,
  });
  return {
    files: new Map(output.map(file => [base + file.fileName, contentsOf(file)])),
    tests: new Map(
      output.flatMap(file => ('code' in file && file.isEntry ? [[pathOf(file.facadeModuleId!), file]] : [])),
    ),
  };
}

/** Vitest loads its configuration, and this module with it, anew for each project, so what they share is kept here. */
const shared = globalThis as { testBundle?: Promise<TestBundle>; testsToRun?: readonly string[] };

/** Tells which tests will run, before the first of them is asked for: to put all of them together takes half a minute. */
export function expectTests(paths: readonly string[]): void {
  shared.testsToRun = paths.filter(path => pathOf(path).startsWith('src/'));
}

/** Gives each test that runs in a browser the game in a few pieces, which are made when the first test is asked for. */
export function testBundle(): Plugin {
  let bundle: TestBundle | undefined;
  return {
    name: 'test-bundle',
    enforce: 'pre',
    configureServer({ middlewares }) {
      middlewares.use((request, response, next) => (bundle ? serve(bundle.files)(request, response, next) : next()));
    },
    resolveId(source, importer = '') {
      if (isOutside(source)) return source;
      const test = bundle?.tests.get(pathOf(importer));
      return test && posix.join(base, test.fileName, '..', source);
    },
    async load(id) {
      if (!isTest(id)) return undefined;
      bundle = await (shared.testBundle ??= make(shared.testsToRun!));
      const test = bundle.tests.get(pathOf(id));
      return test && { code: test.code, map: test.map as never };
    },
  };
}
