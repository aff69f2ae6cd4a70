import { openStorage } from '#game/core/storage';
import { hashes } from '#game/hashes';
import { SAVE } from '#game/save';

/** Whether this is the one name that no slot can have. Only its hash is kept here, so that it stays a secret. */
export const isNobody = (name: string): boolean => hashes.of(name.toLowerCase()) === 5635482364948029;

/** Lets a player with that name play on a copy of the saves, which is gone when the window closes. */
export function becomeNobody(): void {
  const tab = openStorage('sessionStorage');
  tab?.clear();
  if (tab) SAVE.transfer(tab);
  SAVE.namespace = '';
  SAVE.save({ s: { room: '_' } });
}
