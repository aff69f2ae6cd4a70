// Tadrook, Sebbly, Yorv, Yurvo and others, whom the player runs into in the Outlands, until the first night there.

import { commonGroups, type Wilds } from '#content/common';
import type { Area } from '#content/common/stage';
import { player } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { outlandsGroups } from './battles';

const { pobbet, sebbly, squelbinYurvo, tadrook, tadrookSebbly, yorv, yorvYurvoSebbly } = outlandsGroups;

/** Until a room's riddle is solved, an opponent may come once at most, and only near the way in. */
const riddle = (solved: number, isNearWayIn: () => boolean) => () => {
  const { encounters, plot } = SAVE.data.n;
  return plot >= solved || (encounters < 1 && isNearWayIn());
};

const rooms: Wilds['rooms'] = {
  w_tadrook: true,
  w_candy: true,
  w_puzzle1: riddle(at.puzzle1, () => player.x < 90),
  w_puzzle2: riddle(at.puzzle2, () => player.y < 180),
  w_puzzle3: riddle(at.puzzle3, () => player.x < 90),
  w_puzzle4: riddle(at.puzzle4, () => player.y > 360),
  w_mouse: true,
  // Nobody disturbs the ghost.
  w_moopy: () => SAVE.data.n.plot >= at.ghostGone,
  w_pacing: true,
  w_junction: true,
  w_annex: true,
};

export const encounters: NonNullable<Area['encounters']> = {
  open: () => SAVE.data.n.plot < at.firstNight,
  rooms,
  candidates: [
    [tadrook, 3],
    [sebbly, 3],
    [tadrookSebbly, 3],
    [commonGroups.squelbin, 2],
    [squelbinYurvo, 3],
    [yorv, 2],
    [pobbet, 2],
    [yorvYurvoSebbly, 1],
  ],
};
