// Orvald is answered yes once more. Zimble, who has been beaten, doesn't fight for it any more.
import { inventories, sounds } from '#assets';
import type { KintarCharacter } from '#engine/scene';
import { choicer, instance } from '#framework';
import { renderer } from '#game/core';
import { citadelText } from '../../text';
import { riseFlower, speak } from './seizure';

const text = citadelText.a_citadel.flower;

/** Time stands still for Orvald while Zimble asks whether the player wants to play. Tells the answer. */
export async function askToPlay(): Promise<boolean> {
  await inventories.zimbleAssets.load();
  const king = instance('main', 'observer')?.object as KintarCharacter | undefined;
  if (king) king.tint = 0x6f7a94;
  sounds.noise.instance(renderer);
  await renderer.pause(900);
  const flower = riseFlower();
  await renderer.pause(900);
  await speak(flower, ...text.again1());
  const plays = choicer.result === 0;
  if (!plays) await speak(flower, ...text.again2());
  await flower.alpha.modulate(renderer, 800, 0);
  renderer.detach('main', flower);
  if (king) king.tint = undefined;
  inventories.zimbleAssets.unload();
  return plays;
}
