import { chips } from '#content/common';
import { type KintarHitbox, KintarSprite } from '#engine/scene';
import { throwSpecks } from '#framework';
import { renderer } from '#game/core';

const corners = [
  { x: -1, y: -1 },
  { x: 1, y: -1 },
  { x: -1, y: 1 },
  { x: 1, y: 1 },
];

/** Lets something fall into four pieces, which fade; its picture is its first child. Done when they are gone. */
export async function breakUp(thing: KintarHitbox): Promise<void> {
  const picture = thing.children[0] as KintarSprite;
  const frame = picture.frame();
  const { x: width, y: height } = picture.compute().divide(2);
  const { left, top } = picture.crop;
  throwSpecks(thing.position, { count: 8, speed: 3, spread: 180, tints: chips.gold, weight: 0.15 }, true);
  for (const way of corners) {
    const x = way.x < 0 ? left : left + width;
    const y = way.y < 0 ? top : top + height;
    const piece = new KintarSprite({
      anchor: { x: -way.x, y: -way.y },
      crop: { bottom: -(y + height), left: x, right: -(x + width), top: y },
      frames: frame && [frame],
      position: thing.position,
      priority: 25,
      scale: thing.scale,
      velocity: way,
    });
    piece.on('tick', () => {
      piece.alpha.value -= 0.1;
      if (piece.alpha.value <= 0) renderer.detach('menu', piece);
    });
    renderer.attach('menu', piece);
  }
  // The pieces are first seen at the next tick.
  await renderer.on('render');
  thing.detach(picture);
  await renderer.pause(333);
}
