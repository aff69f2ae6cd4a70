import { keys, reload } from '#game/core';
import { mobileDebugKey, panel, saver, spells } from './parts';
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

/** The directions since a key went down with which they spell. Only the first two can name a command. */
let code = '';

/** Has the panel open at its touch button, too. A command may be typed again once the key was let go of. */
export function bindShortcuts(): void {
  mobileDebugKey.onPress = () => panel.activate();
  for (const direction of ['down', 'left', 'right', 'up'] as const)
    keys[`${direction}Key`].on('down', () => {
      if (!spells()) return;
      code += direction[0];
      commands[code]?.();
    });
  for (const key of [keys.altKey, keys.menuKey])
    key.on('up', () => {
      if (!spells()) code = '';
    });
}
