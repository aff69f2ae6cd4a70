import type { Turn } from '#content/common';
import { battler } from '#framework';

/** Listens after the heart has moved. */
const LATE = 1;

/** Tells at each tick how far the heart has come on its longer axis. */
export function watchHeart(turn: Turn, see: (distance: number) => void): void {
  const { SOUL } = battler;
  let { x, y } = SOUL.position;
  turn.listen(SOUL, 'tick', {
    listener() {
      const { position } = SOUL;
      const distance = Math.max(Math.abs(position.x - x), Math.abs(position.y - y));
      ({ x, y } = position);
      see(distance);
    },
    priority: LATE,
  });
}
