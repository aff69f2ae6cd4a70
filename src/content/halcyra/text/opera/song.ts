// The song. Its pieces come on the beat, one every half second; a line has five of them at most, the second one seven.
// Each line stands on a board above the stage, which holds 36 letters.
// Whoever has left nobody to listen hears other words to the first half. The room in it is real.
import { choicer, iFancyYourVilliany, world } from '#framework';
import { wasTree } from '../../story';
import { tessop } from '../lines';

const sung = (usual: string, alone: string) => () => (world.genocide ? alone : usual);

const host = (...lines: string[]): string[] => lines.map((line, index) => `<32>${index ? '' : '{#p/vexalon}'}${line}`);

/** What comes from behind the curtain waits for nobody. */
const aside = (...said: Parameters<typeof tessop>) => tessop(...said).map(line => `${line}{^40}{%}`);

export const song = {
  opera15() {
    if (world.badder_lizard) return host('* Tonight: a tragedy. Admission was free. The seats are, too.');
    const leading = iFancyYourVilliany() ? 'The villain' : 'The hero';
    return [
      ...host('* Tonight: a TRAGEDY! I have the best part! Two are left for YOU!'),
      choicer.create('* (Which part do you take?)', leading, 'The tree'),
    ];
  },
  opera16: () =>
    host(
      wasTree()
        ? '{#x1}* A TREE! At last! Somebody who lets me finish!'
        : '{#x1}* You CAME! They told me you had fled!',
      '{#x2}* I have one song left! It has eight verses!',
    ),
  opera16b: host('{#x1}* Nobody bought a ticket.', '{#x2}* Then I will sing it to you.'),

  opera17: sung('Oh hu|man,| oh guest', 'Oh guest,| oh guest'),
  opera18: sung('You passed| ev|ery| test', 'You laid| them all| to rest'),
  opera19: sung('The crowd| is nine', 'The crowd| is none'),
  opera20: sung('And eight| of them| are mine', 'I count|ed ev|ery one'),
  opera21: sung('They want| you caught', 'I had| a joke'),
  opera22: sung('The king| has no| other| thought', 'It went| away| in smoke'),
  opera23: sung('So flee| with me', 'Then stay| or go'),
  opera24: sung("Or flee| from me.| It's on| TV", 'There is| no one| to watch| the show'),
  opera25: () => 'I had| a room',
  opera26: () => 'As qui|et as| a fold|ed broom',
  opera27: () => 'A wall| to share',
  opera28: () => 'And no one| asked| if I| was there',
  opera29: () => 'So look| at me',
  opera30: () => 'Look once,| look long,| and let| me be',
  opera31: () => 'The light| goes down',
  opera32() {
    if (world.genocide) return 'Good night,| good guest.| Good town';
    return wasTree() ? 'Good night,| good tree.| Good town' : 'Good night,| good hu|man.| Good town';
  },

  // What comes from behind the curtain meanwhile.
  opera20a: () => aside(['dontGetAllDreamyEyedOnMeNow', '(The n-ninth one is me!)']),
  opera25a: () => aside(['inquisitive', '(He has never sung THAT verse before.)']),
  opera28a: () => aside(['sideSad', "(That isn't in the script. I wrote the script.)"]),
  opera31a: aside(['whyOhWhy', "(I'm not crying. It's the lights. Th-they're off.)"]),
};
