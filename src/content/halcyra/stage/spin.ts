import { player } from '#framework';

const turn = ['up', 'left', 'down', 'right'] as const;

/** Lets the player turn about themselves, until the end is called. */
export function spin(): () => void {
  let ticks = 0;
  const next = () => {
    if (ticks % 3 === 0) player.face = turn[(ticks / 3) % 4];
    ticks++;
  };
  player.on('tick', next);
  return () => void player.off('tick', next);
}
