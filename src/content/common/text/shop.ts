// What stands on the boards of every shop.
import { world } from '#framework';
import type { Ware } from '../stage/shop';

/** What can be done in a shop, and what is left to do once nobody is there to be paid. */
export const shopBoards = (isDeserted: () => boolean) => ({
  menu: (): string[] =>
    isDeserted()
      ? ['Take', 'Steal', 'Read', 'Exit']
      : world.meanie
        ? ['Buy', 'Steal', 'Talk', 'Exit']
        : ['Buy', 'Sell', 'Talk', 'Exit'],
  menuPrompt3: (): string =>
    world.bulrun ? '<23>{#p/basic}* ... but everybody ran.' : '<23>{#p/basic}* ... but nobody came.',
  itemPurchaseAnswers: ['Yes', 'No'],
  itemPurchasePrompt: (): string => (isDeserted() ? 'Take it?' : 'Buy it for\n$(x)G?'),
  zeroPrompt: '<09>{#p/basic}...',
});

/** The price tags of a shelf, and the way back. `nameOf` knows how the wares are called. */
export const shelf = (wares: readonly Ware[], isFree: boolean, nameOf: (item: string) => string): string[] => [
  ...wares.map(({ isOut, item, price }) =>
    isOut ? '§fill=#808080§--- UNAVAILABLE ---' : `${isFree ? 0 : price}G - ${nameOf(item)}`,
  ),
  'Exit',
];
