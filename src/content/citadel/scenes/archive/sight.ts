// In the halls, the camera shows no memory before it is done: only then does it follow the player behind the ring.
import { type ByRoom, player } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';

type Corner = Readonly<Partial<Record<'x' | 'y', number>>>;

function widen(least: Corner, most: Corner): void {
  const [from, to] = renderer.region;
  renderer.region = [
    { ...from, ...least },
    { ...to, ...most },
  ];
}

const isDone = (memory: number) => SAVE.data.n.state_citadel_archive >= memory;

export const lookBehindRings: ByRoom<() => unknown> = {
  c_archive_path1: () => widen({}, { x: isDone(1) ? 520 : 280 }),
  c_archive_path2: () => widen({ x: isDone(2) ? 0 : 240 }, {}),
  c_archive_path3: () => widen({}, { y: player.x < 700 ? 220 : isDone(3) ? 340 : 120 }),
  c_archive_path4: () => widen({ y: player.x > 280 ? 120 : isDone(4) ? 20 : 220 }, {}),
  c_archive_path5: () => widen({}, { x: isDone(5) ? 860 : 620 }),
  c_archive_path6: () => widen({ x: isDone(6) ? 0 : 240 }, {}),
};
