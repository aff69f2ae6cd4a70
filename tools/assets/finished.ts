import { existsSync, readFileSync } from 'node:fs';
import { extname, join } from 'node:path';

/**
 * Files that somebody brings along instead of having them made: `index.json` in their folder tells which file stands
 * for which key ("ibuFight", "ibuFight$info") or for one look of it ("colored/idcZimbleGrin", "de_DE/ibuFight").
 */
export function readFinished(folder: string): Map<string, { ending: string; contents: Uint8Array }> {
  const list = join(folder, 'index.json');
  if (!existsSync(list)) return new Map();
  const index = JSON.parse(readFileSync(list, 'utf8')) as Record<string, string>;
  return new Map(
    Object.entries(index).map(([id, name]) => [
      id,
      { ending: extname(name).slice(1), contents: readFileSync(join(folder, name)) },
    ]),
  );
}
