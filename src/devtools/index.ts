// The tools of those who build the game or change it: a panel beside the picture, and a console for errors.

export { objectInspectCompat } from './console/inspect';
export { logician } from './console/logician';
export { decreaseSpeed, increaseSpeed, speedValues } from './control/speed';
export {
  armorEntries,
  nextArmor,
  nextWeapon,
  prevArmor,
  prevWeapon,
  weaponEntries,
} from './godhome/equipment';
export { godhome, nextGroup, nextRoom, prevGroup, prevRoom } from './godhome/godhome';
export { extraKeys, zoomFactor } from './input';
export { inspector } from './overlay';
export { pallete } from './palette';
export { panel, panelSetup } from './panel';
export { historian, historianInfo } from './savemod/historian';
export { itemEntries, nextContainer, nextItem, prevContainer, prevItem, storage } from './storage/storage';
export { ZorvaneDeveloperHitbox } from './widgets';
