import { sounds } from '#assets';
import { battler } from '#framework';
import { PERFECT } from '#framework/battle/attack';
import type { Strike, WeaponDefinition } from '#framework/battle/weapons';
import { renderer } from '#game/core';

const GOLD = 0xffee6d;
const NEXT_BAR = 500;

/** Shows where a weapon with several bars lands, in a color of its own after a perfect swing. */
export type Hit = (strike: Strike, tint?: number) => Promise<void>;

/** A weapon with several bars: each of them bursts, and the hit itself is seen on the last one. */
export const swing = (
  targets: number,
  crit: number,
  hit: Hit,
  { off, speed = 1 }: Pick<WeaponDefinition, 'off' | 'speed'> = {},
): WeaponDefinition => ({
  crit,
  off,
  speed,
  targets,
  animation(strike) {
    battler.hitbar2(strike.barObject, strike.crit);
    if (strike.bar < targets - 1) return renderer.pause(NEXT_BAR);
    const isPerfect = strike.meanScore >= PERFECT;
    if (isPerfect) sounds.saber3.instance(renderer);
    return hit(strike, isPerfect ? GOLD : undefined);
  },
});
