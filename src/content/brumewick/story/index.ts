// What has become of people and things in Brumewick.
import {
  haveAllDiedHere,
  haveAllFled,
  isBrumewickWarned,
  isKillingRoute,
  isOsbrickDoomed,
  isSullimoopHiding,
  isVexalonOffAir,
} from '#content/common/story/run';
import { SAVE } from '#game/save';
import { at, evening, outcome } from '#game/story';

/** Whether Osbrick puts on no show for the player: he is doomed, the town has been warned, or everybody is dead. */
export const osbrreal = (): boolean =>
  isOsbrickDoomed() || (SAVE.data.n.plot < at.osbrick && (isBrumewickWarned() || haveAllDiedHere()));

/** Whether the player has killed somebody, or hasn't spent an evening with the captain yet. */
export const solo = (): boolean => SAVE.data.n.plot_date < evening.captain || SAVE.data.n.exp > 0;

const isWelcome = (date: number) =>
  SAVE.data.n.plot_date < date && !isBrumewickWarned() && !haveAllDiedHere() && SAVE.data.n.plot < at.archiveEnd;

/** Whether Osbrick waits at home for a friend, and whether he still has his room to show. */
export const dateready = (): boolean => isWelcome(evening.inHisRoom);
export const roomready = (): boolean => isWelcome(evening.osbrick);

/** Whether the ghost has shut up shop. */
export const moopGone = (): boolean => isKillingRoute() || haveAllDiedHere() || haveAllFled() || isSullimoopHiding();

/** The state of the spaghetti by the road. When Vexalon is off the air, it counts as thawed at least. */
export function trueSpaghettiState(): number {
  const { frozen, thawed } = outcome.brumewick_spaghetti;
  return Math.max(SAVE.data.n.state_brumewick_spaghetti, isVexalonOffAir() ? thawed : frozen);
}

export { noFrostelloForU } from '#content/common/story/cart';
export { set_gen, type Tile } from './tiles';
