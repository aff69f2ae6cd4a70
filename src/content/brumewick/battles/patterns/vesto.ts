import { chipWall } from '#content/common';
import { KintarMath, KintarValue } from '#engine/core';
import { FEET } from '#engine/scene';
import { battler, box, flourish } from '#framework';
import { renderer, rng } from '#game/core';
import { sword } from './swords';
import { watchHeart } from './watch';

/** Attacks, and ends by itself; once in a long while with a trick that Vesto has practiced. */
export function vesto(rare: boolean): Promise<void> {
  flourish();
  return rare ? twirl() : patrol();
}

/** Blue swords close in from both sides with every hasty step. Orange ones pass between them. */
async function patrol(): Promise<void> {
  let gap = box.sx / 2;
  let over = false;
  const swords = [-1, 1].map(side => {
    const wall = sword({ color: 'blue', position: { x: box.x + side * gap, y: box.y } });
    wall.bullet.on('tick', () => wall.bullet.position.set(box.x + side * gap, box.y));
    return wall;
  });
  const end = () => {
    over = true;
    for (const { detach } of swords) detach();
  };
  for (const { detached } of swords) void detached.then(end);
  // A heart that goes slowly has four times as long.
  const look = watchHeart(distance => {
    if (distance > 0) gap = Math.max(0, gap - (distance < battler.stat.speed.compute() ? 0.25 : 1));
  });

  await renderer.pause(500);
  const relief = renderer.time + 6900;
  for (let fromLeft = rng.attack.int(2) === 0; !over && renderer.time < relief; fromLeft = !fromLeft) {
    const way = fromLeft ? 1 : -1;
    const passing = sword({
      color: 'orange',
      position: { x: box.x - way * (box.sx / 2 + 10), y: box.y },
      velocity: { x: 4 * way },
    });
    swords.push(passing);
    passing.bullet.on('tick', () => {
      if ((passing.bullet.x - box.x) * way < box.sx / 2) return;
      chipWall(passing.bullet, { spread: 80, tints: [0xff993d, 0xffffff] });
      passing.detach();
    });
    await renderer.pause(200);
  }
  look();
  end();
}

/** Five blue swords turn around the middle, come in, and fly apart. */
async function twirl(): Promise<void> {
  const reach = new KintarValue(100);
  const spin = new KintarValue(2);
  let turned = 0;
  let over = false;
  const swords = [0, 72, 144, 216, 288].map(angle => {
    const blade = sword({ anchor: FEET, color: 'blue', position: 0 });
    const place = () => {
      const direction = angle + turned;
      const { x, y } = KintarMath.ray(direction, reach.value);
      blade.bullet.position.set(box.x + x, box.y + y);
      blade.bullet.rotation.value = direction + 90;
    };
    place();
    blade.bullet.on('tick', () => {
      if (angle === 0) turned += spin.value;
      place();
    });
    return blade;
  });
  const end = () => {
    over = true;
    for (const { detach } of swords) detach();
  };
  for (const { detached } of swords) void detached.then(end);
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
    if (!over) await step();
  end();
}
