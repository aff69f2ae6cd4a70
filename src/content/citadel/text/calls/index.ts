import { SAVE } from '#game/save';
import { think } from '../lines';

/** On the way home, before the phone rings. */
export const calls = {
  story: {
    aboard: () => [
      ...think('It is a small ship. The king has packed a blanket.'),
      ...(SAVE.data.b.oops ? [] : think('It smells of tea.')),
      ...think('Behind you, a light gets smaller. You do not see it go out.'),
    ],
  },
};
