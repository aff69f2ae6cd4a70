import { bathroom } from './bathroom';
import { bedroom } from './bedroom';
import { diningRoom } from './dining-room';
import { guestRoom } from './guest-room';
import { hall } from './hall';
import { kingsRoom } from './kings-room';
import { kitchen } from './kitchen';
import { livingRoom } from './living-room';
import { sanctuary } from './sanctuary';

/** What there is to see in the small bedroom in the rain and in the new home. */
export const trivia = {
  ...sanctuary,
  ...bedroom,
  ...hall,
  ...kingsRoom,
  ...livingRoom,
  ...diningRoom,
  ...kitchen,
  ...bathroom,
  ...guestRoom,
};
