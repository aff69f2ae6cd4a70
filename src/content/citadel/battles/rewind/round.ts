// One round: all that is there for it comes, and goes with it.
import type { KintarAnimation } from '#engine/scene';
import { battler } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { hyper } from './arena';
import { hp_max } from './heart';
import { hypervisor } from './hypervisor';
import { hyper_phases } from './phases';

const { SOUL, box } = battler;
const { arena, color_fx, fg, hp, load_text, rect_bg, rect_wf, sun, sun_fx, sun_resources, uv } = hyper;

/** From the sky to the words over it. */
const stage = [rect_bg, uv, sun_fx, box, arena, color_fx, sun, hp, fg, rect_wf, load_text];

/** The box is as large as the screen, and nothing of it is seen but the lines in it. */
function openField(): void {
  battler.reset();
  box.position.set(160, 120);
  box.size.set(325, 245);
  box.graphics.visible = false;
  for (const form of sun.children) (form as KintarAnimation).use(sun_resources());
  renderer.attach('menu', ...stage, SOUL);
}

function closeField(): void {
  renderer.detach('menu', ...stage, SOUL);
  arena.objects = [];
  box.graphics.visible = true;
  battler.reposition();
  battler.active = battler.avert = false;
  SOUL.metadata.spriteoverride = null;
  SOUL.scale.y = 1;
  renderer.shake.value = 0;
}

/** Plays a round, and tells whether the heart has held. */
export async function playRound(phase: number): Promise<boolean> {
  const { n } = SAVE.data;
  hypervisor.begin(phase);
  openField();
  n.hp = hp_max();
  SOUL.position.set(160, 160);
  SOUL.alpha.value = 1;
  // Whoever dies here doesn't start anew from where they have saved.
  battler.avert = true;
  game.movement = true;
  hypervisor.instance({ daemon: hyper_phases[phase].daemon });
  renderer.on('tick', hypervisor.tick);
  await renderer.when(() => n.hp <= 0 || !hypervisor.end?.active);
  renderer.off('tick', hypervisor.tick);
  game.movement = false;
  hypervisor.silence();
  closeField();
  return n.hp > 0;
}
