// Lines that cut the box into cells, on squared paper. A heart that can leap gets over them.
import { sounds } from '#assets';
import { KintarMath, KintarUtils } from '#engine/core';
import { KintarHitbox, KintarRectangle } from '#engine/scene';
import { battler, box } from '#framework';
import { renderer } from '#game/core';
import { pencil } from './pencil';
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

/** How many squares of the paper a cell is wide. */
const FINE = 4;
const INK = 0x005566;

/** The paper's own lines, all but those on which it is cut. */
function paper(rows: number, columns: number): KintarRectangle[] {
  const lines = (count: number, length: number, across: number, rotation: number) =>
    KintarUtils.populate(count * FINE, index => index)
      .filter(index => index % FINE)
      .map(index => {
        const way = (length * index) / (count * FINE);
        const position = rotation ? { x: box.x1 + way, y: box.y1 } : { x: box.x1, y: box.y1 + way };
        return pencil(across, INK, { alpha: 0.5, position, rotation });
      });
  return [...lines(columns, box.sx, box.sy, 90), ...lines(rows, box.sy, box.sx, 0)];
}

export async function grid(rows: number, columns: number, duration: number, isHeard = false): Promise<void> {
  const { sx, sy, x, y } = box;
  const lines = [
    ...paper(rows, columns),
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
