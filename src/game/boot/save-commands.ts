/*
 * Creates the save file commands once; the phone check, place names and unknown label are passed
 * as functions, so they are read when needed.
 */
import { KintarUtils } from '#engine/core';
import { systemsText } from '../texts';
import { isMobile, saver } from './parts';
import { createSaveFiles } from './save-files';

export const { clearMobileSettings, clearSave, exportSave, importSave } = createSaveFiles({
  clock: saver.time_but_real,
  phone: () => isMobile.any,
  place: room => KintarUtils.provide(saver.locations.of(room).name),
  texts: systemsText.dialog,
  unknown: () => systemsText.general.unknown,
});
