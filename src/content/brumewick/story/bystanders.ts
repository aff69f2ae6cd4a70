// Who still stands by the road.
import { world } from '#framework';
import { SAVE } from '#game/save';

/** How many have to be left on the road for somebody to dare to stand about. */
const courage = {
  s_flurwyrm: 6,
  s_moonrocks1: 6,
  s_moonrocks2: 6,
  s_faun: 4,
  s_npc98: 1,
  t_icewolf: 6,
  t_politics: 6,
  t_rabbit: 4,
} as const;

export type Bystander = keyof typeof courage;

/** Nobody waits for a killer who has company, and after the ending all have gone ahead. */
export const hasLeft = (who: Bystander): boolean =>
  SAVE.data.b.svr || world.genocide || world.runaway || world.population < courage[who];
