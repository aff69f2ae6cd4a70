// All that happens in Brumewick, and what it follows wherever the player is.
import { openArea } from '#content/common/stage';
import { roomReaction, world } from '#framework';
import { events, game, renderer } from '#game/core';
import { arrivals, dressRoom } from './arrivals';
import { encounters } from './encounters';
import { script } from './scenes/script';
import { keepUp } from './scenes/upkeep';
import { brumewickStates } from './states';
import { followBite, followDrop, followUse } from './story/belongings';
import { mourning } from './story/mourning';
import { brumewickText } from './text';

/** Lets the music of the room stand still while something is said, or go on. */
function stopMusic(): void {
  game.music?.rate.set(0);
}
function resumeMusic(): void {
  const { music } = game;
  if (!music) return;
  music.rate.value = world.ambiance;
  music.gain.modulate(renderer, 1000, music.daemon.gain);
}

export const { enter: brumewickTPE, script: brumewickScript } = openArea({
  name: 'brumewick',
  letter: 's',
  states: brumewickStates,
  scenes: script,
  trivia: brumewickText.a_brumewick.trivia,
  arrivals,
  encounters,
  arrive: dressRoom,
  keepUp,
  use: followUse,
  consume: followBite,
  drop: followDrop,
  cues: { 's.stop': stopMusic, 's.resume': resumeMusic },
});

events.on('battle', () => void roomReaction(mourning));
