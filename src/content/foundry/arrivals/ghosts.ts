import type { Arrivals } from '#content/common/stage';
import { enterHome } from '../scenes/ghosts/home';
import { goAhead } from '../scenes/ghosts/road';
import { post } from '../stage/people';
import { plays } from '../stage/things';
import { foundryStates } from '../states';
import { isEvening, isHostAbout } from '../story/host';

/** After the player's evening at his home, Sullimoop is found at work. */
const isAtWork = () => isHostAbout() && isEvening('over');

/** Sullimoop leads the player to his home; later he works at the snail farm and the races. */
export const ghosts: Arrivals = {
  f_hub: goAhead('f_hub'),
  async f_moopy() {
    if (isAtWork()) post('sullimoop', { face: 'left', position: { x: 356, y: 190 }, talk: plays('mooptouch') });
    await goAhead('f_moopy')();
  },
  f_snail() {
    foundryStates.room('f_snail').moopie = isAtWork()
      ? post('sullimoop', { face: 'up', position: { x: 100, y: 187 }, talk: plays('mooptouch') })
      : undefined;
  },
  f_sullimoop: enterHome,
};
