// The question at the last door.
import type { Scenes } from '#content/common/stage';

export const choice: Scenes = {};
