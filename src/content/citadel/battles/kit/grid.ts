// Lines that cut the box into cells. A heart that can leap gets over them.
import { sounds } from '#assets';
import { KintarMath, KintarUtils } from '#engine/core';
import { KintarHitbox, KintarRectangle } from '#engine/scene';
import { battler, box } from '#framework';
import { renderer } from '#game/core';
import { baseDM } from './place';

const WIDTH = 2;

function line(position: { x: number; y: number }, size: { x: number; y: number }): KintarHitbox {
  return new KintarHitbox({
    anchor: 0,
    metadata: { bullet: true, damage: baseDM },
    objects: [new KintarRectangle({ anchor: 0, fill: 0xffffff, size })],
    position,
    size,
  });
}

export async function grid(rows: number, columns: number, duration: number, isHeard = false): Promise<void> {
  const { sx, sy, x, y } = box;
  const lines = [
    ...KintarUtils.populate(columns - 1, index =>
      line({ x: x + KintarMath.spread(sx / 2, index + 1, columns + 1), y }, { x: WIDTH, y: sy }),
    ),
    ...KintarUtils.populate(rows - 1, index =>
      line({ x, y: y + KintarMath.spread(sy / 2, index + 1, rows + 1) }, { x: sx, y: WIDTH }),
    ),
  ];
  battler.bullets.attach(...lines);
  await renderer.pause(duration);
  if (isHeard) sounds.noise.instance(renderer);
  battler.bullets.detach(...lines);
}
