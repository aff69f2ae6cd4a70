import { beams } from './beams';
import { company } from './company';
import { darkPursuit, shadows } from './dark-road';
import { dummy } from './dummy';
import { bimmFinal3, finale } from './finale';
import { finds } from './finds';
import { ghost } from './ghost';
import { items } from './items';
import { neighbors } from './neighbors';
import { opponents } from './opponents';
import { pursuit } from './pursuit';
import { s_save_foundry } from './save-points';
import { snails } from './snails';
import { stereo } from './stereo';
import { tome } from './tome';
import { trivia } from './trivia';
import { truetext } from './truetext';
import { visit } from './visit';
import { web } from './web';

/** The words of the Foundry. They are read at each use, since a change of language rewrites them in place. */
export const foundryText = {
  a_foundry: {
    ...beams,
    ...company,
    ...darkPursuit,
    ...dummy,
    ...finale,
    ...finds,
    ...ghost,
    ...neighbors,
    ...pursuit,
    ...snails,
    ...stereo,
    ...tome,
    ...visit,
    ...web,
    genotext: { ...shadows, bimmFinal3 },
    trivia,
    truetext,
  },
  ...items,
  ...opponents,
  s_save_foundry,
};
