import { content, inventories, sounds } from '#assets';
import { KintarSprite } from '#engine/scene';
import { renderer } from '#game/core';
import { fader } from '../effects/screen';
import { createBackground } from '../widgets/backdrop';

/** How bright the lamps get: the title lets them shine through. */
const DIM = 0.4;

/** The title comes down out of the dark, the lamps behind it go on, and all ends in light. */
export async function splash(): Promise<void> {
  // Scenes that know beforehand that the splash comes have loaded its assets. For all others this takes a moment.
  await inventories.splashAssets.load(splash);
  const title = new KintarSprite({
    alpha: 0,
    blend: 'add',
    frames: [content.ieSplashForeground],
    position: { y: -60 },
    priority: 1,
  });
  const lamps = createBackground();
  lamps.alpha.value = 0;

  renderer.attach('menu', title);
  sounds.splash.instance(renderer);
  await Promise.all([
    title.alpha.modulate(renderer, 1000, 0, 0, 1),
    title.position.modulate(renderer, 1000, { y: 0 }, { y: 0 }),
  ]);
  renderer.attach('menu', lamps);
  void lamps.alpha.modulate(renderer, 2000, 0, DIM, DIM);
  await renderer.pause(1400);

  const light = fader({ fill: 0xffffff, priority: 2 });
  await light.alpha.modulate(renderer, 2500, 0, 0, 1);
  renderer.detach('menu', title, lamps);
  inventories.splashAssets.unload(splash);
  await light.alpha.modulate(renderer, 300, 0);
  renderer.detach('menu', light);
}
