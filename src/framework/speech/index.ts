export { character, fetchCharacters } from './characters';
export { choicer, choicerText } from './choicer';
export {
  autoNav,
  type DialogueBox,
  dialogue,
  dialogue_primitive,
  dialogueSession,
  header,
  trivia,
} from './dialogue';
export { dialogueObjects } from './dialogue-box';
export { pseudoHeaderer } from './headers';
export { type Pager, pager } from './pager';
export { portraits } from './portraits';
export { hurry, skipLine } from './reading';
export { nth, selectElement } from './select-element';
