// What Tavrin says to a player who has beaten him, blow by blow.
import { ask, tavrin, think } from '../lines';

/**
 * The keys here decide which talks the index next door exports: it goes through them and calls the
 * same key either here or on the gentle side. A new talk therefore needs a partner there, and has
 * to be a function. One added only on the gentle side would not be exported.
 */
export const beaten = {
  sad0: () => tavrin(['sade3', '...'], ['sade2', 'Are you finished?']),
  sad1: () => tavrin(['sade1', 'You are not $(name).'], ['exhaust', '$(name) would have stopped.']),
  sad2: () =>
    tavrin(
      ['exhaust', 'I have everybody in here. I can feel what they feel.'],
      ['ohReally', 'I looked for one who is not afraid of you.'],
      ['sade1', 'I did not find one.'],
    ),
  // sad4a thanks the player and sad4b does not, so they read as the two replies to this question.
  // sad4c fits after either.
  sad3: () =>
    ask(
      tavrin(
        ['exhaust', 'I have done worse, and more often. I should be the last to talk.'],
        ['nervous', 'I only want to let them out. They would have to get past you.'],
      ),
      'Step aside?',
    ),
  sad4a: () => tavrin(['grateful', 'Thank you.'], ['sade1', 'They are still afraid. I am only telling you.']),
  sad4b: () => tavrin(['exhaust', 'Then we will go over your head.']),
  sad4c: () =>
    tavrin(
      ['sade1', 'The field opens when seven guests are free. I worked it out.'],
      ['exhaust', 'I wanted it to be a good day.'],
      ['determined', 'Now I only want them to get away.'],
    ),
  sad5: () =>
    ask(
      tavrin(
        ['exhaust', 'They are out. Nobody turned around.'],
        ['sade1', 'What I feel was borrowed from them. It is going, too.'],
      ),
      'Go over to him?',
    ),
  sad6: () => tavrin(['nervous', 'Please stay there.']),
  sad7: () =>
    tavrin(['sade1', 'You only wanted to be kind. I saw it.'], ['exhaust', 'My feet did not wait to find out.']),
  // The first line ends in the same {#x1} mark as the gentle sad9, so both sides give that cue at
  // the same point.
  sad9: () =>
    tavrin(
      ['exhaust', 'One more thing.{#x1}'],
      ['ohReally', 'If you ever find out how to stop, leave a note somewhere.'],
      ['sade1', 'I will come by and read it.'],
    ),
  /** Nobody stands around this one. */
  sad10: () => think('It is dark.', 'You wait for somebody to say something.', 'You wait for quite a while.'),
};
