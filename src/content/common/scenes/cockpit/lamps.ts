// What the king tells on the radio, as it would be seen from the ship if anybody there were awake.
import { KintarObject } from '#engine/scene';
import { smallLight } from '../../stage/small-light';
import { whileTold } from '../../stage/while-told';

const COUNT = 21;
/** Lines of the king's message: the lamps come up at `outpost`, and go out from `round` on. The last one stays on. */
const lines = { outpost: 4, round: 5, length: 3 };

const lamp = (index: number): KintarObject => {
  const light = smallLight({ x: 60 + 10 * index, y: 78 + ((index * 17) % 29) }, index / COUNT);
  const isLast = index === COUNT >> 1;
  return whileTold(light, lines.outpost, isLast ? Infinity : lines.round + (index % lines.length));
};

export const lampsAtHome = (): KintarObject =>
  new KintarObject({ objects: Array.from({ length: COUNT }, (_, index) => lamp(index)) });
