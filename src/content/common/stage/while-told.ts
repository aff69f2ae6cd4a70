import type { KintarObject } from '#engine/scene';
import { typer } from '#game/core';

/** Which line of a talk is being read, from 0 on. */
export const lineRead = (): number => typer.index_line - (typer.mode === 'idle' ? 1 : 0);

/** Lets something come up softly at the line that speaks of it, and go out at a later one. */
export function whileTold<Thing extends KintarObject>(thing: Thing, from: number, to = Infinity): Thing {
  const { alpha } = thing;
  alpha.value = 0;
  return thing.on('tick', () => {
    const line = lineRead();
    alpha.value += (Number(line >= from && line < to) - alpha.value) / 12;
  });
}
