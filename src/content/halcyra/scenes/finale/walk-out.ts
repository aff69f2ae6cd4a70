// Tessop walks the player to the lift, and doesn't manage to say why.
import { characters } from '#content/common';
import { farAboveBox, sayBelow, still } from '#content/common/stage';
import { hasGoneOnKilling, isAfterRewind, isKillingRoute, isTessopGrieving } from '#content/common/story/run';
import { character, player, teleport, world } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { halcyraText } from '../../text';

const text = halcyraText.a_halcyra.story;

/** How far behind Tessop the player keeps. */
const STEP = 30;

async function walkAlong(): Promise<void> {
  const preset = isTessopGrieving() ? characters.tessopSad : characters.tessop;
  const tessop = character('tessop', preset, { x: 40, y: 140 }, 'down');
  const go = (x: number, ...first: { y: number }[]) =>
    Promise.all([tessop.walk(renderer, 3, { x }), player.walk(renderer, 3, ...first, { x: x - STEP })]);
  await renderer.pause(1300);
  // The player is still at the door, far below her.
  await farAboveBox(() => sayBelow(...text.endwalk0()));
  await player.walk(renderer, 3, { x: 40, y: 140 + STEP });
  await go(220, { y: 140 });
  await sayBelow(...text.endwalk1());
  await go(540);
  await sayBelow(...text.endwalk2());
  const through = tessop.walk(renderer, 3, { x: 620 }).then(() => tessop.alpha.modulate(renderer, 300, 0));
  await player.walk(renderer, 3, { x: 610 });
  await Promise.all([through, teleport('a_core_exit2', 'right', 20, 120, world)]);

  tessop.position.set(50, 120);
  tessop.alpha.value = 1;
  renderer.attach('main', tessop);
  await go(160);
  await sayBelow(...text.endwalk3());
  await go(540);
  if (isAfterRewind()) world.nootflags.add('tessop');
  // For the first time Tessop looks at them.
  tessop.face = 'left';
  await sayBelow(...text.endwalk4());
  const { x } = renderer.position.clamp(...renderer.region);
  await tessop.walk(renderer, 3, { y: 140 }, { x: x - 180 });
  renderer.detach('main', tessop);
}

/** Tessop waits for a player who has been let go by the audience, and whom she can bear to look at. */
export async function walkOut(): Promise<void> {
  const { b, n } = SAVE.data;
  if (isKillingRoute() || hasGoneOnKilling() || n.plot >= at.coreEnd || b.killed_vexalon) return;
  n.plot = at.coreEnd;
  await still(walkAlong);
}
