// A player who holds the artifact up in the right room sees more than is there, until the book is taken.
import { AdvancedBloomFilter } from 'pixi-filters';
import { music, sounds } from '#assets';
import { holdMusic } from '#content/common/stage';
import { world } from '#framework';
import { atlas, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { tome } from '#game/story';
import { foundryStates } from '../states';

const memory = () => foundryStates.room('f_truth');

const bloom = (bloomScale: number) =>
  new AdvancedBloomFilter({ bloomScale, brightness: 1, quality: 10, threshold: 0.5 });

/** The room begins to shine. */
export async function beginVision(): Promise<void> {
  atlas.switch(null);
  atlas.detach(renderer, 'menu', 'sidebar');
  SAVE.data.n.epiphany = tome.shining;
  world.cutscene_override = true;
  sounds.epiphany.instance(renderer);
  memory().resume = holdMusic();
  await renderer.pause(1200);
  const light = bloom(0);
  memory().fi = light;
  renderer.filters.push(light);
  const song = music.splendor.instance(renderer);
  song.gain.value = 0;
  song.rate.value = 0.75;
  memory().muzi = song;
  void song.gain.modulate(renderer, 2000, 0.6);
  const start = renderer.time;
  await renderer.when(() => {
    light.bloomScale = Math.min((renderer.time - start) / 2000, 1) / 2;
    return light.bloomScale >= 0.5;
  });
}

/** Lets the room shine again for a player who comes back without having taken the tome. */
export function resumeVision(): void {
  const state = memory();
  world.cutscene_override = true;
  state.resume ??= holdMusic();
  state.fi ??= bloom(0.5);
  if (!renderer.filters.includes(state.fi)) renderer.filters.push(state.fi);
  if (!state.muzi) {
    state.muzi = music.splendor.instance(renderer);
    state.muzi.gain.value = 0;
  }
  state.muzi.rate.value = 0.75;
  void state.muzi.gain.modulate(renderer, 300, 0.6);
}

/** The light goes out at once, the music softly. */
export function endVision(): void {
  const { fi, muzi, resume } = memory();
  Object.assign(memory(), { fi: undefined, muzi: undefined, resume: undefined });
  resume?.();
  world.cutscene_override = false;
  if (fi) renderer.filters = renderer.filters.filter(filter => filter !== fi);
  void muzi?.gain.modulate(renderer, 300, 0).then(() => muzi.stop());
}
