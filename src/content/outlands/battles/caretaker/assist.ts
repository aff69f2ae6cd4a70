// The call that ends the game of hide-and-seek. Morvena has been the last to give it.
import { content, music, soundOpts } from '#assets';
import { fadeIn, fadeOut, inTheDark } from '#content/common/stage';
import { KintarDaemon } from '#engine/audio';
import { antifreeze, battler, dialogue_primitive, fader } from '#framework';
import { renderer } from '#game/core';
import { outlandsText } from '../../text';

const text = outlandsText.b_opponent_morvena;

const savior = new KintarDaemon(content.asSavior, soundOpts(1, 0.92));

/** The child's call is heard in the dark, and Morvena answers. */
export async function callHome(): Promise<void> {
  const loading = content.amVeyracutscene.load();
  const dark = fader({ priority: 2000 });
  battler.garbage.push(['menu', dark]);
  await dark.alpha.modulate(renderer, 1350, 1);
  await renderer.pause(1000);
  savior.instance(renderer);
  await antifreeze([loading, renderer.pause(1350)]);

  const song = await inTheDark(async () => {
    await dialogue_primitive(...text.cutscene1);
    const { gain } = music.veyracutscene;
    const started = fadeIn(music.veyracutscene, 300, gain / 2);
    await dialogue_primitive(...text.cutscene2);
    return started;
  });
  await fadeOut(song, 1500);
  content.amVeyracutscene.unload();
}
