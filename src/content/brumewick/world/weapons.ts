import { content, sounds } from '#assets';
import { jitter, strikeAt } from '#content/common';
import { KintarSprite } from '#engine/scene';
import { battler, shake } from '#framework';
import type { Strike, WeaponDefinition } from '#framework/battle/weapons';
import { keys, renderer } from '#game/core';

const MOST = 4;
/** For how many milliseconds the button to press is there, and then not. */
const BLINK = 500;

/** Throws a fist, the last one at the middle of the target. */
function throwFist({ halfSize, topLeft }: Strike, isLast: boolean) {
  const centre = topLeft.add(halfSize);
  return isLast
    ? strikeAt(centre, 'ibuFist2', { hit: 3 })
    : strikeAt(centre.add(halfSize.x * jitter(), halfSize.y * jitter()), 'ibuFist1', { hit: 2 });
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
      const fist = throwFist(strike, isLast);
      fist.landed.then(() => landed++);
      fist.gone.then(() => {
        if (isWaiting) renderer.attach('menu', prompt);
      });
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
