import { hornkinTrue } from '#content/common';
import { sayAbove, slide } from '#content/common/stage';
import { KintarObject, KintarRectangle } from '#engine/scene';
import { epilogue, player, tracker } from '#framework';
import { game, renderer } from '#game/core';
import { outlandsText } from '../../text';

/** How many lines of his question there are before the child answers it. */
const ASKED = 9;

/** The child's hand in its glove, held out to Tavrin on the left. */
const heldOut = () =>
  new KintarObject({
    objects: [
      new KintarRectangle({ fill: 0, position: { x: -13, y: -12 }, size: { x: 9, y: 6 } }),
      new KintarRectangle({ fill: 0xff6a55, position: { x: -8, y: -11 }, size: { x: 4, y: 4 } }),
      new KintarRectangle({ fill: 0xffffff, position: { x: -12, y: -11 }, size: { x: 4, y: 4 } }),
    ],
    position: player.position,
    priority: 999,
  });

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
  // From behind he is so wide that the child makes room for his ears.
  const { x } = player;
  void slide({ x: x + 7 });
  await renderer.pause(2000);
  await sayAbove(...d50);
  void slide({ x });
  await renderer.pause(2000);
  hornkinTrue.face = 'right';
  hornkinTrue.metadata.override = false;
  tracker.supplant('right');
  await sayAbove(...d51.slice(0, ASKED));
  const hand = heldOut();
  renderer.attach('main', hand);
  await sayAbove(...d51.slice(ASKED));
  renderer.detach('main', hand);
  await renderer.pause(1000);
  await sayAbove(...d52);
  // For modifications that have stopped the player by hand.
  game.movement = true;
}
