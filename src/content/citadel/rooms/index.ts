/*
 * Gathers the rooms of this area under one list of keys, which serves both the types and the
 * running game. The list extends the shared `RoomKeys` at compile time, and goes to `easyRooms`
 * with the area's map and the JSON records in this folder. `as const` keeps each key a literal;
 * without it, any string would pass as a room key.
 */
import { createMap } from '#content/common';
import { easyRooms, type RoomRecord } from '#framework';

/** The city, Orvald's home and the archive, in the order in which they are walked. */
const keys = [
  'c_start',
  'c_road1',
  'c_elevator1',
  'c_pacing',
  'c_courtyard',
  'c_alley',
  'c_story',
  'c_elevator2',
  'c_courtroom',
  'c_road2',
  'c_throneroom',
  'c_bastion',
  'c_road3',
  'c_exit',
  'c_orvald_front',
  'c_orvald_living',
  'c_orvald_kitchen',
  'c_orvald_hallway',
  'c_orvald_tavrin',
  'c_orvald_orvald',
  'c_archive_start',
  'c_archive_path1',
  'c_archive_wastelands1',
  'c_archive_wastelands2',
  'c_archive_wastelands3',
  'c_archive_wastelands4',
  'c_archive_path2',
  'c_archive_brumewick1',
  'c_archive_brumewick2',
  'c_archive_brumewick3',
  'c_archive_brumewick4',
  'c_archive_path3',
  'c_archive_foundryA1',
  'c_archive_foundryA2',
  'c_archive_foundryA3',
  'c_archive_foundryA4',
  'c_archive_path4',
  'c_archive_foundryB1',
  'c_archive_foundryB2',
  'c_archive_foundryB3',
  'c_archive_foundryB4',
  'c_archive_path5',
  'c_archive_halcyra1',
  'c_archive_halcyra2',
  'c_archive_halcyra3',
  'c_archive_halcyra4',
  'c_archive_path6',
  'c_archive_surface',
  'c_archive_exit',
] as const;

declare module '#game/core/room-keys' {
  interface RoomKeys extends Record<(typeof keys)[number], unknown> {}
  /** What scenes bring into them, and look for later. */
  interface Tags
    extends Record<
      'backdoor' | 'observer' | 'picnic_gribb' | 'picnic_osbrick' | 'termTessop' | 'tvfish' | 'tvlizard',
      unknown
    > {}
}

export const citadelMap = createMap('imCitadel');

/**
 * `eager` has the records at hand as soon as the module loads, with nothing to await, each under
 * its relative path.
 */
export const citadelRooms = easyRooms(
  citadelMap,
  keys,
  import.meta.glob<RoomRecord>('./*.json', { eager: true, import: 'default' }),
);
