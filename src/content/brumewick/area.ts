// All that happens in Brumewick.
import { openArea } from '#content/common/stage';
import { arrivals, dressRoom } from './arrivals';
import { encounters } from './encounters';
import { script } from './scenes/script';
import { brumewickStates } from './states';
import { brumewickText } from './text';

export const { enter: brumewickTPE, script: brumewickScript } = openArea({
  name: 'brumewick',
  letter: 's',
  states: brumewickStates,
  scenes: script,
  trivia: brumewickText.a_brumewick.trivia,
  arrivals,
  encounters,
  arrive: dressRoom,
});
