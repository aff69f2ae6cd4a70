import { rmSync } from 'node:fs';
import { basename } from 'node:path';
import { fileURLToPath } from 'node:url';
import { expect } from 'vitest';

/** How many pictures each film has, by the names of the test files that are filmed. */
const lengths = new Map<string, number>();

/** The name of the next picture in the film of the test file that runs. Nothing stays of the film that it made before. */
export function nextFrame(): string {
  const film = `film/${basename(expect.getState().testPath!, '.test.ts')}`;
  const frame = (lengths.get(film) ?? 0) + 1;
  if (frame === 1)
    rmSync(fileURLToPath(new URL(`../../.cache/pictures/${film}`, import.meta.url)), { force: true, recursive: true });
  lengths.set(film, frame);
  return `${film}/${String(frame).padStart(4, '0')}`;
}
