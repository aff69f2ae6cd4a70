// The fourth area: walkways in the sky, and a party at which everybody performs.
import './world';
import './area';

export { halcyraScript, halcyraStates, halcyraTPE } from './area';
export { halcyraAMap, halcyraRooms } from './rooms';
export { halcyraText } from './text';
