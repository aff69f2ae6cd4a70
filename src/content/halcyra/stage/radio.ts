import { music, musicConvolver, musicFilter, sounds } from '#assets';
import { hush } from '#content/common/stage';
import { isOver } from '#content/common/story/run';
import { renderer } from '#game/core';
import { halcyraStates } from '../states';

const click = () => {
  sounds.equip.instance(renderer).rate.value = 1.8;
};

/** The old radio gets its one station where the boat docks. */
export function startRadio(): void {
  halcyraStates.script('radio').resume = hush();
  // It is held to the ear, whatever the room does to its own music.
  if (!isOver()) musicFilter.value = musicConvolver.value = 0;
  click();
  music.radiosong.instance(renderer);
}
export function stopRadio(): void {
  const memory = halcyraStates.script('radio');
  music.radiosong.stop();
  click();
  memory.resume?.();
  memory.resume = undefined;
}
