import { atlas, keys, reload } from '#game/core';
import { SAVE } from '#game/save';
import { mobileDebugKey, panel, saver } from './parts';
import { clearMobileSettings, clearSave, exportSave, importSave } from './save-commands';

/** The hidden commands by the two directions that are typed for them: up, down, left or right. */
const commands: Readonly<Record<string, () => unknown>> = {
  ud: () => panel.activate(),
  lr: clearMobileSettings,
  rr: restart,
  du: importSave,
  dd: clearSave,
  uu: exportSave,
};

function restart(): void {
  saver.time_but_real.stop();
  reload(true, false);
}

/** Where menus have no other use for the menu key, it is as good as the alt key. */
const menuKeyCounts = () => !SAVE.ready || atlas.target === 'frontEndSettings';

/** While a key is held for it, directions spell the name of a command instead of moving about. */
export const shortcutChord = {
  /** The directions since the key went down. Only the first two can name a command. */
  code: '',

  held: () => keys.altKey.active() || (keys.menuKey.active() && menuKeyCounts()),

  type(direction: string): void {
    shortcutChord.code += direction[0];
    commands[shortcutChord.code]?.();
  },
};

/** Has the panel open at its touch button, too. A command may be typed again once the key was let go of. */
export function bindShortcuts(): void {
  mobileDebugKey.onPress = () => panel.activate();
  const clear = () => {
    shortcutChord.code = '';
  };
  keys.altKey.on('up', clear);
  keys.menuKey.on('up', () => {
    if (menuKeyCounts()) clear();
  });
}
