import type { Scene } from '../common/stage/scene';

/**
 * Scenes by the names that the rooms use. What the player stands on calls on every tick, so a scene moves the story on,
 * stops the player or pushes them away before it first waits.
 */
export type Scenes = Readonly<Record<string, Scene>>;

/**
 * What the rooms set up when the player comes in, by their keys. What must be there when the room is first seen is set up
 * before the first wait.
 */
export type Arrivals = Readonly<Record<string, (from: string) => unknown>>;
