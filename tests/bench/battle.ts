import { boxCheck, bulletSetup, pastBox } from '#content/common/kit';
import { watchFlights } from '#content/common/kit/bullets';
import { KintarMath } from '#engine/core';
import { KintarHitbox, KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { image } from './rows';

watchFlights();

/** Sends a bullet through the box, and the next one when it has left. */
function fly(): void {
  if (!battler.active) return;
  const { position, vector } = pastBox(8);
  const speed = 2 + Math.random() * 2;
  const bullet = new KintarHitbox({
    anchor: 0,
    // Blue bullets only hurt a heart that moves. This one stands still, so it checks all of them and takes no damage.
    metadata: { bullet: true, color: 'blue', damage: 1 },
    objects: [new KintarSprite({ anchor: 0, frames: [image], scale: 0.5 })],
    position,
    size: 6,
    velocity: { x: -vector.x * speed, y: -vector.y * speed },
  });
  const { detach, detached } = bulletSetup(bullet);
  bullet.on('tick', () => {
    if (boxCheck(bullet, 10)) detach();
  });
  void detached.then(fly);
}

/**
 * Runs a minute of the enemy's turn, and gives the number of bullets at its end. Drawn, it takes its minute: hurried, a
 * GPU in software would take every core from the browser's clean-up. Otherwise it runs as fast as it goes.
 */
export async function playBattle(count: number, draw?: () => void): Promise<number> {
  const { SOUL, box, bullets } = battler;
  SAVE.ready = true;
  SAVE.state = { n: { hp: 20 } };
  battler.reset();
  game.movement = true;
  SOUL.alpha.value = 1;
  SOUL.position.set(160);
  renderer.attach('menu', box, SOUL);
  for (let index = 0; index < count; index++) fly();

  const { port1, port2 } = new MessageChannel();
  const turn = () =>
    new Promise(resolve => {
      port1.onmessage = resolve;
      port2.postMessage(null);
    });
  const start = performance.now();
  for (let tick = 0; tick < 1800; tick++) {
    renderer.tick();
    draw?.();
    if (!draw) await turn();
    else while (performance.now() < start + (tick + 1) * KintarMath.FRAME) await new Promise(requestAnimationFrame);
  }
  const { length } = bullets.children;
  await battler.cleanup();
  return length;
}
