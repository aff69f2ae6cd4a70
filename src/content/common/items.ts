import type { ItemDefinition } from '#game/core';

/** An item's row in its area's table. */
export interface ItemRow extends Pick<ItemDefinition, 'healSFX' | 'inv' | 'value'> {
  /** The two prices that others pay for it, if they want it. */
  sell?: readonly [number, number];
  /** It can be eaten, unless told otherwise. */
  type?: ItemDefinition['type'];
  /** It is neither worn nor wielded, and makes no sound when it is taken in hand. */
  silent?: boolean;
}

type Key<Texts> = keyof Texts extends infer Name ? (Name extends `i_${infer Item}` ? Item : never) : never;

/** Makes an area's items of a table and of the texts that stand under `i_` and their names. */
export function defineItems<Texts extends Record<`i_${Key<Texts>}`, ItemDefinition['text']>>(
  texts: Texts,
  table: Readonly<Record<Key<Texts>, ItemRow>>,
): Record<string, ItemDefinition> {
  const define = ([key, { healSFX, inv, sell, silent, type = 'consumable', value }]: [string, ItemRow]): [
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
      text: texts[`i_${key as Key<Texts>}`],
      healSFX,
      useSFX: silent || type === 'consumable' ? undefined : true,
    },
  ];
  return Object.fromEntries(Object.entries<ItemRow>(table).map(define));
}
