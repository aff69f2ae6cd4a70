// Tavrin, where somebody walks through an emptied city with him.
import type { Scenes } from '#content/common/stage';

export { leaveCity } from './hand-in-hand';
export { listen, toldRooms } from './monologues';
export { remember } from './returns';

export const companion: Scenes = {};
