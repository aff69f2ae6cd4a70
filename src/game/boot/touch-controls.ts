import { backend, fullscreen } from '../core';
import { SAVE } from '../save';
import { frontEnder, mobileConfigKeys, mobileDebugKey, mobileFullscreenKey, mobileResetKey, panel } from './parts';
import { clearMobileSettings } from './save-commands';

/** Says what the touch buttons do that press no key of the game, and arranges all of them as the player left them. */
export function bindTouchControls(): void {
  mobileDebugKey.onPress = () => panel.activate();
  mobileFullscreenKey.onPress = () => {
    if ((backend?.exec('f4') ?? null) === null) fullscreen();
  };
  mobileResetKey.onPress = clearMobileSettings;
  for (const [index, key] of mobileConfigKeys.entries()) {
    key.onPress = () => {
      frontEnder.mobileSaveConfig();
      SAVE.flag.n.$option_mobileConfigIndex = index;
      frontEnder.mobileLoadConfig();
    };
  }
  frontEnder.mobileLoadConfig();
}
