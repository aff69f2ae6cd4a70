import { type Arrivals, onEntry, say } from '#content/common/stage';
import { instance, world } from '#framework';
import { SAVE } from '#game/save';
import { at, visit } from '#game/story';
import { enterCar } from '../scenes/ways/lift';
import { halcyraText } from '../text';

/** The cars of both lifts. */
export const ways: Arrivals = {
  a_lift: enterCar,
  async a_citadelevator(from) {
    enterCar(from);
    const { n } = SAVE.data;
    if (n.plot === at.fieldOpen && n.plot_epilogue < visit.garden && !world.runaway) return;
    instance('main', 'eblocker')?.destroy();
    if (n.plot_approach >= 2 || n.plot < at.kingWalks || !world.bad_robot) return;
    n.plot_approach = 2;
    await onEntry(() => say(...halcyraText.a_halcyra.approachescape));
  },
};
