// Sullimoop and his cousins at the works, and what one does with them.
import { held, type Scenes, still } from '#content/common/stage';
import { game } from '#game/core';
import { readSongs } from './computer';
import { openCousinsDoor } from './door';
import { touchGhost } from './touch';
import { openFridge } from './visit';

export const ghosts = {
  moopfridge: held(openFridge),
  // During a race the same key cheers, and nobody is held.
  mooptouch: () => game.menu && game.movement && still(touchGhost),
  sullcomputer: held(readSongs),
  wendidoor: held(openCousinsDoor),
} satisfies Scenes;
