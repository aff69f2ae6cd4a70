import { battler, type OpponentTurn, oops } from '#framework';
import { SAVE } from '#game/save';

/**
 * Somebody who has `reactOld` in their metadata answers to a thing out of the armory themselves. The thing is gone then,
 * and so are they, unless they stand their ground; nobody else forgets whom it was pointed at.
 */
export function useOld(item: string, { target, volatile }: OpponentTurn, spare = true): void {
  SAVE.storage.inventory.remove(item);
  if (!spare) return;
  oops();
  volatile.sparable = true;
  battler.spare(target);
}
