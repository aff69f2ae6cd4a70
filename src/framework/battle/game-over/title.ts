/*
 * Starts the looping song and fades the title in without waiting, so the caller goes on at once
 * and later calls the returned function to end both.
 */
import { content, musicMixer, soundMixer, sounds } from '#assets';
import type { KintarAudio } from '#engine/audio';
import { KintarSprite } from '#engine/scene';
import type { Stage } from '.';
import { soundPastMixers } from './sound';

/** Shows the title, to music or to the wind. The function that it gives lets both fade. */
export function showTitle(stage: Stage, song: KintarAudio): () => Promise<void> {
  // The wind keeps its own settings and the loudness of sounds; another song gets gain 1, scaled
  // by the music mixer.
  const daemon =
    song === sounds.wind.audio
      ? soundPastMixers(soundMixer, sounds.wind)
      : soundPastMixers(musicMixer, { audio: song });
  daemon.loop = true;
  const music = daemon.instance(stage);
  const title = new KintarSprite({ alpha: 0, frames: [content.ibuDefeat], position: { x: 57, y: 18 }, scale: 0.5 });
  stage.attach('menu', title);
  void title.alpha.modulate(stage, 1250, 1);
  return async () => {
    await Promise.all([music.gain.modulate(stage, 1250, 0), title.alpha.modulate(stage, 1250, 0)]);
    music.stop();
    stage.detach('menu', title);
  };
}
