/*
 * Names and describes two keys.
 */
import { SAVE } from '#game/save';

export const keys = {
  k_skeleton: {
    name: 'Skeleton Key',
    // A function, so the hint to look disappears once state_brumewick_osbrick is nonzero.
    description: (): string =>
      SAVE.data.n.state_brumewick_osbrick
        ? 'Gribb gave it to you. He did not say what for.'
        : 'Gribb gave it to you. It fits his own room, and he wants you to look.',
  },
  k_hangar: { name: 'Hangar Card', description: 'It opens the hangar.\nThe ship has two seats.' },
};
