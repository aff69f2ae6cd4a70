import { dark, tavrin } from '../lines';
import { calls } from './calls';
import { notes } from './companion';
import { machines } from './machines';

export { guests as coreNpc } from './guests';
export { canSmash } from './machines';

/** What is said and done in the power core. */
export const core = {
  ...calls,
  ...machines,
  genotext: notes,
  overworld: {
    /** Tavrin is pushed against the player, and doesn't move away. */
    boop: () =>
      dark(
        ['booped', 'W-we are standing very close.'],
        ['focusSide', 'It is the wall. It is a narrow wall.'],
        ['plainClosed', 'Go on.'],
      ),
    nuzzle: () =>
      tavrin(['booped', 'Is that my ear?'], ['smirkHappy', 'You may l-leave it there. I have another one.']),
  },
};
