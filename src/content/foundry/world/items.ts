/*
 * Lists the items of an area with their numbers and ties each to its text: `defineItems` is given
 * `foundryText` along with the table, and the keys are the names the items go by. An entry without
 * `sell`, like `flakes`, has no selling price here.
 */
import { sounds } from '#assets';
import { defineItems, type ItemIn } from '#content/common';
import { foundryText } from '../text';

/**
 * Merges this area's item names into the shared `Items` interface, so they are derived from the
 * text and needn't be listed twice. It exists for the type checker and leaves nothing behind at
 * run time.
 */
declare module '#content/common/items' {
  interface Items extends Record<ItemIn<typeof foundryText>, unknown> {}
}

/** What can be found and bought here. The shop that sells flakes doesn't buy them back. */
export const foundryItems = defineItems(foundryText, {
  artifact: { value: 0, sell: [5, 999], type: 'special' },
  epiphany: { value: 0, sell: [50, 9999], type: 'special' },
  punchcard: { value: 0, sell: [2, 10], type: 'special' },
  goggles: { value: 6, sell: [15, 55], type: 'armor', inv: 30 },
  goggles_x: { value: 4, sell: [15, 45], type: 'armor', inv: 20 },
  padd: { value: 2, sell: [15, 55], type: 'weapon', inv: 15 },
  padd_x: { value: 0, sell: [15, 45], type: 'weapon', inv: 10 },
  astrofood: { value: 24, sell: [60, 18] },
  tzn: { value: 17, sell: [8, 26] },
  sap: { value: 35, sell: [14, 25] },
  rations: { value: 30, sell: [7, 25] },
  crisp: { value: 18, sell: [18, 18] },
  quiche: { value: 45, sell: [24, 48] },
  tea: { value: 15, sell: [12, 16], healSFX: sounds.speed },
  boots: { value: 7, sell: [30, 60], type: 'weapon' },
  flight_suit: { value: 10, sell: [45, 4], type: 'armor' },
  flakes: { value: 2 },
  yibbyarmor: { value: 20, type: 'armor', inv: 40 },
  snack: { value: 15, sell: [30, 5] },
});
