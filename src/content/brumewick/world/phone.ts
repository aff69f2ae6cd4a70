import { commonText } from '#content/common';
import { isDeadZone, quickCall } from '#content/common/stage';
import { isOver } from '#content/common/story/run';
import { KintarUtils } from '#engine/core';
import type { PhoneContact } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { at, evening } from '#game/story';
import { brumewickText } from '../text';

const { c_call_common } = commonText;

/** After the show at the core Osbrick is out with the others, unless nobody has come to know him that well. */
function isAtHome(): boolean {
  const { b, n } = SAVE.data;
  if (n.plot >= at.archiveEnd) return false;
  return n.plot < at.coreEnd || b.a_state_wendimoop || n.plot_date < evening.captain;
}

function answer(): string[] {
  // Osbrick can't keep the code of a puzzle to himself.
  if (game.room === 'f_puzzle3') SAVE.data.b.f_state_password = true;
  return KintarUtils.provide(brumewickText.c_call_osbrick[game.room]);
}

function callOsbrick(): Promise<void> {
  const { exp, plot_date } = SAVE.data.n;
  if (isDeadZone(game.room)) return quickCall(false, ...c_call_common.nobody0);
  const isCutOff = isOver() || (plot_date >= evening.captain && exp > 0);
  if (isCutOff || !Object.hasOwn(brumewickText.c_call_osbrick, game.room))
    return quickCall(false, ...c_call_common.nobody3);
  return isAtHome() ? quickCall(true, ...answer()) : quickCall(false, ...c_call_common.nobody1);
}

/** Osbrick gives his number to a player who has been on a date with him. */
export const osbrick: PhoneContact = {
  display: () => !SAVE.data.b.freedom && SAVE.data.n.plot_date > evening.inHisRoom && !SAVE.data.b.ultrashortcut,
  name: () => brumewickText.c_name_brumewick.osbrick(),
  priority: 2.2,
  trigger() {
    SAVE.flag.b._call = true;
    void callOsbrick();
  },
};
