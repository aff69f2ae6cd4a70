// What the boot calls of the menus, the battles and the areas. A part that has a home by now is exported from there.
export { borderManager } from '#content/common';
export { battler, escText, frontEnder, gamepadder, isMobile, keyState, langSelector, saver } from '#framework';
export {
  godhome,
  logician,
  mobileConfigKeys,
  mobileDebugKey,
  mobileFullscreenKey,
  mobileResetKey,
  panel,
} from './standins';
