import { hornkinTrue } from '#content/common';
import { sayAbove } from '#content/common/stage';
import type { KintarObject } from '#engine/scene';
import { epilogue, player, tracker } from '#framework';
import { game, renderer } from '#game/core';
import { holdOut } from '../../stage/hold-out';
import { outlandsText } from '../../text';

/** The line of Tavrin's question on which the child answers it, with a hand. */
const ANSWERED = 9;

/** After the true ending the child wakes up where all began, and not alone. `dark` covers the screen at first. */
export async function AWAKEN(dark: KintarObject): Promise<void> {
  const { d48, d49, d50, d51, d52 } = outlandsText.a_outlands.finaltext;
  player.face = 'right';
  player.position.set(160, 255);
  player.rotation.value = -90;
  for (const sprite of Object.values(player.sprites)) sprite.anchor.y = 0;
  hornkinTrue.face = 'right';
  hornkinTrue.metadata.override = true;
  hornkinTrue.position.set(100, 260);
  renderer.attach('main', hornkinTrue);
  const song = epilogue();
  const { gain } = song.daemon;
  song.gain.value = 0;
  await Promise.all([dark.alpha.modulate(renderer, 5000, 0), song.gain.modulate(renderer, 5000, gain)]);
  renderer.detach('menu', dark);

  await renderer.pause(1500);
  for (const sprite of Object.values(player.sprites)) sprite.anchor.y = 1;
  player.face = 'up';
  player.position.y += 5;
  player.rotation.value = 0;
  game.camera = player;
  await renderer.pause(1000);
  await sayAbove(...d48);
  player.face = 'left';
  await hornkinTrue.walk(renderer, 3, { x: 139 });
  await renderer.pause(2000);
  await sayAbove(...d49);
  await renderer.pause(1000);
  hornkinTrue.face = 'up';
  // From behind he is so wide that his ears reach as far as the child: behind their head, not before it.
  hornkinTrue.priority.value = player.y - 1;
  await renderer.pause(2000);
  await sayAbove(...d50);
  await renderer.pause(2000);
  hornkinTrue.priority.value = 0;
  hornkinTrue.face = 'right';
  hornkinTrue.metadata.override = false;
  tracker.supplant('right');
  await holdOut('hand', ANSWERED, () => sayAbove(...d51));
  await renderer.pause(1000);
  await sayAbove(...d52);
  // For modifications that have stopped the player by hand.
  game.movement = true;
}
