// One of Zimble's rounds: all that is there for it comes, and goes with it.
import type { PlainPoint } from '#engine/core';
import type { KintarAnimation, KintarObject } from '#engine/scene';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { hyper } from './arena';
import { LAST } from './clock';
import { color_reset, hp_max, rim } from './heart';
import { hypervisor } from './hypervisor';
import { hyper_phases } from './phases';
import { notice } from './screen';

const { SOUL, box } = battler;
const { arena, color_fx, fg, hp, load_text, rect_bg, rect_wf, sun, sun_fx, sun_resources, uv, zbf } = hyper;

/** From the sky to what is seen over the heart. */
const stage = [sun_fx, uv, box, arena, color_fx, sun, hp, SOUL];

/** What is there whatever is played. */
const frame = [rect_bg, fg, rect_wf, notice, load_text];

/** Brings the heart to a field of its own, of which nothing is seen but the lines in it. */
export function openField(size: PlainPoint, ...objects: KintarObject[]): void {
  battler.reset();
  box.position.set(size.x / 2, 120);
  box.size.set(size);
  box.graphics.visible = false;
  // A player who dies here doesn't start anew from where they have saved.
  battler.avert = true;
  rect_wf.alpha.value = fg.alpha.value = 0;
  renderer.attach('menu', ...frame, ...objects);
}

export function closeField(...objects: KintarObject[]): void {
  renderer.detach('menu', ...frame, ...objects);
  box.graphics.visible = true;
  battler.reposition();
  battler.active = battler.avert = false;
  SOUL.metadata.spriteoverride = null;
  SOUL.scale.y = 1;
  renderer.shake.value = 0;
}

/**
 * Plays a round with a heart that may have cracks already, and tells whether it has held. A player who plays it again
 * goes on from the last saved moment.
 */
export async function playRound(phase: number, cracks = 0, again = false): Promise<boolean> {
  const { n } = SAVE.data;
  if (!again) hypervisor.begin(phase);
  for (const form of sun.children) (form as KintarAnimation).use(sun_resources());
  openField({ x: 325, y: 245 }, ...stage);
  SOUL.attach(rim);
  box.position.x = 160;
  battler.dodging = true;
  SOUL.alpha.value = 1;
  if (!again || !hypervisor.goOn()) {
    if (again) hypervisor.begin(phase);
    // The purple heart is carried up to the sun, the blue one falls.
    SOUL.position.set(160, phase === 4 ? 215 : 160);
    hypervisor.instance({ daemon: hyper_phases[phase].daemon });
  }
  n.hp = hp_max() - cracks;
  battler.invulnerable = 0;
  if (phase === LAST) renderer.filters.push(zbf);
  renderer.on('tick', hypervisor.tick);
  await renderer.when(() => n.hp <= 0 || !hypervisor.end?.active);
  renderer.off('tick', hypervisor.tick);
  renderer.filters = renderer.filters.filter(filter => filter !== zbf);
  zbf.strength = 0;
  battler.dodging = false;
  hypervisor.silence();
  color_reset();
  closeField(...stage);
  SOUL.detach(rim);
  arena.objects = [];
  return n.hp > 0;
}
