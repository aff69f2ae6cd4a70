import type { Arrivals } from '#content/common/stage';
import { instance } from '#framework';
import { SAVE } from '#game/save';
import { enterLastGates, setGates } from '../scenes/walkways/barricades';
import { arriveFirst, arriveSecond } from '../scenes/walkways/corridors';
import { dressLion, floatStatue, seeOffBystanders } from '../scenes/walkways/residents';

/** The walkways in the sky. */
export const walkways: Arrivals = {
  ...seeOffBystanders,
  a_path4() {
    if (SAVE.data.b.item_sonic) instance('below', 'sonic')?.destroy();
  },
  a_barricade1: () => setGates('a_barricade1'),
  a_puzzle1: arriveFirst,
  a_pacing() {
    if (SAVE.data.b.item_tablaphone) instance('below', 'tablaphone')?.destroy();
  },
  a_prepuzzle() {
    seeOffBystanders.a_prepuzzle();
    dressLion();
  },
  a_puzzle2() {
    seeOffBystanders.a_puzzle2();
    return arriveSecond();
  },
  a_barricade2: enterLastGates,
  a_split() {
    seeOffBystanders.a_split();
    floatStatue();
  },
};
