// What bullets do to the heart.

import type { KintarValueRandom } from '#engine/core';
import type { KintarHitbox } from '#engine/scene';
import { events, renderer, rng } from '#game/core';
import { SAVE } from '#game/save';
import { rand_rad } from '../../effects/rand-rad';
import { settleContents } from '../box';
import { isBullet } from '../bullet';
import { damage, giveRespite, withBonus } from '../damage';
import { SOUL } from '../heart-state';
import { heal } from '../player/heal';
import { battle } from '../state';

/** The random stream for `luck`, made at its first use. */
export const sonic = { random: null as KintarValueRandom | null };

/** The chance that an armor turns a hit into healing. */
const luck: Readonly<Record<string, number>> = { sonic: 1 / 25, yibbyarmor: 1 / 10 };

/** Lets every bullet act that the heart touches. */
export function touchBullets(): void {
  if (!SOUL.metadata.collision) return;
  // The box may have moved since it was last drawn.
  settleContents();
  const bullets = renderer.calculate('menu', isBullet);
  SOUL.calculate();
  for (const bullet of bullets) {
    // An earlier bullet's hit may have removed this one.
    if (!isBullet(bullet) || !SOUL.detect(bullet)) continue;
    touch(bullet);
    if (SAVE.data.n.hp <= 0) return;
  }
}

function touch(bullet: KintarHitbox): void {
  const { color = 'white', damage: strength = 0, hit, modifier, osbrick, passthrough = false } = bullet.metadata;
  if (color === 'green' || color === 'yellow') {
    heal(strength, color === 'green');
    battle.hpboost.magic -= strength;
    events.fire('heal', bullet, strength);
    return;
  }
  const { moved } = SOUL.metadata;
  const hurts = color === 'white' || (color === 'blue' ? moved : !moved);
  if (!hurts || (battle.invulnerable !== 0 && !passthrough)) return;
  const amount = withBonus(strength);
  if (!passthrough && isLucky()) {
    // No "heal" event: opponents would think that the player has caught a green bullet.
    heal(amount, true, true);
    battle.hpboost.magic -= amount;
    giveRespite();
    return;
  }
  damage(amount, { cannotKill: osbrick, countHit: hit, modifier, source: bullet });
}

function isLucky(): boolean {
  const chance = luck[SAVE.data.s.armor];
  if (!chance) return false;
  sonic.random ??= rand_rad(rng.battle.value);
  return sonic.random.next() < chance;
}
