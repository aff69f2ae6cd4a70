// The tools of those who build the game or change it: a panel beside the picture, and a console for errors.
import { loadLine } from '#engine/core';

export { objectInspectCompat } from './console/inspect';
export { logician } from './console/logician';
export { decreaseSpeed, increaseSpeed, speedValues } from './control/speed';
export { extraKeys, zoomFactor } from './input';
export { pallete } from './palette';
export { panel, panelSetup } from './panel';
export { ZorvaneDeveloperHitbox } from './widgets';

loadLine('DEVELOPER');
