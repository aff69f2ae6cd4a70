// All that happens in the Foundry, and what it follows wherever the player is.
import { openArea } from '#content/common/stage';
import { arrivals } from './arrivals';
import { script } from './scenes/script';
import { keepUp } from './scenes/upkeep';
import { foundryStates } from './states';
import { foundryText } from './text';

export const { enter: foundryTPE, script: foundryScript } = openArea({
  name: 'foundry',
  letter: 'f',
  states: foundryStates,
  scenes: script,
  trivia: foundryText.a_foundry.trivia,
  arrivals,
  keepUp,
});
