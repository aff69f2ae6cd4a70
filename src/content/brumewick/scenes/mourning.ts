// What follows on the road when a guard or a resident has died there.
import { talkWith } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { type DialogueBox, instance, player, type RoomReaction, roomKills, type Tag, world } from '#framework';
import { events } from '#game/core';
import { brumewickText } from '../text';

const text = brumewickText.a_brumewick;

const POPULATED = 6;

/** Tells how many had died here before, and counts this one. */
const count = (room: string): number => roomKills()[room]++;

/** Those who have seen it speak one after the other, unless one of them has left at the sight. */
async function accuse(
  hold: () => void,
  box: DialogueBox,
  ...witnesses: readonly (readonly [tag: Tag, words: () => string[]])[]
): Promise<void> {
  events.fire('tick');
  const figures = witnesses.flatMap(([tag]) => instance('main', tag)?.object ?? []);
  if (figures.length < witnesses.length) return;
  hold();
  for (const [index, [, words]] of witnesses.entries()) {
    player.face = figures[index].x < player.x ? 'left' : 'right';
    await talkWith(figures[index], box, ...words());
  }
}

export const mourning: Readonly<Record<string, RoomReaction>> = {
  async s_vesto(hold) {
    if (player.x < 280 && count('s_vesto') < 1) await accuse(hold, 'auto', ['s_flurwyrm', () => text.flurwyrmX]);
  },
  async s_pacing(hold) {
    if (world.population < POPULATED || isKillingRoute() || count('s_pacing') > 0) return;
    await accuse(hold, 'auto', ['s_moonrocks1', () => text.moonrocksX1], ['s_moonrocks2', () => text.moonrocksX2]);
  },
  async s_greater(hold) {
    count('s_greater');
    await accuse(hold, 'dialoguerBottom', ['s_faun', () => text.faunX()]);
  },
};
