// Tavrin, where the player walks through an emptied city with him.

export { leaveCity } from './hand-in-hand';
export { listen, monologuer, toldRooms } from './monologues';
export { remember } from './returns';
