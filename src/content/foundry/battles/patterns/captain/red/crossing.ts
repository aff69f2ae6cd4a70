/*
 * Shrinks the box to a small square and sends 14 spears through it, one every 450 ms, each along a
 * random lane. Box changes run on the renderer and spears on the turn. The box gets its taller
 * shape back only after the last spear is gone.
 */
import { sounds } from '#assets';
import { nrtBoxTo, screenCheck, type Turn } from '#content/common';
import { KintarMath } from '#engine/core';
import { battler, box } from '#framework';
import { renderer, rng } from '#game/core';
import { redspear } from '../../red-spear';

const SPEARS = 14;
const DISTANCE = 140;
const SPEED = 5;

/** In a box of two lanes each way, spears come along one of them. */
export async function crossing(turn: Turn): Promise<void> {
  await nrtBoxTo(16, 65);
  const { position, size } = battler.box;
  // Read before the box shrinks, because its top edge is kept: a height of 16 puts the middle 8
  // below it.
  const top = box.y1;
  await Promise.all([
    size.modulate(renderer, 150, { x: 16, y: 16 }),
    position.modulate(renderer, 150, { x: box.x, y: top + 8 }),
  ]);
  const spears: Promise<void>[] = [];
  for (let count = 0; count < SPEARS; count++) {
    const lane = rng.attack.int(8);
    // Two lanes share each direction. Lane 5 gives 180 degrees and 4 pixels below the middle, so
    // the spear starts 140 to the right and flies left.
    const rotation = 90 * Math.floor(lane / 2);
    const way = KintarMath.ray(rotation, 1);
    const speed = KintarMath.ray(rotation, SPEED);
    const beside = lane % 2 === 0 ? -4 : 4;
    const spear = redspear({
      alpha: 0,
      position: {
        x: box.x - DISTANCE * way.x + beside * Math.abs(way.y),
        y: box.y - DISTANCE * way.y + beside * Math.abs(way.x),
      },
      rotation,
      velocity: speed,
    });
    const { detach, detached } = turn.send(spear, true, null);
    // The wide margin leaves room for a spear that starts beyond the edge of the screen.
    spear.on('tick', () => {
      if (screenCheck(spear, 100)) detach();
    });
    spears.push(detached);
    sounds.appear.instance(renderer);
    void spear.alpha.modulate(turn, 150, 1);
    await turn.pause(450);
  }
  await Promise.all(spears);
  await Promise.all([
    size.modulate(renderer, 150, { x: 16, y: 65 }),
    position.modulate(renderer, 150, { x: box.x, y: 160 }),
  ]);
}
