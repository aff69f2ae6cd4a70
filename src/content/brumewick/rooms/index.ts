import { addMap } from '#content/common';
import { easyRooms, type RoomRecord } from '#framework';

/** In the order in which they are walked. */
const keys = ['s_start'] as const;

type BrumewickRoom = (typeof keys)[number];

declare module '#framework/overworld/rooms/room-keys' {
  interface RoomKeys extends Record<BrumewickRoom, unknown> {}
}

export const brumewickMap = addMap('brumewick', 'imBrumewick');

export const brumewickRooms = easyRooms(
  brumewickMap,
  keys,
  import.meta.glob<RoomRecord>('./*.json', { eager: true, import: 'default' }),
);
