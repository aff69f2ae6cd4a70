import { borrowed, type MapKey, maps, type PagePicture, pagePictures } from './files';
import { type Key, kinds } from './keys';
import type { Kind } from './kinds';
import { sortIntoPacks } from './packs';
import { pictureWords, type Words } from './picture-words';
import { type Language, languages, lettered, recolored, type Variant } from './variants';

/** What is made in one go, in one of its looks: a sound, a picture, or a picture and its data. */
export interface Work {
  key: Key | MapKey | PagePicture;
  kind: Kind;
  variant: Variant;
  files: WorkFile[];
  /** What the files are packaged with if they are small. */
  pack?: string;
}

export interface WorkFile {
  /** The key, with the look before it unless that is the plain one: "ibuFight", "de_DE/ibuFight$info". */
  id: string;
  ending: string;
}

/** Everything that the game's files are made from. */
export function works(): Work[] {
  const own = (Object.keys(kinds) as Key[]).filter(key => !borrowed[key]);
  const packOf = sortIntoPacks();
  const all = [
    ...own.map(key => workOn(key, kinds[key])),
    ...maps.map(key => workOn(key, 'animation')),
    ...pagePictures.map(key => workOn(key, 'image')),
    ...recolored.map(key => workOn(key, kinds[key], 'colored')),
    ...languages.flatMap(language =>
      lettered.filter(key => isOwn(key, language)).map(key => workOn(key, kinds[key], language)),
    ),
  ];
  return all.map(work => {
    const pack = packOf(work.key);
    return { ...work, pack: pack && lookOf(work.variant) + pack };
  });
}

/** Whether a language has a file of its own: letters of another script, or other words in a picture. */
function isOwn(key: Key, language: Language): boolean {
  if (kinds[key] === 'font') return ['ja_JP', 'zh_CN', 'zh_TW'].includes(language);
  return language in ((pictureWords as Partial<Record<Key, Words>>)[key] ?? {});
}

/** What stands before the key in the name of a file that shows another look than the plain one. */
const lookOf = (variant: Variant) => (variant === 'plain' ? '' : `${variant}/`);

function workOn(key: Work['key'], kind: Kind, variant: Variant = 'plain'): Work {
  const id = lookOf(variant) + key;
  const files = [{ id, ending: kind === 'audio' ? 'mp3' : 'png' }];
  if (kind === 'font') files.push({ id: `${id}$info`, ending: 'csv' });
  // Every sheet is read with the data of the plain one.
  if (kind === 'animation' && variant === 'plain') files.push({ id: `${id}$info`, ending: 'json' });
  return { key, kind, variant, files };
}
