import { createHash, randomUUID } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdir, rename, rm, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';

/** Eight letters, digits, dashes or underscores that name something by its contents. */
export const hashOf = (contents: string | Uint8Array) =>
  createHash('sha256').update(contents).digest('base64url').slice(0, 8);

/**
 * Writes a file whose name stands for its contents. Several servers and tests may do so at once: each writes aside,
 * so that none reads half a file.
 */
export async function keep(path: string, contents: string | Uint8Array) {
  if (existsSync(path)) return;
  await mkdir(dirname(path), { recursive: true });
  const aside = `${path}.${randomUUID()}`;
  await writeFile(aside, contents);
  try {
    await rename(aside, path);
  } catch (error) {
    await rm(aside, { force: true });
    // Windows replaces no file that somebody reads. That one holds the same.
    if (!existsSync(path)) throw error;
  }
}
