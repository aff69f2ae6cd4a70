// Morvena and others have made what the child eats, or throws away, before their eyes.
import { sayAs } from '#content/common/stage';
import type { RoomKey, Tag } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { CHAIR, morvCheck } from '../story/morvena';
import { isMarketOver } from '../story/residents';
import { outlandsText } from '../text';

interface Maker {
  room: RoomKey;
  tag: Tag;
  present: () => boolean;
}

const morvena: Maker = { room: 'w_morvena_living', tag: CHAIR, present: morvCheck };

const seller: Maker = {
  room: 'w_party',
  tag: 'w2_steaksalesman',
  present: () => !isMarketOver(),
};

const text = outlandsText.a_outlands;
const pie = { maker: morvena, eaten: () => text.eat_pie, dropped: () => text.drop_pie };

const foods: Readonly<Record<string, { maker: Maker; eaten: () => string[]; dropped: () => string[] }>> = {
  pie,
  pie2: pie,
  pie3: { ...pie, dropped: () => text.drop_pie3 },
  pie4: pie,
  snails: { maker: morvena, eaten: () => text.eat_snails, dropped: () => text.drop_snails },
  soda: { maker: seller, eaten: () => text.eat_soda, dropped: () => text.drop_soda },
  steak: { maker: seller, eaten: () => text.eat_steak, dropped: () => text.drop_steak },
};

/** The one who made the item says something if they have seen what became of it. Tells whether they did. */
async function remark(item: string, fate: 'eaten' | 'dropped'): Promise<boolean> {
  const food = foods[item];
  if (food?.maker.room !== game.room || !food.maker.present()) return false;
  await sayAs(food.maker.tag, ...food[fate]());
  return true;
}

export const seeEaten = (item: string): Promise<boolean> => remark(item, 'eaten');

export async function seeDropped(item: string): Promise<void> {
  if ((await remark(item, 'dropped')) && item === 'snails') SAVE.data.b.drop_snails = true;
}
