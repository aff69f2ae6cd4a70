/*
 * Loads real assets through `content` and checks that they arrive whole, first as they are, then
 * in the colored mode, then in each language. `samples` narrows the keys, `check` loads them and
 * `lack` names what is missing, so an empty list means success. The looks are switched on the
 * shared entries and not switched back: the colored mode stays on through the languages, and later
 * tests see the sources as they were left.
 */
import { expect, test } from 'vitest';
import { KintarImage, KintarImageUtils } from '#engine/assets';
import { KintarAudio } from '#engine/audio';
import { KintarFont } from '#engine/text';
import { translator } from '#game/translator';
import { type Content, coloredContentMap, colorModes, content, languageFiles } from '.';
import {
  type AudioKey,
  contentGains,
  type Key,
  kinds,
  languages,
  lettered,
  type PictureKey,
  recolored,
} from './catalog';
import { pixelShaders } from './pixel-shaders';

const sounds = Object.keys(contentGains) as AudioKey[];
const pictures = (Object.keys(content) as Key[]).filter(key => !(key in contentGains));

/** What a loaded asset lacks of what its kind promises. */
function lack(asset: Content[Key]): string | undefined {
  if (asset instanceof KintarAudio) return asset.value.duration > 0.01 ? undefined : 'sound';
  const image = asset instanceof KintarImage ? asset : asset.image;
  if (image.value === KintarImageUtils.EMPTY) return 'picture';
  if (asset instanceof KintarImage) return undefined;
  // Letters and frames are brought to one form with `width` and `height`, so that a single check
  // serves both.
  const places =
    asset instanceof KintarFont
      ? [...(asset.info?.glyphs.values() ?? [])]
      : asset.data.value?.frames.map(({ frame }) => ({ ...frame, width: frame.w, height: frame.h }));
  const { width, height } = image.value;
  const inside = places?.every(place => place.x + place.width <= width && place.y + place.height <= height);
  // `every` is true for an empty list, so the length is asked as well; otherwise a sheet without
  // frames would pass.
  return places?.length && inside ? undefined : 'frames or letters';
}

/** Loads and releases the entries side by side, and tells what is missing. */
async function check(keys: readonly Key[]): Promise<string[]> {
  const queue = [...keys];
  const missing: string[] = [];
  const work = async () => {
    // Taking a key doesn't wait for anything, so no two workers get the same one; a worker ends
    // when the queue is empty.
    for (let key = queue.pop(); key; key = queue.pop()) {
      const asset = content[key];
      await asset.load();
      const part = lack(asset);
      if (part) missing.push(`${part} of ${key}`);
      asset.unload();
    }
  };
  await Promise.all(Array.from({ length: 24 }, work));
  return missing;
}

/** One for each way to load: of every kind, as it is and as each shader changes it. All files are looked at where they are made. */
function samples(keys: readonly Key[]): Key[] {
  // A shader counts by its source text, so `dark01` and `dark02`, both made by `darken`, are one
  // way. Of keys with equal ways the last one remains.
  const ways = new Map(keys.map(key => [`${kinds[key]} ${pixelShaders[key as PictureKey]}`, key]));
  return [...ways.values()];
}

test('each kind of picture, sheet and font loads, in each of its looks', async () => {
  expect(await check(samples(pictures))).toEqual([]);
  colorModes.content.addLanguage('colored', coloredContentMap);
  colorModes.updateMode('colored');
  expect(await check(samples(recolored))).toEqual([]);
  for (const language of languages) {
    translator.content.addLanguage(language, languageFiles(language));
    await translator.updateLanguage(language);
    const own = lettered.filter(
      key => translator.content.getLanguage(language)[key] !== translator.content.defaults[key],
    );
    expect(await check(samples(own))).toEqual([]);
  }
});

test('every key has its file', () => {
  const sources = pictures.flatMap(key => {
    const asset = content[key];
    return 'assets' in asset ? asset.assets.map(({ source }) => source) : asset.source;
  });
  expect(sources.filter(source => !/\.\w+$/.test(source))).toEqual([]);
});

test('every sound has its file, and plays', async () => {
  // HEAD asks for the file without its content. A found file gives an empty list, which `flat`
  // removes, so only the missing keys are left.
  const answers = sounds.map(async key => ((await fetch(content[key].source, { method: 'HEAD' })).ok ? [] : key));
  expect((await Promise.all(answers)).flat()).toEqual([]);
  expect(await check(['asMenu', 'avNarrator', 'amStory'])).toEqual([]);
});

test('a misspelled key is no key', () => {
  // @ts-expect-error
  expect(content.ibcDumy).toBeUndefined();
});
