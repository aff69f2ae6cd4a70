// What the boot calls of the menus, the battles and the areas. A part that has a home by now is exported from there.
export { battler, isMobile, keyState, saver } from '#framework';
export {
  borderManager,
  escText,
  frontEnder,
  gamepadder,
  godhome,
  langSelector,
  logician,
  mobileConfigKeys,
  mobileDebugKey,
  mobileFullscreenKey,
  mobileResetKey,
  panel,
} from './standins';
