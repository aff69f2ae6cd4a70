import { addressOf } from '#assets';
import { KintarImage } from '#engine/assets';
import { easyRooms, type RoomRecord } from '#framework';
import { ZorvaneMap } from '#game/records';

/** In the order in which they are walked. */
const keys = ['s_start'] as const;

export type BrumewickRoom = (typeof keys)[number];

declare module '#framework/overworld/rooms/room-keys' {
  interface RoomKeys extends Record<BrumewickRoom, unknown> {}
}

export const brumewickMap = new ZorvaneMap(addressOf('imBrumewick$info'), new KintarImage(addressOf('imBrumewick')));
brumewickMap.name = 'maps::brumewick';

export const brumewickRooms = easyRooms(
  brumewickMap,
  keys,
  import.meta.glob<RoomRecord>('./*.json', { eager: true, import: 'default' }),
);
