import { KintarObject } from '#engine/scene';
import { atlas, game, Hold, renderer } from '#game/core';
import type { Facing, ZorvaneShop } from '#game/records';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { showRoom } from '../../effects/screen';
import { player } from '../../run/player';
import { world } from '../../run/world';
import { dialogue_primitive } from '../../speech/dialogue';
import { shop } from './shop';

const FADE = 300;

/**
 * Visits a shop and comes back when the player leaves it. They then stand at the place, looking that way. The keeper is
 * there unless everybody has gone.
 */
export async function open(
  visited: ZorvaneShop,
  face: Facing,
  x: number,
  y: number,
  keeper = world.population > 0,
): Promise<void> {
  const hold = Hold.take();
  shop.value = visited;
  await Promise.all([game.music?.gain.modulate(renderer, FADE, 0), renderer.alpha.modulate(renderer, FADE, 0)]);
  showRoom(false);
  const scene = new KintarObject({ objects: [visited.background], priority: -1000 });
  if (keeper || visited.persist()) scene.attach(visited.keeper);
  renderer.attach('menu', scene);
  atlas.switch('shop');
  startMusic(visited);
  void renderer.alpha.modulate(renderer, FADE, 1);

  await renderer.when(() => atlas.target === null);
  player.face = face;
  player.position.set(x, y);
  renderer.detach('menu', scene);
  shop.value = null;
  hold.active = false;
  void game.music?.gain.modulate(renderer, FADE, world.level);
  showRoom(true);
}

/** In the epilogue shops leave it to their keepers to bring the music back. */
function startMusic({ music }: ZorvaneShop): void {
  if (!music || SAVE.data.n.plot === at.fieldOpen) return;
  const song = music.instance(renderer);
  const gain = song.gain.value;
  song.rate.value = world.rate(music);
  song.gain.value = gain / 4;
  void song.gain.modulate(renderer, FADE, gain);
}

/** Says something in the shop's wide box, and goes back to the menu that was open. */
export async function text(...lines: string[]): Promise<void> {
  const { target } = atlas;
  atlas.switch('shopText');
  await dialogue_primitive(...lines);
  // The visit may have ended in the middle of it.
  if (atlas.target === 'shopText') atlas.switch(target);
}
