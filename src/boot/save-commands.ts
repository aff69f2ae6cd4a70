/*
 * Binds the save file actions to the game's play clock, device check, room names and dialog texts.
 */
import { KintarUtils } from '#engine/core';
import { isMobile, saver } from '#framework';
import { systemsText } from '#game/texts';
import { createSaveFiles } from './save-files';

export const { clearMobileSettings, clearSave, exportSave, importSave } = createSaveFiles({
  clock: saver.time_but_real,
  phone: () => isMobile.any,
  place: room => KintarUtils.provide(saver.locations.of(room).name),
  texts: systemsText.dialog,
  // A function, so the text is looked up at each use.
  unknown: () => systemsText.general.unknown,
});
