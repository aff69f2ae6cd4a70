import { Hold } from '#game/core';

/** The player stands while a menu is open. Whoever has stopped them to open it need not let them go. */
export const menuHold = new Hold();
