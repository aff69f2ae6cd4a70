// The king's home, in which four chairs stand.
import type { Scenes } from '#content/common/stage';

export const home: Scenes = {};
