import { KintarInventory } from '#engine/assets';
import type { KintarDaemon } from '#engine/audio';
import type { Provider } from '#engine/core';
import { type KintarObject, KintarSprite } from '#engine/scene';
import type { BattleEntry, BattleHandler } from './battle';
import { applyOptions } from './options';

/** An entry of the ACT menu: what is typed when it is chosen, the color of its label, whether choosing it does nothing. */
export type Act<Key extends string = string, Entry = BattleEntry> = readonly [
  key: Key,
  lines: Provider<string[], [entry: Entry]>,
  color?: Provider<string, [entry: Entry]>,
  disabled?: boolean,
];

/** One kind of enemy. */
export class ZorvaneOpponent {
  /** At most six are offered. */
  acts: Provider<readonly Act[]> = [];
  assets: KintarInventory = new KintarInventory();
  /** Whether the target list marks it as bullied. */
  bullied: () => boolean = () => false;
  /** Called when bullying drives it away. */
  bully: () => void = () => {};
  /** Whether it gives in to bullying when it is weak enough. */
  bullyable = false;
  df = 0;
  /** Whether the killing blow shakes it longer and harder. */
  dramatic = false;
  exp = 0;
  /** Whether the target list marks it as charmed. */
  flirted: () => boolean = () => false;
  g = 0;
  /** Whether hits pass through it. */
  ghost = false;
  /** What it shows when it is hit, spared or killed. */
  goodbye: ((entry: BattleEntry) => KintarObject) | null = null;
  handler: BattleHandler<ZorvaneOpponent> | null = null;
  hp = 0;
  /** Played a moment after a hit. */
  hurt: KintarDaemon | null = null;
  /** Takes the place of Spare and Flee. */
  mercyoverride: Provider<readonly Act[] | null> = null;
  metadata: Record<string, unknown> = {};
  name: () => string = () => '';
  /** Whether attacking it does the player no harm in the eyes of the others. */
  safe = false;
  sparable = false;
  sprite: (entry: BattleEntry) => KintarObject = () => new KintarSprite();

  constructor(options: Partial<ZorvaneOpponent> = {}) {
    applyOptions(this, options);
  }
}
