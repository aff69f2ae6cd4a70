// What the player holds out to Tavrin, who stands on their left.
import { content } from '#assets';
import { lineRead } from '#content/common/stage';
import { FEET, KintarAnimation } from '#engine/scene';
import { player } from '#framework';
import { renderer } from '#game/core';

/** The picture's frames. */
const held = { hand: 0, radio: 1 };

/** Shows the player with an arm held out, from one line of a talk to its end. */
export async function holdOut(what: keyof typeof held, from: number, talk: () => Promise<unknown>): Promise<void> {
  const resources = content.iocTamselLeftReach;
  const reaching = new KintarAnimation({ alpha: 0, anchor: FEET, position: player.position, resources });
  await resources.load(reaching);
  reaching.index = held[what];
  reaching.on('tick', () => {
    const isShown = lineRead() >= from;
    reaching.tint = player.tint;
    reaching.alpha.value = Number(isShown);
    player.alpha.value = Number(!isShown);
  });
  renderer.attach('main', reaching);
  try {
    await talk();
  } finally {
    renderer.detach('main', reaching);
    player.alpha.value = 1;
    resources.unload(reaching);
  }
}
