// What is sold in the hotel, and what has been won for it.
import { haveAllDiedHere, isKillingRoute, isOver } from '#content/common/story/run';
import { ware } from '#content/common/story/wares';
import { SAVE } from '#game/save';
import { burger } from '.';

/** What the spiders ask for something to drink. When everybody leaves, things have to go. */
export const popPrice = (): number => (isOver() ? 36 : 56);

/** Whether a radio or fireworks from the price show wait for the player, one of them or any. */
export function isPrizeWaiting(prize?: 'qox_fireworks' | 'qox_radio'): boolean {
  const { a_state_moneyitemA, a_state_moneyitemB, item_qox_fireworks, item_qox_radio } = SAVE.data.b;
  const isRadioThere = a_state_moneyitemA && !item_qox_radio;
  const areFireworksThere = a_state_moneyitemB && !item_qox_fireworks;
  if (!prize) return isRadioThere || areFireworksThere;
  return prize === 'qox_radio' ? isRadioThere : areFireworksThere;
}

/** Whether Snelliwick, the burger clerk, is afraid of the player. Then he sells what he would like to throw. */
export const isFeared = (): boolean => isKillingRoute() || haveAllDiedHere() || burger();

export function burgerWares() {
  const isDear = haveAllDiedHere() || burger();
  const dish = <Item extends string>(item: Item, price: number, last: number, unique?: 'item_face_steak') =>
    ware<Item | `${Item}_x`>(isFeared() ? `${item}_x` : item, [isDear ? 2 * price : price, last], { unique });
  return [
    dish('galaxelle', 16, 5),
    dish('legendary_hero', 30, 10),
    dish('dazzlebun', 24, 5),
    dish('face_steak', 69, 49, 'item_face_steak'),
  ];
}

/** Of what was there once, there's something like it the next time. */
const oneOf = <Item extends 'laser' | 'visor'>(item: Item) =>
  SAVE.data.b[`item_${item}`] ? ware(`${item}_x`, 60) : ware(item, 70, { unique: `item_${item}` });

export const thriftWares = () => [
  ware('trash', 5),
  oneOf('laser'),
  oneOf('visor'),
  ware('mystery', 400, { isKey: true, unique: 'item_mystery_key' }),
];
