// The king goes ahead through the city, and tells.
import type { Scenes } from '#content/common/stage';

export { meetKing } from './meeting';

export const walk: Scenes = {};
