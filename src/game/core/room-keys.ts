/**
 * The keys of all rooms, so that a misspelled one doesn't compile. Each area declares its own beside its records:
 * `declare module '#game/core/room-keys' { interface RoomKeys extends Record<OutlandsRoom, unknown> {} }`.
 */
export interface RoomKeys {
  /** The room in which there is nothing. */
  '': unknown;
}

export type RoomKey = keyof RoomKeys;

/** Something that some rooms have. */
export type ByRoom<Value> = Readonly<Partial<Record<RoomKey, Value>>>;

/** What the table says of a room, which may also be one of a modification. */
export const forRoom = <Value>(table: ByRoom<Value>, room: string): Value | undefined =>
  Object.hasOwn(table, room) ? table[room as RoomKey] : undefined;

/**
 * By these, scenes find the things of a room. What the rooms' files say is in `content/room-names`, and each area declares
 * what its scenes bring along.
 */
export interface Tags {
  /** A place to save, where the player may have to appear. */
  spawn: unknown;
}

export type Tag = keyof Tags;
