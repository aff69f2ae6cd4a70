// What happens in the Citadel: from the name that a room gives it to the scene.
import type { Scenes } from '#content/common/stage';
import { archive } from './archive';
import { barrier } from './barrier';
import { choice } from './choice';
import { companion } from './companion';
import { home } from './home';
import { judgement } from './judgement';
import { lab } from './lab';
import { streets } from './streets';
import { walk } from './walk';

export const script: Scenes = {
  ...archive,
  ...barrier,
  ...choice,
  ...companion,
  ...home,
  ...judgement,
  ...lab,
  ...streets,
  ...walk,
};
