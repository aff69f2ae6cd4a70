// What shops have on their shelves.
import { SAVE } from '#game/save';
import { isOver } from './run';

/** A row of a shelf. */
export interface Ware<Name extends string = string> {
  item: string;
  /** The key of the shop's words about it. For most things it is the item's own name. */
  name: Name;
  price: number;
  /** The mark in the save that the player has it. There is only one. */
  unique?: keyof typeof SAVE.data.b;
  /** It can't be had. */
  isOut: boolean;
  /** It goes on the key ring, where there is always room. */
  isKey?: boolean;
  /** Called in place of handing over an item, where a service is sold. */
  deed?: () => Promise<void>;
}

interface Terms<Name extends string> extends Pick<Ware, 'deed' | 'isKey' | 'unique'> {
  name?: Name;
  /** Whether it can't be had, even if the player doesn't have it yet. */
  isOut?: () => boolean;
}

/** Puts an item on a shelf, for a price that may be another one when everybody leaves. */
export function ware<Item extends string, Name extends string = Item>(
  item: Item,
  price: number | readonly [usual: number, last: number],
  { isOut, name, unique, ...terms }: Terms<Name> = {},
): Ware<Name> {
  const [usual, last = usual] = [price].flat();
  return {
    ...terms,
    item,
    name: (name ?? item) as Name,
    unique,
    // A shelf may be put up before the run is loaded.
    get price() {
      return isOver() ? last : usual;
    },
    get isOut() {
      return Boolean(isOut?.() || (unique && SAVE.data.b[unique]));
    },
  };
}
