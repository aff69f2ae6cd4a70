// All that happens in Brumewick, and what it follows wherever the player is.
import { music } from '#assets';
import { fadeOut, openArea } from '#content/common/stage';
import { isKilled, isOver, isRescue, isVexalonOffAir } from '#content/common/story/run';
import { roomReaction, world } from '#framework';
import { events, game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { absent, leaving } from './absent';
import { arrivals, dressRoom } from './arrivals';
import { encounters } from './encounters';
import { followBite, followDrop, followUse } from './scenes/belongings';
import { mourning } from './scenes/mourning';
import { script } from './scenes/script';
import { enterShop } from './scenes/town';
import { keepUp } from './scenes/upkeep';
import { osbrickOverride, stopEpilogue, turnOffJukebox, updateJukebox } from './stage';
import { brumewickStates } from './states';
import { brumewickText } from './text';

/** Lets the music of the room stand still while something is said, or go on. */
function stopMusic(): void {
  game.music?.rate.set(0);
}
function resumeMusic(): void {
  const { music } = game;
  if (!music) return;
  music.rate.value = world.ambiance;
  void music.gain.modulate(renderer, 1000, music.daemon.gain);
}

export const { enter: brumewickTPE, script: brumewickScript } = openArea({
  name: 'brumewick',
  letter: 's',
  states: brumewickStates,
  scenes: script,
  trivia: brumewickText.a_brumewick.trivia,
  absent,
  leaving,
  arrivals,
  encounters,
  arrive: dressRoom,
  keepUp,
  openShop: enterShop,
  use: followUse,
  consume: followBite,
  drop: followDrop,
  cues: { 's.stop': stopMusic, 's.resume': resumeMusic },
});

events.on('battle', () => void roomReaction(mourning));

void events.on('init-between').then(() => {
  if (isKilled('brumewick_osbrick')) osbrickOverride();
});

const isJukeboxOn = () => SAVE.data.n.state_brumewick_jukebox > 0 && !isVexalonOffAir();
void events.on('loaded').then(() => {
  if (isJukeboxOn()) updateJukebox();
});
events.on('story-end', turnOffJukebox);
// What is heard everywhere once everybody packs makes way for it.
events.on('teleport-start', (_, to) => {
  if (to !== 's_torvashs' || !isOver() || !isJukeboxOn()) return;
  const { reunited, uwa } = music;
  void fadeOut((isRescue() ? uwa : reunited).instances[0]).then(stopEpilogue);
});
