// Morvena calls to hear how the child is getting on.
import { sounds } from '#assets';
import { areFew } from '#content/common';
import { type Arrivals, endCall, freeBox, instanceDestroy, onEntry, say, skipPuzzle } from '#content/common/stage';
import { choicer, roomKills } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { puzzles } from '../scenes/puzzles';
import { stalkerSetup } from '../stage/stalker';
import { haveLeft } from '../story/residents';
import { outlandsText } from '../text';

const text = outlandsText.a_outlands;

/** Morvena's calls come one after the other, however often the rooms are entered. */
async function call(number: number, talk: () => Promise<unknown>): Promise<void> {
  if (SAVE.data.n.plot_call >= number) return;
  SAVE.data.n.plot_call = number;
  await onEntry(async () => {
    sounds.phone.instance(renderer);
    await talk();
    await endCall(freeBox());
  });
}

export const calls: Arrivals = {
  w_puzzle1() {
    skipPuzzle('w_puzzle1', 5.1);
    puzzles.puzzle1();
    return call(1, async () => {
      await say(...text.plot_call.a());
      SAVE.data.n.choice_flavor = choicer.result;
      await say(...text.plot_call.a1());
    });
  },
  w_puzzle2() {
    skipPuzzle('w_puzzle2', 5.2);
    puzzles.puzzle2();
    return call(2, async () => {
      await say(...text.plot_call.b());
      if (choicer.result === 0) return say(...text.plot_call.b1());
      SAVE.data.b.snail_pie = true;
      return say(...text.plot_call.b2());
    });
  },
  w_puzzle4() {
    skipPuzzle('w_puzzle4', 5.4);
    if (haveLeft() || areFew()) instanceDestroy(['w_pellaya']);
    stalkerSetup(5);
    puzzles.puzzle4();
    return call(3, () => say(...text.plot_call.c));
  },
  w_pacing() {
    stalkerSetup(6);
    if (SAVE.data.b.oops) instanceDestroy(['w_xfrog']);
    if (haveLeft() || areFew() || roomKills().w_pacing > 0) instanceDestroy(['w_ifrog']);
    return call(4, () => say(...text.plot_call.d));
  },
};
