import { KintarAtlas } from '#engine/input';

/** All menus of the game. */
export const atlas = new KintarAtlas();
