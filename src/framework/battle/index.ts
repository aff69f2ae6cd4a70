import { battle } from './state';

export { mechanics } from './mechanics';
export * from './stats';

/** The battles of the game: their state together with all that can be done in them. */
export const battler = battle;
