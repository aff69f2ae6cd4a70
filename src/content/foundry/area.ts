// All that happens in the Foundry, and what it follows wherever the player is.
import { openArea } from '#content/common/stage';
import { battler } from '#framework';
import { events, game, renderer, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { tome } from '#game/story';
import { absent, leaving } from './absent';
import { arrivals, dressRoom } from './arrivals';
import { encounters } from './encounters';
import { followUse } from './scenes/belongings';
import { react } from './scenes/mourning';
import { script } from './scenes/script';
import { visitShop } from './scenes/shops';
import { keepUp } from './scenes/upkeep';
import { endVision } from './stage/vision';
import { foundryStates } from './states';
import { isGribbPosted } from './story';
import { foundryText } from './text';

/** Where Gribb is, his tune plays, for as long as the player stays. */
async function playGribbsTune(): Promise<void> {
  const { score } = rooms.of('f_gribb');
  const usual = score.music;
  score.music = 'muscle';
  await events.on('teleport-start');
  await events.on('teleport');
  score.music = usual;
}

/** Lets the music of a battle wait while something is said. */
function stopMusic(): void {
  battler.music?.gain.set(0);
}
function resumeMusic(): void {
  void battler.music?.gain.modulate(renderer, 1000, battler.music.daemon.gain);
}

export const { enter: foundryTPE, script: foundryScript } = openArea({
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

events.on('battle', () => {
  if (game.room.startsWith('f')) void react();
});
events.on('teleport-start', (from, to) => {
  if (from === 'f_truth' && SAVE.data.n.epiphany === tome.shining) endVision();
  if (to === 'f_gribb' && isGribbPosted()) void playGribbsTune();
});
