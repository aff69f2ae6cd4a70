import { atlas } from '#game/core';
import type { ZorvaneShop } from '#game/records';

/** The shop that the player visits. This is the state alone; the folder's index adds the visit to the same record. */
export const shop = {
  value: null as ZorvaneShop | null,

  /** The chosen row of the shop's menu, and of the list that it has led to. */
  get index(): number {
    return atlas.navigators.of('shop').position.y;
  },
  get listIndex(): number {
    return atlas.navigators.of('shopList').position.y;
  },
};
