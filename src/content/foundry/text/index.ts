import { liveText } from '#game/translator';
import { beams } from './beams';
import { company } from './company';
import { darkPursuit, shadows } from './dark-road';
import { dummy } from './dummy';
import { evening } from './evening';
import { bimmFinal3, finale } from './finale';
import { finds } from './finds';
import { ghost } from './ghost';
import { items } from './items';
import { neighbors } from './neighbors';
import { opponents } from './opponents';
import { pursuit } from './pursuit';
import { quiz } from './quiz';
import { s_save_foundry } from './save-points';
import { shops } from './shops';
import { snails } from './snails';
import { stereo } from './stereo';
import { tome } from './tome';
import { trivia } from './trivia';
import { truetext } from './truetext';
import { tunnel } from './tunnel';
import { village } from './village';
import { visit } from './visit';
import { web } from './web';

/** The words of the Foundry. They are read at each use, since a change of language rewrites them in place. */
export const foundryText = liveText({
  a_foundry: {
    ...beams,
    ...company,
    ...darkPursuit,
    ...dummy,
    ...evening,
    ...finale,
    ...finds,
    ...ghost,
    ...neighbors,
    ...pursuit,
    ...snails,
    ...quiz,
    ...stereo,
    ...tome,
    ...visit,
    ...tunnel,
    ...village,
    ...web,
    genotext: { ...shadows, bimmFinal3 },
    trivia,
    truetext,
  },
  ...items,
  ...opponents,
  ...shops,
  s_save_foundry,
});
