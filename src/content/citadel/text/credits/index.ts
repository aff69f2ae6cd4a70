import { tavrin } from '../lines';

/** In the dark before the new home, to whoever has brought him along. */
export const credits = {
  story: {
    /** Goes on with the large words of the last picture, so that nobody leaves before the house is there. */
    wayhome: 'of the way home',
    returnofveyra1: tavrin(['plain', 'There is a light. Somebody got home before us.']),
    returnofveyra2: tavrin(['plain', 'I counted. There are two of us. Nobody should be in there.']),
    returnofveyra3: tavrin(['plain', 'I know who stands like that.']),
    returnofveyra4: tavrin(['plain', '...$(name)?']),
  },
};
