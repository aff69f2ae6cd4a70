/*
 * Sets up the rooms outside of any area, with a map of their own and one JSON record each from
 * this folder.
 */
import { easyRooms, type RoomRecord } from '#framework';
import { createMap } from './add-map';

export { addMap, createMap } from './add-map';

/** The rooms that belong to no area. */
const keys = [
  '_',
  '_void',
  '_taxi',
  '_cockpit',
  '_hangar',
  '_credits1',
  '_credits2',
  '_credits3',
  '_credits4',
  '_frontier1',
  '_frontier2',
  '_frontier3',
  '_frontier4',
  '_frontier5',
  '_frontier6',
  '_frontier7',
  '_frontier8',
  '_frontier9',
  '_frontier10',
] as const;

/**
 * Derived from `keys`, so a room added to that list becomes a valid room key without a second
 * entry here.
 */
declare module '#game/core/room-keys' {
  interface RoomKeys extends Record<(typeof keys)[number], unknown> {}
}

export const _map = createMap('im_');

export const commonRooms = easyRooms(
  _map,
  keys,
  import.meta.glob<RoomRecord>('./*.json', { eager: true, import: 'default' }),
);
