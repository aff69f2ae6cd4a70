// What the king tells on the radio, as it would be seen from the ship if anybody there were awake.
import { KintarObject, KintarRectangle } from '#engine/scene';
import { whileTold } from '../../stage/while-told';

const HONEY = 0xffd05a;
const COUNT = 21;
/** He speaks of the outpost, then walks from house to house for so many lines, and leaves the last lamp on. */
const lines = { outpost: 4, round: 5, length: 3 };

const lamp = (index: number): KintarObject => {
  const dot = (size: number, alpha: number) =>
    new KintarRectangle({ alpha, anchor: 0, fill: HONEY, size: { x: size, y: size } });
  const position = { x: 60 + 10 * index, y: 78 + ((index * 17) % 29) };
  const isLast = index === COUNT >> 1;
  const end = isLast ? Infinity : lines.round + (index % lines.length);
  return whileTold(new KintarObject({ objects: [dot(7, 0.2), dot(3, 1)], position }), lines.outpost, end);
};

export const lampsAtHome = (): KintarObject =>
  new KintarObject({ objects: Array.from({ length: COUNT }, (_, index) => lamp(index)) });
