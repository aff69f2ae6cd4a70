// What is on the screen changes its files: the waiting picture covers the game meanwhile, and the game stands still.
import { context, inventories } from '#assets';
import { KintarAsset } from '#engine/assets';
import { KintarRenderer } from '#engine/scene';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { translator } from '#game/translator';
import { showWindowTitle } from '#game/window-title';
import { saver } from '../../run/saver';
import { lampUntil } from '../lamp';

async function behindCurtain(work: () => Promise<unknown>): Promise<void> {
  const clock = saver.time_but_real;
  const { active } = clock;
  game.input = clock.active = false;
  KintarRenderer.suspend = true;
  try {
    await lampUntil(work());
  } finally {
    KintarRenderer.suspend = false;
    clock.active = active;
    game.input = true;
  }
}

/** Completes when the words of the language that was chosen last have arrived, which takes a while on a slow line. */
let spoken: Promise<unknown> = Promise.resolve();

/** Loads everything anew, from the files of the chosen language and colors. */
export const refreshAssets = (): Promise<void> =>
  behindCurtain(async () => {
    await spoken;
    // Not waited for: a context that no key has woken yet stays as it is.
    void context.suspend();
    try {
      await KintarAsset.reload();
    } finally {
      void context.resume();
    }
  });

/** Changes all words at once. Pictures with words in them follow when the settings are left. */
export async function refreshText(): Promise<void> {
  const isSpoken = translator.updateLanguage(SAVE.flag.s.$option_language);
  spoken = isSpoken;
  if (!(await isSpoken)) return;
  showWindowTitle();
  // Another refresh is under way, and loads everything anew, the fonts included.
  if (KintarRenderer.suspend) return;
  await behindCurtain(() => {
    inventories.fontAssets.unload();
    return inventories.fontAssets.load();
  });
}
