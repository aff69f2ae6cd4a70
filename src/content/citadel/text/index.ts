import { barrier } from './barrier';
import { choice } from './choice';
import { companion } from './companion';
import { home } from './home';
import { judgement } from './judgement';
import { lab } from './lab';
import { opponents } from './opponents';
import { streets } from './streets';
import { walk } from './walk';

/** The words of the Citadel. They are read at each use, since a change of language rewrites them in place. */
export const citadelText = {
  a_citadel: {
    genotext: { ...companion.genotext },
    truetext: { ...walk.truetext },
    story: { ...walk.story, ...judgement.story, ...lab.story, ...choice.story, ...barrier.story },
    overworld: { ...streets.overworld, ...home.overworld, ...barrier.overworld },
    trivia: { ...streets.trivia, ...home.trivia, ...lab.trivia },
  },
  ...opponents,
};
