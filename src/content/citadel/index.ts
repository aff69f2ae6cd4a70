// The last area: a quiet city above the clouds, a king who has set the table, and the way home behind him.
import './world';
import './battles';
import './area';

export { citadelScript, citadelTPE } from './area';
export * from './battles';
export { citadelMap, citadelRooms } from './rooms';
export { bad, playQuiet } from './scenes/rewind';
export * from './stage';
export { citadelStates } from './states';
export * from './story';
export { citadelText } from './text';
