// What follows in a room when a resident has died there.
import { talkWith } from '#content/common/stage';
import { battler, instance, player, type RoomReaction, roomKills, type Tag } from '#framework';
import { events, game } from '#game/core';
import { outlandsOpponents } from '../battles/opponents';
import { outlandsText } from '../text';

const text = outlandsText.a_outlands;

/** Counts the dead of this room: the more there are, the fewer others stay. */
const count: RoomReaction = () => {
  roomKills()[game.room]++;
};

/** Lets a witness speak, unless the death has made them leave the room. */
async function accuse(witness: Tag, hold: () => void, lines: () => string[]): Promise<void> {
  events.fire('tick');
  const speaker = instance('main', witness);
  if (!speaker) return;
  hold();
  await talkWith(speaker.object, 'auto', ...lines());
}

export const mourning: Readonly<Record<string, RoomReaction>> = {
  w_tadrook: count,
  w_pacing: count,
  w_junction: count,
  async w_puzzle4(hold) {
    if (player.y < 230) await accuse('w_pellaya', hold, text.pellayaX);
  },
  async w_annex(hold) {
    const kills = roomKills().w_annex;
    count(hold);
    const isPobbet = battler.volatile.some(({ opponent }) => opponent === outlandsOpponents.pobbet);
    if (kills < 2) await accuse('w_afrog', hold, () => text.afrogX(kills, isPobbet));
  },
};
