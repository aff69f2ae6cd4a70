// What the rooms set up when the player comes in.
import { type Arrivals, together } from '#content/common/stage';
import { archive } from './archive';
import { barrier } from './barrier';
import { choice } from './choice';
import { companion } from './companion';
import { home } from './home';
import { judgement } from './judgement';
import { lab } from './lab';
import { streets } from './streets';
import { walk } from './walk';

/** By room. Where several have something to set up in the same one, they begin in this order. */
export const arrivals: Arrivals = together(streets, home, companion, walk, judgement, lab, barrier, choice, archive);
