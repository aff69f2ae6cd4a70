/*
 * Gives a work's files from the bundle's folder when all exist there; otherwise has a worker
 * thread make them and passes them to `keep` before returning them.
 */
import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Work } from '../../src/assets/catalog';
import type { Bundle } from './bundle.ts';
import { keep } from './keep.ts';
import { WorkerPool } from './worker-pool.ts';

/** Makes files by one of the modules in art/make/, and keeps them until its sources change. */
export class Workshop {
  readonly #pool: WorkerPool;
  readonly #underway = new Map<Work, Promise<Uint8Array[]>>();

  constructor(readonly bundle: Bundle) {
    this.#pool = new WorkerPool(bundle.script);
  }

  /** The contents of a work's files. */
  async files(work: Work): Promise<Uint8Array[]> {
    const paths = work.files.map(({ id, ending }) => join(this.bundle.folder, `${id}.${ending}`));
    if (paths.every(existsSync)) return Promise.all(paths.map(path => readFile(path)));
    // Calls for the same work object share one promise while it is being made. The entry goes
    // after a failure too, so a later call tries again.
    let making = this.#underway.get(work);
    if (!making) {
      making = this.#make(work, paths).finally(() => this.#underway.delete(work));
      this.#underway.set(work, making);
    }
    return making;
  }

  async #make(work: Work, paths: string[]): Promise<Uint8Array[]> {
    const files = await this.#pool.make(work);
    // Pairs by position: `make` must return the files in the order of `work.files`.
    await Promise.all(paths.map((path, index) => keep(path, files[index])));
    return files;
  }

  close() {
    this.#pool.close();
  }
}
