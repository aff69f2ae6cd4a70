import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';
import type { Work } from '../../src/assets/catalog';

interface Job {
  work: Work;
  done: (files: Uint8Array[]) => void;
  failed: (error: Error) => void;
}

/**
 * Threads that make files with one module, each started when there is work for it. All pools together have as many as
 * there are cores, since each thread holds all of its module's sources in memory; but no pool waits for its first one.
 */
export class WorkerPool {
  static readonly #all = new Set<WorkerPool>();

  readonly #script: string;
  readonly #queue: Job[] = [];
  readonly #idle: Worker[] = [];
  readonly #busy = new Map<Worker, Job>();
  #closing = false;

  /** @param script address of the module whose `make` does the work */
  constructor(script: string) {
    this.#script = script;
    WorkerPool.#all.add(this);
  }

  make(work: Work): Promise<Uint8Array[]> {
    return new Promise((done, failed) => {
      this.#queue.push({ work, done, failed });
      this.#next();
    });
  }

  /** Ends all threads as soon as they have done what was asked of them. */
  close() {
    this.#closing = true;
    this.#next();
  }

  get #size(): number {
    return this.#idle.length + this.#busy.size;
  }

  /** Whether another thread may start. If all cores are taken, an idle thread of any pool is ended to make room. */
  #findPlace(): boolean {
    let taken = 0;
    for (const pool of WorkerPool.#all) taken += pool.#size;
    if (this.#size === 0 || taken < availableParallelism()) return true;
    for (const pool of WorkerPool.#all) {
      const worker = pool.#idle.pop();
      if (!worker) continue;
      void worker.terminate();
      return true;
    }
    return false;
  }

  #next() {
    while (this.#queue.length && (this.#idle.length || this.#findPlace())) {
      const worker = this.#idle.pop() ?? this.#hire();
      const job = this.#queue.shift()!;
      this.#busy.set(worker, job);
      worker.ref();
      worker.postMessage(job.work);
    }
    if (!this.#closing) return;
    for (const worker of this.#idle.splice(0)) void worker.terminate();
    if (this.#size === 0) WorkerPool.#all.delete(this);
  }

  /** Called when a thread has finished its work: hands out what waits in this pool, then in the others. */
  #pass() {
    this.#next();
    for (const pool of WorkerPool.#all) pool.#next();
  }

  #hire(): Worker {
    const worker = new Worker(new URL('./worker.mjs', import.meta.url), { workerData: this.#script });
    worker.on('message', ({ files, error }: { files: Uint8Array[]; error?: string }) => {
      const { work, done, failed } = this.#busy.get(worker)!;
      this.#busy.delete(worker);
      this.#idle.push(worker);
      // An idle thread doesn't keep the program alive.
      worker.unref();
      if (error === undefined) done(files);
      else failed(new Error(`${work.key} (${work.variant}) can't be made: ${error}`));
      this.#pass();
    });
    worker.on('error', error => {
      this.#busy.get(worker)?.failed(error instanceof Error ? error : new Error(String(error)));
      this.#busy.delete(worker);
      this.#pass();
    });
    return worker;
  }
}
