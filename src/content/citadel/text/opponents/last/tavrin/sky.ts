// Tavrin has become as large as the sky. Then the heart breaks, and is mended by Tamsel, who mends things.
import { SAVE } from '#game/save';
import { declares, roars } from './voice';

/**
 * Brackets each line and repeats the speaker code on it, so a page of the player's thoughts can
 * stand alone or follow another speaker: `Dark.` becomes `<32>{#p/human}* (Dark.)`. `tells` writes
 * its code on the first page only, so its pages have to stay together and in order.
 */
const thoughts = (...lines: string[]): string[] => lines.map(line => `<32>{#p/human}* (${line})`);
/** The voice that walks along says what there is to hear. */
const tells = (...lines: string[]): string[] => lines.map((line, index) => `<32>${index ? '' : '{#p/basic}'}* ${line}`);

/**
 * Spread into `tavrin` in index.ts after `deeds` and `game` and before `found` and `force`, so a
 * key repeated in one of the later two would replace the one here. `declares` takes its faces from
 * the boy's table and `roars` from the comet's. They share names under different numbers:
 * `tearful` is 4 for the boy and 7 for the comet, so swapping the helper changes the face.
 */
export const sky = {
  /** Written over the darkness when the heart has broken for the first time. */
  refuse: "{*}{#p/event}{#i/3}You don't stop looking.",

  turnTalk14: declares(
    ['tense', 'You are still here.'],
    ['tense', 'I have thrown everything at you that we ever played.'],
    ['tearful', 'I have no more games.'],
    ['angry', 'So far I have only used one heart.'],
    ['shaken', 'I was saving the others.'],
  ),

  hyperTalk1a: roars(['calm', 'There. Now I am everywhere you could look.'], ['fierce', 'Look up, $(name).']),
  hyperTalk1b: roars(['angry', 'That was all of it at once.'], ['laughing', 'And you stand there with your spanner.']),
  hyperTalk2a: roars(['laughing', 'Again! You always said: again!']),
  hyperTalk2b: roars(['fierce', 'Nothing stands up to that. Not even planets.'], ['wild', 'What are you made of?']),
  // After the heart has broken, and where it never has.
  hyperTalk3a: roars(
    ['wild', 'You broke. I saw it. There were two halves.'],
    ['angry', 'And you put them together again.'],
    ['sad', 'How do you do that?'],
  ),
  hyperTalk3b: roars(['wild', 'Why does nothing ever find you?']),
  hyperTalk3c: roars(['angry', 'Lie down! You are allowed to lie down!']),
  hyperTalk4: roars(
    ['sad', 'Everybody stops, $(name).'],
    ['sad', 'They get tired. Or there is supper.'],
    ['tearful', 'And somebody lies there, and listens to them stop.'],
    ['angry', 'So stop NOW. Then at least I know.'],
  ),
  hyperTalk5: roars(
    ['shut', 'No.'],
    ['sad', 'You are still looking at me.'],
    ['tearful', 'Then I shall turn out the light.'],
    ['shut', 'Good night, $(name).'],
  ),

  // A function, because `oops` has to be read when the heart breaks and not when the module loads.
  // Five pages are shared. Then come three more thoughts if `oops` is set, eight in all, or eleven
  // pages from the other voice, sixteen in all. `$(name)` is no template expression here and
  // passes through as written.
  intermission: (): string[] => [
    ...thoughts(
      'Dark. The floor is gone.',
      'You feel for the spanner. It is gone, too.',
      'Here is your heart. It has come apart.',
      'Two halves. Their edges match.',
      'You have mended worse.',
    ),
    ...(SAVE.data.b.oops
      ? thoughts('You hold them together and count.', 'Nobody has told you to stop.', 'A hundred. It holds.')
      : tells(
          'It will fit. Hold it a little longer.',
          'He keeps saying $(name). He has been saying it for a hundred years.',
          'Nobody has answered him yet. That will have to wait a moment.',
          'Listen. There is something behind the noise.',
          'Somebody is reciting a regulation. It is number seven hundred and something.',
          'Somebody is stirring tea. Somebody is sixty percent sure.',
          "They aren't gone. He has only put them where he was put.",
          'It is dark in there, and nobody calls.',
          'You know what they like to be asked. You asked all day.',
          "You can't SAVE here. There's no lantern.",
          'So SAVE them.',
        )),
  ],
};
