// The song. Its pieces come on the beat, one every half second; a line has five of them at most, the second one seven.
// Each line stands on a board above the stage, which holds 36 letters.
// Whoever has left nobody to listen hears other words to the first half. The room in it is real.
import { iFancyYourVilliany, world } from '#framework';
import { tessop } from '../lines';

const sung = (usual: string, alone: string) => () => (world.genocide ? alone : usual);

export const song = {
  opera15: () =>
    iFancyYourVilliany()
      ? ['<32>{#p/vexalon}* Tonight: a tragedy! In the main part: a villain whom nobody could boo!']
      : ['<32>{#p/vexalon}* Tonight: a tragedy in one act! With one victim! Admission was free!'],
  opera16: [
    '<32>{#p/vexalon}{#x1}* You CAME! They told me you had fled!',
    '<32>{#x2}* And the king is on his way! I have one song left! It has eight verses!',
  ],
  opera16b: ['<32>{#p/vexalon}{#x1}* Nobody bought a ticket.', '<32>{#x2}* Then I will sing it to you.'],

  opera17: sung('Oh hu|man,| oh guest', 'Oh guest,| oh guest'),
  opera18: sung('You passed| ev|ery| test', 'You laid| them all| to rest'),
  opera19: sung('The crowd| is nine', 'The crowd| is none'),
  opera20: sung('And eight| of them| are mine', 'I count|ed\nev|ery one'),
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
  opera32: sung('Good night,| good hu|man.| Good town', 'Good night,| good guest.| Good town'),

  // What comes from behind the curtain meanwhile.
  opera20a: () => tessop(['dontGetAllDreamyEyedOnMeNow', '(The n-ninth one is me!)']),
  opera25a: () => tessop(['inquisitive', '(He has never sung THAT verse before.)']),
  opera28a: () => tessop(['sideSad', "(That isn't in the script. I wrote the script.)"]),
  opera31a: tessop(['whyOhWhy', "(I'm not crying. It's the lights. Th-they're off.)"]),
};
