import type { KintarCharacter } from '#engine/scene';
import { renderer } from '#game/core';
import type { HallPylon } from './pylon';

/** Lets Bimm lean on a pylon until it has moved so many notches, and keep up with it. */
export async function lean(
  who: KintarCharacter,
  pylons: readonly HallPylon[],
  name: string,
  way: 'left' | 'right',
  notches: number,
): Promise<void> {
  const pylon = pylons.find(pylon => pylon.name === name)!;
  const others = pylons.filter(other => other !== pylon);
  const side = way === 'left' ? -1 : 1;
  for (let notch = 0; notch < notches; notch++) {
    pylon.slide(way, others);
    const { x } = who;
    await who.walk(renderer, 1.5, { x: x + 3 * side });
    await who.walk(renderer, 3, { x: x + 10 * side });
  }
}
