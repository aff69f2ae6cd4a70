// All that happens in Halcyra, and what it follows wherever the player is.
import { AreaStates, openArea } from '#content/common/stage';
import { halcyraText } from './text';

export const halcyraStates = new AreaStates<object, object>();

export const { enter: halcyraTPE, script: halcyraScript } = openArea({
  name: 'halcyra',
  letter: 'a',
  states: halcyraStates,
  scenes: {},
  trivia: halcyraText.a_halcyra.trivia,
});
