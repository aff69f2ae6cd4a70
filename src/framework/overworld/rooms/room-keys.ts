/**
 * The keys of all rooms, so that a misspelt one doesn't compile. Each area declares its own beside its records:
 * `declare module '#framework/overworld/rooms/room-keys' { interface RoomKeys extends Record<OutlandsRoom, unknown> {} }`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the areas fill it.
export interface RoomKeys {}

export type RoomKey = keyof RoomKeys;
