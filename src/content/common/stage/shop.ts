import { content, type ImageKey, sounds } from '#assets';
import type { KintarDaemon } from '#engine/audio';
import { KintarUtils, type Provider } from '#engine/core';
import { type KintarAnimation, type KintarObject, KintarSprite } from '#engine/scene';
import { dialogue_primitive, saver, shopper } from '#framework';
import { atlas, items, renderer, typer, withValue } from '#game/core';
import { ZorvaneShop } from '#game/records';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import type { Calls } from '../../room-names';
import { isPlayerCruel } from '../story/run';
import type { Ware } from '../story/wares';
import { handsFull } from './items';
import { fadeOut } from './songs';

type Mark = keyof typeof SAVE.data.b;

/** The shops of an area, with those among them that its rooms open. */
export type Shops<Area extends keyof Calls> = Record<string, ZorvaneShop> & Record<Calls[Area]['shop'], ZorvaneShop>;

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
  /** About each ware. "$(hp)" is what it heals, and "$(x)" how much better it is than what the player wears. */
  itemInfo: Provider<readonly string[]>;
  itemPurchasePrompt: (isFree: boolean) => string;
  itemPurchaseAnswers: readonly string[];
  /** Bought, declined, too little gold, no room. */
  itemPurchase: Provider<readonly string[]>;
  itemUnavailable?: () => string;
  /** To a player who wants to sell or steal something, and to one who still does. "$(x)" is the gold in the till. */
  sell1: () => Line[];
  sell2: () => Line[];
  note: () => Line[];
  exit: Provider<Line[]>;
}

/** How longer talks are shown. */
export interface ShopVoice<Line> {
  /** The key of the menu that is shown, empty, while the shop closes. */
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
  /** Whether the keeper has gone. */
  isDeserted: () => boolean;
  /** The gold in the till of a deserted shop, and the mark in the save that the player has taken it. */
  till: number;
  stolen: Mark;
  /** What is said when the menu opens, if there is more to it than whether somebody is there. */
  greet?: (isFirst: boolean) => string;
  /** Only few keepers buy anything. */
  counter?: Counter;
  /** Whether the keeper is too afraid to refuse a player who can't pay the price. */
  isAfraid?: () => boolean;
  /** Whether the keeper says nothing to a player who decides not to buy. */
  isCurt?: () => boolean;
  /** The keeper's own answer to a player who wants to sell something; nothing, if there is none. */
  refuse?: () => Promise<void> | undefined;
  /** What follows when the player has read what the keeper has left behind. */
  afterNote?: () => unknown;
}

const BUY = 0;
const SELL = 1;
const TALK = 2;
const EXIT = 3;

/** How a purchase has ended: the number of the text in `itemPurchase`. */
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
export const keepShopWith = <Line>(voice: ShopVoice<Line>, options: ShopOptions<Line>): ZorvaneShop =>
  new Shopkeeping(voice, options).shop;

/** What is remembered of a visit. */
interface Visit {
  greeted?: boolean;
  hasSold?: boolean;
  outcome?: number;
}

const isMenu = () => atlas.target === 'shop';

/** What a shop shows and does on its keeper's side. */
class Shopkeeping<Line> {
  readonly shop: ZorvaneShop;

  constructor(
    readonly voice: ShopVoice<Line>,
    readonly options: ShopOptions<Line>,
  ) {
    const { background, counter, keeper, music, words } = options;
    this.shop = new ZorvaneShop({
      background: new KintarSprite({ frames: [content[background]] }),
      keeper,
      music,
      size: () => this.#rows().length,
      options: () => this.#rows(),
      price: () => (this.#isSelling() ? counter!.price() : (this.#chosen()?.price ?? 0)),
      prompt: () => (this.#isSelling() ? counter!.prompt() : words.itemPurchasePrompt(this.#chosen()?.price === 0)),
      answers: words.itemPurchaseAnswers,
      preset(...pose) {
        if (options.pose) options.pose(...pose);
        else (keeper as KintarAnimation).index = pose[0];
      },
      status: () => this.#status(),
      tooltip: () => this.#tooltip(),
      handler: () => this.#choose(),
      purchase: accepted => {
        this.#visit.outcome = this.#settle(accepted);
        return this.#visit.outcome === undefined;
      },
    });
  }

  get #visit(): Visit {
    return this.shop.vars as Visit;
  }

  #isSelling(): boolean {
    return Boolean(this.options.counter) && shopper.index === SELL;
  }

