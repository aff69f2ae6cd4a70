/*
 * Maps each room of the road to the scene that begins on entering it. Most entries are the scene
 * functions themselves, while `s_gribb` sweeps the road first and then passes on the result of the
 * fog scene it shares with `s_start`.
 */
import type { Arrivals } from '#content/common/stage';
import { enterArrest } from '../scenes/brothers/arrest';
import { enterBridge } from '../scenes/brothers/bridge';
import { enterCrossword } from '../scenes/brothers/crossword';
import { sweepRoad } from '../scenes/brothers/death';
import { walkThroughFog } from '../scenes/brothers/fog';
import { enterMaze } from '../scenes/brothers/maze';
import { meetBrothers } from '../scenes/brothers/meeting';

/** The road on which Gribb and Osbrick wait for a human. */
export const brothers: Arrivals = {
  s_start: walkThroughFog,
  s_gribb() {
    sweepRoad();
    return walkThroughFog();
  },
  s_human: meetBrothers,
  s_maze: enterMaze,
  s_bros: enterCrossword,
  s_bridge: enterBridge,
  s_battle: enterArrest,
};
