import { calls, hotelNotes } from './calls';
import { dinner, table } from './dinner';
import { friends } from './friends';
import { guests } from './guests';
import { lookout } from './lookout';
import { prizes } from './prizes';
import { services } from './services';

/** What is said and done in the hotel. */
export const hotel = {
  ...calls,
  ...dinner,
  ...friends,
  ...lookout,
  ...prizes,
  ...services,
  genotext: hotelNotes,
  overworld: table,
};

/** What those say who live there, by the names that the rooms give them. */
export const hotelNpc = guests;
