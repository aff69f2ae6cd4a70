// What happens in the Foundry: from the name that a room gives it to the scene.
import type { Scenes } from '#content/common/stage';

export const script: Scenes = {};
