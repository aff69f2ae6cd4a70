// Two more hands are always welcome.
import { content } from '#assets';
import { KintarRectangle } from '#engine/scene';
import { KintarText } from '#engine/text';
import { keys, renderer } from '#game/core';

const WIDTH = 80;
/** Whoever only wants to watch is waited for no longer than that, in seconds. */
const PATIENCE = 8;
const TICKS = 30;

/**
 * Lets the player help by holding the key that the words name, until they have done so for so many seconds in all.
 * `feel` is told on each tick how much of it is done, and whether they are at it.
 */
export async function lendHand(
  words: string,
  seconds: number,
  feel: (share: number, isHeld: boolean) => void,
): Promise<void> {
  const bar = new KintarRectangle({
    anchor: { x: -1, y: 0 },
    fill: 0xffff00,
    position: { x: -WIDTH / 2, y: 12 },
    size: { x: 0, y: 3 },
  });
  const prompt = new KintarText({
    anchor: 0,
    content: words,
    fill: 0xffff00,
    fontFamily: content.fKorrimono,
    fontSize: 16,
    objects: [bar],
    position: { x: 160, y: 220 },
    stroke: -1,
  });
  renderer.attach('menu', prompt);
  // The key may still be down from the last line.
  if (keys.interactKey.active()) await keys.interactKey.on('up');
  let done = 0;
  let idle = 0;
  await renderer.when(subtick => {
    if (subtick) return false;
    const isHeld = keys.interactKey.active();
    if (isHeld) done++;
    idle = isHeld ? 0 : idle + 1;
    const share = Math.min(done / (seconds * TICKS), 1);
    bar.size.x = WIDTH * share;
    feel(share, isHeld);
    return share === 1 || idle > PATIENCE * TICKS;
  });
  renderer.detach('menu', prompt);
}
