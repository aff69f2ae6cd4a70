// Nereth's red spears, which fly at a heart that can move.
import { content, sounds } from '#assets';
import { Turn, trail } from '#content/common';
import { KintarPoint } from '#engine/core';
import { KintarHitbox, KintarSprite, type SizedOptions } from '#engine/scene';
import { battler, box } from '#framework';
import { renderer, rng } from '#game/core';

export const SPEAR_DAMAGE = 5;
/** What they strike out of a wall. */
export const RED_CHIPS = [0xff2b2b, 0xffc2cf];

/** Makes one that points to the right, and isn't thrown yet. */
export const redspear = (options: SizedOptions = {}): KintarHitbox =>
  new KintarHitbox({
    anchor: 0,
    metadata: { bullet: true, damage: SPEAR_DAMAGE },
    size: { x: 27, y: 4 },
    ...options,
    objects: [new KintarSprite({ anchor: options.anchor ?? 0, frames: [content.ibbRedspear] })],
  });

const VOLLEY = 15;
const FALL = new KintarPoint(1.5, 4.5);
/** How far outside the box they are lost. */
const LOST = 40;

function drop(turn: Turn): Promise<void> {
  const { size } = battler.box;
  const spear = redspear({
    position: { x: box.x2 - rng.attack.next() * (size.x + size.y / 2), y: box.y1 - 15 },
    rotation: FALL.angle,
    velocity: FALL,
  });
  const { detach, detached } = turn.send(spear, false, null);
  spear.on('tick', () => {
    if (spear.y > box.y2 + LOST || spear.x > box.x2 + LOST || spear.x < box.x1 - LOST) detach();
    else trail(spear, { opacity: 0.6 * spear.alpha.value }).priority.value = -1;
  });
  sounds.arrow.instance(renderer);
  return detached;
}

/** Spears rain slantwise into the box. It is over when the last one has passed. */
export async function nerethfast(): Promise<void> {
  const turn = new Turn(SPEAR_DAMAGE);
  const spears: Promise<void>[] = [];
  for (let count = 0; count < VOLLEY; count++) {
    spears.push(drop(turn));
    await turn.pause(200);
  }
  await Promise.all(spears);
  battler.bullets.objects = [];
}
