// A trident falls head first through the whole screen.
import { content, sounds } from '#assets';
import { screenCheck, trail } from '#content/common';
import { KintarHitbox, KintarSprite } from '#engine/scene';
import { box } from '#framework';
import { renderer, rng } from '#game/core';

const DAMAGE = 4;
/**
 * The middle of the trident stays this far inside both sides of the box: in a box 165 wide, it
 * falls between 35 and 130 from the left edge.
 */
const MARGIN = 35;
const FALL = 8;

/** What is thicker than the shaft: where it ends or begins along it, how long and how wide it is. */
const parts = [
  { anchor: 1, x: -92, size: { x: 20, y: 9 } },
  { anchor: -1, x: 50, size: { x: 17, y: 11 } },
  { anchor: -1, x: 74, size: { x: 27, y: 9 } },
  { anchor: -1, x: 77, size: { x: 16, y: 13 } },
  { anchor: -1, x: 79, size: { x: 11, y: 17 } },
  { anchor: -1, x: 81, size: { x: 7, y: 23 } },
  { anchor: -1, x: 83, size: { x: 3, y: 49 } },
];

/** Throws one. The answer takes it away. */
export function trident(): () => void {
  // Turned by 90 degrees, the shaft of 228 reaches 114 below its middle, so from -125 its lower
  // end starts at -11.
  const body = new KintarHitbox({
    anchor: 0,
    metadata: { bullet: true, damage: DAMAGE },
    objects: [
      new KintarSprite({ anchor: 0, frames: [content.ibbStardent] }),
      ...parts.map(
        ({ anchor, size, x }) =>
          new KintarHitbox({
            anchor: { x: anchor, y: 0 },
            metadata: { bullet: true, damage: DAMAGE },
            position: { x },
            size,
          }),
      ),
    ],
    position: { x: box.x1 + MARGIN + rng.attack.next() * (box.sx - 2 * MARGIN), y: -125 },
    priority: 2,
    rotation: 90,
    size: { x: 228, y: 5 },
    velocity: { y: FALL },
  });
  const remove = () => renderer.detach('menu', body);
  // Whichever hitbox is met, its callback takes down the whole trident, not just that part.
  for (const { metadata } of [body, ...body.children]) metadata.doggerDetach = remove;
  body.on('tick', () => {
    // The margin must stay above 125, or the trident would be gone in its first tick.
    if (screenCheck(body.position, 130)) remove();
    else trail(body, { parent: 'menu' }).priority.value = 1;
  });
  renderer.attach('menu', body);
  // Not awaited, so the caller gets the remover at once; the sound plays on even if the trident is
  // removed early.
  void whistle();
  return remove;
}

async function whistle(): Promise<void> {
  const sound = sounds.sword.instance(renderer);
  sound.gain.value *= 1.6;
  sound.rate.value = 0.7;
  await renderer.pause(400);
  // The fade has to end before the stop, which would otherwise cut the sound off.
  await sound.gain.modulate(renderer, 400, 0);
  sound.stop();
}
