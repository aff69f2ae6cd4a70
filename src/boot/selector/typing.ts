import type { KintarRenderer } from '#engine/scene';
import { freetext } from '#game/core';
import { languageControls } from '#game/texts';
import { gamepadder } from '../parts';
import { fitName } from './names';
import type { SlotSelector } from './slot-selector';

/** The gamepad, if there is one and the language has letters to choose from with it. */
export const letterPad = (): Gamepad | null => (languageControls.nameLetterMap.length ? gamepadder.gamepad : null);

/** Takes a name from the keyboard while its menu is open. Any press on a gamepad brings up the letters. */
export function bindTyping(selector: SlotSelector, renderer: KintarRenderer): void {
  const { atlas } = selector;

  async function waitForPad(pad: Gamepad): Promise<void> {
    await gamepadder.down(renderer, gamepadder.controls(pad));
    if (atlas.target === 'rename') atlas.switch('rename_gamepad');
  }

  selector.menus.rename.on('from', async () => {
    freetext.enable(atlas, {
      value: selector.oldName,
      update() {
        selector.name = freetext.value = fitName(freetext.value);
      },
    });
    const pad = letterPad();
    if (pad) void waitForPad(pad);
    await renderer.on('render');
    freetext.warmup = false;
  });
  selector.menus.rename.on('to', freetext.disable);
}
