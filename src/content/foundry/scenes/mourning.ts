// What follows in the Foundry when a resident has died there, or nobody has come.
import { commonGroups, commonText } from '#content/common';
import { afterBattle, say, sayAs } from '#content/common/stage';
import { isBimmAlong, isKilled } from '#content/common/story/run';
import { battler, type RoomReaction, roomKills, roomReaction } from '#framework';
import { SAVE } from '#game/save';
import { hasFled } from '../story';
import { foundryText } from '../text';

const mourning: Readonly<Record<string, RoomReaction>> = {
  f_stand() {
    roomKills().f_stand++;
  },
  async f_telescope(hold) {
    const isFirst = roomKills().f_telescope++ === 0;
    if (!isFirst || hasFled()) return;
    hold();
    await sayAs('f_voidreaver', ...foundryText.a_foundry.voidREAVER);
  },
};

/** Bimm wonders, once, where everybody is. */
async function missEverybody(): Promise<void> {
  const { b } = SAVE.data;
  if (!isBimmAlong() || b.f_state_bimm_nobody || isKilled('foundry_tibbra')) return;
  b.f_state_bimm_nobody = true;
  await afterBattle(() => say(...commonText.b_party_bimm.mkNobody));
}

/** Lets those who are there react to the battle that has begun. */
export const react = (): Promise<void> =>
  battler.groups[0] === commonGroups.nobody ? missEverybody() : roomReaction(mourning);
