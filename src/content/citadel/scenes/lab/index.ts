// The laboratory behind the throne.
import type { Scenes } from '#content/common/stage';

export const lab: Scenes = {};
