import { sounds } from '#assets';
import type { KintarObject } from '#engine/scene';
import { KintarSprite } from '#engine/scene';
import { events, renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { world } from '../run/world';
import { showDamage } from './damage-display';
import { vaporize } from './dust';
import { lastLook } from './figure';
import { showBlow } from './hit-effects';
import { mechanics } from './mechanics';
import { calcATX } from './player/stats';
import { battle } from './state';
import { weapons } from './weapons';

export interface AttackOptions {
  /** The weapon; by default the player's. */
  item?: string;
  power?: number;
  /** Whether the power is a score to calculate the damage from, is added to the HP, or multiplies them. */
  operation?: 'calculate' | 'add' | 'multiply';
  multiplier?: number;
  /** Keeps the body of an opponent that dies. */
  noVaporize?: boolean;
  /** Goes on with the battle though nobody is left. */
  noVictory?: boolean;
  silent?: boolean;
}

/** The score from which on a strike counts as perfect. A bar that misses the middle scores less. */
export const PERFECT = 1 - mechanics.span.min / mechanics.span.range;

/** The damage that the player does with a score. */
export function calculate(entry: BattleEntry, score: number, multiplier = 1, weapon = SAVE.data.s.weapon): number {
  if (multiplier === 0) return 0;
  const { df, metadata } = entry.opponent;
  const strength = calcATX(weapon) * battle.attackMultiplier - df - battle.stat.monsterdef.compute();
  const crit = score < PERFECT ? 2 : (weapons.of(weapon).crit ?? 2);
  const factor = world.postnoot && !metadata.nootexempt ? mechanics.noot_factor_df : 1;
  return Math.max(Math.round(strength * score * crit * multiplier * factor), 1);
}

/** The HP that an attack leaves, which may be less than none. */
function hpAfter(entry: BattleEntry, { item, multiplier, operation, power = 0 }: AttackOptions): number {
  if (operation === 'add') return entry.hp + power;
  // Nothing is left of endless HP either.
  if (operation === 'multiply') return power === 0 ? 0 : entry.hp * power;
  return entry.hp - calculate(entry, power, multiplier, item);
}

/** Changes the HP of an opponent, and shows it. Tells whether it has died. */
export async function attack(entry: BattleEntry, options: AttackOptions = {}): Promise<boolean> {
  const { figure: usual, opponent } = entry;
  const before = entry.hp;
  const after = hpAfter(entry, options);
  const loss = after === before ? 0 : before - after;
  entry.hp = Math.max(after, 0);
  const dies = entry.hp === 0;
  if (dies) events.fire('fatal', entry);

  const sprite = lastLook(entry);
  entry.figure = sprite;
  const hideDamage = showDamage(entry, { before, loss: opponent.ghost ? 0 : loss, sprite });
  if (opponent.ghost || loss === 0) {
    await renderer.pause(1000);
  } else {
    if (!options.silent) sounds.strike.instance(renderer);
    showBlow(entry, sprite);
    if (opponent.hurt) void renderer.pause(250).then(() => opponent.hurt?.instance(renderer));
    if (opponent.metadata.noShake) await renderer.pause(1000);
    else await tremble(sprite, dies && opponent.dramatic);
  }
  hideDamage();

  if (!dies) {
    entry.figure = usual;
    return false;
  }
  entry.alive = false;
  battle.g += 2 * opponent.g;
  battle.exp += opponent.exp;
  if (!options.noVaporize && sprite instanceof KintarSprite) await vaporize(sprite);
  if (!battle.alive.length && !options.noVictory) events.fire('victory');
  return true;
}

/** Shakes a figure to and fro, or up and down, less and less. */
export async function tremble({ position }: KintarObject, dramatic = false, axis: 'x' | 'y' = 'x'): Promise<void> {
  const rest = position[axis];
  const [steps, length, width] = dramatic ? [15, 12, 2] : [30, 2, 1];
  const start = renderer.ticks;
  await renderer.when(() => {
    const left = steps - 1 - Math.floor((renderer.ticks - start) / length);
    const way = left % 4 < 2 ? -1 : 1;
    position[axis] = left <= 0 ? rest : rest + Math.floor(left / 3) * way * width;
    return left < 0;
  });
}
