// What opponents say.
import type { PointLike } from '#engine/core';
import { KintarObject } from '#engine/scene';
import type { KintarTyper } from '#engine/text';
import { atlas, game, renderer, typer } from '#game/core';
import type { BubbleFactory } from './bubbles';
import { joinTalk } from './multitext';
import { battle } from './state';

/** How the speech of opponents sways; a ghost's does it more slowly. */
export const generic_magic = '{@swirl=0.75/-1.5/12}';
export const ghost_magic = '{@swirl=0.75/-1.2/15}';

/**
 * An opponent says the lines. Unless the menu is kept, the keys go on with them. Where several may talk at once, each
 * has a typewriter of its own, and the keys go on with all of them together.
 */
export async function monster(
  keepMenu: boolean,
  position: PointLike,
  bubble: BubbleFactory,
  ...lines: string[]
): Promise<void> {
  if (battle.multitext.active) {
    const { end, isFirst, speaker } = joinTalk();
    if (!keepMenu && isFirst) atlas.switch('dialoguerBase');
    const { state } = speaker;
    const words = bubble(
      () => state.preset.fontFamily2,
      () => state.preset.fontSize2,
      () => speaker.words,
    );
    await say(speaker.typer, words, position, lines);
    if (end() && !keepMenu) atlas.switch(null);
    return;
  }
  game.text = '';
  if (!keepMenu) atlas.switch('dialoguerBase');
  await say(typer, bubble(), position, lines);
  if (!keepMenu) atlas.switch(null);
}

async function say(typer: KintarTyper, words: KintarObject, position: PointLike, lines: string[]): Promise<void> {
  const bubble = new KintarObject({ objects: [words], position, priority: words.priority.value });
  renderer.attach('menu', bubble);
  typer.magic ||= generic_magic;
  await typer.text(...lines);
  typer.magic = '';
  renderer.detach('menu', bubble);
}
