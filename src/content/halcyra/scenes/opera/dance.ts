// While the star sings, the player may turn to all sides. The guests have brought flowers for whoever moves.
import { content } from '#assets';
import { hop } from '#content/common/stage';
import { KintarSprite } from '#engine/scene';
import { keyState, player } from '#framework';
import { renderer } from '#game/core';

const directions = ['down', 'left', 'right', 'up'] as const;

/** How far from the player a flower may fall. */
const SPREAD = 34;

/** One comes flying from the seats in front of the stage, and lies there for a while. */
async function throwFlower(): Promise<void> {
  const goal = player.position.add(2 * SPREAD * (Math.random() - 0.5), 4 + 14 * Math.random());
  const flower = new KintarSprite({
    anchor: 0,
    frames: [content.iooASakuraLeaf],
    position: { x: goal.x + 60 * (Math.random() - 0.5), y: 245 },
    priority: goal.y,
    scale: 1.5,
    spin: 9,
  });
  renderer.attach('main', flower);
  await flower.position.modulate(renderer, 650, { x: goal.x, y: goal.y - 70 }, goal);
  flower.spin.value = 0;
  await renderer.pause(6000);
  await flower.alpha.modulate(renderer, 650, 0);
  renderer.detach('main', flower);
}

/** Lets the player dance on the spot, until the function that it gives is called. */
export function dance(): () => void {
  let last: string | undefined;
  const step = () => {
    const way = directions.find(direction => keyState[direction]);
    if (way && way !== last) {
      player.face = way;
      hop(player);
      void throwFlower();
    }
    last = way;
  };
  renderer.on('tick', step);
  return () => void renderer.off('tick', step);
}
