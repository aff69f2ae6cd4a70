// The frog, Pellaya, Mutelo and others who live here, and what they sell.

import { sounds } from '#assets';
import { areFew, type ItemKey } from '#content/common';
import { held, receive, type Scenes, sayAbove, sayBelow, sayBelowAs, talkInTurn } from '#content/common/stage';
import { flirtCount, isOver } from '#content/common/story/run';
import { choicer, instance, player, roomKills, saver } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { areScared } from '../story/residents';
import { outlandsText } from '../text';

const text = outlandsText.a_outlands;

function frogWords(): string[] {
  const { a, b, c, d } = text.afrog;
  if (roomKills()[game.room] > 0) return d();
  if (areFew()) return c();
  return SAVE.data.n.plot < at.firstNight ? a() : b();
}

function yorvWords(): string[] {
  const { a, b, c, d, e } = text.yorv;
  if (isOver()) return e();
  if (areScared()) return d;
  if (!flirtCount()) {
    SAVE.data.b.w_state_flirtcheck = true;
    return b();
  }
  return SAVE.data.b.w_state_flirtcheck ? c : a;
}

/** The guest at the bar and the seller behind it talk with each other. */
async function chatAtBar(): Promise<void> {
  await talkInTurn('w_bpatron', 'w2_steaksalesman', 'dialoguerBottom', ...text.patron.a());
}

/** Sells a comic, for less once there has been music. */
async function sellComic(): Promise<void> {
  const { a, b, c, d, e, f, g, h } = text.pellaya;
  const say = (lines: string[]) => sayBelowAs('w_pellaya', ...lines);
  if (isOver()) return say(h);
  if (SAVE.data.b.nebblerA) return say(SAVE.data.n.plot < at.captain ? e : g);
  await say(a());
  if (choicer.result !== 0) return say(c);
  const price = SAVE.data.b.sulli_performance ? 5 : 10;
  if (saver.gold < price) return say(b());
  if (!receive('nebblerA')) return say(f);
  saver.gold -= price;
  SAVE.data.b.nebblerA = true;
  return say(d);
}

interface Dish {
  item: ItemKey;
  taken: 'w_state_steak' | 'w_state_soda';
  price: number;
  offer: () => string[];
  sold: () => string[];
  refused: () => string[];
  tooDear: () => string[];
  /** What is thought when nobody is there to sell it. */
  found: () => string[];
}

const dishes: Readonly<Record<string, Dish>> = {
  steak: {
    item: 'steak',
    taken: 'w_state_steak',
    price: 20,
    offer: () => text.steaksale.b(),
    sold: () => text.steaksale.b1,
    refused: () => text.steaksale.b2,
    tooDear: () => text.steaksale.d(),
    found: () => text.steaksale.f,
  },
  soda: {
    item: 'soda',
    taken: 'w_state_soda',
    price: 5,
    offer: () => text.steaksale.c(),
    sold: () => text.steaksale.c1,
    refused: () => text.steaksale.c2,
    tooDear: () => text.steaksale.d1(),
    found: () => text.steaksale.g,
  },
};

const soldOut = () => SAVE.data.b.w_state_steak && SAVE.data.b.w_state_soda;

/** Behind the table stands the steak seller, who charges double after a concert, or nobody who charges anything. */
async function visitTable(name = ''): Promise<void> {
  if (player.face === 'left' || player.face === 'right') return;
  // Where a dish is gone, the player talks to the seller as in the middle of the table.
  const dish = name && !SAVE.data.b[dishes[name].taken] ? dishes[name] : undefined;
  if (areFew()) {
    if (dish) await sayBelow(...helpYourself(dish));
    return;
  }
  const say = (lines: string[]) => sayBelowAs('w2_steaksalesman', ...lines);
  if (dish) await sellDish(dish, say);
  else await say(soldOut() ? text.steaksale.a1 : text.steaksale.a());
}

function helpYourself(dish: Dish): string[] {
  if (!receive(dish.item)) return text.steaksale.h;
  SAVE.data.b[dish.taken] = true;
  return dish.found();
}

async function sellDish(dish: Dish, say: (lines: string[]) => Promise<void>): Promise<void> {
  const { e, i } = text.steaksale;
  await say(dish.offer());
  if (choicer.result !== 0) return say(dish.refused());
  const price = SAVE.data.b.sulli_performance ? 2 * dish.price : dish.price;
  if (saver.gold < price) return say(dish.tooDear());
  if (!receive(dish.item)) return say(e());
  saver.gold -= price;
  SAVE.data.b[dish.taken] = true;
  await say(dish.sold());
  if (soldOut()) await say(i);
}

/** The walker, a figure that is gone when it has been spoken to, in every run on this device. */
async function meetGoner(): Promise<void> {
  const goner = instance('main', 'w_goner')!;
  await sayAbove(...text.goner.a1());
  goner.index = 1;
  await renderer.pause(1000);
  await sayAbove(...text.goner.a2());
  SAVE.flag.b.$aster = true;
  goner.destroy();
  sounds.bahbye.instance(renderer);
}

export const residents = {
  afrog: held(() => sayBelowAs('w_afrog', ...frogWords())),
  patron: held(chatAtBar),
  yorv: held(() => sayBelowAs('w_yorv', ...yorvWords())),
  mutelo: held(() => sayBelowAs('w_mutelo', ...text.mutelo.a())),
  pellaya: held(sellComic),
  steaksale: held(visitTable),
  goner: held(meetGoner),
} satisfies Scenes;
