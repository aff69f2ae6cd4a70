import { loadLine } from '#engine/core';

export { dataBoolean, dataNumber, dataString } from './data-schema';
export { flagBoolean, flagNumber, flagString } from './flag-schema';
export { info } from './info';
export { cleanName } from './names';
export { reportError } from './report-error';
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
