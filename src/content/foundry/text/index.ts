import { company } from './company';
import { darkPursuit, shadows } from './dark-road';
import { items } from './items';
import { nereth } from './opponents/nereth';
import { pursuit } from './pursuit';
import { s_save_foundry } from './save-points';
import { tome } from './tome';
import { trivia } from './trivia';

/** The words of the Foundry. They are read at each use, since a change of language rewrites them in place. */
export const foundryText = {
  a_foundry: { ...company, ...pursuit, ...darkPursuit, ...tome, genotext: shadows, trivia },
  b_opponent_nereth: nereth,
  ...items,
  s_save_foundry,
};
