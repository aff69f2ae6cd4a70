import { content, sounds } from '#assets';
import { KintarAnimation, KintarSprite } from '#engine/scene';
import { battler, shake } from '#framework';
import type { Strike, WeaponDefinition } from '#framework/battle/weapons';
import { keys, renderer } from '#game/core';

const MOST = 4;
/** For how many milliseconds the button to press is there, and then not. */
const BLINK = 500;

const random = () => 2 * Math.random() - 1;

/** A trembling fist. Tells when it has landed, and when it is gone. */
function throwFist(strike: Strike, isLast: boolean, landed: () => void, gone: () => void): void {
  const { halfSize, topLeft } = strike;
  const aside = isLast ? { x: 0, y: 0 } : { x: halfSize.x * random(), y: halfSize.y * random() };
  const fist = new KintarAnimation({
    active: true,
    anchor: 0,
    position: topLeft.add(halfSize).add(aside),
    resources: isLast ? content.ibuFist2 : content.ibuFist1,
    scale: 0.5,
  });
  const hit = isLast ? 3 : 2;
  let hasLanded = false;
  fist.on('tick', () => {
    fist.position.set(fist.position.add(random(), random()));
    if (!hasLanded && fist.index >= hit) {
      hasLanded = true;
      landed();
    }
    if (fist.index < 4 || fist.step < fist.duration - 1) return;
    renderer.detach('menu', fist);
    gone();
  });
  renderer.attach('menu', fist);
}

/** The first punch is thrown by itself, up to three more at a press each while there is time. Each adds to the blow. */
const punch =
  (time: number, asks: boolean) =>
  async (strike: Strike): Promise<void> => {
    battler.hitbar1(strike.barObject);
    const { halfSize, topLeft } = strike;
    const prompt = new KintarSprite({
      anchor: 0,
      frames: [content.ibuPressz],
      position: topLeft.add(halfSize),
      scale: 1 / 4,
    });
    const start = renderer.time;
    prompt.on('tick', () => {
      prompt.alpha.value = 1 - (Math.floor((renderer.time - start) / BLINK) % 2);
    });
    let isOver = false;
    const end = renderer.pause(time).then(() => {
      isOver = true;
    });
    let thrown = 0;
    let landed = 0;
    while (!isOver && thrown < MOST) {
      const isLast = ++thrown === MOST;
      let isWaiting = asks && !isLast;
      throwFist(
        strike,
        isLast,
        () => landed++,
        () => {
          if (isWaiting) renderer.attach('menu', prompt);
        },
      );
      (isLast ? sounds.punch2 : sounds.punch1).instance(renderer);
      if (isLast) {
        shake(2, 600);
        break;
      }
      await Promise.race([end, keys.interactKey.on('down')]);
      isWaiting = false;
      renderer.detach('menu', prompt);
    }
    battler.attackMultiplier = thrown / MOST;
    await renderer.when(() => landed === thrown);
  };

export const brumewickWeapons: Readonly<Record<string, WeaponDefinition>> = {
  glove: { animation: punch(2000, true), crit: 2.4, speed: 1, targets: 1 },
  glove_x: { animation: punch(1000, false), crit: 2.2, speed: 1, targets: 1 },
};
