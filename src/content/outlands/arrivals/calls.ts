// Morvena calls to hear how the child is getting on.
import { sounds } from '#assets';
import { type Arrivals, endCall, farAboveBox, sayBelow, skipPuzzle, still } from '#content/common/stage';
import { choicer } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, glimpse, phoned } from '#game/story';
import { puzzles } from '../scenes/puzzles';
import { stalkerSetup } from '../stage/stalker';
import { isMorvenaGrave } from '../story/morvena';
import { outlandsText } from '../text';

const text = outlandsText.a_outlands;

/**
 * A function, so that the choice between the two sets of lines is made when the call comes and not
 * when the module loads.
 */
const laterCalls = () => (isMorvenaGrave() ? text.plot_call_grave : text.plot_call);

/** Morvena's calls come one after the other, however often the rooms are entered. */
async function ring(number: number, talk: () => Promise<unknown>): Promise<void> {
  // The saved number only rises. With 3 saved, calls 2 and 3 stay silent and 4 rings. It is saved
  // before anything is awaited, so coming in again during a call can't start it twice.
  if (SAVE.data.n.plot_call >= number) return;
  SAVE.data.n.plot_call = number;
  await still(async () => {
    sounds.phone.instance(renderer);
    await farAboveBox(async () => {
      await talk();
      await endCall('dialoguerBottom');
    });
  });
}

export const calls: Arrivals = {
  w_puzzle1() {
    skipPuzzle('w_puzzle1', at.puzzle1);
    puzzles.puzzle1();
    // The puzzle is set up before this on each entry, whether or not the phone rings.
    return ring(phoned.puzzle1, async () => {
      await sayBelow(...text.plot_call.a());
      // The answer exists only once the lines have been spoken, so it is read after the await.
      SAVE.data.n.choice_flavor = choicer.result;
    });
  },
  w_puzzle2() {
    skipPuzzle('w_puzzle2', at.puzzle2);
    puzzles.puzzle2();
    return ring(phoned.puzzle2, async () => {
      await sayBelow(...text.plot_call.b());
      // Answer 0 leaves `snail_pie` as it was; any other answer sets it.
      if (choicer.result === 0) return sayBelow(...text.plot_call.b1());
      SAVE.data.b.snail_pie = true;
      return sayBelow(...text.plot_call.b2());
    });
  },
  w_puzzle4() {
    skipPuzzle('w_puzzle4', at.puzzle4);
    stalkerSetup(glimpse.puzzle4);
    puzzles.puzzle4();
    return ring(phoned.puzzle4, () => sayBelow(...laterCalls().c));
  },
  w_pacing() {
    stalkerSetup(glimpse.pacing);
    return ring(phoned.pacing, () => sayBelow(...laterCalls().d));
  },
};
