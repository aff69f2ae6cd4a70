import { content } from '#assets';
import type { PlainPoint } from '#engine/core';
import { KintarText } from '#engine/text';
import type { Turn } from './turn';

/** Tells beside the box how to meet an attack, as long as it lasts. */
export function hint(turn: Turn, words: string, position: PlainPoint): void {
  turn.show(
    new KintarText({
      anchor: 0,
      content: words,
      fill: 0xffff00,
      fontFamily: content.fMarsNeedsCunnilingus,
      fontSize: 12,
      position,
      priority: 0.2,
      spacing: { x: 0, y: 2 },
      stroke: -1,
    }),
  );
}
