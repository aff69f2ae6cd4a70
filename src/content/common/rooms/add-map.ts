import { addressOf, type MapKey } from '#assets';
import { KintarImage } from '#engine/assets';
import { maps } from '#game/core';
import { ZorvaneMap } from '#game/records';
import { translator } from '#game/translator';

/** Makes the map of an area known by a name, and gives it. On it lie the pictures of the area's rooms. */
export function addMap(name: string, key: MapKey): ZorvaneMap {
  const map = new ZorvaneMap(addressOf(`${key}$info`), new KintarImage(addressOf(key)));
  map.name = `maps::${name.replace(/-(.)/g, (_, letter) => letter.toUpperCase())}`;
  maps.register(name, map);
  translator.addAsset(`${key}$info`, map);
  translator.addAsset(key, map.image);
  return map;
}
