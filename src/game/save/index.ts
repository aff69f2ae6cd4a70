/*
 * Gathers the public names of the save modules and calls loadLine after their evaluation;
 * reportInvalidAccess goes out as reportError, which hides the global function of that name
 * wherever it is imported.
 */
import { loadLine } from '#engine/core';

export { dataBoolean, dataNumber, dataString } from './data-schema';
export { flagBoolean, flagNumber, flagString } from './flag-schema';
export { info } from './info';
export { reportInvalidAccess as reportError } from './invalid-access';
export { cleanName } from './names';
export {
  createDataStore,
  createFlagStore,
  dataBooleanStore,
  dataNumberStore,
  dataStringStore,
  flagBooleanStore,
  flagNumberStore,
  flagStringStore,
  SAVE,
} from './save';
export { rescueRun, restartSlot, shelveMarkers } from './slots';

loadLine('SAVE');
