import { content, type ImageKey, sounds } from '#assets';
import type { KintarDaemon } from '#engine/audio';
import { KintarUtils, type Provider } from '#engine/core';
import { type KintarAnimation, KintarSprite } from '#engine/scene';
import { dialogue_primitive, saver, shopper } from '#framework';
import { atlas, game, items, renderer } from '#game/core';
import { ZorvaneShop } from '#game/records';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { handsFull } from './items';
import { fadeOut } from './songs';

type Mark = keyof typeof SAVE.data.b;

/** A row of what a shop has on its shelves. */
export interface Ware {
  item: string;
  price: number;
  /** There is only one, and this remembers that the player has it. */
  unique?: Mark;
  /** It can't be had. */
  isOut?: boolean;
}

/** What is said in a shop, by the keeper or by what they have left behind. */
export interface ShopWords {
  /** What the player can do, what there is to buy, and what there is to talk about. */
  menu: () => string[];
  item: () => string[];
  talk: (name: string) => string[];
  talkText: readonly (() => string[])[];
  /** Said as the menu opens for the first time, later, and when nobody is there. */
  menuPrompt1: Provider<string>;
  menuPrompt2: Provider<string>;
  menuPrompt3: () => string;
  itemPrompt: string;
  talkPrompt: string;
  zeroPrompt: string;
  /** About each ware; "$(x)" is how much better it is than what the player wears. */
  itemInfo: Provider<readonly string[]>;
  itemPurchasePrompt: () => string;
  /** Bought, declined, too little gold, no room. */
  itemPurchase: readonly string[];
  itemUnavailable?: () => string;
  sell1: () => string[];
  sell2: () => string[];
  note: () => string[];
  exit: string[];
}

interface ShopOptions {
  background: ImageKey;
  /** Each of its frames is a pose. */
  keeper: KintarAnimation;
  music: KintarDaemon;
  words: ShopWords;
  wares: () => readonly Ware[];
  /** Whether there is nobody to be paid. */
  isDeserted: () => boolean;
  /** What lies in the till then, and what remembers that it has been taken. */
  till: number;
  stolen: Mark;
}

const BUY = 0;
const SELL = 1;
const TALK = 2;
const EXIT = 3;
/** The rows of the menu, and of each list with the way back at its end. */
const MENU_ROWS = 4;
const LIST_ROWS = 5;

/** How an attempt to buy something has ended. */
const bought = 0;
const declined = 1;
const poor = 2;
const full = 3;

/** Makes a shop that sells a few things, has something to talk about, and can be emptied once its keeper has gone. */
export function keepShop(options: ShopOptions): ZorvaneShop {
  const { background, isDeserted, keeper, music, stolen, till, wares, words } = options;
  /** What is remembered of a visit. */
  interface Visit {
    greeted?: boolean;
    hasSold?: boolean;
    outcome?: number;
  }
  const visit = () => shop.vars as Visit;
  const isMenu = () => atlas.target === 'shop';
  const chosen = (): Ware | undefined => wares()[shopper.listIndex];

  function status(): string {
    const { greeted, outcome } = visit();
    if (outcome !== undefined) {
      visit().outcome = undefined;
      return isDeserted() && outcome !== full ? words.zeroPrompt : words.itemPurchase[outcome];
    }
    if (!isMenu()) {
      if (isDeserted()) return words.zeroPrompt;
      return shopper.index === BUY ? words.itemPrompt : words.talkPrompt;
    }
    if (isDeserted()) return words.menuPrompt3();
    visit().greeted = true;
    return KintarUtils.provide(greeted ? words.menuPrompt2 : words.menuPrompt1);
  }

  function tooltip(): string | null {
    const ware = chosen();
    if (isMenu() || atlas.target === 'shopText' || shopper.index !== BUY || !ware || ware.isOut) return null;
    const { type, value } = items.of(ware.item);
    const worn = type === 'weapon' || type === 'armor' ? items.of(SAVE.data.s[type]).value : 0;
    const gain = value - worn;
    return KintarUtils.provide(words.itemInfo)[shopper.listIndex].replace('$(x)', `${gain < 0 ? '' : '+'}${gain}`);
  }

  function sell(): Promise<void> {
    if (visit().hasSold || SAVE.data.b[stolen]) return shopper.text(...words.sell2());
    visit().hasSold = true;
    if (isDeserted()) {
      saver.gold += till;
      SAVE.data.b[stolen] = true;
    }
    return shopper.text(...words.sell1());
  }

  async function leave(): Promise<void> {
    atlas.switch('shopText');
    if (isDeserted()) game.text = '';
    else await dialogue_primitive(...words.exit);
    await Promise.all([renderer.alpha.modulate(renderer, 300, 0), fadeOut(music.instances.at(-1))]);
    atlas.switch(null);
    renderer.alpha.modulate(renderer, 300, 1);
  }

  function choose(): unknown {
    const { index, listIndex } = shopper;
    if (isMenu()) {
      if (index === SELL) return sell();
      if (index === EXIT) return leave();
      return index === TALK && isDeserted() ? shopper.text(...words.note()) : atlas.switch('shopList');
    }
    if (listIndex === LIST_ROWS - 1) return atlas.switch('shop');
    if (index !== BUY) return shopper.text(...words.talkText[listIndex]());
    return chosen()?.isOut ? dialogue_primitive(words.itemUnavailable?.() ?? '') : atlas.switch('shopPurchase');
  }

  function buy({ item, price, unique }: Ware): number {
    if (handsFull()) return full;
    if (!isDeserted()) {
      if (saver.gold < price) return poor;
      saver.gold -= price;
    }
    (isDeserted() ? sounds.grab : sounds.purchase).instance(renderer);
    saver.add(item);
    if (unique) SAVE.data.b[unique] = true;
    return bought;
  }

  const shop = new ZorvaneShop({
    background: new KintarSprite({ frames: [content[background]] }),
    keeper,
    music,
    size: () => (isMenu() ? MENU_ROWS : LIST_ROWS),
    options() {
      if (isMenu()) return words.menu();
      return shopper.index === BUY ? words.item() : words.talk(SAVE.data.s.name || systemsText.general.mystery1);
    },
    price: () => chosen()?.price ?? 0,
    prompt: () => words.itemPurchasePrompt(),
    preset(pose) {
      keeper.index = pose;
    },
    status,
    tooltip,
    handler: choose,
    purchase(accepted) {
      visit().outcome = accepted ? buy(chosen()!) : declined;
      return false;
    },
  });
  return shop;
}
