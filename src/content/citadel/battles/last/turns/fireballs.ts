// Fire from both sides in turns, before Tavrin has come to power.
import { standardPos, standardSize, trail } from '#content/common';
import { KintarMath } from '#engine/core';
import { box, sineWaver } from '#framework';
import { renderer, rng } from '#game/core';
import { fire } from './fire';
import type { TavrinTurn } from './turn';

/**
 * A fire starts this far outside one side of the box and is taken away this far outside the other.
 */
const FAR = 10;

/** Few of them cross the middle. */
const height = (at: number): number => box.y1 + 4 + KintarMath.bezier(at, 0, 0, 0, 0, 0, 1, 1, 1, 1, 1) * (box.sy - 8);

export async function fireballs(turn: TavrinTurn): Promise<void> {
  await turn.wait(standardSize({ x: 100, y: 65 }, true));
  standardPos(true);
  const start = renderer.time;

  // With side 1 a fire comes from the right: gravity pulls it left and the picture keeps its
  // direction. With -1 both are mirrored.
  function send(side: -1 | 1): void {
    const phase = rng.attack.next();
    const y = height(rng.attack.next());
    const { bullet, detach } = fire(turn, {
      acceleration: 0.98,
      gravity: { x: -0.15 * side },
      position: { x: box.x + side * (box.sx / 2 + FAR), y },
      scale: { x: side / 2, y: 0.5 },
    });
    let sway = 0;
    bullet.on('tick', () => {
      if ((box.x - bullet.x) * side > box.sx / 2 + FAR) {
        detach();
        return;
      }
      // The bounds of the wave widen by 1 every 20 ticks. The height is set anew from the fixed
      // `y`, so the swaying never adds up.
      sway += 1 / 20;
      bullet.position.y = y + sineWaver(start, 500, -sway, sway, phase);
      trail(bullet);
    });
  }

  async function sendAll(): Promise<void> {
    for (let side: -1 | 1 = -1; ; side = side === 1 ? -1 : 1) {
      send(side);
      await turn.pause(200);
    }
  }

  // Not awaited, because the loop has no end of its own. The pause below decides how long the
  // attack lasts.
  void sendAll();
  await turn.pause(10_000);
}
