import { content, filters, inventories, musicRegistry } from '#assets';
import { type KintarAsset, KintarInventory } from '#engine/assets';
import { defineLazy } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarObject, KintarSprite, type Metadata } from '#engine/scene';
import { maps } from '#game/core';
import type { Tag } from '#game/core/room-keys';
import { type LayerName, type ZorvaneMap, ZorvaneRoom } from '#game/records';
import type { ScriptName } from '../player/triggers';
import { backSprite } from './back-sprite';
import type { Attachment, Box, FilterKey, PreloadKey, RoomObject, RoomRecord, ScriptBox } from './room-record';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** By these, scenes find an object of a room. */
    tags?: Tag[];
  }
}

/** Builds a room from its record. `map` holds the pictures of its area. */
export function easyRoom(key: string, map: ZorvaneMap, record: RoomRecord): ZorvaneRoom {
  const { background, face, layers = {}, metadata, mixins = {}, neighbors = [], preload = [], score, spawn } = record;
  const room = new ZorvaneRoom({
    face,
    metadata,
    neighbors: [...neighbors],
    region: record.region ? [...record.region] : [],
    score,
    spawn,
  });
  // Most rooms aren't entered in a sitting, and to look up and make the things of all together takes a while.
  defineLazy(room, 'preload', () => {
    const objects = Object.values(layers).flat();
    const song = score?.music && musicRegistry.get(score.music);
    const assets = new KintarInventory(
      ...new Set([
        map,
        ...Object.values(mixins).map(name => maps.of(name)),
        ...objects.flatMap(({ attachments = [] }) => attachments.flatMap(assetsOf)),
        ...preload.map(findAsset).filter(asset => asset !== undefined),
        ...(objects.some(({ tags }) => tags?.includes('spawn')) ? [content.asSave] : []),
        // Not every room's file names its own song.
        ...(song ? [song.audio] : []),
      ]),
    );
    assets.name = `rooms::${key}`;
    return assets;
  });
  defineLazy(room, 'layers', () =>
    Object.fromEntries(
      (Object.entries(layers) as [LayerName, RoomObject[]][]).map(([name, list]) => {
        const mixin = mixins[name];
        const pictures = [
          ...(name === background ? [backSprite(map, key)] : []),
          ...(mixin ? [backSprite(maps.of(mixin), key)] : []),
        ];
        return [name, [...pictures, ...list.map(buildObject)]];
      }),
    ),
  );
  return room;
}

/**
 * Builds the rooms of an area, in the order of their keys, from its files: what
 * `import.meta.glob<RoomRecord>('./*.json', { eager: true, import: 'default' })` gives in their folder.
 */
export const easyRooms = <Key extends string>(
  map: ZorvaneMap,
  keys: readonly Key[],
  files: Readonly<Record<string, RoomRecord>>,
): Record<Key, ZorvaneRoom> =>
  Object.fromEntries(keys.map(key => [key, easyRoom(key, map, files[`./${key}.json`])])) as Record<Key, ZorvaneRoom>;

/** The asset, map or group of a key; rooms of modifications may name what doesn't exist. */
function findAsset(key: PreloadKey): KintarAsset | undefined {
  if (key.startsWith('#')) return maps.get(key.slice(1));
  return (content as Record<string, KintarAsset>)[key] ?? (inventories as Record<string, KintarAsset>)[key];
}

const assetsOf = (attachment: Attachment): KintarAsset[] =>
  (attachment.type === 'sprite' ? attachment.frames.map(key => content[key]) : [content[attachment.resources]]).filter(
    asset => asset,
  );

const pickFilters = (keys?: FilterKey[]) => keys?.map(key => filters[key]).filter(filter => filter);

function buildObject(object: RoomObject): KintarObject {
  const { attachments = [], barriers = [], interacts = [], position, rotation, tags = [], triggers = [] } = object;
  return new KintarObject({
    filters: pickFilters(object.filters),
    metadata: { tags: [...tags] as Tag[] },
    objects: [
      ...attachments.map(buildAttachment),
      ...barriers.map(box => buildBox(box, { barrier: true })),
      ...interacts.map(box => buildBox(box, { interact: true, ...scriptOf(box) })),
      ...triggers.map(box => buildBox(box, { trigger: true, ...scriptOf(box) })),
    ],
    position,
    rotation,
  });
}

function buildAttachment(attachment: Attachment): KintarSprite {
  const { active, anchor, position, rotation } = attachment;
  const options = { active, anchor, filters: pickFilters(attachment.filters), position, rotation };
  if (attachment.type !== 'sprite')
    return new KintarAnimation({ ...options, resources: content[attachment.resources] });
  return new KintarSprite({
    ...options,
    duration: attachment.steps,
    frames: attachment.frames.map(key => content[key]),
  });
}

const scriptOf = ({ args = [], name }: ScriptBox): Metadata => ({ args: [...args], name: name as ScriptName });

const buildBox = ({ anchor, position, rotation, size }: Box, metadata: Metadata) =>
  new KintarHitbox({ anchor, metadata, position, rotation, size });
