import { choicer, saver } from '#framework';
import type { ItemKey } from '../items';
import { handsFull, receive } from './items';
import { say } from './say';

export interface Offer {
  item: ItemKey;
  price: number;
  /** Ends with a choice whose first answer is yes. */
  question: readonly string[];
  words: Readonly<Record<'bought' | 'declined' | 'full' | 'poor', readonly string[]>>;
}

/** Sells one thing, where there is no shop, to a player who can carry it and pay for it. */
export async function sell({ item, price, question, words }: Offer): Promise<void> {
  await say(...question);
  if (choicer.result !== 0) return say(...words.declined);
  if (handsFull()) return say(...words.full);
  if (saver.gold < price) return say(...words.poor);
  saver.gold -= price;
  receive(item);
  return say(...words.bought);
}
