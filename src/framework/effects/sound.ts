/*
 * Fades the echo on sounds in and out, and picks the ending's music and its speed.
 */
import { music, soundDelay } from '#assets';
import type { KintarInstance } from '#engine/audio';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { world } from '../run/world';

/** Lets all sounds echo. */
export const engageDelay = (): Promise<void> => soundDelay.modulate(renderer, 33, 0.5);

/**
 * The fade lasts in proportion to the echo left: 500 ms from 0.5, none from 0.
 */
export const disengageDelay = (): Promise<void> => soundDelay.modulate(renderer, 1000 * soundDelay.value, 0);

/** Starts the music of the ending. */
export function epilogue(): KintarInstance {
  if (SAVE.data.b.svr) return music.uwa.instance(renderer);
  const song = music.reunited.instance(renderer);
  song.rate.value = world.runaway ? 0.4 : 1;
  return song;
}
