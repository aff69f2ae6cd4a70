// The long hall, in which somebody waits who knows what the player has done.

export { holdCourt } from './court';
export { dressHall } from './hall';
export { castShadow } from './shadow';
