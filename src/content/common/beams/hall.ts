import type { PlainPoint } from '#engine/core';
import { KintarHitbox, type KintarObject } from '#engine/scene';
import type { Bounds, Hall } from './light';

/** What on a room's floor the light can run into: what bars the way, and the marks that it is to end on. */
export const obstaclesOn = (floor: readonly KintarObject[]): KintarHitbox[] =>
  floor.flatMap(({ children, metadata }) => {
    const isMark = metadata.tags?.includes('beamwall');
    return children
      .filter(part => part instanceof KintarHitbox)
      .filter(box => box.metadata.barrier === true || (isMark && box.metadata.trigger === true));
  });

const areas = (boxes: readonly KintarHitbox[]): Bounds[] =>
  boxes.map(box => {
    const [min, max] = box.calculate().region;
    return { left: min.x, top: min.y, right: max.x, bottom: max.y };
  });

export const hallOf = (obstacles: readonly KintarHitbox[], pylons: readonly PlainPoint[]): Hall => ({
  pylons,
  walls: areas(obstacles.filter(({ metadata }) => metadata.barrier === true)),
  marks: areas(obstacles.filter(({ metadata }) => metadata.trigger === true)),
});

export const survey = (floor: readonly KintarObject[], pylons: readonly PlainPoint[]): Hall =>
  hallOf(obstaclesOn(floor), pylons);
