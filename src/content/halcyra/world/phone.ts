/*
 * Lists whom the phone can reach in Halcyra. Each contact decides through `display` whether it
 * shows, and `trigger` either starts a call or switches to another screen.
 */
import { quickCall } from '#content/common/stage';
import { hasTessopTurnedAway } from '#content/common/story/run';
import { type PhoneContact, sidebarrer } from '#framework';
import { atlas, game } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { tessopPhoneDisplay } from '../story';
import { halcyraText } from '../text';

const { c_call_halcyra: calls, c_name_halcyra: names } = halcyraText;

/** Where Tessop can help out, as long as she has something left to say. */
function needsHelp(): boolean {
  // Help is offered in the two puzzle rooms alone, and only while the plot and the room's own
  // counter are low enough. In `a_puzzle1` counts of 0 to 2 pass, in `a_puzzle2` only 0 and 1.
  const { cell_puzzleA1, cell_puzzleA2, plot, state_foundry_nereth } = SAVE.data.n;
  if (hasTessopTurnedAway() || state_foundry_nereth === outcome.foundry_nereth.leftLying) return false;
  if (game.room === 'a_puzzle1') return plot < at.firstCorridor && cell_puzzleA1 < 3;
  return game.room === 'a_puzzle2' && plot < at.secondCorridorEnd && cell_puzzleA2 < 2;
}

const box = (key: 'dimboxA' | 'dimboxB', priority: number): PhoneContact => ({
  display: tessopPhoneDisplay,
  name: () => names[key],
  priority,
  trigger() {
    // Both boxes open the same screen, so the key has to be set before the switch to tell which
    // one is meant.
    sidebarrer.dimbox = key;
    atlas.switch('sidebarCellBox');
  },
});

export const contacts: Readonly<Record<string, PhoneContact>> = {
  puzzle2: {
    display: needsHelp,
    name: () => names.puzzle,
    priority: 3.2,
    trigger() {
      SAVE.flag.b._call = true;
      // `needsHelp` lets only two rooms through, so the second branch stands for `a_puzzle2`.
      void quickCall(true, ...(game.room === 'a_puzzle1' ? calls.puzzle2a() : calls.puzzle2b()));
    },
  },
  dimboxA: box('dimboxA', 4.1),
  dimboxB: box('dimboxB', 4.2),
  pms: {
    display: () => !SAVE.data.b.freedom && tessopPhoneDisplay(),
    name: () => names.pms(),
    priority: 5,
    trigger: () => atlas.switch('sidebarCellPms'),
  },
};
