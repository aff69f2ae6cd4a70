// What the menu tells about Nereth, the captain.
import { helmetneth } from '#content/common/story/helmet';
import { isGrieving } from '../../../story';
import { told } from './lines';

const one = (line: string) => () => told(line);

export const statuses = {
  status1: () => {
    if (helmetneth()) return told('The helmet nods at your shield. The arrow keys turn it.');
    if (isGrieving()) return told("Nereth plants her feet. There's room for one more beside her.");
    return told('Nereth clears her throat and raises a spear like a baton.');
  },
  // Nereth doesn't speak in it.
  helmetStatus1: told('The helmet looks at you. It has heard the number.'),
  helmetStatus2: told('You can hear somebody breathing in there.'),
  helmetStatus3: told('Yellow spears fly past and come back from behind.'),
  helmetStatus4: told('A name is scratched into each spear.'),
  helmetStatus5: told('The cage holds. This song has no part where you leave.'),
  randStatus1: one('Nereth counts you in.'),
  randStatus2: one('It smells like warm metal. She has oiled every rivet.'),
  randStatus3: one('Nereth corrects your elbow from over there.'),
  randStatus4: one('Her lips move. It seems to rhyme.'),
  randStatus5: one('Nereth wipes her forehead and calls it a flourish.'),
  randStatus6: one('A green heart stays in its cage. A red one could flee.'),
  randStatus7: one('The crystals behind her swing in four-four time.'),
  randStatus8: one('Nereth never throws before the shield is up.'),
  randStatus9: one('The armor must weigh as much as she does. The air is hot.'),
  randStatus10: one('Far below, somebody is clapping in time.'),
  lowStatus1: told('Nereth holds on to her spear. It holds her, too.'),
  lowStatus2: told('Nereth breathes between the lines.'),
  lowStatus3: told('Her knees want to sit down. She overrules them.'),
  lowStatus4: told('One more blow might be one too many.'),
  lowStatus5: told('Nereth smiles, and then remembers not to.'),
  osbrStatus1: told('Nereth looks past you, at nobody.'),
  osbrStatus2: told('Her throws come a beat late. Nobody is counting her in.'),
  osbrStatus3: told('Nereth leaves pauses for somebody else to speak.'),
  osbrStatus4: told('Nereth hums the second voice of a song. Nobody has the first.'),
  osbrStatus5: told('A red heart could flee. She would understand that least of all.'),
  deterStatus1: told("The spears are getting slower. She isn't."),
  deterStatus2: told('Her edges flicker. She glares at them until they stop.'),
  deterStatus3: told('Nereth mends a line that nobody heard.'),
  deterStatus4: told("There's dust on the tips of her boots."),
  deterStatus5: told("She can't be hurt anymore. She can't be helped anymore."),
  neutralFinalStatus: told('By rights she should be dust. She stands.'),
  earlyChallengeStatus: told('Nereth turns nine pages at once.'),
};
