import type { Scenes } from '#content/common/stage';

export const roadside: Scenes = {};
