// Everything turns white for a moment, and behind it something has changed.
import { sounds } from '#assets';
import { flashTimes, whiteout } from '#content/common/stage';
import { battler, heal } from '#framework';
import { renderer } from '#game/core';

/**
 * Heals the player fully behind a white screen, and drops the HP that were still promised. `change` sets up what they
 * see when the white clears.
 */
export async function wakeInWhite(change: () => unknown, after?: () => unknown): Promise<void> {
  const { rise, stay } = flashTimes();
  await whiteout({ fall: 300, goesOn: true, priority: 2003, rise }, async () => {
    heal();
    battler.hpboost.reset();
    change();
    await renderer.pause(stay);
    sounds.shatter.instance(renderer);
    after?.();
  });
}
