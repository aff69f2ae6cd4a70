// What Bimm or Tavrin, who walk along, say once, when they see a place for the first time.
import { bimmo } from '#content/common';
import { type Arrivals, held, say } from '#content/common/stage';
import { isBimmAlong, isKillingRoute, isTavrinAlong } from '#content/common/story/run';
import { player, type RoomKey } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { foundryText } from '../text';

const text = foundryText.a_foundry.walktext;

type Remark = 'f_state_bimm_bird' | 'f_state_bimm_nerethcom' | 'f_state_narrator_bird';

interface Occasion {
  room: RoomKey;
  /** Whether the remark makes sense: checked on entering the room, and again when it is due. */
  fits: () => boolean;
  /** Whether the player has come far enough into the room. */
  place?: () => boolean;
  /** Milliseconds before it is said. */
  silence?: number;
  words: () => string[];
}

/** Waits in the room until the player has come far enough, and says it once in a run. */
async function remarkOn(mark: Remark, { fits, place = () => true, room, silence = 0, words }: Occasion): Promise<void> {
  const isDue = () => !SAVE.data.b[mark] && fits();
  if (!isDue()) return;
  await renderer.when(() => game.room !== room || (game.movement && place()));
  if (game.room !== room || !isDue()) return;
  SAVE.data.b[mark] = true;
  await held(async () => {
    await renderer.pause(silence);
    await say(...words());
  })();
}

export const remarks: Arrivals = {
  async f_bird() {
    const { n } = SAVE.data;
    if (n.plot === at.captainHunts) return;
    await remarkOn('f_state_bimm_bird', {
      room: 'f_bird',
      fits: () => SAVE.data.n.plot < at.plank && isBimmAlong(),
      place: () => player.x > 135,
      words: () => text.bird(),
    });
    await remarkOn('f_state_narrator_bird', {
      room: 'f_bird',
      fits: () => SAVE.data.n.plot > at.plank && isKillingRoute(),
      place: () => player.x < 1365,
      silence: 1000,
      words: () => text.birdx,
    });
  },
  f_nereth: () =>
    remarkOn('f_state_bimm_nerethcom', {
      room: 'f_nereth',
      fits: () => isKillingRoute() && isTavrinAlong() && isBimmAlong(),
      words: () => text.nerethcom,
    }),
  async f_chase() {
    const { b, n } = SAVE.data;
    if (b.f_state_bimm_prechase || n.plot <= at.raft || !renderer.layers.main.list.includes(bimmo)) return;
    b.f_state_bimm_prechase = true;
    await say(...text.prechase);
  },
};
