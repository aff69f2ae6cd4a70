// The Yibbie of the shop buys everything that has a price. Now and then there is something they want too much.
import { music, sounds } from '#assets';
import { type Counter, currentMusic, say } from '#content/common/stage';
import { dialogue_primitive, saver, shopper } from '#framework';
import { atlas, game, items, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { foundryText } from '../../text';

const words = foundryText.n_shop_yibb;

/** Things that the player has to sell before the keeper haggles again. */
const PATIENCE = 7;

/** How often the keeper has raised the offer, in this visit. */
interface Visit {
  attempt?: 1 | 2;
}
const visit = () => shopper.value!.vars as Visit;

const worth = (item: string): number | undefined => items.of(item)[SAVE.data.b.colleg ? 'sell2' : 'sell1'];
const offered = () => SAVE.storage.inventory.contents[shopper.listIndex] ?? '';

function price(): number {
  const usual = worth(offered()) ?? 0;
  switch (visit().attempt) {
    case 1:
      return usual + 1;
    case 2:
      return Math.ceil((usual + 1) * 1.25) + 1;
    default:
      return usual;
  }
}

/** Says something in the wide box, and goes on with another menu. */
async function tell(lines: string[], next: 'shopList' | 'shopPurchase'): Promise<void> {
  atlas.switch('shopText');
  await dialogue_primitive(...lines);
  atlas.switch(next);
}

async function consider(): Promise<void> {
  const item = offered();
  if (worth(item) === undefined) return dialogue_primitive(words.itemRestricted);
  if (SAVE.data.n.specsell > 0) return void atlas.switch('shopPurchase');
  SAVE.data.n.specsell = PATIENCE;
  typer.variables.x = items.of(item).text.battle.name;
  visit().attempt = 1;
  return tell(words.sellStory1(), 'shopPurchase');
}

/** Even the music stops for a moment. */
async function giveUp(): Promise<void> {
  const song = music.yibbShop.instances[0] ?? currentMusic();
  const loudness = song?.gain.value ?? 0;
  song?.gain.set(0);
  await tell(words.sellStory3(), 'shopList');
  song?.gain.set(loudness);
}

function sell(): void {
  const item = offered();
  saver.gold += price();
  visit().attempt = undefined;
  sounds.purchase.instance(renderer);
  SAVE.storage.inventory.remove(shopper.listIndex);
  if (SAVE.data.n.specsell > 0) SAVE.data.n.specsell--;
  if (item === 'heart_locket' && !SAVE.data.b.oops) void regret();
}

/** After the sale of the heart locket, the narration comments on it outside the shop. */
async function regret(): Promise<void> {
  await renderer.when(() => atlas.target === null && game.movement);
  await say(...foundryText.a_foundry.locketseller);
}

export const counter: Counter = {
  rows: () => [
    ...SAVE.storage.inventory.contents.map(item => {
      const { name } = items.of(item).text.battle;
      const gold = worth(item);
      return gold === undefined ? `§fill=#808080§${name}` : `${name} - ${words.sellValue.replace('$(x)', `${gold}`)}`;
    }),
    words.sellExit,
  ],
  price,
  prompt: () => words.itemSellPrompt,
  consider,
  answer(accepted) {
    if (accepted) {
      sell();
      return true;
    }
    const { attempt } = visit();
    if (!attempt) return false;
    visit().attempt = attempt === 1 ? 2 : undefined;
    if (attempt === 1) void tell(words.sellStory2, 'shopPurchase');
    else void giveUp();
    return undefined;
  },
};
