import type { Arrivals } from '#content/common/stage';
import { isOver } from '#content/common/story/run';
import { renderer } from '#game/core';
import { barrier as field, raiseLanterns } from '../stage';

const celebrate = () => isOver() && raiseLanterns();

/** The field at the end of the road, and Orvald before a player who comes there to fight. */
export const barrier: Arrivals = {
  c_courtyard: celebrate,
  c_exit: celebrate,
  c_road3() {
    if (!isOver()) renderer.attach('base', field);
    celebrate();
  },
};
