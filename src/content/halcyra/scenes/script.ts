// What happens in Halcyra: from the name that a room gives it to the scene.
import type { Scenes } from '#content/common/stage';
import { core } from './core';
import { craftShow } from './craft-show';
import { feed } from './feed';
import { guards } from './guards';
import { hotel } from './hotel';
import { lab } from './lab';
import { priceShow } from './price-show';
import { walkways } from './walkways';
import { ways } from './ways';

export const script = {
  ...core,
  ...craftShow,
  ...feed,
  ...guards,
  ...hotel,
  ...lab,
  ...priceShow,
  ...walkways,
  ...ways,
} satisfies Scenes;
