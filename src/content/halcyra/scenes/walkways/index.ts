// The walkways in the sky: barricades, jet pads, corridors without end, and who stands about there.
import type { Scenes } from '#content/common/stage';
import type { ByRoom } from '#framework';
import { barricades } from './barricades';
import { corridors } from './corridors';
import { walkFirst } from './corridors/first';
import { walkSecond } from './corridors/second';
import { finds } from './finds';
import { launchpad } from './jets';
import { remarks } from './remarks';
import { residents, showHen } from './residents';

/** What can be used and talked to there. */
export const walkways = { ...barricades, ...corridors, ...finds, ...residents, launchpad } satisfies Scenes;

/** What they look after. */
export const walkwaysUpkeep: ByRoom<() => unknown> = {
  a_gribb: showHen,
  a_path3: remarks.a_path3,
  a_rg1: remarks.a_rg1,
  a_puzzle1: walkFirst,
  a_puzzle2: walkSecond,
};
