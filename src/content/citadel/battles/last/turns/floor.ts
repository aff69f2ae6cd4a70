import { alarm } from '#content/common';
import { FEET, KintarRectangle } from '#engine/scene';
import { box } from '#framework';
import type { TavrinTurn } from './turn';

/** Marks the place on the floor of the box where something is about to strike, for so many milliseconds. */
export async function warnAt(turn: TavrinTurn, x: number, ms: number): Promise<void> {
  const mark = new KintarRectangle({
    anchor: FEET,
    fill: -1,
    position: { x, y: box.y2 - 2 },
    size: 12,
    stroke: 0xffffff,
  });
  alarm(mark, { position: { x: 0, y: -6 } });
  const gone = turn.show(mark);
  await turn.pause(ms);
  gone();
}
