// The second area: the road under the dome, and the town at its end.
import './world';
import './area';

export { brumewickMap, brumewickRooms } from './rooms';
export { brumewickText } from './text';
