// What follows when something from Halcyra is used, wherever the player is.
import { pickTarget } from '#content/common';
import { isPlayerCruel } from '#content/common/story/run';
import { battler, dialogue, saver } from '#framework';
import { atlas, items, renderer, rng, typer } from '#game/core';
import { SAVE } from '#game/save';
import { halcyraText } from '../text';

/** The player picks an opponent for an old weapon. */
const aim = (item: keyof typeof halcyraText.b_use) => async () => {
  if (!battler.active || (await pickTarget()) === undefined) return;
  await dialogue('battlerAdvancedText', ...halcyraText.b_use[item]());
  atlas.detach(renderer, 'menu', 'battlerAdvancedText');
};

/** The roll takes a blow before it is eaten: its HP come at the end of the turn. */
const shield = (item: string, change: number) => (slot: number) => {
  if (!battler.active) return;
  battler.stat.monsteratk.modifiers.push(['add', change, 1]);
  SAVE.storage.inventory.remove(slot);
  battler.hpboost.direct += items.of(item).value;
};

const uses: Readonly<Record<string, (slot: number) => unknown>> = {
  filament: () => saver.add('filament_use1'),
  filament_use1: () => saver.add('filament_use2'),
  filament_use2: () => saver.add('filament_use3'),
  filament_use3: () => saver.add('filament_use4'),
  orange_soda() {
    if (battler.active && isPlayerCruel()) battler.at += 8 + battler.at_bonus;
  },
  legendary_hero: shield('legendary_hero', -1),
  legendary_hero_x: shield('legendary_hero_x', 1),
  old_gun: aim('old_gun'),
  old_bomb: aim('old_bomb'),
  old_spray: aim('old_spray'),
};

export const followUse = (item: string, slot: number): unknown => uses[item]?.(slot);

/** Nobody knows what the trash holds until it is eaten. Mostly it isn't much. */
export function followBite(item: string): void {
  if (item !== 'trash') return;
  const value = 1 + Math.floor(rng.battle.next() ** 7 * 99);
  items.of('trash').value = value;
  typer.variables.x = String(value);
}

const isRoll = (item: string) => item === 'legendary_hero' || item === 'legendary_hero_x';

/** In a fight the player doesn't eat a roll that they hide behind. */
export function raiseRoll(item: string): void {
  if (isRoll(item) && battler.active) items.of(item).type = 'special';
}
export function lowerRoll(item: string): void {
  if (isRoll(item)) items.of(item).type = 'consumable';
}
