import { litBy } from '#art/kit';
import type { Drawing, Variant } from '#art/types';
import { type Key, kinds } from '#assets/catalog';
import { drawBackdrop } from './backdrops';
import { drawBattler } from './battlers';
import { drawBullet } from './bullets';
import { lightOn } from './looks';
import { drawPerson } from './people';
import { drawPortrait } from './portraits';
import { drawProp } from './props';
import { drawResident } from './residents';
import { drawBackWall, drawEmptyRoom, drawGallery, drawMap } from './rooms';
import { grounded } from './shadow';
import { drawShop } from './shops';
import { drawInterface } from './ui';

type Draw = (key: string, variant: Variant) => Drawing | undefined;

/** Who draws what: the first letters of a key (longer ones first), and the function that knows such pictures. */
const painters: Readonly<Record<string, Draw>> = {
  border: drawInterface,
  ibb: drawBullet,
  ibc: drawBattler,
  ibu: drawInterface,
  ib: drawBackdrop,
  idc: drawPortrait,
  ie: drawInterface,
  im: key => drawMap(key),
  ioc: key => grounded(key, drawPerson(key)),
  ion: key => grounded(key, drawResident(key)),
  iooCBastionwall: drawBackWall,
  iooOExitfail: drawEmptyRoom,
  iooSBonehouseTop: drawGallery,
  ioo: drawProp,
  is: drawShop,
  splash: drawInterface,
};

/** The picture behind an asset key. */
export function draw(key: string, variant: Variant): Drawing {
  const prefix = Object.keys(painters).find(start => key.startsWith(start));
  const drawing = prefix === undefined ? undefined : painters[prefix](key, variant);
  if (!drawing) throw new Error(`Nobody draws "${key}"`);
  // Walking figures know only animations; a still picture is the frame in which they rest.
  const frames = kinds[key as Key] === 'image' ? drawing.frames.slice(0, 1) : drawing.frames;
  return { ...drawing, frames: frames.map(frame => litBy(lightOn(key, variant), frame)) };
}
