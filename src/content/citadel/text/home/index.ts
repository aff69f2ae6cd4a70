import { bedrooms } from './bedrooms';
import { parlor } from './parlor';
import { presents } from './presents';
import { visitors, visitorsNpc } from './visitors';

/** Orvald's home, in which four chairs stand. */
export const home = {
  noequip: presents.noequip,
  npc: visitorsNpc,
  overworld: { ...presents.overworld, ...visitors.overworld },
  trivia: { ...parlor, ...bedrooms, ...visitors.trivia },
};
