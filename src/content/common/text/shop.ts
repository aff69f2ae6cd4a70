// What stands on the boards of every shop.
import { areMissingAlive, isPlayerCruel } from '../story/run';
import type { Ware } from '../story/wares';

/** What can be done in a shop, and what is left to do once nobody is there to be paid. */
export const shopBoards = (isDeserted: () => boolean) => ({
  menu: (): string[] =>
    isDeserted()
      ? ['Take', 'Steal', 'Read', 'Exit']
      : isPlayerCruel()
        ? ['Buy', 'Steal', 'Talk', 'Exit']
        : ['Buy', 'Sell', 'Talk', 'Exit'],
  menuPrompt3: (): string =>
    areMissingAlive() ? '<23>{#p/basic}* ... but everybody ran.' : '<23>{#p/basic}* ... but nobody came.',
  itemPurchaseAnswers: ['Yes', 'No'],
  itemPurchasePrompt: (): string => (isDeserted() ? 'Take it?' : 'Buy it for\n$(x)G?'),
  zeroPrompt: '<09>{#p/basic}...',
});

/** What the player makes of a full bag, also where nobody is left to point it out. */
export const bagIsFull = '<10>{#p/human}* (Your bag is full.)';

/** The price tags of a shelf, and the way back. */
export const shelf = <Name extends string>(
  wares: readonly Ware<Name>[],
  isFree: boolean,
  labelOf: (name: Name) => string,
): string[] => [
  ...wares.map(({ isOut, name, price }) =>
    isOut ? '§fill=#808080§--- UNAVAILABLE ---' : `${isFree ? 0 : price}G - ${labelOf(name)}`,
  ),
  'Exit',
];

/** What a shop says about each of its wares, in the order of the shelf. */
export const aboutEach = <Name extends string>(
  wares: readonly Ware<Name>[],
  about: Readonly<Record<NoInfer<Name>, string>>,
): string[] => wares.map(({ name }) => about[name]);
