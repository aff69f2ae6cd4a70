// Fingers and gamepads: both press the same keys as the keyboard.
import './settings';

export { bindKeys, spells } from './keys';
export { gamepadder } from './pad/gamepadder';
export { mobileEditCopy, mobileEditState } from './settings';
export { MobileButton } from './touch/button';
export * from './touch/controls';
export { mobileButtonImages } from './touch/images';
export { MobileJoystick } from './touch/joystick';
export { mobileKeyFactory } from './touch/key-factory';
export { mobileDefaultKeyPosition } from './touch/layouts';
