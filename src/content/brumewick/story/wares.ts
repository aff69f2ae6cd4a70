// What the two shops of the town sell. When everybody leaves, they leave most of it to a player who asks.
import type { Ware } from '#content/common/stage';
import { isOver } from '#content/common/story/run';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { moopGone } from '.';

const sale = (usual: number, last: number): number => (isOver() ? last : usual);

/** Whether nobody stands behind the counter of the general store. */
export const hareGone = (): boolean => world.population === 0 || world.runaway;

export const hareWares = (): Ware[] => [
  { item: 'glove_x', price: sale(30, 10) },
  SAVE.data.b.item_eye
    ? { item: 'eye_x', price: sale(30, 10) }
    : { item: 'eye', price: sale(40, 20), unique: 'item_eye' },
  { item: 'pop', price: sale(28, 8) },
  { item: 'swirl', price: sale(20, 5) },
];

export const moopWares = (): Ware[] => [
  // Sullimoop has taken it along, or moved into it.
  { item: 'voidy', price: 432, unique: 'item_voidy', isOut: SAVE.data.b.item_voidy || moopGone() },
  { item: 'mooppie', price: sale(100, 80), unique: 'item_mooppie', isOut: SAVE.data.b.item_mooppie },
  { item: 'fruit', price: sale(12, 5) },
  { item: 'milkshake', price: sale(16, 5) },
];
