// Sleeping in the child's room, and what a first night changes.
import { content } from '#assets';
import type { PlainPoint } from '#engine/core';
import { type KintarObject, KintarSprite } from '#engine/scene';
import { calcBonusHP, calcHP, dialogue, player, tracker, world } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outlandsText } from '../text';
import { lampOut } from './lamp';
import { layPie } from './pie';

export const BED: PlainPoint = { x: 221, y: 137 };
const HP_MOST = 99;

/** Shows the child in bed for a moment, between two darknesses. */
export async function showAsleep(dark: KintarObject): Promise<void> {
  const blanket = new KintarSprite({
    frames: [SAVE.data.b.w_state_lamp ? content.iooOMorvenaTavrinOver : content.iooOMorvenaTavrinOverLight],
    position: { x: 206, y: 119 },
  });
  renderer.attach('above', blanket);
  await dark.alpha.modulate(renderer, 1000, 0);
  await renderer.pause(2000);
  await dark.alpha.modulate(renderer, 1000, 1);
  renderer.detach('above', blanket);
}

/** Whoever is left of a people that has been killed leaves in the first night. */
function flee(): void {
  if (!world.killed5) return;
  while (world.population > 0) {
    world.bully();
    SAVE.data.n.evac_wastelands++;
  }
}

/** The night after the first day: there is pie in the morning. */
export function passFirstNight(): void {
  SAVE.data.n.plot = 8.1;
  SAVE.data.n.state_pie = 1;
  lampOut();
  flee();
  layPie();
}

/** The child stands beside the bed, better than before. */
export async function wakeUp(): Promise<void> {
  const { n } = SAVE.data;
  n.hp = Math.max(n.hp, Math.min(calcHP() + calcBonusHP(), HP_MOST));
  player.position.x = 195;
  player.face = 'left';
  tracker.gather(player.face, player.position);
  if (!world.postnoot || n.plot === 72) return;
  await renderer.pause(1000);
  await dialogue('auto', ...outlandsText.a_outlands.nosleep);
  world.nootflags.add('sleep');
}
