import type { ByRoom, RoomKey } from '#framework';
import { game } from '#game/core';
import { still } from './still';

/**
 * What a room calls for, with the words that stand behind its name there. It is the type of a method, so that a scene may
 * say which words it gets.
 */
export type Scene = { play(...args: (string | undefined)[]): unknown }['play'];

/**
 * Scenes by the names that the rooms use. What the player stands on calls on every tick, so a scene moves the story on,
 * stops the player or pushes them away before it first waits.
 */
export type Scenes = Readonly<Record<string, Scene>>;

/**
 * What the rooms set up when the player comes in, by their keys. What must be there when the room is first seen is set up
 * before the first wait.
 */
export type Arrivals = ByRoom<(from: RoomKey) => unknown>;

/** Joins what several tables set up. In a room that stands in more than one, they begin in this order. */
export function together(...tables: Arrivals[]): Arrivals {
  const rooms = new Set(tables.flatMap(Object.keys)) as Set<RoomKey>;
  const setUp = (room: RoomKey) => (from: RoomKey) => Promise.all(tables.map(table => table[room]?.(from)));
  return Object.fromEntries([...rooms].map(room => [room, setUp(room)]));
}

/** A scene for which the player has to be free to move, and that holds them still until it is over. */
export const held =
  <Told extends string[]>(play: (...told: Told) => unknown) =>
  (...told: Told): unknown =>
    game.movement && still(() => play(...told));
