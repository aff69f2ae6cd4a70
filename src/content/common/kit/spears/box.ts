import { battler } from '#framework';
import { renderer } from '#game/core';
import { isKillingRoute } from '../../story/run';
import { brez, resetBox } from '../box';

declare module '#game/records/battle' {
  interface BattleVars {
    /** Set to let an opponent swing an arm; its picture takes it back when that is done. */
    armswing?: boolean;
    /** How far a long fight has come. */
    phase?: number;
  }
}

/** Brings the box to a size, on its ground, and shows the heart. */
export async function nrtBoxTo(width: number, height: number, release = true): Promise<void> {
  await brez(width, height, release);
  battler.SOUL.alpha.value = 1;
}

/** Brings the box back to the menu's size: first its height, then its width. With `swing` an arm swings in between. */
export async function nrtBoxRe(swing: boolean): Promise<void> {
  const { size } = battler.box;
  if (size.y > 100) await nrtBoxTo(size.x, 65, false);
  if (swing) {
    await renderer.pause(250);
    const [{ vars }] = battler.volatile;
    vars.armswing = true;
    await renderer.when(() => !vars.armswing);
    if (isKillingRoute() || vars.phase === 5) battler.flee = false;
  }
  battler.dodging = false;
  await resetBox(true);
}
