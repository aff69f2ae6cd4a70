/**
 * What a room calls for, with the words that stand behind its name there. What the player stands on calls on every tick,
 * so a scene moves the story on, stops the player or pushes them away before it first waits.
 */
export type Scene = (...args: string[]) => unknown;

/** Scenes by the names that the rooms use. */
export type Scenes = Readonly<Record<string, Scene>>;

/** What is set up when the player comes into a room. What must be there when the room is first seen is set up before the first wait. */
export type Arrival = (from: string) => unknown;

/** The same by rooms. */
export type Arrivals = Readonly<Record<string, Arrival>>;
