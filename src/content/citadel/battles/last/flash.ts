// Everything turns white for a moment, and behind it something has changed.
import { sounds } from '#assets';
import { battler, fader, heal } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';

/** Lets everything turn white, in so many milliseconds, and come back changed. */
export async function inWhite(rise: number, fall: number, change: () => unknown): Promise<void> {
  const white = fader({ fill: 0xffffff, priority: 2000 });
  await white.alpha.modulate(renderer, rise, 1);
  await change();
  await white.alpha.modulate(renderer, fall, 0);
  renderer.detach('menu', white);
}

/** Where flashes are reduced, the white comes slowly and stays a shorter time. */
const times = () => (SAVE.flag.b.$option_epilepsy ? { rise: 300, stay: 150 } : { rise: 150, stay: 300 });

/** The player gets up again: whole, and with nothing owed. `change` is what the player sees when the white clears. */
export async function wakeInWhite(change: () => unknown, after?: () => unknown): Promise<void> {
  const { rise, stay } = times();
  const white = fader({ fill: 0xffffff, priority: 2003 });
  await white.alpha.modulate(renderer, rise, 1);
  heal();
  battler.hpboost.reset();
  change();
  await renderer.pause(stay);
  sounds.shatter.instance(renderer);
  after?.();
  white.alpha.modulate(renderer, 300, 0).then(() => renderer.detach('menu', white));
}
