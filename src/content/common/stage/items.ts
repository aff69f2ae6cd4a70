import { sounds } from '#assets';
import { saver } from '#framework';
import { renderer } from '#game/core';
import type { ItemKey } from '../items';

export { handsFull } from '../story/bag';

/** Gives the player an item, if they can still carry one. */
export function receive(item: ItemKey): boolean {
  if (!saver.add(item)) return false;
  sounds.equip.instance(renderer);
  return true;
}
