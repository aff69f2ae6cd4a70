// Which opponents come together.
import { addGroups } from '#content/common';
import { loadLine } from '#engine/core';
import { ambushGroups } from './ambush';
import { couplePlans } from './couples';
import { finaleGroups } from './finale/groups';
import { guardGroups } from './guards';
import { hostGroups } from './host/groups';
import { bridge } from './opponents/gallomere';
import { residentPlans } from './residents';
import { divaGroups } from './zeffa';

/** All who are met in Halcyra, by chance or because the story wants it. */
export const halcyraGroups = addGroups({
  ...residentPlans,
  ...couplePlans,
  ...hostGroups,
  ...finaleGroups,
  ...guardGroups,
  ...divaGroups,
  ...ambushGroups,
  gallomere: bridge,
});

loadLine('HALCYRA GROUPS');
