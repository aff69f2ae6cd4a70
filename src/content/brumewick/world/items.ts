/*
 * Defines the items of Brumewick by their numbers and kinds, while their words come from
 * brumewickText, and makes their names known to the type checker.
 */
import { sounds } from '#assets';
import { defineItems, type ItemIn } from '#content/common';
import { brumewickText } from '../text';

/**
 * This exists for types only and leaves nothing behind at run time. The body is empty because the
 * names come from the text: an item that gets its words there joins the shared Items by itself.
 */
declare module '#content/common/items' {
  interface Items extends Record<ItemIn<typeof brumewickText>, unknown> {}
}

/**
 * One sound for three items: the fruit, the milkshake and the mooppie.
 */
const { spooky } = sounds;

/** What can be found, bought and ordered here. */
export const brumewickItems = defineItems(brumewickText, {
  chip: { value: 45, sell: [1, 1] },
  fruit: { value: 15, sell: [25, 12], healSFX: spooky },
  frostello: { value: 15, sell: [40, 15] },
  spaghetti: { value: 16, sell: [150, 75] },
  berry: { value: 7, sell: [20, 8] },
  pop: { value: 11, sell: [20, 28] },
  glove: { value: 5, sell: [15, 40], type: 'weapon' },
  glove_x: { value: 3, sell: [15, 30], type: 'weapon' },
  eye: { value: 7, sell: [15, 40], type: 'armor' },
  eye_x: { value: 5, sell: [15, 30], type: 'armor' },
  swirl: { value: 22, sell: [20, 20] },
  milkshake: { value: 18, sell: [80, 16], healSFX: spooky },
  voidy: { value: 0, sell: [8, 800], type: 'special' },
  mooppie: { value: 99, sell: [40, 100], healSFX: spooky },
  corndog_sword: { value: 0, sell: [Infinity, Infinity], type: 'special' },
  fryz: { value: 30, sell: [80, 20] },
  burgerz: { value: 15, sell: [15, 30] },
  burgerz_use1: { value: 15, sell: [10, 20] },
  burgerz_use2: { value: 15, sell: [5, 10] },
});
