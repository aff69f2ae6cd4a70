import type { ItemDefinition } from '#game/core';
import { targetItems } from './battles/target';

/** An item's row in its area's table. */
export interface ItemRow extends Pick<ItemDefinition, 'healSFX' | 'inv' | 'value'> {
  /** The two prices that shopkeepers pay for it, if they buy it. */
  sell?: readonly [number, number];
  /** Food (`consumable`), unless another type is given. */
  type?: ItemDefinition['type'];
}

/** The items that an area's texts know: those that stand under `i_` and a name. */
export type ItemIn<Texts> = keyof Texts extends infer Name ? (Name extends `i_${infer Item}` ? Item : never) : never;

/**
 * The keys of all items, so that a misspelled one doesn't compile. Each area adds its own, taken from its texts. Those
 * texts can't use this type, since it depends on them.
 */
// biome-ignore lint/suspicious/noEmptyInterface: areas add to it.
export interface Items {}

export type ItemKey = keyof Items;

/** Makes an area's items of a table and of the texts that stand under `i_` and their names. */
export function defineItems<Texts extends Record<`i_${ItemIn<Texts>}`, ItemDefinition['text']>>(
  texts: Texts,
  table: Readonly<Record<ItemIn<Texts>, ItemRow>>,
): Record<string, ItemDefinition> {
  const define = ([key, { healSFX, inv, sell, type = 'consumable', value }]: [string, ItemRow]): [
    string,
    ItemDefinition,
  ] => [
    key,
    {
      type,
      value,
      inv,
      sell1: sell?.[0],
      sell2: sell?.[1],
      text: texts[`i_${key as ItemIn<Texts>}`],
      healSFX,
      // Items that are used on an opponent make their sound when they hit, not when they are chosen.
      useSFX: type === 'consumable' || targetItems.includes(key) ? undefined : true,
    },
  ];
  return Object.fromEntries(Object.entries<ItemRow>(table).map(define));
}
