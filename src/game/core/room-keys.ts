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
