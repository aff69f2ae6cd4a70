// What happens in Halcyra: from the name that a room gives it to the scene.
import type { Scenes } from '#content/common/stage';
import { lab } from './lab';
import { walkways } from './walkways';

export const script: Scenes = {
  ...lab,
  ...walkways,
};
