// The first area: from the crash to the way out, with the caretaker's house between.
import './world';
import './battles';
import './area';

export { outlandsMap, outlandsRooms } from './rooms';
export { outlandsText } from './text';
