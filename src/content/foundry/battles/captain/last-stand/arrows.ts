// Seven arrows before the blow at Nereth. Each one that is answered in time makes it heavier.
import { content, sounds } from '#assets';
import { KintarUtils } from '#engine/core';
import type { KintarKeyboardInput } from '#engine/input';
import { KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { heal } from '#framework';
import { keys, renderer, rng } from '#game/core';

const ARROWS = 7;
/** What the blow is multiplied by when all are right. */
const MOST = 25;
/** The time for all of them, in milliseconds, and what each right one adds. */
const TIME = 1600;
const BONUS = 150;

const GREEN = 0x00ff00;
const RED = 0xff0000;

/** The keys and the turns of the arrow, in the order that they are drawn in. */
const ways = [
  [keys.upKey, 270],
  [keys.leftKey, 180],
  [keys.rightKey, 0],
  [keys.downKey, 90],
] as const;

/** Lets the player press the arrows, and gives the multiplier of the blow. */
export async function playArrows(): Promise<number> {
  const drawn = KintarUtils.populate(ARROWS, () => ways[rng.battle.int(ways.length)]);
  const arrows = drawn.map(
    ([, rotation], index) =>
      new KintarSprite({
        anchor: 0,
        frames: [content.ibcNerethArrow],
        position: { x: (index - (ARROWS - 1) / 2) * 20, y: 0 },
        rotation,
      }),
  );
  const panel = new KintarObject({
    alpha: 0,
    objects: [
      new KintarRectangle({ alpha: 0.9, anchor: 0, fill: 0, position: { x: 0, y: 60 }, size: { x: 320, y: 240 } }),
      ...arrows,
    ],
    position: { x: 160, y: 60 },
    priority: 2000,
  });
  renderer.attach('menu', panel);
  void panel.alpha.modulate(renderer, 150, 1);

  let passed = 0;
  let hasFailed = false;
  let deadline = renderer.time + TIME;
  const mark = () => {
    for (const [index, { scale }] of arrows.entries()) scale.set(index === passed && !hasFailed ? 1.25 : 1);
  };
  function press(this: KintarKeyboardInput): void {
    if (hasFailed || passed === ARROWS) return;
    if (this === drawn[passed][0]) {
      arrows[passed++].tint = GREEN;
      const sound = sounds.purchase.instance(renderer);
      sound.rate.value = 2;
      sound.gain.value *= 0.7;
      deadline += BONUS;
    } else {
      hasFailed = true;
      arrows[passed].tint = RED;
      sounds.node.instance(renderer).rate.value = 1.5;
    }
    mark();
  }
  mark();
  for (const [key] of ways) key.on('down', press);
  await renderer.when(() => hasFailed || passed === ARROWS || renderer.time >= deadline);
  for (const [key] of ways) key.off('down', press);
  await end(panel, passed, hasFailed);
  return hasFailed ? 1 : MOST ** (passed / ARROWS);
}

async function end(panel: KintarObject, passed: number, hasFailed: boolean): Promise<void> {
  if (hasFailed || passed === ARROWS) await renderer.pause(250);
  if (hasFailed) {
    await panel.position.modulate(renderer, 200, { x: panel.x, y: panel.y + 50 });
  } else {
    sounds.superstrike.instance(renderer).gain.value *= (passed / ARROWS) ** 4;
    if (passed === ARROWS) {
      await panel.scale.modulate(renderer, 200, { x: 2, y: 2 });
      await renderer.pause(100);
      heal(2, true, true);
    }
  }
  await panel.alpha.modulate(renderer, 200, 0);
  renderer.detach('menu', panel);
}
