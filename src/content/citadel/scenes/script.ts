// What happens in the Citadel: from the name that a room gives it to the scene.
import type { Scenes } from '#content/common/stage';
import { archive } from './archive';
import { choice } from './choice';
import { departure } from './departure';
import { home } from './home';
import { streets } from './streets';

export const script = {
  ...archive,
  ...choice,
  ...departure,
  ...home,
  ...streets,
} satisfies Scenes;
