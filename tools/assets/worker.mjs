// One of the threads that make the game's files.
import { parentPort, workerData } from 'node:worker_threads';

const { make } = await import(workerData);

parentPort.on('message', async work => {
  try {
    parentPort.postMessage({ files: await make(work) });
  } catch (error) {
    parentPort.postMessage({ error: error instanceof Error ? (error.stack ?? error.message) : String(error) });
  }
});
