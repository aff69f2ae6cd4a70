import { lab, labStory, labTrivia } from './lab';
import { opponents } from './opponents';
import { s_save_halcyra } from './save-points';
import { walkways, walkwaysNpc, walkwaysStory, walkwaysTrivia } from './walkways';

/** The words of Halcyra. They are read at each use, since a change of language rewrites them in place. */
export const halcyraText = {
  a_halcyra: {
    ...lab,
    ...walkways,
    npc: walkwaysNpc,
    story: { ...labStory, ...walkwaysStory },
    trivia: { ...labTrivia, ...walkwaysTrivia },
  },
  ...opponents,
  s_save_halcyra,
};
