// Two pads and nothing between them: the phone carries a player who stands on one of them across.
import { filters, music, sounds } from '#assets';
import { hornkin, hornkinTrue } from '#content/common/party';
import { held, say } from '#content/common/stage';
import { isVexalonOffAir } from '#content/common/story/run';
import { type KintarPoint, KintarValue } from '#engine/core';
import { KintarSprite } from '#engine/scene';
import { instances, player } from '#framework';
import { renderer } from '#game/core';
import { tessopPhoneDisplay } from '../../story';
import { halcyraText } from '../../text';

/** How far up a pad its middle is, and how high above that one flies. */
const MIDDLE = 22;
const HEIGHT = 40;

/**
 * All three shine during a flight, but only the two companions are made static, since the player
 * has to walk and fly.
 */
const party = [player, hornkin, hornkinTrue];
const companions = [hornkin, hornkinTrue];

/** The pads of the room, the player's first. */
function findPads(): KintarPoint[] {
  const pads = [...instances('below', 'a_launchpad')].map(({ object }) => object.position);
  // Sorted by distance from the player, so the first pad is the start and the second the goal.
  return pads.sort((a, b) => a.extentOf(player) - b.extentOf(player));
}

/** Lets the party shine as brightly as the value says. */
function shine(power: KintarValue): () => void {
  const { glow } = filters;
  const refresh = () => {
    // At the peak of 2 that `fly` asks for, the inner strength is 0.5 and the outer 2.
    glow.innerStrength = power.value / 4;
    glow.outerStrength = power.value;
  };
  refresh();
  player.on('tick', refresh);
  for (const walker of party) {
    walker.area = renderer.area;
    walker.filters = [glow];
  }
  // The caller has to run this once, or the tick listener and the filters stay on.
  return () => {
    player.off('tick', refresh);
    for (const walker of party) {
      walker.area = undefined;
      walker.filters = [];
    }
  };
}

async function fly(start: KintarPoint, end: KintarPoint): Promise<void> {
  // Up means a smaller y: for a pad at y 300 the middle is 278, and the height of flight 238.
  const [here, there] = [start, end].map(pad => pad.subtract(0, MIDDLE));
  const [above, beyond] = [here, there].map(place => place.subtract(0, HEIGHT));

  // More than 5 off the middle, the player first steps sideways, so that the next walk goes
  // straight up or down.
  if (Math.abs(player.x - here.x) > 5) {
    await player.walk(renderer, 3, { x: here.x });
    await renderer.pause(450);
  }
  await player.walk(renderer, 1, here);
  await renderer.pause(300);

  sounds.equip.instance(renderer).rate.value = 1.25;
  const drone = music.drone.instance(renderer);
  drone.rate.value = 0.8;
  drone.gain.value = 0;
  const power = new KintarValue();
  const fade = shine(power);
  await Promise.all([power.modulate(renderer, 500, 2), drone.gain.modulate(renderer, 500, 2 * music.drone.gain)]);
  await renderer.pause(300);

  // Near rails hide a player who walks behind them, but not one who flies over them.
  const rails = renderer.layers.above.list.filter(object => object instanceof KintarSprite);
  // `filter` has made a list of its own, so the same rails can be put back after the landing.
  renderer.detach('above', ...rails);
  renderer.attach('main', ...rails);
  await player.position.modulate(renderer, 1000, player, above, above);
  await renderer.pause(300);
  renderer.detach('main', player);
  // The high priority goes with the stay in the upper layer, and is set to 0 before the player
  // returns to `main`.
  player.priority.value = 1000;
  renderer.attach('above', player);
  await player.position.modulate(renderer, 1000, beyond);
  renderer.detach('above', player);
  player.priority.value = 0;
  renderer.attach('main', player);
  await player.position.modulate(renderer, 1000, there);
  // The rails go back only when the player is down on the far pad, where they may hide a walker
  // again.
  renderer.detach('main', ...rails);
  renderer.attach('above', ...rails);

  drone.stop();
  await renderer.pause(300);
  sounds.equip.instance(renderer).rate.value = 1.25;
  await power.modulate(renderer, 500, 0);
  await renderer.pause(300);
  await player.walk(renderer, 1, end.add(0, 5));
  // The glow has already sunk to 0 by now, so taking the filters off makes no visible jump.
  fade();
}

export const launchpad = held(async () => {
  if (player.face !== 'up') return;
  if (!tessopPhoneDisplay() || isVexalonOffAir()) return say(...halcyraText.a_halcyra.overworld.platformDeny());
  const [start, end] = findPads();
  // `fly` moves the player alone. The companions are static until it has ended, and their walking
  // sprites are reset so that none stops in mid-stride.
  for (const { metadata, preset } of companions) {
    metadata.static = true;
    for (const sprite of Object.values(preset.walk)) sprite.reset();
  }
  await fly(start, end);
  for (const { metadata } of companions) metadata.static = false;
});
