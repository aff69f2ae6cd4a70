import { dark, tavrin } from '../lines';

/** What is said and done in the power core. */
export const core = {
  overworld: {
    /** He is pushed against the player, and doesn't move away. */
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
