import { liveText } from '#game/translator';
import { afterReset } from './after-reset';
import { archive } from './archive';
import { barrier } from './barrier';
import { calls } from './calls';
import { choice } from './choice';
import { companion } from './companion';
import { credits } from './credits';
import { departure } from './departure';
import { farewell } from './farewell';
import { home } from './home';
import { homeward } from './homeward';
import { items } from './items';
import { judgement } from './judgement';
import { keys } from './keys';
import { lab } from './lab';
import { opponents } from './opponents';
import { rewind } from './rewind';
import { s_save_citadel } from './save-points';
import { streets } from './streets';
import { walk } from './walk';

/** The words of the Citadel. They are read at each use, since a change of language rewrites them in place. */
export const citadelText = liveText({
  a_citadel: {
    noequip: home.noequip,
    youvedoneitnow: streets.youvedoneitnow,
    flower: rewind.flower,
    hypertext: rewind.hypertext,
    genotext: { ...companion.genotext },
    truetext: { ...streets.truetext, ...walk.truetext },
    story: {
      ...streets.story,
      ...walk.story,
      ...judgement.story,
      ...lab.story,
      ...choice.story,
      ...barrier.story,
      ...farewell.story,
      ...departure.story,
      ...afterReset.story,
      ...archive.story,
      ...credits.story,
      ...calls.story,
    },
    npc: { ...streets.npc, ...home.npc },
    overworld: {
      ...streets.overworld,
      ...home.overworld,
      ...barrier.overworld,
      ...homeward.overworld,
      ...archive.overworld,
    },
    trivia: { ...streets.trivia, ...home.trivia, ...lab.trivia, ...archive.trivia },
  },
  ...items,
  ...keys,
  ...opponents,
  s_save_citadel,
});
