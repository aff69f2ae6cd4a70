/*
 * Checks whether the chip was handed over before, then looks for it in three storages and asks the
 * player. Only a yes moves on to the change of state, the computer's new picture and the closing
 * words.
 */
import { sounds } from '#assets';
import { choicer, instance } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { say } from '../../stage/say';
import { commonText } from '../../text';

/** The computer in the dining room takes the robot's chip, wherever the player has kept it. */
export async function useComputer(): Promise<void> {
  const text = commonText.a_common;
  if (SAVE.data.b.chip) return say(...text.computer5);

  await say(...text.computer1());
  const { dimboxA, dimboxB, inventory } = SAVE.storage;
  const keeper = [inventory, dimboxA, dimboxB].find(storage => storage.has('chip'));
  if (!keeper || SAVE.data.b.ufokinwotm8) return;
  await say(...text.computer2());
  if (choicer.result === 1) return say(...text.computer3);

  // Removal and flag change together, before the next pause, so the chip is never both kept and
  // installed.
  keeper.remove('chip');
  SAVE.data.b.chip = true;
  const computer = instance('main', 'computer');
  if (computer) computer.index = 1;
  sounds.select.instance(renderer).rate.value = 0.6;
  await renderer.pause(1000);
  await say(...text.computer4);
}
