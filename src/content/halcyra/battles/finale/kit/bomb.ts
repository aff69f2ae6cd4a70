/*
 * Drops a bomb that only goes off if it is shot. The tick handler removes it once it has left the
 * screen, while the main sequence waits for the shot, counts blinks and starts the blast.
 * `flight.gone` tells the sequence to give up.
 */
import { content, sounds } from '#assets';
import type { Vow } from '#engine/core';
import { KintarAnimation } from '#engine/scene';
import { shake } from '#framework';
import { renderer, rng } from '#game/core';
import { applaud } from '../ratings';
import { blast } from './blast';
import { column, launch, rewind } from './thrown';

export interface BombOptions {
  speed?: number;
  /** See `FodderOptions`. */
  reverse?: Vow;
}

/** A bomb falls. A shot lights it; it blinks, then its blast goes out in four directions. */
export async function bomb(at = rng.attack.next(), { reverse, speed = 2 }: BombOptions = {}): Promise<void> {
  const picture = new KintarAnimation({ anchor: 0, resources: content.ibbBomb });
  const flight = launch({
    lasting: true,
    metadata: { bombexempt: true, returns: Boolean(reverse), shootable: true },
    objects: [picture],
    place: true,
    position: { x: column(at), y: -10 },
    priority: 30,
    size: 12,
    velocity: { y: speed },
  });
  const { bullet, detach, detached } = flight;
  bullet.on('tick', () => {
    rewind(bullet, speed, reverse);
    // It falls on while its blast lasts, and has to see that through.
    if (!bullet.metadata.bullet) return;
    // With `reverse`, a bomb below the screen is kept, as it may still fly back up; it goes once
    // it rises past -10.
    if (reverse ? bullet.velocity.y < 0 && bullet.y < -10 : bullet.y > 250) detach();
  });
  await Promise.race([bullet.on('shot'), detached]);
  if (flight.gone) return;

  // This also hides the bomb from its own blast, which looks for shootable things.
  bullet.metadata.shootable = false;
  picture.enable();
  for (let blinks = 0; blinks < 4; blinks++) {
    // Waiting for both pictures in turn counts each blink once; three beep, the fourth explodes.
    await renderer.when(() => flight.gone || picture.index === 0);
    await renderer.when(() => flight.gone || picture.index === 1);
    if (flight.gone) return;
    if (blinks < 3) sounds.prebomb.instance(renderer);
  }
  sounds.bomb.instance(renderer);
  applaud('bomb', 20);
  void shake();
  bullet.metadata.bullet = false;
  bullet.detach(picture);
  await blast(bullet);
  detach();
  await detached;
}
