import { addressOf, type MapKey } from '#assets';
import { KintarImage } from '#engine/assets';
import { maps } from '#game/core';
import { ZorvaneMap } from '#game/records';
import { translator } from '#game/translator';

/** Makes the map of an area. On it lie the pictures of the area's rooms. */
export const createMap = (key: MapKey) => new ZorvaneMap(addressOf(`${key}$info`), new KintarImage(addressOf(key)));

/** Makes a map known by a name, and gives it. */
export function addMap(name: string, key: MapKey, map = createMap(key)): ZorvaneMap {
  map.name = `maps::${name.replace(/-(.)/g, (_, letter) => letter.toUpperCase())}`;
  maps.register(name, map);
  translator.addAsset(`${key}$info`, map);
  translator.addAsset(key, map.image);
  return map;
}
