// What the boot calls of the menus, the battles and the areas. A part that has a home by now is exported from there.
export {
  battler,
  borderManager,
  escText,
  frontEnder,
  gamepadder,
  godhome,
  isMobile,
  keyState,
  langSelector,
  logician,
  mobileConfigKeys,
  mobileDebugKey,
  mobileFullscreenKey,
  mobileResetKey,
  panel,
  saver,
} from './standins';
