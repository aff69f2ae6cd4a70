// Tavrin plays. All that two children ever played is in the air at once, and one of them has been gone for a hundred
// years.
import { SAVE } from '#game/save';
import { says } from './voice';

/** Scratched behind the ear in the middle of a speech, Tavrin doesn't finish it. */
const talk =
  (plain: string[], petted: string[]) =>
  (isPetted: boolean): string[] =>
    isPetted ? petted : plain;

/** The same, where it matters how the player has treated the others. */
const talkOfOthers =
  (kind: ReturnType<typeof talk>, cruel: ReturnType<typeof talk>) =>
  (isPetted: boolean): string[] =>
    (SAVE.data.n.bully >= 30 ? cruel : kind)(isPetted);

/** What the player sees. If they have hurt anybody in this run, only what Tavrin is about to do. */
const tells = (sight: string, attack: string) => (): string[] =>
  SAVE.data.b.oops ? [`<32>{#p/story}* ${attack}`] : [`<32>{#p/basic}* ${sight}`];

export const game = {
  turnTalk1: talk(
    says(
      ['sly', 'Do you hear it, $(name)? It beats.'],
      ['laughing', "I have a heart again. I have everybody's."],
      ['crying', 'It is so loud in here. Why is my face wet?'],
    ),
    says(['sly', 'Do you hear it, $(name)? It b-b...'], ['crying', 'N-nobody has d-done that in a hundred years.']),
  ),
  status1: tells("It smells like rain. There's no rain up here. There never was.", 'Tavrin sends for INDOOR WEATHER.'),

  turnTalk2: talk(
    says(['sly', 'We never had any weather.'], ['angry', 'You told me about it. I have made all of it.']),
    says(['sly', 'We never had any w-weather. A bit to the left.'], ['angry', 'I mean: TREMBLE!']),
  ),
  status2: tells(
    'The half that blinks is the half that closes. He always warned people.',
    "Tavrin draws THE KNIGHT'S TURN.",
  ),

  turnTalk3: talk(
    says(
      ['sly', 'You were always the knight.'],
      ['laughing', 'I was the horse. I was a very good horse.'],
      ['angry', 'Today I am the knight.'],
    ),
    says(['laughing', 'I was a v-very good horse.'], ['angry', 'Stop that! You do not SCRATCH a knight!']),
  ),
  status3: tells('You hear him drag up an armchair. Today it is a ship again.', 'Tavrin launches THE FLYING ARMCHAIR.'),

  turnTalk4: talk(
    says(['angry', 'You steered. I made the noises.'], ['sly', 'It turns out that I can do both.']),
    says(['angry', 'You steered. I m-made the...'], ['sly', 'The noises. That was one.']),
  ),
  status4: tells('A red square on the floor, then lightning. He plays fair.', 'Tavrin sends for INDOOR WEATHER.'),

  turnTalk5: talk(
    says(
      ['sly', 'In books, somebody calls the children when it rains.'],
      ['tense', 'She did call. All of them came out.'],
      ['sly', 'I stayed. It is a very good place.'],
    ),
    says(['sly', 'In b-books, somebody calls when it...'], ['sly', 'A little lower. Thank you.']),
  ),
  status5: tells('You can hear the engine. He does it with his lips.', 'Tavrin launches THE FLYING ARMCHAIR.'),

  turnTalk6: talk(
    says(
      ['sly', 'I used to lie very still and wait for you to count.'],
      ['laughing', 'You always left out the seventies.'],
      ['tense', 'I still hear it when it is quiet. It is never quiet.'],
    ),
    says(['laughing', 'You always left out the s-seventies.'], ['tense', 'You are doing it AGAIN.']),
  ),
  status6: tells('He has twelve rockets. One for each year, and one for luck.', 'Tavrin lights HALF A BIRTHDAY.'),

  turnTalk7: talk(
    says(
      ['sly', 'One birthday for two. We cut it down the middle.'],
      ['tense', 'This is my half.'],
      ['tearful', 'I never touched yours.'],
    ),
    says(['sly', 'One b-birthday for two.'], ['tearful', 'You have candle wax on your hand. I can smell it.']),
  ),
  status7: tells('He always held his sword like a broom. It still works.', "Tavrin draws THE KNIGHT'S TURN."),

  turnTalk8: talk(
    says(
      ['tearful', 'Then I found the best hiding place.'],
      ['tense', 'I heard boots. I thought: in a moment.'],
      ['angry', 'They told me later that you had stopped looking.'],
    ),
    says(['tense', 'I heard boots. I th-thought...'], ['angry', 'You cannot scratch THAT away!']),
  ),
  status8: tells(
    "Somebody told him that nobody was looking anymore. It wasn't true.",
    'Tavrin launches THE GRAND ARMCHAIR.',
  ),

  turnTalk9: talkOfOthers(
    talk(
      says(
        ['angry', 'I have all of them in here.'],
        ['tense', 'They are not even afraid. They are worried about YOU.'],
        ['tense', 'It is very hard to concentrate.'],
      ),
      says(['angry', 'I have all of th-them in here.'], ['tense', 'One of them says: behind the other ear, too.']),
    ),
    talk(
      says(
        ['angry', 'I have all of them in here.'],
        ['tense', 'They are not afraid of me.'],
        ['tense', 'They go quiet when YOU come closer.'],
      ),
      says(['angry', 'They go quiet when you come closer.'], ['tense', 'Th-then why is that hand so careful?']),
    ),
  ),
  status9: tells('He looks at you. Then everybody else in there does.', 'Tavrin draws BOTH KNIGHTS.'),

  turnTalk10: talkOfOthers(
    talk(
      says(['tense', 'They want me to let you pass.'], ['laughing', 'I have been outvoted in my own chest!']),
      says(['tense', 'They want me to l-let you p...'], ['laughing', 'That tickles! That is not an argument!']),
    ),
    talk(
      says(
        ['tense', 'They show me things. A door. Your boots in front of it.'],
        ['laughing', 'I thought I was the monster here!'],
      ),
      says(['tense', 'They sh-show me things.'], ['laughing', 'You are kind to ME? To me, of all people?']),
    ),
  ),
  status10: tells("That's all the weather there is in the books.", 'Tavrin sends for ALL THE WEATHER.'),

  turnTalk11: talk(
    says(
      ['sly', 'I shall tell you how it ends. It does not.'],
      ['sly', 'I turn the days back. You fall out of the sky.'],
      ['laughing', 'We begin again! Nobody ever has to go home!'],
    ),
    says(['sly', 'I turn the d-days back.'], ['laughing', 'And then you do exactly this again, please.']),
  ),
  status11: tells('He has been saving these. The paper is a hundred years old.', 'Tavrin lights A WHOLE BIRTHDAY.'),

  turnTalk12: talk(
    says(
      ['laughing', 'Nobody is called in. Nobody is tired. Nobody is sick.'],
      ['angry', 'And nobody stops looking. Say yes!'],
    ),
    says(['laughing', 'Nobody is t-tired. Nobody is...'], ['angry', 'Do not be nice to me! Say YES!']),
  ),
  status12: tells("He is counting. He doesn't leave out the seventies.", 'Tavrin calls EVERY NUMBER.'),

  turnTalk13: talk(
    says(['tense', 'Then it gets harder.'], ['shaken', 'Shut your eyes and count. I shall be every number.']),
    says(['tense', 'N-no. No more of that.'], ['shaken', 'Shut your eyes and count. I shall be every number.']),
  ),
};
