// What the rooms look after all the time.
import type { ByRoom } from '#framework';
import { guardsUpkeep } from './guards';
import { labUpkeep } from './lab';
import { walkwaysUpkeep } from './walkways';

export const keepUp: ByRoom<() => unknown> = {
  ...guardsUpkeep,
  ...labUpkeep,
  ...walkwaysUpkeep,
};
