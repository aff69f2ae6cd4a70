// The song. Its pieces come on the beat, one every half second; a line has five of them at most, the second one seven.
// There is room for two rows of eighteen letters above the singer. A player who has left nobody to listen hears other
// words to the first half. The room in it is real.
import { hasTessopTurnedAway, isKillingRoute } from '#content/common/story/run';
import { iFancyYourVilliany } from '#framework';
import { isOperaOff } from '../../story';
import { tessop } from '../lines';

const sung = (usual: string, alone: string) => () => (isKillingRoute() ? alone : usual);

/** What is sung of the audience, and what when nobody has come. */
const counted = (usual: string, empty: string) => () => (isOperaOff() ? empty : usual);

const host = (...lines: string[]): string[] => lines.map((line, index) => `<32>${index ? '' : '{#p/vexalon}'}${line}`);

/** What comes from behind the curtain waits for nobody. */
const aside = (...said: Parameters<typeof tessop>) => tessop(...said).map(line => `${line}{^40}{%}`);

export const song = {
  opera15() {
    if (hasTessopTurnedAway()) return host('* Tonight: a tragedy. Admission was free. The seats are, too.');
    return iFancyYourVilliany()
      ? host('* Tonight: a TRAGEDY! Starring: a villain too GOOD to boo!')
      : host('* Tonight: a TRAGEDY! In one act! With one VICTIM!');
  },
  opera16: host('{#x1}* You CAME! They told me you had fled!', '{#x2}* I have one song left! It has eight verses!'),
  opera16b: host('{#x1}* No one bought a ticket.', '{#x2}* Then I will sing it to you.'),

  opera17: sung('Oh hu|man,| oh guest', 'Oh guest,| oh guest'),
  opera18: sung('You passed|\nev|ery| test', 'You laid| them all|\nto rest'),
  opera19: counted('The crowd| is nine', 'The crowd| is none'),
  opera20: counted('And eight| of them|\nare mine', 'I count|ed\nev|ery one'),
  opera21: sung('They want|\nyou caught', 'I had| a joke'),
  opera22: sung('The king| has no|\nother| thought', 'It went| away|\nin smoke'),
  opera23: sung('So flee| with me', 'Then stay| or go'),
  opera24: sung("Or flee| from me.|\nIt's on| TV", 'There is| no one|\nto watch| the show'),
  opera25: () => 'I had| a room',
  opera26: () => 'As qui|et as a|\nlean|ing broom',
  opera27: () => 'A wall| to share',
  opera28: () => 'And no one| asked|\nif I| was there',
  opera29: () => 'So look| at me',
  opera30: () => 'Look long| enough,|\nthen let| me be',
  opera31: () => 'The light|\ngoes down',
  opera32: sung('Good night,| human.|\nGood night,| town', 'Good night,| guest.|\nGood night,| town'),

  // What comes from behind the curtain meanwhile.
  opera20a: () =>
    aside(
      isOperaOff()
        ? ['dontGetAllDreamyEyedOnMeNow', "(You didn't count m-me!)"]
        : ['dontGetAllDreamyEyedOnMeNow', '(The n-ninth one is me!)'],
    ),
  opera25a: () => aside(['inquisitive', "(He's never sung THAT verse before.)"]),
  opera28a: () => aside(['sideSad', "(That's not in the script. I wrote the script.)"]),
  opera31a: aside(['whyOhWhy', "(I'm not crying. It's the petals. Th-they're paper.)"]),
};
