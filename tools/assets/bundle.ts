import { readdir, rm, stat, utimes } from 'node:fs/promises';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { type Alias, build, type Rollup } from 'vite';
import { pathFrom } from '../paths.ts';
import { hashOf, keep } from './keep.ts';

export interface Project {
  root: string;
  alias: Alias[];
  /** If given, it gets the error when sources can't be bundled, and the last bundle that worked is used on. */
  report?: (error: unknown) => void;
}

/** A TypeScript module in the form that Node can run, in a folder that also takes what the module makes. */
export interface Bundle {
  /** Changes with the sources. */
  hash: string;
  folder: string;
  script: string;
  /** Paths of all sources from the root; unknown while one of them is broken. */
  sources?: readonly string[];
}

const hour = 60 * 60 * 1000;

/** Puts a module together with all that it imports. */
export async function bundle(entry: string, name: string, project: Project): Promise<Bundle> {
  const cache = join(project.root, '.cache/art');
  const at = (hash: string, sources?: readonly string[]): Bundle => {
    const folder = join(cache, `${name}-${hash}`);
    return { hash, folder, script: pathToFileURL(join(folder, 'module.mjs')).href, sources };
  };
  try {
    const { output } = (await build({
      root: project.root,
      configFile: false,
      logLevel: 'silent',
      resolve: { alias: project.alias },
      build: { ssr: entry, write: false, rolldownOptions: { output: { codeSplitting: false } } },
    })) as Rollup.RollupOutput;
    const { code, moduleIds } = output[0];
    const made = at(
      hashOf(code),
      moduleIds.map(id => pathFrom(project.root, id)),
    );
    await keep(join(made.folder, 'module.mjs'), code);
    await utimes(made.folder, new Date(), new Date());
    await forget(cache, name);
    return made;
  } catch (error) {
    const [latest] = await versions(cache, name);
    if (!project.report || !latest) throw error;
    project.report(error);
    return at(latest.hash);
  }
}

/** All bundles of a module in the cache, one for each state of its sources, the last used first. */
async function versions(cache: string, name: string) {
  const folders = (await readdir(cache).catch(() => [])).filter(folder => folder.startsWith(`${name}-`));
  const found = folders.map(async folder => ({
    folder: join(cache, folder),
    hash: folder.slice(name.length + 1),
    used: (await stat(join(cache, folder))).mtimeMs,
  }));
  return (await Promise.all(found)).sort((a, b) => b.used - a.used);
}

/** Throws away what was made from older sources, unless that is so recent that another server may still use it. */
async function forget(cache: string, name: string) {
  for (const { folder, used } of await versions(cache, name))
    if (Date.now() - used > hour) await rm(folder, { recursive: true, force: true });
}
