import { content, sounds } from '#assets';
import { KintarText } from '#engine/text';
import { keys, reload, renderer } from '#game/core';
import { systemsText } from '#game/texts';
import { saver } from '../run/saver';
import { splash } from './splash';

/** Shows who made the game, a page at each press of the interact key. Then, unless told otherwise, it starts anew. */
export async function credits(restart = true): Promise<void> {
  await content.asImpact.load(credits);
  const page = new KintarText({
    anchor: 0,
    fill: 0xffffff,
    fontFamily: content.fKorrimono,
    fontSize: 16,
    position: { x: 160, y: 120 },
    // Asian signs are higher than the rows.
    spacing: { y: 2 },
    stroke: -1,
  });
  // Nothing else says that these pages wait for a key, so the first one has a hint.
  const hint = new KintarText({
    anchor: 0,
    content: systemsText.general.landing1,
    fill: 0x7c88a0,
    fontFamily: content.fKorrisoft,
    fontSize: 8,
    position: { x: 160, y: 220 },
  });
  renderer.attach('menu', page, hint);
  let blow = sounds.impact.instance(renderer);
  for (const lines of systemsText.extra.credits) {
    page.content = lines.join('\n');
    await keys.interactKey.on('down');
    renderer.detach('menu', hint);
    blow.stop();
    blow = sounds.impact.instance(renderer);
  }
  renderer.detach('menu', page);
  if (!blow.stopped) await blow.on('stop');
  content.asImpact.unload(credits);
  if (!restart) return;

  await renderer.pause(1000);
  await splash();
  await renderer.pause(2000);
  saver.time_but_real.stop();
  reload();
}
