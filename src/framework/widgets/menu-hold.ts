import { Hold } from '#game/core';

/** Keeps the player standing while a menu is open. If `game.movement` was set to open it, nobody has to set it back. */
export const menuHold = new Hold();
