/*
 * Twelve boxes circle the middle of the battle box on one shared radius, which shrinks, holds and
 * widens again. Each tick places them anew from the time elapsed and that radius, so they keep
 * their spacing. `breathe` runs beside this and detaches them at the end, which is what lets
 * `ring` finish.
 */
import { repeat } from '#content/common';
import { KintarMath, KintarValue } from '#engine/core';
import { box, sineWaver } from '#framework';
import { renderer } from '#game/core';
import { vxa } from '../kit';
import type { StormPiece } from './piece';

const BOXES = 12;
const FAR = 210;
const NEAR = 8;

/** Boxes close in on the middle as they turn around it, and let go again. */
async function ring(): Promise<void> {
  const start = renderer.time;
  const radius = new KintarValue(FAR);
  const crates = Array.from({ length: BOXES }, (_, index) => {
    const { bullet, detach, detached } = vxa.fodder(false);
    const turn = () => {
      // They stand 30 degrees apart, and all move on by 4 for each `FRAME` of time.
      const angle = (360 * index) / BOXES + (4 * (renderer.time - start)) / KintarMath.FRAME;
      const distance = sineWaver(start, 3000, radius.value - 4, radius.value + 4);
      bullet.position.set(box.x + distance * KintarMath.cos(angle), box.y + distance * KintarMath.sin(angle));
    };
    // Gives the box its place on the circle before the first tick.
    turn();
    bullet.on('tick', turn);
    return { detach, detached };
  });
  const breathe = async () => {
    await radius.modulate(renderer, 3000, NEAR, NEAR);
    await renderer.pause(2000);
    await radius.modulate(renderer, 3000, NEAR, FAR);
    for (const { detach } of crates) detach();
  };
  void breathe();
  await Promise.all(crates.map(({ detached }) => detached));
}

export const rings: StormPiece = {
  width: 80,
  steps: repeat(4, 1000, ring),
};
