import { alarm } from '#content/common';
import { FEET, KintarRectangle } from '#engine/scene';
import { battler, box } from '#framework';
import type { Turn } from './turn';

/** Marks the place on the floor of the box where something is about to strike, for so many milliseconds. */
export async function warnAt(turn: Turn, x: number, ms: number): Promise<void> {
  const mark = new KintarRectangle({
    anchor: FEET,
    fill: -1,
    position: { x, y: box.y2 - 2 },
    size: 12,
    stroke: 0xffffff,
  });
  alarm(mark, { position: { x: 0, y: -6 } });
  const gone = turn.show(mark, battler.bullets);
  await turn.wait(ms);
  gone();
}
