import type { KintarDaemon, KintarInstance } from '#engine/audio';
import { events, renderer } from '#game/core';

/** Starts a piece softly. */
export function fadeIn(piece: KintarDaemon, duration = 300, from = piece.gain / 4): KintarInstance {
  const song = piece.instance(renderer);
  song.gain.value = from;
  void song.gain.modulate(renderer, duration, piece.gain);
  return song;
}

/** Lets a piece end. Without one there is nothing to wait for. */
export async function fadeOut(song: KintarInstance | null | undefined, duration = 300): Promise<void> {
  if (!song) return;
  await song.gain.modulate(renderer, duration, 0);
  song.stop();
}

/** Lets a piece that was loaded for a scene end when the player leaves the room, and be forgotten. */
export async function endWithRoom(song: KintarInstance): Promise<void> {
  await events.on('teleport-start');
  await fadeOut(song);
  song.daemon.audio.unload();
}
