/*
 * Names and describes two keys; the second description is a function, because it depends on the
 * save when it is asked for.
 */
import { SAVE } from '#game/save';

export const keys = {
  k_liftgate: {
    name: 'Liftgate Pass',
    description: 'Came with the phone.\nOpens whatever goes up and down.',
  },
  k_mystery: {
    name: 'Mystery Key',
    // A plain string would be fixed when the module loads. The function reads f_state_wendidoor
    // anew at each call, so the text changes as soon as the flag does.
    description: (): string =>
      SAVE.data.b.f_state_wendidoor
        ? "Opened Vexalon's house. So that's what it was for."
        : 'Bought from Yimmy and Pellox, who have two stories about it.',
  },
};
