// All that happens in Brumewick.
import { AreaStates, openArea } from '#content/common/stage';
import { dressRoom } from './arrivals';
import { brumewickText } from './text';

export const { enter: brumewickTPE, script: brumewickScript } = openArea({
  name: 'brumewick',
  letter: 's',
  states: new AreaStates<object, object>(),
  scenes: {},
  trivia: brumewickText.a_brumewick.trivia,
  arrive: (_, to) => dressRoom(to),
});
