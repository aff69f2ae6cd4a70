// Gribb's room. The door opens to one key, and what he keeps for a player who has it turns the road upside down.
import { blackout, doors, held, type Scenes, say } from '#content/common/stage';
import { calcBonusHP, calcHP, choicer, instance, saver, teleport, world } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { brumewickText } from '../../text';
import { turnBack } from './guest';

const text = brumewickText.a_brumewick;

async function tryDoor(): Promise<void> {
  const { b } = SAVE.data;
  if (!b.skeleton_key) {
    await say(...text.gribbdoor1());
    return turnBack();
  }
  if (!b.s_state_gribbdoor) {
    b.s_state_gribbdoor = true;
    await say(...text.gribbdoor2);
  }
  return teleport(...doors['brumewick gribbdoor'], world);
}

async function openCabinet(): Promise<void> {
  const { b } = SAVE.data;
  if (!b.inverter_key) {
    b.inverter_key = true;
    return say(...text.gribbcab1());
  }
  if (!b.s_state_pendingsword) return say(...text.gribbcab2());
  // Asked before the sword goes into the bag, since the words depend on what is in there.
  const words = text.gribbcab3();
  if (saver.add('corndog_sword')) b.s_state_pendingsword = false;
  return say(...words);
}

async function lieDown(): Promise<void> {
  const { b, n } = SAVE.data;
  await say(...text.gribbbed1());
  if (choicer.result !== 0) return say(...text.gribbbed2);
  await blackout({ fall: 300, rise: 1000 }, () => {
    b.amogus = true;
    instance('below', 'yousleptinthebed')?.object.alpha.set(1);
    n.hp = Math.max(n.hp, Math.min(calcHP() + calcBonusHP(), 99));
    return renderer.pause(2000);
  });
  return say(...text.gribbbed3);
}

export const gribb = {
  gribbbed: held(lieDown),
  gribbcabinet: held(openCabinet),
  gribbdoor: held(tryDoor),
} satisfies Scenes;
