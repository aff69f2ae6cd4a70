// What Morvena and Orvald throw, who don't know whom they throw it at: fire, and for a player who has killed enough, a
// trident.
import { sounds } from '#assets';
import { brez, trail } from '#content/common';
import { battler, box } from '#framework';
import { renderer, rng } from '#game/core';
import { SAVE } from '#game/save';
import { milestone } from '#game/story';
import { trident } from '../../kit';
import { fire } from './fire';
import { warnAt } from './floor';
import type { TavrinTurn } from './turn';

interface Pace {
  /** Whether the fires follow each other faster. */
  isQuick: boolean;
  hasTrident: boolean;
}

export async function flames(turn: TavrinTurn): Promise<void> {
  await turn.wait(brez(100, 65));
  const { genocide_milestone: worst, genocide_zimble: zimble } = SAVE.flag.n;
  // The two flags are independent. The trident decides the length of the turn first, with 10
  // seconds; without it a quick turn lasts 8 and a plain one 6.
  const pace: Pace = { hasTrident: worst >= milestone.shipReached, isQuick: zimble >= 1 };
  if (battler.pattern('lostsoul_c', [true, false])) void fountains(turn, pace);
  else void bounces(turn, pace);
  await turn.pause(pace.hasTrident ? 10_000 : pace.isQuick ? 8000 : 6000);
}

async function throwTrident(turn: TavrinTurn, before: number, after: number): Promise<void> {
  await turn.pause(before);
  // The trident is thrown right here, and only the function that it gives back waits for the end
  // of the turn. Both pauses hold up the calling loop, so no new fire starts around the throw.
  turn.atEnd(trident());
  await turn.pause(after);
}

/** Fire leaps out of the floor. */
async function fountains(turn: TavrinTurn, { hasTrident, isQuick }: Pace): Promise<void> {
  for (;;) {
    const x = box.x1 + 5 + rng.attack.next() * (box.sx - 10);
    // The place is chosen before the warning and kept for all ten flames, so the fire comes up
    // where the mark stood.
    await warnAt(turn, x, isQuick ? 1000 : 1200);
    for (let count = 0; count < 10; count++) leap(turn, x);
    turn.sound(sounds.bomb);
    await turn.pause(isQuick ? 400 : 600);
    if (hasTrident) await throwTrident(turn, 800, 800);
  }
}

function leap(turn: TavrinTurn, x: number): void {
  // Starting upward at 4 to 7 against a gravity of 0.3, flames rise roughly 27 to 82 pixels, so
  // the fastest can leave a box 65 high through its top.
  const { bullet, detach } = fire(turn, {
    gravity: { y: 0.3 },
    position: { x, y: box.y2 },
    velocity: { x: 4 * rng.attack.next() - 2, y: -4 - 3 * rng.attack.next() },
  });
  bullet.on('tick', () => {
    if (bullet.y > box.y2 + 10) detach();
    else trail(bullet);
  });
}

/** Fire hops through the box, from both sides in turns. */
async function bounces(turn: TavrinTurn, { hasTrident, isQuick }: Pace): Promise<void> {
  for (let count = 1; ; count++) {
    // Odd counts come from the left, so the first fire does too.
    bounce(turn, count % 2 ? -1 : 1);
    await turn.pause(isQuick ? 400 : 600);
    if (hasTrident && count % 5 === 0) await throwTrident(turn, 800, 1200);
  }
}

function bounce(turn: TavrinTurn, side: -1 | 1): void {
  // Starts above the box and beside it or on its edge, and fades in there instead of appearing
  // suddenly.
  const { bullet, detach } = fire(turn, {
    alpha: 0,
    gravity: { y: 0.4 },
    place: true,
    position: { x: box.x + side * (box.sx / 2 + 12 * rng.attack.next()), y: box.y1 - 5 - 5 * rng.attack.next() },
    scale: { x: side / 2, y: 0.5 },
    velocity: { x: -side * (1 + 1.5 * rng.attack.next()) },
  });
  let hops = 0;
  void bullet.alpha.modulate(renderer, 300, 1);
  bullet.on('tick', () => {
    if ((box.x - bullet.x) * side > box.sx / 2 + 10) {
      detach();
      return;
    }
    // The test for falling matters: a fire still below the floor after turning would otherwise be
    // turned again on the next tick and stick there.
    if (bullet.y >= box.y2 && bullet.velocity.y > 0) {
      bullet.velocity.y *= -1;
      // Only the first hop of each fire is heard.
      if (hops++ === 0) turn.sound(sounds.noise);
    }
    trail(bullet, { parent: 'menu' });
  });
}
