import { type Arrivals, pictureWith } from '#content/common/stage';
import { SAVE } from '#game/save';
import { halls, hideGate, listenToNight } from '../scenes/archive';

/** Six memories, in broken copies of the places that they come from. */
export const archive: Arrivals = {
  ...Object.fromEntries(halls.map(hall => [hall, hideGate])),
  c_archive_exit() {
    const terminal = pictureWith('statusterminal');
    if (terminal) terminal.index = SAVE.data.n.state_citadel_archive < 6 ? 0 : 1;
  },
  c_archive_surface: listenToNight,
};
