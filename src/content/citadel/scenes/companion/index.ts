// Tavrin, where somebody walks through an emptied city with him.

export { leaveCity } from './hand-in-hand';
export { listen, toldRooms } from './monologues';
export { remember } from './returns';
