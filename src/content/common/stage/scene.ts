import type { ByRoom, RoomKey } from '#framework';
import { game } from '#game/core';
import { still } from './still';

/**
 * A scene. It is called with the words that the room gives behind its name. The type is that of a method, so that a
 * scene can say which words it expects.
 */
export type Scene = { play(...args: (string | undefined)[]): unknown }['play'];

/**
 * Scenes by the names that the rooms use. The scene of a place is called on every tick while the player stands there,
 * so it has to move the story on, stop the player or push them away before its first wait.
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
