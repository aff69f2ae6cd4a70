// All that happens in the Citadel, and what it follows wherever the player is.
import { openArea } from '#content/common/stage';
import { arrivals } from './arrivals';
import { dressRoom } from './arrivals/dressing';
import { script } from './scenes/script';
import { keepUp } from './scenes/upkeep';
import { citadelStates } from './states';
import { citadelText } from './text';

export const { enter: citadelTPE, script: citadelScript } = openArea({
  name: 'citadel',
  letter: 'c',
  states: citadelStates,
  scenes: script,
  trivia: citadelText.a_citadel.trivia,
  arrivals,
  arrive: dressRoom,
  keepUp,
});
