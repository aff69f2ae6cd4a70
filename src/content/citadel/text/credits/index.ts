import { tavrin } from '../lines';

/** In the dark before the new home, Tavrin's words to a player who has brought him along. */
export const credits = {
  story: {
    returnofveyra1: tavrin(['plain', 'There is a light. Somebody got home before us.']),
    returnofveyra2: tavrin(['plain', 'We are both out here. Nobody should be in there.']),
    returnofveyra3: tavrin(['plain', 'I know who stands like that.']),
    returnofveyra4: tavrin(['plain', '...$(name)?']),
  },
};
