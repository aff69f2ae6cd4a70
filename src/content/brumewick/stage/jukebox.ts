import { content, type Key, music, musicRegistry } from '#assets';
import { fadeIn, fadeOut, startEpilogue } from '#content/common/stage';
import { isOver, isRescue, isVexalonOffAir } from '#content/common/story/run';
import type { KintarAsset, KintarInventory } from '#engine/assets';
import type { RoomKey } from '#framework';
import { events, game, renderer, rooms } from '#game/core';
import { SAVE } from '#game/save';
import type { brumewickStates } from '../states';

type Bar = ReturnType<typeof brumewickStates.room<'s_torvashs'>>;

/** What the jukebox has, by the number that the save keeps of the choice. */
const tracks = [
  { piece: 'djbeatLoop', file: 'amDjbeatLoop' },
  { piece: 'secretsongLoop', file: 'amSecretsongLoop' },
  { piece: 'gribbboss', file: 'amGribbboss' },
] as const satisfies readonly { piece: keyof typeof music; file: Key }[];

const chosen = () => tracks[SAVE.data.n.state_brumewick_jukebox - 1];

/** Has the chosen track loaded with the bar from now on, or no longer. Gives both. */
export function updateJukebox(remove = false): [bar: KintarInventory, track: KintarAsset] {
  const { preload } = rooms.of('s_torvashs');
  const track: KintarAsset = content[chosen().file];
  const assets = preload.assets as KintarAsset[];
  const index = assets.indexOf(track);
  if (!remove) assets.push(track);
  else if (index >= 0) assets.splice(index, 1);
  return [preload, track];
}

/** Turns it off, wherever the player is. */
export function turnOffJukebox(): void {
  if (SAVE.data.n.state_brumewick_jukebox === 0) return;
  const [bar, track] = updateJukebox(true);
  SAVE.data.n.state_brumewick_jukebox = 0;
  track.unload(bar);
}

const isOn = () => SAVE.data.n.state_brumewick_jukebox > 0 && !isVexalonOffAir();

/** Has the track that was on when the game was saved loaded with the bar. */
export function resumeJukebox(): void {
  if (isOn()) updateJukebox();
}

/** In the days after the story one piece plays in all rooms. It stops if the jukebox is on in the bar. */
export function makeWayForJukebox(_: RoomKey, to: RoomKey): void {
  if (to !== 's_torvashs' || !isOver() || !isOn()) return;
  const { reunited, uwa } = music;
  void fadeOut((isRescue() ? uwa : reunited).instances[0]).then(stopEpilogue);
}

/** Ends the music that goes on through all rooms once everybody packs. */
export function stopEpilogue(): void {
  music.uwa.stop();
  music.reunited.stop();
}

/** Plays the chosen track in place of the room's music, for as long as the player stays or lets it. */
export function barmusic(bar: Bar): void {
  game.music?.stop();
  stopEpilogue();
  const song = fadeIn(musicRegistry.of(chosen().piece));
  bar.customs = song;
  bar.customsLevel = song.daemon.gain;
  void events.on('teleport-start').then(() => void song.gain.modulate(renderer, 300, 0));
  void events.on('teleport').then(() => {
    song.stop();
    // It may have been switched off, or another one be playing.
    if (bar.customs !== song) return;
    bar.customs = bar.customsLevel = undefined;
    if (isOver()) startEpilogue();
  });
}
