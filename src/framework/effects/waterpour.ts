import { content } from '#assets';
import { FEET, KintarAnimation } from '#engine/scene';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { player } from '../run/player';
import { reached } from './reached';

/** The frame in which the cup is empty. */
const EMPTY = 8;

/** The player pours the water out of their cup. */
export async function waterpour(): Promise<void> {
  const resources = content.iocTamselLeftWaterPour;
  const pouring = new KintarAnimation({
    active: true,
    anchor: FEET,
    position: player.position,
    resources,
  });
  // No room has this picture ready.
  await resources.load(pouring);
  player.alpha.value = 0;
  renderer.attach('main', pouring);
  await renderer.when(() => reached(pouring, EMPTY));
  pouring.disable();
  SAVE.data.b.water = false;
  await renderer.pause(650);
  renderer.detach('main', pouring);
  player.alpha.value = 1;
  resources.unload(pouring);
}
