// What is sold in the hotel, and what has been won for it.
import type { Ware } from '#content/common/stage';
import { isOver } from '#content/common/story/run';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { burger } from '.';

/** When everybody leaves, things have to go. */
const sale = (usual: number, last: number): number => (isOver() ? last : usual);

/** What the spiders ask for something to drink. */
export const popPrice = (): number => sale(56, 36);

/** Whether a radio or fireworks from the price show wait for the player, one of them or any. */
export function isPrizeWaiting(prize?: 'qox_fireworks' | 'qox_radio'): boolean {
  const { a_state_moneyitemA, a_state_moneyitemB, item_qox_fireworks, item_qox_radio } = SAVE.data.b;
  const isRadioThere = a_state_moneyitemA && !item_qox_radio;
  const areFireworksThere = a_state_moneyitemB && !item_qox_fireworks;
  if (!prize) return isRadioThere || areFireworksThere;
  return prize === 'qox_radio' ? isRadioThere : areFireworksThere;
}

/** Whether Snelliwick, the burger clerk, is afraid of the player. Then he sells what he would like to throw. */
export const isFeared = (): boolean => world.genocide || world.killed0 || burger();

export function burgerWares(): Ware[] {
  const isDear = world.killed0 || burger();
  const dish = (item: string, price: number, last: number): Ware => ({
    item: isFeared() ? `${item}_x` : item,
    price: sale(isDear ? 2 * price : price, last),
  });
  return [
    dish('galaxelle', 16, 5),
    dish('legendary_hero', 30, 10),
    dish('dazzlebun', 24, 5),
    { ...dish('face_steak', 69, 49), unique: 'item_face_steak', isOut: SAVE.data.b.item_face_steak },
  ];
}

/** Of what was there once, there's something like it the next time. */
const oneOf = (item: 'laser' | 'visor'): Ware =>
  SAVE.data.b[`item_${item}`] ? { item: `${item}_x`, price: 60 } : { item, price: 70, unique: `item_${item}` };

export const thriftWares = (): Ware[] => [
  { item: 'trash', price: 5 },
  oneOf('laser'),
  oneOf('visor'),
  { item: 'mystery', isKey: true, price: 400, unique: 'item_mystery_key', isOut: SAVE.data.b.item_mystery_key },
];
