// What all areas share: who there is and how they look and speak, the rooms between the areas, and what any room may do.
import './bootstrap';

export { endCall, quickCall } from './calls';
export { characters } from './characters';
export { figure, picture, type Sides, sides } from './pictures';
export { type FaceKey, faces } from './portraits';
export { _map, commonRooms } from './rooms';
export { type Faces, speaker, voice } from './speech';
export { commonText } from './text';
