import { liveText } from '#game/translator';
import { arcade } from './arcade';
import { brothers } from './brothers';
import { dangerTrivia } from './brothers/bridge';
import { calls } from './calls';
import { guards } from './guards';
import { belongings, house } from './house';
import { items } from './items';
import { keys } from './keys';
import { landmarks } from './landmarks';
import { opponents } from './opponents';
import { puzzles } from './puzzles';
import { roadside } from './roadside';
import { s_save_brumewick } from './save-points';
import { shops } from './shops';
import { streetText, streetTrivia, townsfolk } from './streets';
import { rooms, seated, town } from './town';
import { trivia } from './trivia';
import { truetext } from './truetext';

/** The words of Brumewick. They are read at each use, since a change of language rewrites them in place. */
export const brumewickText = liveText({
  a_brumewick: {
    ...arcade,
    ...brothers,
    ...guards,
    ...house,
    ...puzzles,
    ...roadside,
    ...streetText,
    ...town,
    npcinter: { ...roadside.npcinter, ...seated, ...townsfolk },
    trivia: { ...belongings, ...dangerTrivia, ...landmarks, ...rooms, ...streetTrivia, ...trivia },
    truetext,
  },
  ...calls,
  ...items,
  ...keys,
  ...opponents,
  ...shops,
  s_save_brumewick,
});
