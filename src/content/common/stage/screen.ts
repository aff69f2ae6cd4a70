import { content } from '#assets';
import { type KintarObject, KintarRectangle } from '#engine/scene';
import { KintarText } from '#engine/text';
import { keys, renderer } from '#game/core';
import { systemsText } from '#game/texts';

const MARGIN = 4;

/** Only one key closes a computer, and the corner of its screen says which. */
function hint(): KintarRectangle {
  const words = new KintarText({
    anchor: 1,
    content: systemsText.general.finish,
    fill: 0xffffff,
    fontFamily: content.fKorrimono,
    fontSize: 8,
    position: { x: -MARGIN, y: -MARGIN },
    stroke: -1,
  });
  const { x, y } = words.compute();
  const size = { x: x + 2 * MARGIN, y: y + 2 * MARGIN };
  return new KintarRectangle({ anchor: 1, fill: 0, objects: [words], position: { x: 320, y: 240 }, size });
}

/** Shows what is on a computer until the player leaves it, which they can after `rest` milliseconds. */
export async function showScreen(screen: KintarObject, rest = 0): Promise<void> {
  screen.attach(hint());
  renderer.attach('menu', screen);
  if (rest) await renderer.pause(rest);
  await keys.specialKey.on('down');
  renderer.detach('menu', screen);
}
