import { think } from '../lines';
import { bar, guests } from './bar';
import { dock } from './dock';
import { inn } from './inn';
import { library, readers } from './library';

export { rooms } from './sights';

/** Everybody who has a seat in the town. */
export const seated = { ...guests, ...readers };

/** The bar, the inn, the library and the dock. */
export const town = {
  ...bar,
  ...dock,
  ...inn,
  ...library,
  // The keeper has gone ahead.
  shopclosed: think('The door is locked. The key hangs beside it.'),
};
