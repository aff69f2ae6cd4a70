/*
 * Steps through armor and weapons in either direction, starting from what the save says is in use.
 * The lists are built anew at each step, so they follow whatever items holds by then.
 */
import { updateArmor } from '#framework';
import { type ItemDefinition, items } from '#game/core';
import { SAVE } from '#game/save';
import { neighbor } from '../neighbor';

/**
 * Sorting works on the new array that filter returns, so the order within items stays untouched.
 */
const ofType = (type: ItemDefinition['type']) => [...items.keys()].filter(key => items.of(key).type === type).sort();

/** What the player can wear and hold, beginning with what they came with. */
export const armorEntries = (): string[] => ['spacesuit', ...ofType('armor')];
export const weaponEntries = (): string[] => ['spanner', ...ofType('weapon')];

function turnArmor(way: 1 | -1): void {
  // Armor is changed through updateArmor, whereas the weapon below is written straight into the
  // save.
  updateArmor(neighbor(armorEntries(), SAVE.data.s.armor, way));
}

function turnWeapon(way: 1 | -1): void {
  SAVE.data.s.weapon = neighbor(weaponEntries(), SAVE.data.s.weapon, way);
}

export const prevArmor = (): void => turnArmor(-1);
export const nextArmor = (): void => turnArmor(1);
export const prevWeapon = (): void => turnWeapon(-1);
export const nextWeapon = (): void => turnWeapon(1);
