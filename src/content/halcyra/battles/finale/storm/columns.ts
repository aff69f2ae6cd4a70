// Lasers part the box into columns, and meteors strike the one that the heart is in. A blast lets it pass a laser, for
// a second and only on the move.

import { sounds } from '#assets';
import { bulletSetup, bwsp } from '#content/common';
import { LANES, laneX } from '#content/common/kit/catching';
import type { KintarHitbox } from '#engine/scene';
import { battler, box } from '#framework';
import { renderer, rng } from '#game/core';
import { vxa, vxb } from '../kit';
import { hues } from '../kit/thrown';
import type { Storm, StormPiece } from './piece';

/**
 * Worked out at each call, since the box gets its size only when the turn begins. At 120 wide,
 * five lanes are 24 each.
 */
const widthOf = () => box.sx / LANES;

function fence(x: number): () => void {
  const laser: KintarHitbox = vxa.laser({
    color: 'white',
    length: 120,
    metadata: { shootable: true },
    position: { x, y: box.y },
    rotation: 90,
  });
  // Earlier than any time on the clock, so the laser starts out closed.
  let openUntil = -Infinity;
  const isOpen = () => renderer.time < openUntil;
  laser.on('shot', () => {
    // Only a laser less than one column away from the heart opens. A shot at one that is already
    // open doesn't prolong its second.
    if (!isOpen() && Math.abs(laser.x - battler.SOUL.x) < widthOf()) openUntil = renderer.time + 1000;
  });
  laser.on('tick', () => {
    const color = isOpen() ? 'orange' : 'white';
    // Goes on only when the color changes, so the noise sounds once per opening and not on every
    // tick.
    if (color === laser.metadata.color) return;
    if (color === 'orange') sounds.noise.instance(renderer);
    laser.metadata.color = color;
    laser.children[0].fill = hues[color];
  });
  return bulletSetup(laser, true, null).detach;
}

async function siege(storm: Storm): Promise<void> {
  const fences = Array.from({ length: LANES - 1 }, (_, index) => fence(box.x1 + (index + 1) * widthOf()));
  // Called by `vexalon3` after the shield has been dealt with, so the lasers outlast the last
  // meteor.
  storm.clear = () => {
    for (const takeDown of fences) takeDown();
  };
  const strikes: Promise<void>[] = [];
  const strike = (lane: number) => strikes.push(vxb.meteor(bwsp(laneX(lane)), { warning: 1000 }));
  await renderer.pause(500);
  for (let round = 0; round < 9; round++) {
    const lane = Math.floor((battler.SOUL.x - box.x1) / widthOf());
    // Beside an outer lane this may be -1 or `LANES`. No meteor is sent there, and in `pickLane`
    // such a number matches no lane.
    const next = lane + (rng.attack.next() < 0.5 ? -1 : 1);
    storm.struck = [lane, next];
    strike(lane);
    await renderer.pause(200);
    // From the outermost ones there is a single way out.
    if (lane > 0 && lane < LANES - 1) strike(next);
    await renderer.pause(1500);
  }
  // The meteors weren't awaited one by one; the attack lasts until the last is through.
  await Promise.all(strikes);
}

export const columns: StormPiece = {
  width: 120,
  steps: [
    storm => {
      // Empty rather than unset: `pickLane` then goes by this list from the start, not by the
      // lanes lately used.
      storm.struck = [];
      return siege(storm);
    },
  ],
};
