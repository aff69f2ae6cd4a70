import { characters } from '#content/common';
import type { KintarAnimation, KintarCharacter } from '#engine/scene';
import { player } from '#framework';
import { renderer } from '#game/core';

/**
 * Lets Morvena take the child by the hand: the two are drawn as one figure, which is hers, with the child so far to her
 * side. Answers how to let go.
 */
export function takeByHand(guide: KintarCharacter, side: number): () => void {
  const { preset } = guide;
  const follow = () => player.position.set(guide.x + side, guide.y);
  guide.preset = characters.morvenaHandhold;
  guide.on('tick', follow);
  player.alpha.value = 0;
  follow();
  return () => {
    follow();
    guide.off('tick', follow);
    guide.preset = preset;
    player.alpha.value = 1;
  };
}

/** Shows one picture in place of the child and Morvena, for as long as something is played with it. */
export async function drawAsOne(
  morvena: KintarCharacter,
  pair: KintarAnimation,
  play: () => Promise<unknown>,
): Promise<void> {
  player.alpha.value = morvena.alpha.value = 0;
  renderer.attach('main', pair);
  await play();
  renderer.detach('main', pair);
  player.alpha.value = morvena.alpha.value = 1;
}
