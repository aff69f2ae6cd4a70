import type { KintarDaemon, KintarInstance } from '#engine/audio';
import { renderer } from '#game/core';

/** Starts a piece softly. */
export function fadeIn(piece: KintarDaemon, duration = 300, from = piece.gain / 4): KintarInstance {
  const song = piece.instance(renderer);
  song.gain.value = from;
  song.gain.modulate(renderer, duration, piece.gain);
  return song;
}

/** Lets a piece end. Without one there is nothing to wait for. */
export async function fadeOut(song: KintarInstance | null | undefined, duration = 300): Promise<void> {
  if (!song) return;
  await song.gain.modulate(renderer, duration, 0);
  song.stop();
}
