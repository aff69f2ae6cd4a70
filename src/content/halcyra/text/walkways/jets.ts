/*
 * Picks what a jet pad says when it refuses: the off-air line goes first, and the hint at the lab
 * drops out once `ubershortcut` is set.
 */
import { isVexalonOffAir } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { notice, tell } from '../lines';

export const jets = {
  /** Only Tessop's phone starts the jets. */
  platformDeny: () => {
    if (isVexalonOffAir()) return tell('The jet pad is dark. The show is off the air, and so are the jets.');
    const pad = 'A jet pad. It starts for phones that can fly. Yours can only ring.';
    return SAVE.data.b.ubershortcut ? notice(pad) : notice(pad, 'There may be a better one in the lab.');
  },
};
