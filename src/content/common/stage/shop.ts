import { content, type ImageKey, sounds } from '#assets';
import type { KintarDaemon } from '#engine/audio';
import { KintarUtils, type Provider } from '#engine/core';
import { type KintarAnimation, type KintarObject, KintarSprite } from '#engine/scene';
import { dialogue_primitive, saver, shopper, world } from '#framework';
import { atlas, items, renderer } from '#game/core';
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
  /** It goes on the key ring, where there is always room. */
  isKey?: boolean;
  /** What is bought isn't a thing, but this. */
  deed?: () => Promise<void>;
}

/** What the keeper does with a player who wants to sell something. */
export interface Counter {
  /** What the player could sell, with a price for each, and the way back. */
  rows: () => string[];
  price: () => number;
  prompt: () => string;
  /** The player has chosen one of the things. */
  consider: (slot: number) => unknown;
  /** Whether the thing has been sold; nothing, if the keeper isn't done yet. */
  answer: (accepted: boolean) => boolean | undefined;
}

/** What is said in a shop, by the keeper or by what they have left behind. */
export interface ShopWords<Line = string> {
  /** What the player can do, what there is to buy, and what there is to talk about. */
  menu: () => string[];
  item: () => string[];
  talk: (name: string) => string[];
  talkText: readonly (() => Line[])[];
  /** Said as the menu opens for the first time, later, and when nobody is there. */
  menuPrompt1: Provider<string>;
  menuPrompt2: Provider<string>;
  menuPrompt3: () => string;
  itemPrompt: Provider<string>;
  talkPrompt: Provider<string>;
  zeroPrompt: string;
  /** About each ware; "$(x)" is how much better it is than what the player wears. */
  itemInfo: Provider<readonly string[]>;
  itemPurchasePrompt: (isFree: boolean) => string;
  itemPurchaseAnswers: readonly string[];
  /** Bought, declined, too little gold, no room. */
  itemPurchase: Provider<readonly string[]>;
  itemUnavailable?: () => string;
  /** To a player who wants to sell or steal something, and to one who still does. */
  sell1: () => Line[];
  sell2: () => Line[];
  note: () => Line[];
  exit: Provider<Line[]>;
}

/** How longer talks are shown. */
export interface ShopVoice<Line> {
  /** The menu that the shop closes from, emptied. */
  room: () => string;
  say: (...lines: Line[]) => Promise<void>;
}

interface ShopOptions<Line> {
  background: ImageKey;
  keeper: KintarObject;
  /** Poses the keeper. Without it each frame of the keeper's picture is a pose. */
  pose?: (...pose: number[]) => void;
  music: KintarDaemon;
  words: ShopWords<Line>;
  wares: () => readonly Ware[];
  /** Whether there is nobody to be paid. */
  isDeserted: () => boolean;
  /** What lies in the till then, and what remembers that it has been taken. */
  till: number;
  stolen: Mark;
  /** What is said when the menu opens, if there is more to it than whether somebody is there. */
  greet?: (isFirst: boolean) => string;
  /** Only few keepers buy anything. */
  counter?: Counter;
  /** Whether the keeper takes whatever the player puts down. */
  isAfraid?: () => boolean;
  /** Whether the keeper has nothing to say to a player who thinks better of it. */
  isCurt?: () => boolean;
  /**
   * What follows when the player wants to sell something to a keeper who has an answer of his own; nothing, if he
   * hasn't.
   */
  refuse?: () => Promise<void> | undefined;
  /** What follows when the player has read what the keeper has left behind. */
  afterNote?: () => unknown;
}

const BUY = 0;
const SELL = 1;
const TALK = 2;
const EXIT = 3;

/** How an attempt to buy something has ended. */
const bought = 0;
const declined = 1;
const poor = 2;
const full = 3;

/** How much better something is than what the player wears in its place. */
function gainOf(item: string): number {
  const { type, value } = items.of(item);
  return value - (type === 'weapon' || type === 'armor' ? items.of(SAVE.data.s[type]).value : 0);
}

/** One keeper speaks in the usual box. */
const usualVoice: ShopVoice<string> = { room: () => 'shopText', say: shopper.text };

/** Makes a shop that sells a few things, has something to talk about, and can be emptied once its keeper has gone. */
export const keepShop = (options: ShopOptions<string>): ZorvaneShop => keepShopWith(usualVoice, options);

