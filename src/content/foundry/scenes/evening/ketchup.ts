// The ketchup comes down the bar, to Gribb.
import { content, sounds } from '#assets';
import { fadeOut } from '#content/common/stage';
import { KintarAnimation, KintarRectangle } from '#engine/scene';
import { renderer } from '#game/core';
import type { Stool } from './stool';

const RED = 0xd6341a;
/** It comes out from behind the corner, and stops before Gribb. */
const CORNER = 289;
const GOAL = 217;
/**
 * The bottle first stands at 283 and has 66 pixels to go, which makes eleven steps.
 */
const SPEED = 6;
/** How many drops are in the air. */
const DROPS = 10;
const TIME = 9000;

/**
 * Each tick adds a drop that flies off at 2 pixels a tick in a random direction, and all of them
 * fade by a twentieth. The eleventh drop pushes out the oldest, which has lost about 40 percent of
 * its opacity by then.
 */
function spill(bottle: KintarAnimation): void {
  const drops: KintarRectangle[] = [];
  bottle.on('tick', () => {
    const angle = 2 * Math.PI * Math.random();
    const drop = new KintarRectangle({ anchor: 0, fill: RED, size: { x: 2, y: 2 } });
    drop.velocity.set(2 * Math.cos(angle), 2 * Math.sin(angle));
    drops.push(drop);
    bottle.attach(drop);
    for (const { alpha } of drops) alpha.value *= 0.95;
    if (drops.length > DROPS) bottle.detach(drops.shift()!);
  });
}

export async function squirt(stool: Stool): Promise<void> {
  const bottle = new KintarAnimation({
    anchor: { x: -1, y: 0 },
    position: { x: CORNER - SPEED, y: 88 },
    priority: 10001,
    resources: content.iooSKetch,
  });
  // Crops away what would stick out past the corner: 6 pixels show at x 283, and 72 at the goal.
  // The width is kept from falling below 1.
  const hide = () => {
    bottle.subcrop.right = -Math.max(CORNER - bottle.x, 1);
  };
  hide();
  renderer.attach('main', bottle);
  const noise = sounds.long_elevator.instance(renderer);
  noise.rate.value = 2;
  // Started before the slide, so the nine seconds include it.
  const over = renderer.pause(TIME);
  void renderer.shake.modulate(renderer, 250, 0.5);
  await renderer.when(subtick => {
    if (subtick) return false;
    // The clamp lets the bottle land on GOAL exactly, whatever SPEED is. Without it the comparison
    // below could miss.
    bottle.position.x = Math.max(bottle.x - SPEED, GOAL);
    hide();
    return bottle.x === GOAL;
  });
  stool.squirt();
  sounds.noise.instance(renderer);
  bottle.enable();
  spill(bottle);
  await over;
  await Promise.all([
    bottle.alpha.modulate(renderer, 500, 0),
    renderer.shake.modulate(renderer, 500, 0),
    fadeOut(noise, 500),
  ]);
  renderer.detach('main', bottle);
}
