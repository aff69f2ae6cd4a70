import { company } from './company';
import { items } from './items';
import { s_save_foundry } from './save-points';
import { tome } from './tome';
import { trivia } from './trivia';

/** The words of the Foundry. They are read at each use, since a change of language rewrites them in place. */
export const foundryText = {
  a_foundry: { ...company, ...tome, trivia },
  ...items,
  s_save_foundry,
};
