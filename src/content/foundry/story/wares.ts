// What Drogmel and the Yibbie of the shop sell.
import type { Ware } from '#content/common/stage';
import { isOver } from '#content/common/story/run';
import { world } from '#framework';
import { SAVE } from '#game/save';
import { armorprice, geno, yibbgone } from '.';

/** Whether old Drogmel has heard enough of the player, or seen it from his door. */
export const isUnwelcome = (): boolean => geno() || world.killed0 || SAVE.data.s.state_foundry_deathroom === 'f_hub';

/** Of the better things Drogmel has only one. What he finds to replace it is cheaper. */
function single(item: 'goggles' | 'padd'): Ware {
  const unique = `item_${item}` as const;
  const isGone = SAVE.data.b[unique];
  if (isUnwelcome()) return { item: `${item}_x`, price: 45 };
  if (isGone) return { item: `${item}_x`, price: isOver() ? 25 : 45 };
  return { item, price: isOver() ? 35 : 55, unique };
}

export const tortoiseWares = (): Ware[] => [
  single('padd'),
  single('goggles'),
  { item: 'tea', price: isOver() && !isUnwelcome() ? 5 : 16 },
  { item: 'sap', price: isOver() && !isUnwelcome() ? 5 : 25 },
];

export const COLLEGE = 1000;

/** Three times the same flakes, and something that the keeper has to learn first. `study` sends them to college. */
export const yibbWares = (study?: () => Promise<void>): Ware[] => [
  ...[4, 2, 20].map(price => ({ item: 'flakes', price: isOver() ? 0 : price })),
  {
    item: 'yibbyarmor',
    isOut: SAVE.data.b.item_yibbyarmor || yibbgone(),
    ...(SAVE.data.b.colleg
      ? ({ price: armorprice(), unique: 'item_yibbyarmor' } as const)
      : { deed: study, price: COLLEGE }),
  },
];
