// All that happens in Halcyra, and what it follows wherever the player is.
import { openArea } from '#content/common/stage';
import { roomReaction } from '#framework';
import { events } from '#game/core';
import { arrivals, dressRoom } from './arrivals';
import { encounters } from './encounters';
import { script } from './scenes/script';
import { keepUp } from './scenes/upkeep';
import { halcyraStates } from './states';
import { mourning } from './story/mourning';
import { halcyraText } from './text';

export const { enter: halcyraTPE, script: halcyraScript } = openArea({
  name: 'halcyra',
  letter: 'a',
  states: halcyraStates,
  scenes: script,
  trivia: halcyraText.a_halcyra.trivia,
  arrivals,
  encounters,
  arrive: dressRoom,
  keepUp,
});

events.on('battle', () => void roomReaction(mourning));
