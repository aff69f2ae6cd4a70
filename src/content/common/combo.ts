import { content } from '#assets';
import { KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import type { Strike } from '#framework/battle/weapons';
import { keys, renderer } from '#game/core';

const MOST = 4;
/** For how many ticks the button to press is there, and then not. */
const BLINK = 15;

/** One of several hits: when it has landed, and when nothing is seen of it anymore. */
interface Blow {
  landed: Promise<unknown>;
  gone: Promise<unknown>;
}

interface ComboOptions {
  /** How many milliseconds the player has for further hits. */
  time?: number;
  /** Whether the button is shown. */
  asks?: boolean;
}

/** A weapon that hits once by itself, and up to three times more at a press each. Each hit adds to the blow. */
export const combo =
  (hit: (strike: Strike, count: number, isLast: boolean) => Blow, { asks = true, time = 2000 }: ComboOptions = {}) =>
  async (strike: Strike): Promise<void> => {
    battler.hitbar1(strike.barObject);
    const prompt = new KintarSprite({
      anchor: 0,
      duration: BLINK,
      frames: [content.ibuPressz, undefined],
      position: strike.topLeft.add(strike.halfSize),
      scale: 1 / 4,
    });
    let isOver = false;
    const end = renderer.pause(time).then(() => {
      isOver = true;
    });
    const landings: Promise<unknown>[] = [];
    while (!isOver && landings.length < MOST) {
      const count = landings.length + 1;
      const isLast = count === MOST;
      let isWaiting = asks && !isLast;
      const { gone, landed } = hit(strike, count, isLast);
      landings.push(landed);
      void gone.then(() => {
        if (isWaiting) renderer.attach('menu', prompt.reset().enable());
      });
      if (isLast) break;
      await Promise.race([end, keys.interactKey.on('down')]);
      isWaiting = false;
      renderer.detach('menu', prompt);
    }
    battler.attackMultiplier = landings.length / MOST;
    await Promise.all(landings);
  };
