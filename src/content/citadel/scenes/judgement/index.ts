// The long hall, in which somebody waits who knows what the player has done.
import type { Scenes } from '#content/common/stage';

export { holdCourt } from './court';
export { dressHall } from './hall';
export { castShadow } from './shadow';

export const judgement: Scenes = {};