/** Makes one in which talks have a form of their own. */
export function keepShopWith<Line>({ room, say }: ShopVoice<Line>, options: ShopOptions<Line>): ZorvaneShop {
  const { background, counter, isDeserted, keeper, music, stolen, till, wares, words } = options;
  /** What is remembered of a visit. */
  interface Visit {
    greeted?: boolean;
    hasSold?: boolean;
    outcome?: number;
  }
  const visit = () => shop.vars as Visit;
  const isMenu = () => atlas.target === 'shop';
  const isSelling = () => Boolean(counter) && shopper.index === SELL;
  const rows = (): string[] => {
    if (isMenu()) return words.menu();
    if (shopper.index === BUY) return words.item();
    return isSelling() ? counter!.rows() : words.talk(SAVE.data.s.name || systemsText.general.mystery1);
  };
  const chosen = (): Ware | undefined => wares()[shopper.listIndex];

  function greet(isFirst: boolean): string {
    if (isDeserted()) return words.menuPrompt3();
    return KintarUtils.provide(isFirst ? words.menuPrompt1 : words.menuPrompt2);
  }

  function status(): string {
    const { greeted, outcome } = visit();
    visit().outcome = undefined;
    if (outcome !== undefined && !(outcome === declined && options.isCurt?.())) {
      return isDeserted() && outcome !== full ? words.zeroPrompt : KintarUtils.provide(words.itemPurchase)[outcome];
    }
    if (isMenu()) {
      visit().greeted = true;
      return (options.greet ?? greet)(!greeted);
    }
    if (isDeserted()) return words.zeroPrompt;
    return KintarUtils.provide(shopper.index === BUY ? words.itemPrompt : words.talkPrompt);
  }

  function tooltip(): string | null {
    const ware = chosen();
    if (isMenu() || atlas.target === 'shopText' || shopper.index !== BUY || !ware || ware.isOut) return null;
    const gain = ware.isKey ? 0 : gainOf(ware.item);
    return KintarUtils.provide(words.itemInfo)[shopper.listIndex].replace('$(x)', `${gain < 0 ? '' : '+'}${gain}`);
  }

  function sell(): unknown {
    if (counter && !isDeserted() && !world.meanie) return atlas.switch('shopList');
    const refusal = options.refuse?.();
    if (refusal) return refusal;
    if (visit().hasSold || SAVE.data.b[stolen]) return say(...words.sell2());
    visit().hasSold = true;
    if (isDeserted()) {
      saver.gold += till;
      SAVE.data.b[stolen] = true;
    }
    return say(...words.sell1());
  }

  async function read(): Promise<void> {
    await say(...words.note());
    options.afterNote?.();
  }

  async function leave(): Promise<void> {
    atlas.switch(room());
    if (!isDeserted()) await say(...KintarUtils.provide(words.exit));
    await Promise.all([renderer.alpha.modulate(renderer, 300, 0), fadeOut(music.instances.at(-1))]);
    atlas.switch(null);
    renderer.alpha.modulate(renderer, 300, 1);
  }

  function choose(): unknown {
    const { index, listIndex } = shopper;
    if (isMenu()) {
      if (index === SELL) return sell();
      if (index === EXIT) return leave();
      return index === TALK && isDeserted() ? read() : atlas.switch('shopList');
    }
    if (listIndex === rows().length - 1) return atlas.switch('shop');
    if (index === SELL) return counter?.consider(listIndex);
    if (index !== BUY) return say(...words.talkText[listIndex]());
    return chosen()?.isOut ? dialogue_primitive(words.itemUnavailable?.() ?? '') : atlas.switch('shopPurchase');
  }

  function buy({ deed, isKey, item, price, unique }: Ware): number | undefined {
    if (!deed && !isKey && handsFull()) return full;
    if (!isDeserted()) {
      if (saver.gold < price && !options.isAfraid?.()) return poor;
      saver.gold = Math.max(saver.gold - price, 0);
    }
    if (deed) return void deed();
    (isDeserted() ? sounds.grab : sounds.purchase).instance(renderer);
    if (!isKey) saver.add(item);
    if (unique) SAVE.data.b[unique] = true;
    return bought;
  }

  /** How it has ended; nothing, if it goes on in another way. */
  function settle(accepted: boolean): number | undefined {
    if (!isSelling()) return accepted ? buy(chosen()!) : declined;
    const isSold = counter!.answer(accepted);
    if (isSold === undefined) return undefined;
    return isSold ? bought : declined;
  }

  const shop = new ZorvaneShop({
    background: new KintarSprite({ frames: [content[background]] }),
    keeper,
    music,
    size: () => rows().length,
    options: rows,
    price: () => (isSelling() ? counter!.price() : (chosen()?.price ?? 0)),
    prompt: () => (isSelling() ? counter!.prompt() : words.itemPurchasePrompt(chosen()?.price === 0)),
    answers: words.itemPurchaseAnswers,
    preset(...pose) {
      if (options.pose) options.pose(...pose);
      else (keeper as KintarAnimation).index = pose[0];
    },
    status,
    tooltip,
    handler: choose,
    purchase(accepted) {
      visit().outcome = settle(accepted);
      return visit().outcome === undefined;
    },
  });
  return shop;
}
