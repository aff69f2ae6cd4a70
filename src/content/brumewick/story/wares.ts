// What the two shops of the town sell. When everybody leaves, they leave most of it to a player who asks.
import { haveAllFled } from '#content/common/story/run';
import { ware } from '#content/common/story/wares';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { moopGone } from '.';

/** Whether nobody stands behind the counter of the general store. */
export const hareGone = (): boolean => world.population === 0 || haveAllFled();

export const hareWares = () => [
  ware('glove_x', [30, 10]),
  SAVE.data.b.item_eye ? ware('eye_x', [30, 10]) : ware('eye', [40, 20], { unique: 'item_eye' }),
  ware('pop', [28, 8]),
  ware('swirl', [20, 5]),
];

/** Always the same four: modifications know what he says about them as a plain list. */
export const moopWares = [
  // Sullimoop has taken it along, or moved into it.
  ware('voidy', 432, { unique: 'item_voidy', isOut: moopGone }),
  ware('mooppie', [100, 80], { unique: 'item_mooppie' }),
  ware('fruit', [12, 5]),
  ware('milkshake', [16, 5]),
];
