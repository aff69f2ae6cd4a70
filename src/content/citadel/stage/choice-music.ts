import type { KintarInstance } from '#engine/audio';
import { events, renderer } from '#game/core';

/** The way from the long hall back to the first street, and on which it is thought over. */
const rooms = ['c_start', 'c_road1', 'c_elevator1', 'c_story', 'c_elevator2', 'c_courtroom'];

/** Lets a piece go along with the player on that way. In other rooms it goes on unheard. */
export async function choiceloop(song: KintarInstance): Promise<void> {
  const full = song.daemon.gain;
  while (!song.stopped) {
    const [, to] = await events.on('teleport-start');
    const isHeard = rooms.includes(to);
    if (isHeard) await events.on('teleport');
    const end = isHeard ? full : 0;
    const fading = song.gain.modulate(renderer, (Math.abs(end - song.gain.value) / full) * 300, end);
    if (!isHeard) await fading;
  }
}
