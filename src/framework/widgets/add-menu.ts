import { sounds } from '#assets';
import type { KintarNavigator } from '#engine/input';
import { atlas, renderer } from '#game/core';
import { menuHold } from './menu-hold';

/** What a menu does as it comes and goes, besides what it does by itself. */
export interface MenuBehavior {
  /** Its objects are on the screen while it is the open menu. */
  shown?: boolean;
  /** The player stands while it is open, and walks again when it leads back to the game. */
  holding?: boolean;
  /** Whether a sound is heard when its cursor moves. */
  audible?: boolean;
  /**
   * The menu that it belongs to, null for one that is opened from the game itself. Entered from there, the cursor is on
   * the first entry; and the way back there makes no sound, as any other way does.
   */
  parent?: string | null;
  /** Other menus that it leads to without a sound. */
  quietly?: readonly string[];
}

/** Adds a menu to those of the game. */
export function addMenu<Entry>(
  name: string,
  menu: KintarNavigator<Entry>,
  { shown, holding, audible, parent, quietly = [] }: MenuBehavior = {},
): void {
  atlas.navigators.register(name, menu);
  if (shown) {
    menu.on('from', () => atlas.attach(renderer, 'menu', name));
    menu.on('to', () => atlas.detach(renderer, 'menu', name));
  }
  if (holding) {
    menu.on('from', () => menuHold.takeOver());
    menu.on('to', next => {
      if (next === null) menuHold.active = false;
    });
  }
  if (audible) menu.on('change', () => sounds.menu.instance(renderer));
  if (parent === undefined) return;
  menu.on('from', previous => {
    if (previous === parent) menu.setpos();
  });
  menu.on('to', next => {
    if (next !== parent && !quietly.includes(next ?? '')) sounds.select.instance(renderer);
  });
}
