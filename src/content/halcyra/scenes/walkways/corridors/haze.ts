import { sounds } from '#assets';
import { fader, temporary, world } from '#framework';
import { events, game, renderer } from '#game/core';
import { type Corridor, isSolved } from './corridor';

/** After so many rounds the world begins to fade, and after so many it is nearly gone. */
const NEAR = 7;
const FAR = 25;

/** The farther the player walks from where there is something, the less there is: the sky whitens, and all trembles. */
export function spreadHaze(corridor: Corridor): void {
  const hum = sounds.deeploop2.instance(renderer);
  hum.rate.value = 0.5;
  hum.gain.value = 0;
  const white = fader({ fill: 0xffffff }, null);
  let isHere = true;
  white.on('tick', () => {
    if (!isHere) return;
    const rounds = isSolved(corridor) ? 0 : Math.max(...corridor.courses.map(course => course.rounds()));
    const power = Math.max(rounds - NEAR, 0) / (FAR - NEAR);
    white.alpha.value = (power * 2) / 3;
    hum.gain.value = power ** 2 * hum.daemon.gain;
    if (game.music) game.music.rate.value = world.ambiance - power / 10;
    renderer.shake.value = 2 * power ** 2;
  });
  void events.on('teleport-start').then(() => {
    isHere = false;
    void hum.gain.modulate(renderer, 300, 0);
  });
  temporary(white, 'base', () => {
    hum.stop();
    renderer.shake.value = 0;
  });
}
