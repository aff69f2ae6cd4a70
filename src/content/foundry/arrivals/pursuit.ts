/*
 * Ties rooms to the scenes of the chase and the dark road. Each scene is handed over as a function
 * and begins only when the player comes in, so conditions for it belong in the scene itself.
 */
import type { Arrivals } from '#content/common/stage';
import { watchBimmSolve } from '../scenes/beams/friend';
import { letBimmPush, watchCaptainPass } from '../scenes/dark-road/boy';
import { meetBimm, partWithTavrin } from '../scenes/dark-road/company';
import { awaitRaft } from '../scenes/dark-road/embrace';
import { seeKingInAbyss, seeKingOnStairs, seeThroughKing } from '../scenes/dark-road/king';
import { awaitLanding, awaitReturn, enterMaze } from '../scenes/pursuit/flight';
import { awaitCaptain } from '../scenes/pursuit/gallery';

/** Where Nereth, the captain, looks for the player, and, on the killing road, Orvald for his son. */
export const pursuit: Arrivals = {
  f_story1: seeKingOnStairs,
  // All three begin at once, without waiting for one another, and the arrival is over when the
  // last has finished.
  f_prechase: () => Promise.all([awaitCaptain(), awaitRaft(), awaitReturn()]),
  f_chase: enterMaze,
  f_entrance: () => Promise.all([awaitLanding(), meetBimm()]),
  f_telescope: partWithTavrin,
  f_abyss: seeKingInAbyss,
  f_prepuzzle: seeThroughKing,
  f_puzzle3: () => Promise.all([letBimmPush(), watchBimmSolve()]),
  f_spear: watchCaptainPass,
};
