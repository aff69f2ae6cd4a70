import type { Scenes } from '#content/common/stage';

export const puzzles: Scenes = {};
