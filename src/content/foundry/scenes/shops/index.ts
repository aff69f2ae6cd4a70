// The two shops of the Foundry: a Yibbie's and Drogmel's.
import { music, sounds } from '#assets';
import { keepShop, type Scenes, say } from '#content/common/stage';
import { haveAllFled, isRescue } from '#content/common/story/run';
import { KintarUtils, type Provider } from '#engine/core';
import { dialogue_primitive, player, shopper } from '#framework';
import { atlas, game, renderer } from '#game/core';
import type { Facing, ZorvaneShop } from '#game/records';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { armorprice, yibbgone } from '../../story';
import { isUnwelcome, tortoiseWares, yibbWares } from '../../story/wares';
import { foundryText } from '../../text';
import { counter } from './haggling';
import { poseTortoise, tortoise } from './tortoise';
import { poseYibb, sendToCollege, yibb } from './yibb';

const { a_foundry: text, n_shop_tortoise: drogmel, n_shop_yibb: words } = foundryText;

/** Milliseconds that the keeper is away at college, and then as many to come back. */
const TERM = 3500;

/** The keeper goes to college with the player's gold, and comes back with a hat. */
async function study(): Promise<void> {
  sounds.select.instance(renderer);
  atlas.switch('shopText');
  await dialogue_primitive(...words.colleg1);
  game.input = false;
  sendToCollege(true);
  await renderer.pause(TERM);
  SAVE.data.b.colleg = true;
  sendToCollege(false);
  await renderer.pause(TERM);
  game.input = true;
  await dialogue_primitive(...words.colleg2);
  atlas.switch('shop');
}

export const foundryShops = {
  tortoise: keepShop({
    background: 'isTortoiseBackground',
    keeper: tortoise,
    pose: poseTortoise,
    music: music.shop,
    words: drogmel,
    wares: tortoiseWares,
    isDeserted: () => haveAllFled(),
    till: 1394,
    stolen: 'steal_tortoise',
    greet(isFirst) {
      if (haveAllFled()) return drogmel.menuPrompt4();
      if (isUnwelcome()) return drogmel.menuPrompt3();
      return isFirst ? drogmel.menuPrompt1() : drogmel.menuPrompt2();
    },
  }),
  yibb: keepShop({
    background: 'isYibbBackground',
    keeper: yibb,
    pose: poseYibb,
    music: music.yibbShop,
    words: {
      ...words,
      item: () => words.item(armorprice()),
      sell1: () => (yibbgone() ? words.steal1 : words.sell1),
      sell2: () => (yibbgone() ? words.steal2 : words.sell2),
    },
    wares: () => yibbWares(armorprice(), study),
    isDeserted: yibbgone,
    till: 32767,
    stolen: 'steal_yibb',
    greet: () => (yibbgone() ? words.menuPrompt2() : words.menuPrompt1()),
    counter,
  }),
};

interface Door {
  shop: ZorvaneShop;
  /** Where the player stands when they come out. */
  x: number;
  y: number;
  isKept: () => boolean;
  /** What is said at the door while Nereth hunts the player, and the shop is shut. */
  shut: Provider<string[]>;
}
const doors: Readonly<Record<string, Door>> = {
  tortoise: {
    shop: foundryShops.tortoise,
    x: 520,
    y: 105,
    isKept: () => !haveAllFled(),
    shut: () => text.noTortoise(),
  },
  yibb: { shop: foundryShops.yibb, x: 320, y: 170, isKept: () => !yibbgone(), shut: () => text.noYibb },
};

/** Opens a shop for a player who walks into its door, or puts them back in front of it. */
async function enter(key: string): Promise<void> {
  if (!game.movement || !Object.hasOwn(doors, key)) return;
  const { isKept, shop, shut, x, y } = doors[key];
  const isHunted = SAVE.data.n.plot === at.captainHunts;
  if (!isRescue() && !isHunted) return shopper.open(shop, 'down', x, y, isKept());
  player.position.y += 3;
  player.face = 'down';
  await say(...(isHunted ? KintarUtils.provide(shut) : text.shopclosed));
}

/** Opens one from anywhere. A player who leaves it looks that way then, and stands there. */
export async function visitShop(key: string, face: string, x: string, y: string): Promise<void> {
  if (!Object.hasOwn(foundryShops, key)) return;
  await shopper.open(foundryShops[key as 'yibb'], face as Facing, Number(x), Number(y), !haveAllFled());
}

export const shops = { shop: enter } satisfies Scenes;
