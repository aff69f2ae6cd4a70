import { content } from '#assets';
import { FEET, KintarAnimation } from '#engine/scene';
import { box } from '#framework';
import type { Turn } from './turn';

/** A beetle dances in the middle of the box, in the way of nobody. A heart that runs into it ends the dance. */
export async function beetleDance(turn: Turn): Promise<void> {
  const dancer = turn.launch({
    anchor: FEET,
    objects: [new KintarAnimation({ active: true, anchor: FEET, resources: content.ibbYurvo, scale: 0.5 })],
    position: { x: box.x, y: box.y2 },
    size: { x: 8, y: 11 },
  });
  await turn.race(turn.pause(5000), dancer.detached);
  turn.end();
  await dancer.detached;
}
