// The second area: the road under the dome, and the town at its end.
import './world';
import './battles';
import './area';

export { brumewickScript, brumewickTPE } from './area';
export { brumewickGroups, brumewickOpponents, brumewickPatterns } from './battles';
export { brumewickMap, brumewickRooms } from './rooms';
export { brumewickShops } from './scenes/town';
export * from './stage';
export { brumewickStates } from './states';
export * from './story';
export { brumewickText } from './text';
