// The cables that hold Vexalon: what they do for him, and what he does without them.
import { filters, music, sounds } from '#assets';
import { whiteout } from '#content/common/stage';
import { KintarValue } from '#engine/core';
import { KintarRectangle } from '#engine/scene';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { halcyraText } from '../../text';
import { dancerOf } from './figure';
import { CABLES, type ShowAnswer } from './vars';

const text = halcyraText.b_opponent_vexalon2;

/** A current that swells, from the middle of its sound on. */
function surge(seconds: number, gain: number) {
  const current = sounds.surge.instance(renderer, 1.5);
  const usual = current.gain.value;
  current.rate.value = 8.5 / seconds;
  current.gain.value = usual / 4;
  void current.gain.modulate(renderer, 500, usual * gain);
  return current;
}

/** The last cable is gone, and with it whatever kept Vexalon in check. */
export async function threaten({ dialogue, vars, volatile: entry }: ShowAnswer): Promise<void> {
  vars.finalthreat = true;
  const { face, pose } = dancerOf(entry);
  battler.music?.stop();
  await dialogue(false, ...text.turnTalkX1a);
  void battler.alpha.modulate(renderer, 1500, 0);
  await renderer.pause(1500);
  await dialogue(false, ...text.turnTalkX1b);

  const current = surge(4, 1);
  const shaking = renderer.shake.modulate(renderer, 3000, 2);
  await renderer.pause(2500);
  await whiteout({ fall: 500, priority: Infinity, rise: 500 }, async () => {
    await shaking;
    current.stop();
    renderer.shake.value = 0;
    face.index = 27;
    pose.leftLegIndex = 5;
    pose.ticks = 0;
    await renderer.pause(1000);
  });
  await renderer.pause(1000);
  await dialogue(false, ...text.turnTalkX1c);

  battler.music = music.glovesFinal.instance(renderer);
  battler.alpha.value = 1;
  pose.tickSpeed.value = 1.5;
  pose.doTick = true;
  while (vars.turns < 18) vars.turns += 12;
  pose.dancedelay = 25;
}

const FULL = 75;

/** How many pixels long the bar is for a share of the HP, rounded to half a pixel. */
const lengthOf = (share: number, round: (length: number) => number) => round((FULL - 0.5) * share * 2) / 2;

/** The cables that are left make up for a part of what Vexalon has lost: all of them for all of it. */
export async function mend({ vars, volatile: entry }: ShowAnswer): Promise<void> {
  const { hp } = entry.opponent;
  const healed = entry.hp + (hp - entry.hp) * (1 - (1 - vars.wires / CABLES) ** 2);
  const { cables } = dancerOf(entry);
  const order = cables.map(cable => ({ cable, place: Math.random() })).sort((a, b) => a.place - b.place);
  for (const [index, { cable }] of order.entries()) cable.pulse(4 * index);

  const life = new KintarRectangle({
    anchor: { y: 0 },
    fill: 0xff3f3f,
    position: { x: 0.25 - FULL / 2 },
    size: { x: lengthOf(entry.hp / hp, Math.ceil), y: 7 },
    stroke: -1,
  });
  const bar = new KintarRectangle({
    alpha: 0,
    anchor: 0,
    area: renderer.area,
    border: 0.5,
    fill: 0,
    filters: [filters.bloomX],
    objects: [life],
    position: { x: 160, y: 25 },
    scale: 2,
    size: { x: FULL, y: 7.5 },
    stroke: 0xffffff,
  });
  const tremor = new KintarValue();
  bar.on('tick', () => {
    bar.offsets[0].x = tremor.value * (2 * Math.random() - 1);
  });
  renderer.attach('menu', bar);
  await Promise.all([bar.alpha.modulate(renderer, 500, 1), bar.scale.modulate(renderer, 500, 1)]);

  const current = surge(4, 0.5);
  void tremor.modulate(renderer, 3000, 0, 2);
  void bar.scale.modulate(renderer, 2500, 1.1);
  await life.size.modulate(renderer, 3000, { x: lengthOf(healed / hp, Math.floor) });
  current.stop();
  for (const cable of cables) cable.isActive = false;
  await Promise.all([bar.scale.modulate(renderer, 500, 2), bar.alpha.modulate(renderer, 500, 0)]);
  renderer.detach('menu', bar);
  entry.hp = healed;
}
