// Which opponents come together.
import { makeGroups } from '#content/common';
import { ambushGroups } from './ambush';
import { couplePlans } from './couples';
import { finaleGroups } from './finale/groups';
import { guardGroups } from './guards';
import { hostGroups } from './host/groups';
import { bridge } from './opponents/gallomere';
import { residentPlans } from './residents';
import { divaGroups } from './zeffa';

/** All who are met in Halcyra, by chance or because the story wants it. */
export const halcyraGroups = makeGroups({
  ...residentPlans,
  ...couplePlans,
  ...hostGroups,
  ...finaleGroups,
  ...guardGroups,
  ...divaGroups,
  ...ambushGroups,
  gallomere: bridge,
});
