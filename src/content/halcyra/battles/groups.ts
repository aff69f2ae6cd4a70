// Who comes together.
import { addGroups } from '#content/common';
import { loadLine } from '#engine/core';
import { couplePlans } from './couples';
import { guardGroups } from './guards';
import { hostGroups } from './host/groups';
import { residentPlans } from './residents';
import { divaGroups } from './zeffa';

/** All who are met in Halcyra, by chance or because the story wants it. */
export const halcyraGroups = addGroups({
  ...residentPlans,
  ...couplePlans,
  ...hostGroups,
  ...guardGroups,
  ...divaGroups,
});

loadLine('HALCYRA GROUPS');
