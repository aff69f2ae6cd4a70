import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';
import type { Work } from '../../src/assets/catalog';

interface Job {
  work: Work;
  done: (files: Uint8Array[]) => void;
  failed: (error: Error) => void;
}

/** As many threads as there are cores, each started when there is work for it. */
export class Crew {
  readonly #script: string;
  readonly #queue: Job[] = [];
  readonly #idle: Worker[] = [];
  readonly #busy = new Map<Worker, Job>();
  #closing = false;

  /** @param script address of the module whose `make` does the work */
  constructor(script: string) {
    this.#script = script;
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

  #next() {
    while (this.#queue.length && (this.#idle.length || this.#busy.size < availableParallelism())) {
      const worker = this.#idle.pop() ?? this.#hire();
      const job = this.#queue.shift()!;
      this.#busy.set(worker, job);
      worker.ref();
      worker.postMessage(job.work);
    }
    if (this.#closing) for (const worker of this.#idle.splice(0)) void worker.terminate();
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
      this.#next();
    });
    worker.on('error', error => {
      this.#busy.get(worker)?.failed(error instanceof Error ? error : new Error(String(error)));
      this.#busy.delete(worker);
      this.#next();
    });
    return worker;
  }
}
