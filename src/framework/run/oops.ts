import { content, soundOpts } from '#assets';
import { KintarDaemon } from '#engine/audio';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';

const sound = new KintarDaemon(content.asOops, soundOpts(1, 0.92));

/** The player has hurt somebody for the first time in this run, which raises their level. */
export function oops(): void {
  if (SAVE.data.b.oops) return;
  SAVE.data.b.oops = true;
  sound.instance(renderer);
}
