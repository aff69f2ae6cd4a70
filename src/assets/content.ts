/*
 * Makes one asset object per catalog key: its kind picks a maker from `declare`, which supplies
 * the address and, for pictures, the pixel shader. Language and color mode later change the
 * `source` of these same objects, so whoever holds an entry needn't fetch it again.
 */
import { KintarAnimationResources, type KintarAsset, KintarData, KintarImage, KintarStringData } from '#engine/assets';
import { KintarAudio } from '#engine/audio';
import { fontTransformer, KintarFont } from '#engine/text';
import { addressOf } from './address';
import {
  type AnimationKey,
  type AudioKey,
  borrowed,
  contentGains,
  type FontKey,
  type ImageKey,
  type Key,
  type Kind,
  kinds,
  type PictureKey,
} from './catalog';
import { pixelShaders } from './pixel-shaders';

export type Content = { readonly [K in AudioKey]: KintarAudio } & { readonly [K in ImageKey]: KintarImage } & {
  readonly [K in AnimationKey]: KintarAnimationResources;
} & { readonly [K in FontKey]: KintarFont };

/**
 * A borrowed key takes the file of another but the shader of its own key, which is how one file
 * gives two different pictures.
 */
const picture = (key: Key) => new KintarImage(addressOf(borrowed[key] ?? key), pixelShaders[key as PictureKey]);

const declare: { readonly [K in Kind]: (key: Key) => KintarAsset } = {
  audio: key => new KintarAudio(addressOf(key), contentGains[key as AudioKey]),
  image: picture,
  // The frames must come from the same key as the sheet, so the data follows `borrowed` too.
  animation: key =>
    new KintarAnimationResources(
      picture(key),
      new KintarData(addressOf(`${(borrowed[key] ?? key) as AnimationKey}$info`)),
    ),
  font: key => new KintarFont(picture(key), new KintarStringData(addressOf(`${key as FontKey}$info`), fontTransformer)),
};

/** Every picture, sheet, font and sound by its key. None is loaded until an owner asks for it. */
export const content = Object.fromEntries(
  Object.entries(kinds).map(([key, kind]) => {
    const asset = declare[kind](key as Key);
    asset.name = `content::${key}`;
    return [key, asset];
  }),
) as unknown as Content;

/** The letters of instruments: levels, clocks and prices, in digits of equal width. */
export const fInstruments = content.fMarsNeedsCunnilingus;
