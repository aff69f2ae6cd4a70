import type { Scenes } from '#content/common/stage';

export const brothers: Scenes = {};
