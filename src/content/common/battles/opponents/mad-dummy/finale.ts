// The mad dummy runs out of helpers, and then of everything else.
import { content, sounds } from '#assets';
import { KintarMath } from '#engine/core';
import { FEET, KintarAnimation, KintarHitbox, KintarObject, KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { events, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { commonText } from '../../../text';
import { float } from '../../float';
import { sullimoop } from '../../patterns/sullimoop';
import type { MadAnswer } from './mad';
import { puppetOf } from './puppet';
import { maddummyFaceHeader } from './speech';

const text = commonText.b_opponent_maddummy;

const say = (answer: MadAnswer, lines: string[]) => answer.dialogue(false, ...lines);

/** Whether the player has lost meanwhile: the rest of the scene isn't for them. */
const isLost = () => SAVE.data.n.hp === 0;

/**
 * Runs in place of the usual end of the third phase's attack, so neither `change` nor `resetBox`
 * follows it. The scene leaves at several points once the player's hp is 0; otherwise it closes by
 * firing `exit`.
 */
export async function finale(answer: MadAnswer): Promise<void> {
  const { vars, volatile: entry } = answer;
  const puppet = puppetOf(entry)!;
  const sway = (speed: number, multiplier: number) => Object.assign(puppet, { multiplier, speed });
  // The `say` in speech.ts saves center and intensity before a line and puts them back after it.
  // With both at 0 from the start, the dummy also stays in its place between the lines of this
  // scene.
  puppet.movement.center.set(0);
  puppet.movement.intensity = 0;
  await say(answer, text.phaseChange3a1);
  sway(3, 1.75);
  await say(answer, text.phaseChange3a2);
  sway(1, 1.25);
  await throwKnife(answer);
  if (isLost()) return;
  for (const [lines, speed, multiplier] of [
    [text.phaseChange3c1, 1, 0.5],
    [text.phaseChange3c2, 4, 2],
    [text.phaseChange3c3, 1, 0.5],
    [text.phaseChange3c4, 4, 2],
    [text.phaseChange3c5, 3.5, 6],
  ] as const) {
    // Set before the lines are spoken, so that the puppet sways to the mood of the words: slow and
    // narrow with 1 and 0.5, quick and wide with 4 and 2.
    sway(speed, multiplier);
    await say(answer, lines);
  }
  sway(3, 10);

  // Neither call is awaited: the dummy's ranting and the tears have to run side by side while the
  // next line waits for a hit. The loop in `rave` ends with that same hit, or with the player's
  // loss.
  void rave(answer);
  void sullimoop.flood();
  await renderer.when(() => isLost() || Boolean(vars.finalhit));
  typer.reset(true);
  battler.music?.stop();
  await renderer.pause(1000);
  // The wait above ends on a tear's hit as well as on a loss, and hp may still run out during the
  // pause, so the two cases are told apart here.
  if (isLost()) return;

  await say(answer, text.phaseChange3e);
  const { position } = entry.container;
  await position.modulate(renderer, 1450, { y: -40 });
  position.y = -1000;
  await renderer.pause(1650);
  await visit();
  if (!isLost()) events.fire('exit');
}

/** It has one knife, which is for bread. It aims at the heart for as long as the dummy speaks. */
async function throwKnife(answer: MadAnswer): Promise<void> {
  const puppet = puppetOf(answer.volatile)!;
  sounds.bell.instance(renderer);
  const knife = new KintarHitbox({
    anchor: 0,
    metadata: { bullet: true, damage: 99 },
    objects: [new KintarSprite({ anchor: 0, frames: [content.ibbDummyknife] })],
    position: { x: 120, y: 60 },
    rotation: 160,
    size: { x: 30, y: 10 },
    tint: 0xff6969,
  });
  renderer.attach('menu', knife);
  // After a loss this function returns before it detaches the knife, and then the entry in
  // `battler.garbage` still records it.
  battler.garbage.push(['menu', knife]);
  await knife.rotation.modulate(renderer, 300, 110);
  const aim = () => {
    knife.rotation.value = knife.position.angleTo(battler.SOUL.position);
  };
  // Turns the knife on every tick while the dialogue below is awaited, so the player can't escape
  // the throw by moving early.
  knife.on('tick', aim);
  Object.assign(puppet, { multiplier: 2, speed: 4 });
  await say(answer, text.phaseChange3b);
  // The aim has to stop before the throw, or the flying knife would go on turning towards the
  // heart. One last `aim()` takes the newest position, and the velocity is worked out once from
  // that angle, so the knife flies straight and can be dodged.
  knife.off('tick', aim);
  aim();
  sounds.arrow.instance(renderer);
  knife.velocity.set(KintarMath.ray(knife.rotation.value, 6));
  await renderer.when(() => knife.y > 240);
  if (isLost()) return;
  Object.assign(puppet, { multiplier: 0.5, speed: 1 });
  await renderer.pause(1000);
  renderer.detach('menu', knife);
}

/** The mad dummy goes on and on, until Sullimoop's tear has hit it. */
async function rave(answer: MadAnswer): Promise<void> {
  // Both conditions are read between two rounds of the lines, not during one.
  while (!answer.vars.finalhit && !isLost()) await say(answer, text.phaseChange3d);
}

/** Sullimoop, who has wept, comes down and goes again. */
async function visit(): Promise<void> {
  const ghost = float(new KintarAnimation({ active: true, anchor: FEET, resources: content.ibcSullimoopBattle }));
  const holder = new KintarObject({ objects: [ghost], position: { x: 160, y: 0 } });
  renderer.attach('menu', holder);
  battler.garbage.push(['menu', holder]);
  await holder.position.modulate(renderer, 2500, { y: 94 });
  // The next lines are Sullimoop's. With the listener still on, a face code in them would change
  // the dummy's head.
  typer.off('header', maddummyFaceHeader);
  if (isLost()) return;
  typer.magic = battler.ghost_magic;
  await battler.monster(false, { x: 192.5, y: 16.5 }, battler.bubbles.sullimoop, ...text.final1());
  await holder.position.modulate(renderer, 2000, { y: 0 });
  renderer.detach('menu', holder);
}
