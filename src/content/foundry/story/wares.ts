// What Drogmel and the Yibbie of the shop sell.
import { haveAllDiedHere, isOver } from '#content/common/story/run';
import { ware } from '#content/common/story/wares';
import { SAVE } from '#game/save';
import { armorprice, geno, yibbgone } from '.';

/** Whether old Drogmel has heard enough of the player, or seen it from his door. */
export const isUnwelcome = (): boolean =>
  geno() || haveAllDiedHere() || SAVE.data.s.state_foundry_deathroom === 'f_hub';

/** Of the better things Drogmel has only one. What he finds to replace it is cheaper. */
function single<Item extends 'goggles' | 'padd'>(item: Item) {
  const unique = `item_${item}` as const;
  if (isUnwelcome()) return ware(`${item}_x`, 45);
  return SAVE.data.b[unique] ? ware(`${item}_x`, [45, 25]) : ware(item, [55, 35], { unique });
}

export const tortoiseWares = () => [
  single('padd'),
  single('goggles'),
  ware('tea', isUnwelcome() ? 16 : [16, 5]),
  ware('sap', isUnwelcome() ? 25 : [25, 5]),
];

export const COLLEGE = 1000;

/** They are all the same flakes. When everybody leaves, it even says so. */
const flakes = (name: 'flakes' | 'sale' | 'dear', price: number) =>
  ware('flakes', [price, 0], { name: isOver() ? 'free' : name });

/** Besides flakes there is something that the keeper has to learn first. `study` sends them to college. */
export const yibbWares = (armor = armorprice(), study?: () => Promise<void>) => [
  flakes('flakes', 4),
  flakes('sale', 2),
  flakes('dear', 20),
  SAVE.data.b.colleg
    ? ware('yibbyarmor', armor, { unique: 'item_yibbyarmor', isOut: yibbgone })
    : ware('yibbyarmor', COLLEGE, { name: 'college', deed: study, isOut: yibbgone }),
];
