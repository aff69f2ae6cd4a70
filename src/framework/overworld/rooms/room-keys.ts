/**
 * The keys of all rooms, so that a misspelt one doesn't compile. Each area declares its own beside its records:
 * `declare module '#framework/overworld/rooms/room-keys' { interface RoomKeys extends Record<OutlandsRoom, unknown> {} }`.
 */
export interface RoomKeys {
  /** The room in which there is nothing. */
  '': unknown;
}

export type RoomKey = keyof RoomKeys;
