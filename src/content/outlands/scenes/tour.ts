// After the true ending the child leaves place after place for the last time, and has something to say about each.

import { hornkinTrue } from '#content/common';
import { say } from '#content/common/stage';
import { isRescue } from '#content/common/story/run';
import { player, type RoomKey } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { reminder } from '#game/story';
import { outlandsText } from '../text';

type Farewell = `e${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13}`;

/** The room that the player leaves, the neighboring room that doesn't count, since it leads back, and the farewell. */
export const epilogueTour: readonly (readonly [room: RoomKey, back: RoomKey, farewell: Farewell])[] = [
  ['w_zigzag', 'w_danger', 'e1'],
  ['w_courtyard', 'w_junction', 'e2'],
  ['s_gribb', 's_start', 'e3'],
  ['s_jenga', 's_puzzle2', 'e4'],
  ['s_bridge', 's_greater', 'e5'],
  ['f_start', 's_exit', 'e6'],
  ['f_story1', 'f_puzzle2', 'e7'],
  ['f_telescope', 'f_error', 'e8'],
  ['f_story2', 'f_corner', 'e9'],
  ['a_start', 'f_exit', 'e10'],
  ['a_hub5', 'a_hub4', 'e11'],
  ['c_courtyard', 'c_pacing', 'e12'],
  ['c_courtroom', 'c_elevator2', 'e13'],
];

/** How many pixels further into the room they stop, where they would have a lamp, a sign or a wall at their heads. */
const further: Partial<Record<RoomKey, number>> = {
  w_zigzag: -10,
  w_courtyard: 30,
  s_gribb: 36,
  f_story2: 40,
  a_start: 14,
};

/** Takes the player and Tavrin back from the door, where the picture's edge or Tavrin would hide the player. */
async function turnBack(room: RoomKey): Promise<void> {
  const { y } = hornkinTrue;
  const isBeside = player.face === 'up' || player.face === 'down';
  const way = player.face === 'left' ? 1 : -1;
  const x = hornkinTrue.x + way * (further[room] ?? 0);
  hornkinTrue.metadata.override = true;
  await Promise.all([
    hornkinTrue.walk(renderer, 3, { x: x + way * (isBeside ? 13 : 26) }),
    player.walk(renderer, 3, { x: isBeside ? x + 13 : x }, { y }),
  ]);
  hornkinTrue.face = way > 0 ? 'left' : 'right';
  player.face = way > 0 ? 'right' : 'left';
}

/** Says goodbye to the room, if it is the next one on the tour. The change of room waits for that. */
export async function sayFarewell(from: RoomKey, to: RoomKey): Promise<void> {
  const { n } = SAVE.data;
  const { landing: beginning } = reminder;
  if (!isRescue() || n.svr_adv >= beginning + epilogueTour.length || to === from || to === '_void') return;
  n.svr_adv = Math.max(n.svr_adv, beginning);
  const [room, back, farewell] = epilogueTour[n.svr_adv - beginning];
  if (from !== room || to === back) return;
  const lines = outlandsText.a_outlands.finaltext[farewell];
  await turnBack(room);
  await say(...(typeof lines === 'function' ? lines() : lines));
  hornkinTrue.metadata.override = false;
  n.svr_adv++;
}
