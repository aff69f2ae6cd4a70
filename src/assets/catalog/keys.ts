import { battleGrounds, battleInterface, battleProps } from './battle';
import { effects } from './effects';
import { figures } from './figures';
import { fonts } from './fonts';
import type { Kind } from './kinds';
import { music } from './music';
import { objects } from './objects';
import { opponents } from './opponents';
import { portraits } from './portraits';
import { residents } from './residents';
import { shops, views } from './scenery';
import { voices } from './voices';

/** Levels the loudness of the sound files: below 1 quietens a loud one, above 1 raises a quiet one. */
export const contentGains = { ...music, ...effects, ...voices };

const pictures = {
  ...battleGrounds,
  ...battleProps,
  ...opponents,
  ...battleInterface,
  ...portraits,
  ...views,
  ...figures,
  ...residents,
  ...objects,
  ...shops,
};

type Pictures = typeof pictures;
export type AudioKey = keyof typeof contentGains;
export type PictureKey = keyof Pictures;
export type AnimationKey = { [K in PictureKey]: Pictures[K] extends 'animation' ? K : never }[PictureKey];
export type ImageKey = Exclude<PictureKey, AnimationKey>;
export type FontKey = (typeof fonts)[number];

/** The name under which everything asks for a picture, sheet, font or sound. */
export type Key = AudioKey | PictureKey | FontKey;

const all = (keys: readonly string[], kind: Kind) => Object.fromEntries(keys.map(key => [key, kind]));

/** Every key of the game with its kind. */
export const kinds = {
  ...all(Object.keys(contentGains), 'audio'),
  ...all(fonts, 'font'),
  ...pictures,
} as Readonly<Record<Key, Kind>>;
