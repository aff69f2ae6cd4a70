import { renderer } from '#game/core';

/** Lets so many milliseconds of the game pass. */
export const wait = (ms: number): Promise<void> => renderer.pause(ms);
