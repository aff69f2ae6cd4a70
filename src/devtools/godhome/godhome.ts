import { commonGroups, groups } from '#content/common';
import { battler, player, quickresume, type RoomKey, teleport, teleporter, ultraPosition } from '#framework';
import { atlas, game, keys, renderer, rooms } from '#game/core';
import type { ZorvaneGroup } from '#game/records';
import { neighbor } from '../neighbor';

type GroupEntry = readonly [key: string, group: ZorvaneGroup];

/** Where one can go, and whom one can meet there. */
export const godhome = {
  /** The chosen room. */
  room: '',
  rooms: [] as string[],
  /** The chosen group: nobody in particular at first, so that the first step leads to the first group. */
  group: ['nobody', commonGroups.nobody] as GroupEntry,
  groups: [] as GroupEntry[],
  /** The chosen menu. No page leads to the menus: modifications choose here. */
  menu: null as string | null,
  menus: [null] as (string | null)[],
};

/** Lists all rooms, groups and menus that the game has by now. */
export function listPlaces(): void {
  godhome.rooms.push(...[...rooms.keys()].filter(key => key !== '_'));
  const keys = Object.keys(groups).sort();
  godhome.groups.push(...keys.map((key): GroupEntry => [key, groups[key]]));
  godhome.menus.push(...atlas.navigators.keys());
}

/** With the alt key held, the lists go by faster. */
function walk(step: () => void): void {
  for (let count = keys.altKey.active() ? 5 : 1; count > 0; count--) step();
}

function turnRooms(way: 1 | -1): void {
  walk(() => {
    const { room, rooms } = godhome;
    godhome.room = way < 0 && !rooms.includes(room) ? game.room : neighbor(rooms, room, way);
  });
}

function turnGroups(way: 1 | -1): void {
  walk(() => {
    const { group, groups } = godhome;
    godhome.group = groups.includes(group) ? neighbor(groups, group, way) : groups[0];
  });
}

export const prevRoom = (): void => turnRooms(-1);
export const nextRoom = (): void => turnRooms(1);
export const prevGroup = (): void => turnGroups(-1);
export const nextGroup = (): void => turnGroups(1);

/** Whether the player can be taken elsewhere: a second fight or a second change of rooms at once would never end. */
const isFree = () => game.active && !battler.active && !battler.encounter_state.active && !teleporter.active;

/** Takes the player to the chosen room. */
export async function visit(): Promise<void> {
  if (!isFree()) return;
  const { face, position } = ultraPosition(godhome.room);
  // What is heard of the old room in the new one, as its door is, has to be there still.
  const { preload } = rooms.of(game.room);
  void preload.load(godhome);
  renderer.alpha.value = 0;
  try {
    await teleport(godhome.room as RoomKey, face, position.x, position.y, { fast: true });
  } finally {
    renderer.alpha.value = 1;
    preload.unload(godhome);
  }
  quickresume(true);
}

/** Has the player meet the chosen group. */
export async function meet(): Promise<void> {
  if (isFree()) await battler.encounter(player, godhome.group[1], { notify: false });
}
