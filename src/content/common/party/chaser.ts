import { content, music, sounds } from '#assets';
import type { KintarInstance } from '#engine/audio';
import { FEET, KintarAnimation } from '#engine/scene';
import { apart, player, tracker, ultimaFacer } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { characters } from '../characters';
import { helmetneth } from '../story/helmet';
import { isKilled } from '../story/run';
import { createFollower, step } from './follower';
import { dim } from './gloom';

/** When, in ticks from the start of a chase, Nereth sees the player and begins to run. */
const NOTICED = 10;
const RUNS = 20;

const exclamation = new KintarAnimation({ anchor: FEET, resources: content.ibuNotify });

/**
 * Nereth, who chases the player. A chase begins when she is put on a layer, with her `tick` at 0 and the trail gathered
 * at the player's feet; the scene that ends it fades the music out.
 */
export const ulneth = createFollower(
  { key: 'nereth', preset: characters.nereth },
  { chaser: null as KintarInstance | null, move: 50, notifier: exclamation, tick: 0 },
);

exclamation.on('pre-render', () => {
  exclamation.position.set(renderer.projection(ulneth.position.subtract(0, 51)));
});

ulneth.on('tick', () => {
  const { metadata } = ulneth;
  ulneth.preset = look();
  dim(ulneth);
  if (metadata.override) return;
  const tick = metadata.tick++;
  if (tick === 0) metadata.move = 0;
  else if (tick === NOTICED) {
    sounds.notify.instance(renderer);
    renderer.attach('menu', exclamation.reset().enable());
  } else if (tick === RUNS) {
    renderer.detach('menu', exclamation);
    metadata.chaser ??= startMusic();
  }
  if (tick < RUNS) {
    if (player.metadata.moved) metadata.move++;
    return;
  }
  run();
});

function look() {
  if (helmetneth()) return characters.nerethArmor;
  const isGrieving = isKilled('brumewick_osbrick');
  return isGrieving ? characters.nerethStoic : characters.nereth;
}

function startMusic(): KintarInstance {
  const chase = music.nerethfast.instance(renderer);
  // In this house, Sullimoop's music plays on.
  if (game.room === 'f_sullimoop' && SAVE.data.n.state_foundry_moopmusic !== 0) chase.gain.value = 0;
  return chase;
}

/** Nereth gains on a player who walks, and much more on one who stands. */
function run(): void {
  const { metadata } = ulneth;
  if (game.movement) metadata.move = Math.max(metadata.move - (player.metadata.moved ? 0.25 : 1.25), 0);
  const [, place] = tracker.interpolate(apart.prints + metadata.move);
  ulneth.face = ultimaFacer(ulneth);
  const runs = step(ulneth, ulneth.face, place);
  const { index, step: since } = ulneth.sprite;
  if (runs && index % 2 === 1 && since === 0) sounds.stomp.instance(renderer);
}
