// What happens in Brumewick: from the name that a room gives it to the scene.
import type { Scenes } from '#content/common/stage';
import { arcade } from './arcade';
import { brothers } from './brothers';
import { ceiling } from './ceiling';
import { guards } from './guards';
import { house } from './house';
import { puzzles } from './puzzles';
import { roadside } from './roadside';
import { streets } from './streets';
import { town } from './town';
import { ways } from './ways';

export const script = {
  ...arcade,
  ...brothers,
  ...ceiling,
  ...guards,
  ...house,
  ...puzzles,
  ...roadside,
  ...streets,
  ...town,
  ...ways,
} satisfies Scenes;