  #chosen(): Ware | undefined {
    return this.options.wares()[shopper.listIndex];
  }

  #rows(): string[] {
    const { counter, words } = this.options;
    if (isMenu()) return words.menu();
    if (shopper.index === BUY) return words.item();
    return this.#isSelling() ? counter!.rows() : words.talk(SAVE.data.s.name || systemsText.general.mystery1);
  }

  #status(): string {
    const { isCurt, isDeserted, words } = this.options;
    const { greeted, outcome } = this.#visit;
    this.#visit.outcome = undefined;
    if (outcome !== undefined && !(outcome === declined && isCurt?.())) {
      return isDeserted() && outcome !== full ? words.zeroPrompt : KintarUtils.provide(words.itemPurchase)[outcome];
    }
    if (isMenu()) {
      this.#visit.greeted = true;
      return this.#greet(!greeted);
    }
    if (isDeserted()) return words.zeroPrompt;
    return KintarUtils.provide(shopper.index === BUY ? words.itemPrompt : words.talkPrompt);
  }

  #greet(isFirst: boolean): string {
    const { greet, isDeserted, words } = this.options;
    if (greet) return greet(isFirst);
    if (isDeserted()) return words.menuPrompt3();
    return KintarUtils.provide(isFirst ? words.menuPrompt1 : words.menuPrompt2);
  }

  #tooltip(): string | null {
    const ware = this.#chosen();
    if (isMenu() || atlas.target === 'shopText' || shopper.index !== BUY || !ware || ware.isOut) return null;
    const gain = ware.isKey ? 0 : gainOf(ware.item);
    const about = KintarUtils.provide(this.options.words.itemInfo)[shopper.listIndex];
    return withValue(ware.item, about).replace('$(x)', `${gain < 0 ? '' : '+'}${gain}`);
  }

  #choose(): unknown {
    const { counter, isDeserted, words } = this.options;
    const { index, listIndex } = shopper;
    if (isMenu()) {
      if (index === SELL) return this.#sell();
      if (index === EXIT) return this.#leave();
      return index === TALK && isDeserted() ? this.#read() : atlas.switch('shopList');
    }
    if (listIndex === this.#rows().length - 1) return atlas.switch('shop');
    if (index === SELL) return counter?.consider(listIndex);
    if (index !== BUY) return this.voice.say(...words.talkText[listIndex]());
    return this.#chosen()?.isOut ? dialogue_primitive(words.itemUnavailable?.() ?? '') : atlas.switch('shopPurchase');
  }

  #sell(): unknown {
    const { counter, isDeserted, refuse, stolen, till, words } = this.options;
    if (counter && !isDeserted() && !isPlayerCruel()) return atlas.switch('shopList');
    const refusal = refuse?.();
    if (refusal) return refusal;
    if (this.#visit.hasSold || SAVE.data.b[stolen]) return this.voice.say(...words.sell2());
    this.#visit.hasSold = true;
    typer.variables.x = `${till}`;
    if (isDeserted()) {
      saver.gold += till;
      SAVE.data.b[stolen] = true;
    }
    return this.voice.say(...words.sell1());
  }

  async #read(): Promise<void> {
    const { afterNote, words } = this.options;
    await this.voice.say(...words.note());
    afterNote?.();
  }

  async #leave(): Promise<void> {
    const { isDeserted, music, words } = this.options;
    atlas.switch(this.voice.room());
    if (!isDeserted()) await this.voice.say(...KintarUtils.provide(words.exit));
    await Promise.all([renderer.alpha.modulate(renderer, 300, 0), fadeOut(music.instances.at(-1))]);
    atlas.switch(null);
    void renderer.alpha.modulate(renderer, 300, 1);
  }

  /** Settles a purchase or a sale, and gives how it has ended; nothing, if something else follows. */
  #settle(accepted: boolean): number | undefined {
    if (!this.#isSelling()) return accepted ? this.#buy(this.#chosen()!) : declined;
    const isSold = this.options.counter!.answer(accepted);
    if (isSold === undefined) return undefined;
    return isSold ? bought : declined;
  }

  #buy({ deed, isKey, item, price, unique }: Ware): number | undefined {
    const { isAfraid, isDeserted } = this.options;
    if (!deed && !isKey && handsFull()) return full;
    if (!isDeserted()) {
      if (saver.gold < price && !isAfraid?.()) return poor;
      saver.gold = Math.max(saver.gold - price, 0);
    }
    if (deed) return void deed();
    (isDeserted() ? sounds.grab : sounds.purchase).instance(renderer);
    if (!isKey) saver.add(item);
    if (unique) SAVE.data.b[unique] = true;
    return bought;
  }
}
