// The menus in which the player arranges the touch controls.
import './buttons';
import './general';
import './places';

export { mobileEditCopy, mobileEditState } from './editor';
