import { addMap } from '#content/common';
import { easyRooms, type RoomRecord } from '#framework';

/** In the order in which they are walked. */
const keys = ['a_start'] as const;

type HalcyraRoom = (typeof keys)[number];

declare module '#framework/overworld/rooms/room-keys' {
  interface RoomKeys extends Record<HalcyraRoom, unknown> {}
}

export const halcyraAMap = addMap('halcyra-a', 'imHalcyraA');

const files = import.meta.glob<RoomRecord>('./*.json', { eager: true, import: 'default' });

export const halcyraRooms = easyRooms(halcyraAMap, keys, files);
