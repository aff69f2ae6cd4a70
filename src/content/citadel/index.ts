// The last area: a quiet city above the clouds, Orvald, a king who has set the table, and the way home behind him.
import type { ZorvaneShop } from '#game/records';

export { areaC, citadelScript, citadelTPE } from './area';
export * from './battles';
export { resumeEnding } from './resume';
export { citadelMap, citadelRooms } from './rooms';
export { genRLD } from './scenes/after-reset/speech';
export { archiveBattle } from './scenes/archive';
export { leaveAlone as mad } from './scenes/barrier';
export { monologuer } from './scenes/companion';
export { sad } from './scenes/farewell';
export { approachCallRooms } from './scenes/homeward';
export { bad, playQuiet } from './scenes/rewind';
export * from './stage';
export { citadelStates } from './states';
export * from './story';
export { citadelText } from './text';

/** Nobody sells anything here. */
export const citadelShops: Record<string, ZorvaneShop> = {};
