import { KintarUtils, type Provider } from '#engine/core';

/** What a battle does to a stat for a number of turns; "add" adds the value, "multiply" multiplies by it. */
export type StatModifier = [kind: 'add' | 'multiply', value: number, turns: number];

/** A number with modifiers that wear off. */
export class ZorvaneStat {
  modifiers: StatModifier[] = [];

  constructor(public provider: Provider<number>) {}

  get base(): number {
    return KintarUtils.provide(this.provider);
  }

  /** The base with all modifiers, in the order in which they came. */
  compute(): number {
    return this.modifiers.reduce((stat, [kind, value]) => (kind === 'add' ? stat + value : stat * value), this.base);
  }

  /** One turn has passed. */
  elapse(): void {
    for (const modifier of this.modifiers) modifier[2]--;
    this.modifiers = this.modifiers.filter(([, , turns]) => turns > 0);
  }

  reset(): void {
    this.modifiers = [];
  }
}
