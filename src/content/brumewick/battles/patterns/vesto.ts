import { chipWall, Turn } from '#content/common';
import { KintarMath, KintarValue } from '#engine/core';
import { FEET } from '#engine/scene';
import { battler, box, flourish } from '#framework';
import { renderer, rng } from '#game/core';
import { DAMAGE } from './damage';
import { sword } from './swords';
import { watchHeart } from './watch';

/** Attacks, and ends by itself; once in a long while with a trick that Vesto has practiced. */
export function vesto(rare: boolean): Promise<void> {
  flourish();
  const turn = new Turn(DAMAGE);
  return rare ? twirl(turn) : patrol(turn);
}

// Both attacks end at the first hit. They pause by the `renderer`, since the pauses of a turn that is over never end.

/** Blue swords close in from both sides with every hasty step. Orange ones pass between them. */
async function patrol(turn: Turn): Promise<void> {
  let gap = box.sx / 2;
  for (const side of [-1, 1]) {
    const { bullet, detached } = sword(turn, { color: 'blue', position: { x: box.x + side * gap, y: box.y } });
    bullet.on('tick', () => bullet.position.set(box.x + side * gap, box.y));
    void detached.then(turn.end);
  }
  // A heart that goes slowly has four times as long.
  watchHeart(turn, distance => {
    if (distance > 0) gap = Math.max(0, gap - (distance < battler.stat.speed.compute() ? 0.25 : 1));
  });

  await renderer.pause(500);
  const relief = renderer.time + 6900;
  for (let fromLeft = rng.attack.int(2) === 0; !turn.isOver && renderer.time < relief; fromLeft = !fromLeft) {
    const way = fromLeft ? 1 : -1;
    const { bullet, detach } = sword(turn, {
      color: 'orange',
      position: { x: box.x - way * (box.sx / 2 + 10), y: box.y },
      velocity: { x: 4 * way },
    });
    bullet.on('tick', () => {
      if ((bullet.x - box.x) * way < box.sx / 2) return;
      chipWall(bullet, { spread: 80, tints: [0xff993d, 0xffffff] });
      detach();
    });
    await renderer.pause(200);
  }
  turn.end();
}

/** Five blue swords turn around the middle, come in, and fly apart. */
async function twirl(turn: Turn): Promise<void> {
  const reach = new KintarValue(100);
  const spin = new KintarValue(2);
  let turned = 0;
  for (const angle of [0, 72, 144, 216, 288]) {
    const { bullet, detached } = sword(turn, { anchor: FEET, color: 'blue', position: 0 });
    const place = () => {
      const direction = angle + turned;
      const { x, y } = KintarMath.ray(direction, reach.value);
      bullet.position.set(box.x + x, box.y + y);
      bullet.rotation.value = direction + 90;
    };
    place();
    bullet.on('tick', () => {
      if (angle === 0) turned += spin.value;
      place();
    });
    void detached.then(turn.end);
  }
  for (const step of [
    () => reach.modulate(renderer, 1000, 10, 10),
    () => {
      void spin.modulate(renderer, 1400, 2, 2, 5);
      return renderer.pause(1500);
    },
    () => {
      void spin.modulate(renderer, 600, 1);
      return reach.modulate(renderer, 1200, 40, 40, -150);
    },
  ])
    if (!turn.isOver) await step();
  turn.end();
}
