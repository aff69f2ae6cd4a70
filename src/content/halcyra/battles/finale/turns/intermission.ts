// The card that everybody on television waits for.
import { content } from '#assets';
import { KintarSprite } from '#engine/scene';
import { box } from '#framework';
import { renderer } from '#game/core';
import type { Piece } from './score';

/**
 * Holds the card on the menu layer for five seconds and takes it off before the promise settles.
 */
async function showCard(): Promise<void> {
  const card = new KintarSprite({
    alpha: 0.7,
    anchor: 0,
    frames: [content.ibcVexalonHappybreaktime],
    position: box,
    scale: 0.5,
  });
  let ticks = 0;
  card.on('tick', () => {
    // The count rises before the division: ticks 1 to 14 show the card, 15 to 29 hide it, and so
    // on.
    card.alpha.value = Math.floor(++ticks / 15) % 2 ? 0 : 0.7;
  });
  renderer.attach('menu', card);
  await renderer.pause(5000);
  renderer.detach('menu', card);
}

export const intermission: Piece = { width: 80, steps: [showCard] };
