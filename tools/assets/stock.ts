import { join } from 'node:path';
import type { Work } from '../../src/assets/catalog';
import { pathFrom } from '../paths.ts';
import { type Bundle, bundle, type Project } from './bundle.ts';
import { readFinished } from './finished.ts';
import { hashOf } from './keep.ts';
import { Workshop } from './workshop.ts';

/** One file of the game, whether it exists already or not. */
export interface StockFile {
  id: string;
  ending: string;
  /** Changes whenever the file may have changed. */
  hash: string;
  /** Name of the pack in which the file is sent if it is small. */
  pack?: string;
  contents(): Promise<Uint8Array>;
}

/** Which module of art/make/ makes what. Each has a cache of its own that lasts until its sources change. */
const crafts = { audio: 'sounds', font: 'fonts', image: 'pictures', animation: 'pictures' } as const;
type Craft = (typeof crafts)[keyof typeof crafts];

/** All files of the game as the sources stand at one moment. */
export class Stock {
  readonly files = new Map<string, StockFile>();
  readonly #workshops: ReadonlyMap<Craft, Workshop>;
  readonly #bundles: readonly Bundle[];
  readonly #root: string;

  private constructor(root: string, works: readonly Work[], catalog: Bundle, bundles: ReadonlyMap<Craft, Bundle>) {
    this.#root = root;
    this.#bundles = [catalog, ...bundles.values()];
    this.#workshops = new Map([...bundles].map(([craft, bundle]) => [craft, new Workshop(bundle)]));
    for (const work of works) this.#list(work, this.#workshops.get(crafts[work.kind])!);
    for (const [id, { ending, contents }] of readFinished(join(root, 'art/finished')))
      this.files.set(id, {
        id,
        ending,
        hash: hashOf(contents),
        pack: this.files.get(id)?.pack,
        contents: async () => contents,
      });
  }

  static async open(project: Project): Promise<Stock> {
    const names = [...new Set(Object.values(crafts))];
    const [catalog, ...bundles] = await Promise.all([
      bundle('src/assets/catalog/works.ts', 'catalog', project),
      ...names.map(name => bundle(`art/make/${name}.ts`, name, project)),
    ]);
    const { works } = (await import(catalog.script)) as typeof import('../../src/assets/catalog');
    return new Stock(project.root, works(), catalog, new Map(names.map((name, index) => [name, bundles[index]])));
  }

  #list(work: Work, workshop: Workshop) {
    for (const [index, { id, ending }] of work.files.entries()) {
      const contents = async () => (await workshop.files(work))[index];
      this.files.set(id, { id, ending, hash: workshop.bundle.hash, pack: work.pack, contents });
    }
  }

  /** Changes when any file does. */
  get hash(): string {
    return hashOf([...this.files.values()].map(({ id, hash }) => id + hash).join());
  }

  /** Whether any of the files is made from a source, or may be from now on. */
  madeFrom(path: string): boolean {
    const source = pathFrom(this.#root, path);
    return source.startsWith('art/') || this.#bundles.some(({ sources }) => !sources || sources.includes(source));
  }

  close() {
    for (const workshop of this.#workshops.values()) workshop.close();
  }
}
