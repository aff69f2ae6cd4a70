// What happens in the Foundry: from the name that a room gives it to the scene.
import type { Scenes } from '#content/common/stage';
import { maze } from './pursuit/maze';

export const script: Scenes = { ...maze };
