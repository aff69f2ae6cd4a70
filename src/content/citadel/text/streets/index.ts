import { halls } from './halls';
import { picnic, picnicNpc } from './picnic';
import { roads } from './roads';

/** The streets of the city, and the halls behind them. */
export const streets = {
  npc: picnicNpc,
  overworld: { ...picnic.overworld, ...roads.overworld, ...halls.overworld },
  story: roads.story,
  trivia: { ...halls.trivia, ...picnic.trivia, ...roads.trivia },
  truetext: roads.truetext,
  youvedoneitnow: roads.youvedoneitnow,
};
