// When a text is asked what it says: at the times at which a player can come by.
import { rooms } from '../../src/game/core';
import { at } from '../../src/game/story';

/** By name, how far the story has come. */
export const moments = {
  puzzles: at.ghost,
  breakfast: at.homesick,
  parted: at.wayOut,
  road: at.lesserdog,
  town: at.brumewickEnd,
  works: at.bimmCarried,
  hub: at.bimmHanging,
  captain: at.captain,
  lab: at.tessop,
  shows: at.craftShowEnd,
  gates: at.cousins,
  hotel: at.hotel,
  core: at.gunner,
  citadel: at.kingWalks,
  ending: at.offer,
  /** All are free and pack. */
  field: at.fieldOpen,
  /** All have gone ahead, and the player fetches the last one. */
  rescue: at.fieldOpen,
} satisfies Record<string, number>;
export type Moment = keyof typeof moments;

const first = {
  outlands: ['puzzles', 'breakfast', 'parted'],
  brumewick: ['road', 'town'],
  foundry: ['works', 'hub', 'captain'],
  halcyra: ['lab', 'shows', 'gates', 'hotel', 'core'],
  citadel: ['citadel', 'ending'],
  common: ['town', 'works', 'hotel', 'citadel', 'ending'],
} satisfies Record<string, Moment[]>;
type Area = keyof typeof first;

/** Where a player is in an area, unless the save is from there. */
const places: Readonly<Record<Area, string>> = {
  outlands: 'w_courtyard',
  brumewick: 's_town1',
  foundry: 'f_hub',
  halcyra: 'a_hub1',
  citadel: 'c_road2',
  common: '',
};

/** Where a text comes from, and what it is called there. */
export interface Source {
  file: string;
  key: string;
}

/** The room that a text belongs to: many are called by its name, and most calls are. */
const roomOf = ({ key }: Source): string | undefined => key.split('.').findLast(name => rooms.has(name));

const areaBy: Readonly<Record<string, Area>> = {
  w: 'outlands',
  s: 'brumewick',
  f: 'foundry',
  a: 'halcyra',
  c: 'citadel',
};

function areaOf(source: Source): Area {
  const room = roomOf(source);
  const [, called] = /\/calls\/(\w+)$/.exec(source.file) ?? [];
  const area = room ? areaBy[room[0]] : called && called in first ? called : source.file.split('/')[0];
  return area in first ? (area as Area) : 'common';
}

/** Where the player hears it. */
export function placeOf(source: Source, room: string): string {
  const place = places[areaOf(source)];
  return roomOf(source) ?? (place[0] === room[0] ? room : place || room);
}

/** When it is heard: on the first way through, and by whoever comes back later. */
export function momentsOf(source: Source): readonly Moment[] {
  const area = areaOf(source);
  if (/^common.text.(home|examine|balcony|cockpit)/.test(source.file)) return ['rescue'];
  if (/^common.text.(calls|review)/.test(source.file)) return ['ending'];
  const isRevisited = ['outlands', 'brumewick', 'foundry'].includes(area);
  return [...first[area], ...(isRevisited ? (['hotel'] as const) : []), 'field', 'rescue'];
}
