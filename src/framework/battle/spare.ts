import { AlphaFilter } from 'pixi.js';
import { content, sounds } from '#assets';
import { KintarMath, type KintarPoint } from '#engine/core';
import { KintarAnimation, type KintarObject } from '#engine/scene';
import { events, renderer } from '#game/core';
import type { BattleChoice, BattleEntry } from '#game/records';
import { reached } from '../effects/reached';
import { ateThreshold } from '../run/population';
import { calculate } from './attack';
import { measure } from './figure';
import { battle } from './state';

export interface SpareOptions {
  /** Leaves the opponent's picture as it is. */
  noEffects?: boolean;
  /** Goes on with the battle though nobody is left. */
  noVictory?: boolean;
  quiet?: boolean;
  /** Bullies even an opponent that could be spared. */
  asBully?: boolean;
  /** Pays three times the gold. */
  triple?: boolean;
  /** Keeps the picture opaque. */
  noFade?: boolean;
}

const isHurt = ({ hp, opponent }: BattleEntry) => hp < opponent.hp;
const isWeak = (entry: BattleEntry) => entry.hp <= calculate(entry, 1);

/** The opponents that have been hurt, and that the next good hit kills. */
export const hurt = (): BattleEntry[] => battle.alive.filter(entry => isHurt(entry) && isWeak(entry));

/** Those who can be driven away: too weak for another hit, and hurt or frightened by what has happened in the area. */
export function bullied(): BattleEntry[] {
  let afraid: boolean | undefined;
  return battle.alive.filter(entry => {
    if (entry.sparable || !entry.opponent.bullyable || !isWeak(entry)) return false;
    return isHurt(entry) || (afraid ??= ateThreshold());
  });
}

/** Whether the choice lets an opponent go, or the player flee. */
export function sparing({ type }: BattleChoice): boolean {
  if (type === 'flee') return battle.flee;
  return type === 'spare' && (battle.alive.some(entry => entry.sparable) || bullied().length > 0);
}

/** Lets one opponent go, or everyone who may; tells whether anybody went. */
export function spare(target = -1, options: SpareOptions = {}): boolean {
  if (target === -1) {
    let gone = false;
    for (const index of battle.indexes) gone = spare(index, { ...options, quiet: options.quiet || gone }) || gone;
    return gone;
  }

  const entry = battle.volatile[target];
  if (!entry.sparable && !bullied().includes(entry)) return false;
  const { noEffects = false, noVictory = false, asBully = false } = options;
  const bully = asBully || !entry.sparable;
  if (bully) {
    events.fire('fatal', entry);
    entry.opponent.bully();
  }
  entry.alive = false;
  battle.g += Math.round(entry.opponent.g * worth(entry, bully, options));
  if (!noEffects) leave(entry, bully, options);
  if (!battle.alive.length && !noVictory) events.fire('victory');
  return true;
}

/** The factor on the gold that an opponent leaves. */
function worth(entry: BattleEntry, bully: boolean, { triple = false }: SpareOptions): number {
  if (triple) return 3;
  if (bully) return 1.5;
  return isHurt(entry) ? 0.5 : 1;
}

/** Shows that an opponent goes: it pales, and dust flies from where it stood. */
function leave(entry: BattleEntry, bully: boolean, { noFade = false, quiet = false }: SpareOptions): void {
  const { container, opponent } = entry;
  if (!quiet) {
    sounds.goodbye.instance(renderer);
    if (bully) sounds.run.instance(renderer);
  }
  const sprite = (opponent.goodbye ?? opponent.sprite)(entry);
  entry.figure = sprite;
  if (!noFade) {
    container.area = renderer.area;
    container.filters = [new AlphaFilter({ alpha: 0.5 })];
  }
  const { corner, half } = measure(entry, sprite);
  for (let index = 0; index < PUFFS; index++)
    battle.overlay.attach(puff(corner.add(half), 2 * half.extent, (index / PUFFS) * 360));
}

const PUFFS = 16;

/** A puff of dust that flies away from the middle of something, the faster the larger it is. */
function puff(middle: KintarPoint, diagonal: number, angle: number): KintarObject {
  const anywhere = () => Math.random() * 20 - 10;
  const dust = new KintarAnimation({
    acceleration: 1 / 1.1,
    active: true,
    anchor: 0,
    position: middle.endpoint(angle, Math.max(diagonal / 6, 5)).add(anywhere(), anywhere()),
    resources: content.ibuPoof,
    scale: (0.7 + Math.random()) / 2,
    velocity: KintarMath.ray(angle, Math.max(diagonal / 20, 2.5) + Math.random()),
  });
  dust.on('tick', () => {
    if (reached(dust, 3)) battle.overlay.detach(dust);
  });
  return dust;
}
