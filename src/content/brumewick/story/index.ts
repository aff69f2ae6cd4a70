// What has become of people and things in Brumewick.
import { postSIGMA, world } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';

/** Whether Osbrick has reason to fight in earnest, or nobody left to do it for. */
export const osbrreal = (): boolean =>
  world.dead_skeleton || (SAVE.data.n.plot < at.osbrick && (world.edgy || world.killed0));

/** Whether nobody has come to know the player as harmless. */
export const solo = (): boolean => SAVE.data.n.plot_date < 2 || SAVE.data.n.exp > 0;

const isWelcome = (date: number) =>
  SAVE.data.n.plot_date < date && !world.edgy && !world.killed0 && SAVE.data.n.plot < at.archiveEnd;

/** Whether Osbrick waits at home for a friend, and whether he still has his room to show. */
export const dateready = (): boolean => isWelcome(0.2);
export const roomready = (): boolean => isWelcome(1);

/** Whether the ghost has shut up shop. */
export const moopGone = (): boolean => world.genocide || world.killed0 || world.runaway || world.scared_ghost;

/** What has become of the plate on the road. In later runs nobody wonders that it is cold. */
export const trueSpaghettiState = (): number => Math.max(SAVE.data.n.state_brumewick_spaghetti, postSIGMA() ? 1 : 0);

/** Whether the place for the ice-cream cart in this room is empty. */
export function noFrostelloForU(): boolean {
  const { b, n } = SAVE.data;
  if (b.svr || b.ubershortcut || world.runaway || world.genocide) return true;
  if (n.state_brumewick_lesserdog === outcome.brumewick_lesserdog.killed) return true;
  if (world.population_area('s') < 6 || world.population_area('f') < 6) return true;
  if (game.room === 's_lesser') return n.plot > at.secondBeams;
  if (game.room === 'f_stand') return n.plot > at.secondCorridorEnd;
  if (game.room === 'a_hub4') return world.population < 2 || (world.badder_lizard && world.population < 6);
  return true;
}
export { set_gen, type Tile } from './tiles';
