import { frontEnder, mobileConfigKeys, mobileFullscreenKey, mobileResetKey } from '#framework';
import { fullscreen } from '#game/core';
import { SAVE } from '#game/save';
import { clearMobileSettings } from './save-commands';

/** Says what the touch buttons do that press no key of the game, and arranges all of them as the player left them. */
export function bindTouchControls(): void {
  // Browsers grant the full screen to a finger that is lifted, and silently refuse it to one that lands.
  mobileFullscreenKey.onRelease = event => {
    if (event?.type === 'touchend') fullscreen();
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
