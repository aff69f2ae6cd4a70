// The points of the story at which a text is asked what it says: those at which a player can hear it.
import { rooms } from '../../src/game/core';
import { at } from '../../src/game/story';

/** Points of the story with the names that `--at` takes. */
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
  /** The field round the outpost is open, and everybody is packing. */
  field: at.fieldOpen,
  /** All others have gone ahead, and the player brings Tavrin after them. */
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

/** The room in which the player stands in each area, unless the save is from that area already. */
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

/** The room that a text belongs to, if its key contains one: many keys do, and so do those of most phone calls. */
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

/** The room in which the player hears a text. */
export function placeOf(source: Source, room: string): string {
  const place = places[areaOf(source)];
  return roomOf(source) ?? (place[0] === room[0] ? room : place || room);
}

/** The moments at which a text can be heard: on the first way through its area, and on later visits. */
export function momentsOf(source: Source): readonly Moment[] {
  const area = areaOf(source);
  if (/^common.text.(home|examine|balcony|cockpit)/.test(source.file)) return ['rescue'];
  if (/^common.text.(calls|review)/.test(source.file)) return ['ending'];
  const isRevisited = ['outlands', 'brumewick', 'foundry'].includes(area);
  return [...first[area], ...(isRevisited ? (['hotel'] as const) : []), 'field', 'rescue'];
}
