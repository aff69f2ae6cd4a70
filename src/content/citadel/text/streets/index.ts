import { corners } from './corners';
import { halls } from './halls';
import { neighbors } from './neighbors';
import { picnic, picnicNpc } from './picnic';
import { roads } from './roads';

/** The streets of the city, and the halls behind them. */
export const streets = {
  npc: { ...neighbors, ...picnicNpc },
  overworld: { ...picnic.overworld, ...roads.overworld, ...halls.overworld },
  story: roads.story,
  trivia: { ...corners, ...halls.trivia, ...picnic.trivia, ...roads.trivia },
  truetext: roads.truetext,
  youvedoneitnow: roads.youvedoneitnow,
};
