// The laboratory behind the throne.
import type { Scenes } from '#content/common/stage';

export { enterLab } from './sleepers';

export const lab: Scenes = {};
