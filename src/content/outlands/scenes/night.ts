// Sleeping in the child's room, and what a first night changes.

import { content, musicConvolver } from '#assets';
import { evacuate } from '#content/common';
import { bullyEnding } from '#content/common/scenes/last-night';
import { isOver } from '#content/common/story/run';
import type { KintarInstance } from '#engine/audio';
import type { PlainPoint } from '#engine/core';
import { type KintarObject, KintarSprite } from '#engine/scene';
import { calcBonusHP, calcHP, dialogue, player, teleport, tracker, world } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { lampOut } from '../stage/lamp';
import { outlandsText } from '../text';
import { layPie } from './pie';

export const BED: PlainPoint = { x: 221, y: 137 };
const HP_MOST = 99;

/** Lets the music sink away from a child who falls asleep. It takes three seconds. */
export async function drowse(song: KintarInstance | null): Promise<void> {
  await renderer.pause(1850);
  song?.rate.modulate(renderer, 1150, song.rate.value * 0.875);
  await musicConvolver.modulate(renderer, 1150, 0.8);
}

/** Takes the sleeping child to their bed. Nothing is heard or seen of it. */
export async function putToBed(): Promise<void> {
  musicConvolver.value = 0;
  await Promise.all([
    renderer.pause(2000),
    teleport('w_morvena_tavrin', 'down', BED.x, BED.y, { fade: false, fast: true }),
  ]);
}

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
  if (world.runaway) return bullyEnding();
  renderer.detach('above', blanket);
}

/** The night after the first day: there is pie in the morning. */
export function passFirstNight(): void {
  SAVE.data.n.plot = at.firstNight;
  SAVE.data.n.state_pie = outcome.pie.waiting;
  lampOut();
  evacuate('wastelands');
  layPie();
}

/** The child stands beside the bed, better than before. */
export async function wakeUp(): Promise<void> {
  const { n } = SAVE.data;
  n.hp = Math.max(n.hp, Math.min(calcHP() + calcBonusHP(), HP_MOST));
  player.position.x = 195;
  player.face = 'left';
  tracker.gather(player.face, player.position);
  if (!world.postnoot || isOver()) return;
  await renderer.pause(1000);
  await dialogue('auto', ...outlandsText.a_outlands.nosleep);
  world.nootflags.add('sleep');
}
