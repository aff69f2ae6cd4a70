/*
 * Assembles Brumewick from its tables, scenes and handlers: createArea takes them all and gives
 * back the three entry points, renamed here for export. Scripts reach the two music functions
 * through the cues `s.stop` and `s.resume`.
 */
import { createArea } from '#content/common/stage';
import { world } from '#framework';
import { game, renderer } from '#game/core';
import { absent, leaving } from './absent';
import { arrivals, dressRoom } from './arrivals';
import { encounters } from './encounters';
import { followBite, followDrop, followUse } from './scenes/belongings';
import { script } from './scenes/script';
import { enterShop } from './scenes/town';
import { keepUp } from './scenes/upkeep';
import { brumewickStates } from './states';
import { brumewickText } from './text';

/** Lets the music of the room stand still while something is said, or go on. */
function stopMusic(): void {
  // A rate of zero halts the track where it is, and the gain stays untouched.
  game.music?.rate.set(0);
}
function resumeMusic(): void {
  const { music } = game;
  if (!music) return;
  music.rate.value = world.ambiance;
  // Nothing waits for this fade back to the track's own gain.
  void music.gain.modulate(renderer, 1000, music.daemon.gain);
}

export const {
  enter: brumewickTPE,
  open: openBrumewick,
  script: brumewickScript,
} = createArea({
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
