import { barricades } from './barricades';
import { corridors } from './corridors';
import { finds } from './finds';
import { jets } from './jets';
import { notes } from './notes';
import { residents, witnesses } from './residents';

/** What is said and done on the walkways in the sky. */
export const walkways = {
  ...corridors.calls,
  ...finds.gear,
  ...witnesses,
  genotext: notes,
  overworld: { ...barricades.overworld, ...corridors.overworld, ...finds.overworld, ...jets },
  puzzle: corridors.puzzle,
};

/** What happens there with the story. */
export const walkwaysStory = { ...barricades.story, ...corridors.story };

/** What those say who stand about there, by the names that the rooms give them. */
export const walkwaysNpc = residents;
