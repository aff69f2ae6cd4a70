/*
 * Defines the items of the Outlands, with their numbers here and their words in outlandsText,
 * which is passed in alongside.
 */
import { defineItems, type ItemIn } from '#content/common';
import { outlandsText } from '../text';

/**
 * Adds the item names found in outlandsText to the shared Items interface, so the names are taken
 * from the text and not listed twice. Only the keys matter, which is why the values are unknown.
 * This is for the type checker and leaves nothing at run time.
 */
declare module '#content/common/items' {
  interface Items extends Record<ItemIn<typeof outlandsText>, unknown> {}
}

/** What can be found, bought and baked here. */
export const outlandsItems = defineItems(outlandsText, {
  nebblerA: { value: 0, sell: [10, 100], type: 'special' },
  nebblerB: { value: 0, sell: [8, 200], type: 'special' },
  nebblerC: { value: 0, sell: [6, 300], type: 'special' },
  // Once it isn't worn, it can be eaten: its lining is a ration.
  spacesuit: { value: 0, sell: [100, 18] },
  spanner: { value: 0, sell: [100, 15], type: 'special' },
  halo: { value: 3, sell: [20, 100], type: 'armor' },
  candy: { value: 10, sell: [10, 4] },
  delta: { value: 5, sell: [8, 34] },
  chocolate: { value: 19, sell: [150, 40] },
  soda: { value: 8, sell: [4, 2] },
  steak: { value: 14, sell: [6, 3] },
  water: { value: 12, sell: [5, 10] },
  snails: { value: 19, sell: [10, 80] },
  little_dipper: { value: 3, sell: [25, 5], type: 'weapon' },
  pie: { value: 99, sell: [100, 300] },
  pie2: { value: 99, sell: [100, 300] },
  pie3: { value: 69, sell: [20, 10] },
  pie4: { value: 39, sell: [5, 5] },
});
