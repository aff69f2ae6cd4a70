import { hashOf } from './keep.ts';
import { baseName } from './names.ts';
import type { StockFile } from './stock.ts';

/** Files with more bytes than this travel alone. */
export const SMALL = 20_000;

/** What is sent as one file. */
interface Parcel {
  /** The pack's name, or the only file's id. */
  label: string;
  ending: string;
  /** Its files by their hashes: what is the same in several places is sent once. */
  contents: Map<string, Uint8Array>;
  hashes: Map<string, string>;
}

/**
 * Gives all files names that change with their contents. Small ones that are needed together lie in one file, and have
 * their place there behind its name: "zimble-x7Gz_1aB.bin#120-864".
 */
export function pack(files: readonly StockFile[], contents: readonly Uint8Array[]) {
  const hashes = new Map(files.map(({ id }, index) => [id, hashOf(contents[index])]));
  const parcels = new Map<string, Parcel>();
  for (const [index, { id, ending, pack }] of files.entries()) {
    const hash = hashes.get(id)!;
    const plain = id.replace(/^.*\//, '');
    // A variant with the same file as the plain one needs none of its own: the game falls back to the plain file.
    if (id !== plain && hashes.get(plain) === hash) continue;
    const label = contents[index].length > SMALL ? undefined : pack;
    // Tables are packed apart from all other files, since web servers compress .csv files, but not .bin ones.
    const key = label ? `${label}.${ending === 'csv'}` : `${hash}.${ending}`;
    const parcel = parcels.get(key) ?? { label: label ?? id, ending, contents: new Map(), hashes: new Map() };
    parcels.set(key, parcel);
    parcel.contents.set(hash, contents[index]);
    parcel.hashes.set(id, hash);
  }

  /** File names by key. */
  const names: Record<string, string> = {};
  /** What to write, by file name. */
  const packaged = new Map<string, Uint8Array>();
  for (const { label, ending, contents, hashes } of parcels.values()) {
    const whole = Buffer.concat([...contents.values()]);
    const isPack = contents.size > 1;
    const name = `${baseName(label)}-${hashOf(whole)}.${isPack && ending !== 'csv' ? 'bin' : ending}`;
    packaged.set(name, whole);
    const places = new Map<string, string>();
    let end = 0;
    for (const [hash, { length }] of contents) places.set(hash, isPack ? `#${end}-${(end += length)}` : '');
    for (const [id, hash] of hashes) names[id] = name + places.get(hash);
  }
  return { names, packaged };
}
