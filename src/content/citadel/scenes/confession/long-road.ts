import { KintarSprite } from '#engine/scene';
import { player } from '#framework';
import { renderer, rooms } from '#game/core';

/** Each stretch of the road is like the next: so many rows of slabs. */
const STRETCH = 260;
/** The stretch that all others are like, and how far they go. */
const MODEL = 480;
const PAVED = { from: 40, to: 1080 };
/** Up to here the camera goes along. */
const CAMERA = { first: 125, last: 1150 };

/** Paves the road with a single stretch, so that nobody notices when they walk over it twice. */
export function paveRoad(): void {
  const [picture] = rooms.of('c_road3').layers.below ?? [];
  if (!(picture instanceof KintarSprite)) return;
  const pave = () => {
    // The picture is cut out of its map in the first tick.
    const { crop, frames, position } = picture;
    const [image] = frames;
    if (!image || !crop.right) return;
    picture.off('tick', pave);
    const top = crop.top + MODEL - position.y;
    for (let y = PAVED.from; y < PAVED.to; y += STRETCH)
      renderer.attach(
        'below',
        new KintarSprite({
          crop: { ...crop, bottom: -top - STRETCH, top },
          frames: [image],
          position: { x: position.x, y },
        }),
      );
  };
  picture.on('tick', pave);
}

/** Makes the road as long as something takes: at the end of a stretch one is at its beginning again. */
export async function lengthenRoad(tale: Promise<void>): Promise<void> {
  const start = Math.min(Math.max(player.y, CAMERA.first), CAMERA.last - STRETCH);
  let isOver = false;
  tale.then(() => {
    isOver = true;
  });
  await renderer.when(() => {
    if (player.y > start + STRETCH) player.position.y -= STRETCH;
    else if (player.y < start) player.position.y += STRETCH;
    return isOver;
  });
}
