/*
 * Moves the player to another room behind an opaque cover, which has to be up before the renderer
 * is made visible again, and then fades that cover over three seconds.
 */
import { wakeRested } from '#content/common/stage';
import { fader, quickresume, teleport } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';

/** On another world there is a bed for everybody. */
export async function arrive(): Promise<void> {
  const cover = fader({ alpha: 1 });
  renderer.alpha.value = 1;
  SAVE.data.b.freedom = true;
  await teleport('_frontier1', 'left', 233, 176, { cutscene: true, fade: false, fast: true });
  wakeRested();
  quickresume(true);
  cover.alpha.modulate(renderer, 3000, 0).then(() => renderer.detach('menu', cover));
}
