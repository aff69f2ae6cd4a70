import type { PlainPoint } from '#engine/core';
import { KintarHitbox, type KintarObject } from '#engine/scene';
import type { Area, Hall } from './light';

const boxes = (things: readonly KintarObject[], suits: (box: KintarHitbox) => boolean): Area[] =>
  things
    .flatMap(({ children }) => children)
    .filter(part => part instanceof KintarHitbox)
    .filter(suits)
    .map(box => {
      const [min, max] = box.calculate().region;
      return { left: min.x, top: min.y, right: max.x, bottom: max.y };
    });

/** What the light can run into, from what lies on a room's floor. */
export const survey = (floor: readonly KintarObject[], pylons: readonly PlainPoint[]): Hall => ({
  pylons,
  walls: boxes(floor, ({ metadata }) => metadata.barrier === true),
  marks: boxes(
    floor.filter(({ metadata }) => metadata.tags?.includes('beamwall')),
    ({ metadata }) => metadata.trigger === true,
  ),
});
