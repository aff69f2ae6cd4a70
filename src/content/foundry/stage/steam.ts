// Steam comes out of the cracks that a room has between its plates.
import { content } from '#assets';
import type { PlainPoint } from '#engine/core';
import { type KintarObject, KintarSprite } from '#engine/scene';
import { battler, temporary } from '#framework';
import { events, renderer } from '#game/core';

const CELL = 20;

const between = (least: number, most: number) => least + Math.random() * (most - least);

/** The corners of the cells that the cracks cover, each once. */
function cellsOf(cracks: KintarObject): PlainPoint[] {
  const cells = new Map<string, PlainPoint>();
  for (const { position, size } of cracks.objects as (KintarObject & { size: PlainPoint })[]) {
    const left = cracks.position.x + position.x + Math.min(size.x, 0);
    const top = cracks.position.y + position.y + Math.min(size.y, 0);
    for (let x = left; x < left + Math.abs(size.x); x += CELL)
      for (let y = top; y < top + Math.abs(size.y); y += CELL) cells.set(`${x} ${y}`, { x, y });
  }
  return [...cells.values()];
}

/** One puff at a time, as long as the player is in the room and can see it. */
export async function steam(cracks: KintarObject): Promise<void> {
  const cells = cellsOf(cracks);
  let isHere = true;
  void events.on('teleport').then(() => {
    isHere = false;
  });
  while (isHere) {
    await renderer.pause(between(500, 5000));
    if (isHere && renderer.alpha.value === 1 && !battler.active) puff(cells[Math.floor(Math.random() * cells.length)]);
  }
}

function puff({ x, y }: PlainPoint): void {
  const position = { x: x + between(0, CELL), y: y + between(0, CELL) };
  const scale = between(0.5, 0.9);
  const rotation = Math.floor(between(0, 360));
  const cloud = new KintarSprite({
    alpha: 0.5,
    anchor: 0,
    position,
    rotation,
    scale,
    frames: [content.iooFSteam],
    priority: position.y,
  });
  temporary(cloud, 'main');
  void cloud.rotation.modulate(renderer, 1000, rotation + between(45, 135) * (Math.random() < 0.5 ? -1 : 1));
  const risen = (way: number) => ({ x: position.x, y: position.y - way * scale });
  void cloud.position.modulate(renderer, 1000, risen(30), risen(45));
  void cloud.scale.modulate(renderer, 500, scale * between(1.1, 1.3));
  void cloud.alpha.modulate(renderer, 1000, 0).then(() => renderer.detach('main', cloud));
}
