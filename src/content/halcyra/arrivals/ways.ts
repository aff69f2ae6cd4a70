/*
 * Runs the shared lift scene for both cars and adds a speech in the citadel's one, heard once by a
 * player who has gone on killing since the king's walk.
 */
import { type Arrivals, say } from '#content/common/stage';
import { hasGoneOnKilling } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { approach, at } from '#game/story';
import { enterCar } from '../scenes/ways/lift';
import { halcyraText } from '../text';

/** The cars of both lifts. */
export const ways: Arrivals = {
  a_lift: enterCar,
  async a_citadelevator(from) {
    enterCar(from);
    const { n } = SAVE.data;
    if (n.plot_approach >= approach.upstairs || n.plot < at.kingWalks || !hasGoneOnKilling()) return;
    // Saved before the speech, so that coming in again cannot start it twice.
    n.plot_approach = approach.upstairs;
    await say(...halcyraText.a_halcyra.approachescape);
  },
};
