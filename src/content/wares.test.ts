/*
 * Compares the numbers that item descriptions promise with the values the items have. The shops
 * are checked under several saves, because both their wares and their words may change with the
 * story; carried items are checked once, with an empty save.
 */
import { expect, test } from 'vitest';
import '../areas';
import type { ShopWords, Ware } from '#content/common/stage';
import { KintarUtils } from '#engine/core';
import { items } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { hareWares, moopWares } from './brumewick/story/wares';
import { brumewickText } from './brumewick/text';
import { tortoiseWares, yibbWares } from './foundry/story/wares';
import { foundryText } from './foundry/text';
import { burgerWares, thriftWares } from './halcyra/story/wares';
import { halcyraText } from './halcyra/text';

/** A first visit, one after everything has been bought, one on the killing route, and one when everybody packs. */
const visits: readonly (typeof SAVE.state)[] = [
  {},
  { b: { colleg: true, item_eye: true, item_goggles: true, item_laser: true, item_padd: true, item_visor: true } },
  { b: { genocide: true }, n: { plot: at.core } },
  { n: { plot: at.fieldOpen } },
];

// Wares and words are paired by position, so both lists need the same length and order under each
// save.
test.for<[shop: string, wares: () => readonly Ware[], words: Pick<ShopWords, 'itemInfo'>]>([
  ['hare', hareWares, brumewickText.n_shop_hare],
  ['moop', moopWares, brumewickText.n_shop_moop],
  ['tortoise', tortoiseWares, foundryText.n_shop_tortoise],
  ['yibb', yibbWares, foundryText.n_shop_yibb],
  ['swick', burgerWares, halcyraText.n_shop_swick],
  ['gossip', thriftWares, halcyraText.n_shop_gossip],
])('the shop "%s" tells of each of its wares what it does', ([, wares, { itemInfo }]) => {
  SAVE.ready = true;
  for (const visit of visits) {
    SAVE.state = visit;
    // Asked for again at each visit, after the state has been replaced, so that the texts match
    // the wares of that visit.
    const told = KintarUtils.provide(itemInfo);
    expect(told).toHaveLength(wares().length);
    for (const [row, { item }] of wares().entries()) {
      // "Heals 10" gives 10. A text that doesn't begin this way leaves hp undefined, and the row
      // is skipped.
      const [, hp] = /^Heals\s(-?\d+)/.exec(told[row]) ?? [];
      // The item's key is compared along with the number so that a failure names the item.
      if (hp) expect([item, Number(hp)]).toEqual([item, items.of(item).value]);
    }
  }
});

test('what can be carried does as much as it says', () => {
  SAVE.ready = true;
  SAVE.state = {};
  const wrong = [...items].flatMap(([key, { text, value }]) => {
    // Accepts a leading number with or without AT or DF, so "DF 3" gives 3. A description without
    // one is never counted as wrong.
    const [, told] = /^(?:AT |DF )?(-?\d+)/.exec(KintarUtils.provide(text.battle.description)) ?? [];
    return told && Number(told) !== value ? [key] : [];
  });
  // It can only be eaten by who wears something else.
  expect(wrong).toEqual(['spacesuit']);
});
