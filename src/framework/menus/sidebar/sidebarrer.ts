import { atlas, items, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { battle } from '../../battle/state';
import { fader } from '../../effects/screen';
import { menuHold } from '../../widgets/menu-hold';

/** What the menus of the sidebar share with those who open and follow them. */
export const sidebarrer = {
  /** The box that the screen of the dimensional box shows. Whoever opens that screen says which. */
  dimbox: 'dimboxA' as 'dimboxA' | 'dimboxB',

  /** Whether the player can walk after an item was used. Modifications may set it to false, and let them go themselves. */
  get use_movement(): boolean {
    return menuHold.movement;
  },
  set use_movement(free) {
    menuHold.movement = free;
  },
  /** The item that the cursor of the item list is on. */
  get item(): string | null {
    return SAVE.storage.inventory.of(atlas.navigators.of('sidebarItem').position.y);
  },
  /** Whether that item is used, and not worn. */
  get use(): boolean {
    return ['consumable', 'special'].includes(items.of(sidebarrer.item ?? '').type);
  },

  /** Shows the settings until the player leaves them. */
  async openSettings(): Promise<void> {
    if (battle.active) battle.SOUL.alpha.value = 0;
    else menuHold.takeOver();
    const backdrop = fader({ alpha: 1 });
    atlas.switch('frontEndSettings');
    await settingsLeft(battle.active ? 'battlerAdvanced' : null);
    renderer.detach('menu', backdrop);
    if (battle.active) battle.SOUL.alpha.value = 1;
    else menuHold.active = false;
  },
};

/** Waits until the settings are left for good; some of their pages are menus of their own. */
function settingsLeft(back: string | null): Promise<void> {
  const settings = atlas.navigators.of('frontEndSettings');
  return new Promise(resolve => {
    const leave = (next: string | null) => {
      if (next !== back) return;
      settings.off('to', leave);
      resolve();
    };
    settings.on('to', leave);
  });
}
