import type { Arrivals } from '#content/common/stage';
import { castShadow, dressHall, holdCourt } from '../scenes/judgement';

/** The long hall, in which Gribb waits, who knows what the player has done. */
export const judgement: Arrivals = {
  c_courtroom() {
    dressHall();
    void castShadow();
    void holdCourt();
  },
};
