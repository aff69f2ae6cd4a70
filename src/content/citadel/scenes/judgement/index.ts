// The long hall, in which Gribb waits, who knows what the player has done.

export { holdCourt } from './court';
export { dressHall } from './hall';
export { castShadow } from './shadow';
