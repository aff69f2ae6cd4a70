import type { KintarAnimationResources, KintarImage } from '#engine/assets';
import type { KintarFont } from '#engine/text';
import { addressOf } from './address';
import { borrowed, type FileKey, type Key, kinds, type Language, lettered } from './catalog';
import { opponents } from './catalog/opponents';
import { portraits } from './catalog/portraits';
import { type Content, content } from './content';

type LetteredKey = (typeof lettered)[number];
type ColoredKey = Exclude<keyof typeof opponents | keyof typeof portraits, LetteredKey>;

const isColored = (key: string): key is ColoredKey => !lettered.includes(key as LetteredKey);
const coloredKeys = Object.keys({ ...opponents, ...portraits }).filter(isColored);

const pick = <K extends Key>(keys: readonly K[]) =>
  Object.fromEntries(keys.map(key => [key, content[key]])) as Pick<Content, K>;

/** The entries that carry words and follow the language. */
export const contentTranslate = pick(lettered);

/** The battle figures and portraits, which follow the color mode. */
export const contentColored = pick(coloredKeys);

/** What a language pack registers with the translator: its files by key, "$info" marking the data of a picture. */
export const languageFiles = (language: Language): Record<string, string> =>
  Object.fromEntries(
    lettered
      .flatMap((key): FileKey[] => (kinds[key] === 'image' ? [key] : [key, `${key}$info` as FileKey]))
      .map(key => [key, addressOf(key, language)]),
  );

/** The pictures of the "colored" mode. What only changes another picture's pixels has none. */
export const coloredContentMap: Record<string, string> = Object.fromEntries(
  coloredKeys.filter(key => !borrowed[key]).map(key => [key, addressOf(key, 'colored')]),
);

/** Hands pictures, and the data that belongs to them, to whoever exchanges their files. */
export function register(
  entries: Readonly<Record<string, KintarImage | KintarAnimationResources | KintarFont>>,
  switcher: { addAsset(key: string, asset: { source: string }): void },
): void {
  for (const [key, asset] of Object.entries(entries)) {
    if ('data' in asset) {
      for (const part of asset.assets) part.name = asset.name;
      switcher.addAsset(`${key}$info`, asset.data);
      switcher.addAsset(key, asset.image);
    } else switcher.addAsset(key, asset);
  }
}
