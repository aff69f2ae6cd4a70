// Music that belongs to a way and not to a room.
import { music } from '#assets';
import { stableRooms } from '#content/common';
import { blackout, startEpilogue, still } from '#content/common/stage';
import { isOver } from '#content/common/story/run';
import type { KintarInstance } from '#engine/audio';
import { engageDelay, world } from '#framework';
import { events, game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { haveAllWoken } from '../story';

/** Lets a piece go along with the player on a way. In other rooms it goes on unheard, or rests. */
async function follow(song: KintarInstance, isHeardIn: (room: string) => boolean, rests = false): Promise<void> {
  const full = song.daemon.gain;
  while (!song.stopped) {
    const [, to] = await events.on('teleport-start');
    const isHeard = isHeardIn(to);
    if (isHeard) await events.on('teleport');
    if (isHeard && rests) song.rate.value = song.daemon.rate;
    const end = isHeard ? full : 0;
    const fading = song.gain.modulate(renderer, (Math.abs(end - song.gain.value) / full) * 300, end);
    if (isHeard) continue;
    await fading;
    if (rests) song.rate.value = 0;
  }
}

/** The way from the long hall back to the first street, and on which it is thought over. */
export const choicerooms = ['c_start', 'c_road1', 'c_elevator1', 'c_story', 'c_elevator2', 'c_courtroom'];

export const choiceloop = (song: KintarInstance): Promise<void> => follow(song, room => choicerooms.includes(room));

/** The last second from which the song goes on after loading. The bars that are repeated come soon after. */
const LAST_BARS = 230.4;

const isCity = (room: string) => room.startsWith('c');

/**
 * What plays when Tavrin and a killer come, of whom the whole city has heard. It goes on where the saved run left it, and
 * behind the city to its end.
 */
export function armaloop(): Promise<void> {
  const song = music.approach.instance(renderer, Math.min(SAVE.data.n.armaloop, LAST_BARS), true);
  song.loop = SAVE.data.n.plot < at.judgement;
  if (!isCity(game.room)) song.gain.value = song.rate.value = 0;
  return follow(song, isCity, true);
}

/** Notes where it is, for a player who goes on from here. In the long hall it may have ended. */
export function markArmaloop(): void {
  const { n } = SAVE.data;
  const [song] = music.approach.instances;
  if (song) n.armaloop = song.position;
  else if (n.plot === at.judgement && n.armaloop > 0) n.armaloop = 0;
}

/** A player who goes on in the archive has to wake up there first. */
async function resumeArchive(): Promise<void> {
  world.cutscene_override = true;
  await events.on('teleport');
  await still(() =>
    blackout({}, async () => {
      await renderer.pause(2000);
      game.music = music.archive.instance(renderer, 0, true);
    }),
  );
  world.cutscene_override = false;
  void engageDelay();
}

/** What a loaded run was in the middle of. */
export function resumeSongs(): void {
  const { b, n, s } = SAVE.data;
  const isInArchive = n.plot === at.offer && stableRooms.includes(game.room);
  // After the last memory the halls are quiet, up to the way out.
  if (isInArchive && haveAllWoken()) world.cutscene_override = true;
  else if (isInArchive) void resumeArchive();
  else if (n.plot === at.kingWalks && b.armaloop && SAVE.flag.n.ga_tavrinMonologueX < 1) void armaloop();
  else if (n.plot === at.judgement && n.armaloop > 0) void armaloop();
  else if (n.plot === at.judgement && b.choiceloop) {
    const song = music.thechoice.instance(renderer);
    if (!choicerooms.includes(game.room)) song.gain.value = 0;
    void choiceloop(song);
  } else if (isOver() && !s.room.startsWith('_')) startEpilogue();
}
