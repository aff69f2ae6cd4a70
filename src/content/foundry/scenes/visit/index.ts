// An evening at the captain's house: `door` leads up to it.
import type { Scenes } from '#content/common/stage';
import { frontDoor, knock } from './door';

export const visit: Scenes = {
  ...frontDoor,
  nrtdate: () => knock(),
};
