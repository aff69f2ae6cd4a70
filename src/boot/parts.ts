// What the boot calls of the menus, the battles and the areas.
export { borderManager } from '#content/common';
export { godhome, logician, panel } from '#devtools';
export {
  battler,
  bindKeys,
  escText,
  frontEnder,
  gamepadder,
  isMobile,
  keyState,
  langSelector,
  mobileConfigKeys,
  mobileDebugKey,
  mobileFullscreenKey,
  mobileResetKey,
  saver,
  spells,
} from '#framework';
