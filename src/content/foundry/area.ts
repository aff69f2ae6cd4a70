// All that happens in the Foundry.
import { createArea } from '#content/common/stage';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { absent, leaving } from './absent';
import { arrivals, dressRoom } from './arrivals';
import { encounters } from './encounters';
import { followUse } from './scenes/belongings';
import { script } from './scenes/script';
import { visitShop } from './scenes/shops';
import { keepUp } from './scenes/upkeep';
import { foundryStates } from './states';
import { foundryText } from './text';

/** Lets the music of a battle wait while something is said. */
function stopMusic(): void {
  // Only the volume drops to zero; the music isn't stopped here. Without battle music nothing
  // happens.
  battler.music?.gain.set(0);
}
function resumeMusic(): void {
  // Fades back within a second to the track's own level, not to a fixed one. The fade isn't
  // awaited, so the script goes on meanwhile.
  void battler.music?.gain.modulate(renderer, 1000, battler.music.daemon.gain);
}

/**
 * The two cues at the end belong together: after `f.batmusic1` the battle stays silent until
 * `f.batmusic2` is called.
 */
export const {
  enter: foundryTPE,
  open: openFoundry,
  script: foundryScript,
} = createArea({
  name: 'foundry',
  letter: 'f',
  states: foundryStates,
  scenes: script,
  trivia: foundryText.a_foundry.trivia,
  absent,
  leaving,
  arrivals,
  encounters,
  arrive: dressRoom,
  keepUp,
  openShop: visitShop,
  use: followUse,
  cues: { 'f.batmusic1': stopMusic, 'f.batmusic2': resumeMusic },
});
