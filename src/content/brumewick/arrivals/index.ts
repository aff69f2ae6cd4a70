// What the rooms set up when the player comes in.
import type { Arrivals } from '#content/common/stage';
import type { RoomKey } from '#framework';
import { brothers } from './brothers';
import { guards } from './guards';
import { puzzles } from './puzzles';

export { dressRoom } from './dressing';

/** By room. Where several have something to set up in the same one, they begin in this order. */
export const arrivals: Arrivals = together(brothers, guards, puzzles);

function together(...all: Arrivals[]): Arrivals {
  const rooms = new Set(all.flatMap(Object.keys)) as Set<RoomKey>;
  const setUp = (room: RoomKey) => (from: string) => Promise.all(all.map(arrivals => arrivals[room]?.(from)));
  return Object.fromEntries([...rooms].map(room => [room, setUp(room)]));
}
