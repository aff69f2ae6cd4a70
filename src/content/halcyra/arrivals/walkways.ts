/*
 * Links each walkway room to the scene code that sets it up when the player enters; the work
 * itself is done in those scenes.
 */
import type { Arrivals } from '#content/common/stage';
import { enterLastGates, setGates } from '../scenes/walkways/barricades';
import { arriveFirst, arriveSecond } from '../scenes/walkways/corridors';
import { dressLion, floatStatue, showHen } from '../scenes/walkways/residents';

/** The walkways in the sky. */
export const walkways: Arrivals = {
  // Arrivals are called with the room the player comes from first, so the name is passed by hand.
  a_barricade1: () => setGates('a_barricade1'),
  a_puzzle1: arriveFirst,
  a_gribb: showHen,
  a_prepuzzle: dressLion,
  a_puzzle2: arriveSecond,
  a_barricade2: enterLastGates,
  a_split: floatStatue,
};
