// Zimble, the flower who was first.
import type { Scenes } from '#content/common/stage';
import { farewell } from './farewell';
import { welcome } from './welcome';

export const flower: Scenes = { zimble: welcome, endzimble: farewell };
