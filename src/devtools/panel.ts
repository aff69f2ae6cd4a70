import { mobileResetKey, releaseMobileControls } from '#framework';
import { game, param, params } from '#game/core';
import { SAVE } from '#game/save';
import { consolePage } from './console/page';
import { controlPage } from './control/page';
import { godhomePage } from './godhome/page';
import { bindPanelKeys, bindPanelMouse } from './input';
import { outlines } from './inspect/outlines';
import { inspectPage } from './inspect/page';
import { inspector } from './overlay';
import { savemodPage } from './savemod/page';
import { screen } from './screen';
import { setWidth, shell } from './shell';
import { storagePage } from './storage/page';
import { createTabs } from './tabs';

/** The pages with a tab, by what their texts are called. */
const pages = {
  control: controlPage,
  godhome: godhomePage,
  savemod: savemodPage,
  inspect: inspectPage,
  storage: storagePage,
};

shell.tab.objects.push(...Object.values(pages), consolePage);
shell.object.attach(createTabs(Object.keys(pages) as (keyof typeof pages)[]));

/** Prepares what the panel needs only once it is opened. */
export function panelSetup(): void {
  panel.setup = true;
  screen.attach('main', panel.object, outlines, inspector.reportText);
  panel.tab.switch(0);
  bindPanelMouse();
  bindPanelKeys();
}

/** A panel beside the game, from which its developers steer it. */
export const panel = Object.assign(shell, {
  activate(): void {
    // An error keeps the panel open until the player has dealt with it.
    if (!panel.userError) {
      if (panel.active) panel.stop();
      else panel.start();
    }
    releaseMobileControls();
  },

  start(): void {
    if (!panel.ready) return;
    if (!panel.setup) panelSetup();
    // A player who only sees an error doesn't get the developer's powers.
    if (!panel.userError) {
      if (!params.has('developer')) param('developer', '');
      game.sprint = SAVE.saveswap = true;
    }
    panel.active = true;
    // The touch button for resetting lies where the panel will be.
    mobileResetKey.visible = false;
    screen.start();
    // Also above a picture of the game that begins later, such as that of its end.
    screen.canvas.style.zIndex = '999';
    setWidth(screen.width);
  },
});
