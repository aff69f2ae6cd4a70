import { borrowed, type MapKey, maps, type PagePicture, pagePictures } from './files';
import { type Key, kinds } from './keys';
import type { Kind } from './kinds';
import { languages, lettered, recolored, type Variant } from './variants';

/** What is made in one go, in one of its looks: a sound, a picture, or a picture and its data. */
export interface Work {
  key: Key | MapKey | PagePicture;
  kind: Kind;
  variant: Variant;
  files: WorkFile[];
}

export interface WorkFile {
  /** The key, with the look before it unless that is the plain one: "ibuFight", "de_DE/ibuFight$info". */
  id: string;
  ending: string;
}

/** Everything that the game's files are made from. */
export function works(): Work[] {
  const own = (Object.keys(kinds) as Key[]).filter(key => !borrowed[key]);
  return [
    ...own.map(key => workOn(key, kinds[key])),
    ...maps.map(key => workOn(key, 'animation')),
    ...pagePictures.map(key => workOn(key, 'image')),
    ...recolored.map(key => workOn(key, kinds[key], 'colored')),
    ...languages.flatMap(language => lettered.map(key => workOn(key, kinds[key], language))),
  ];
}

function workOn(key: Work['key'], kind: Kind, variant: Variant = 'plain'): Work {
  const id = variant === 'plain' ? key : `${variant}/${key}`;
  const files = [{ id, ending: kind === 'audio' ? 'mp3' : 'png' }];
  if (kind === 'font') files.push({ id: `${id}$info`, ending: 'csv' });
  // A coloured sheet is read with the data of the plain one.
  if (kind === 'animation' && variant !== 'colored') files.push({ id: `${id}$info`, ending: 'json' });
  return { key, kind, variant, files };
}
