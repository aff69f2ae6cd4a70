/*
 * Covers Tavrin's return from his walk and the meeting with Orvald's picture, up to the hint that
 * the captain is near. The first page of tavrin29 is a function, because osbrick_secret decides
 * whether Tavrin admits that he was wrong, and the pages after it are plain lists that hold for
 * both outcomes. The entries from tavrin30 to tavrin30c form one conversation and build on each
 * other: the greeting, the blow that finds only a picture, the long talk, and Orvald speaking on
 * to nobody. The index merges these keys into genotext, so they must differ from those of its
 * neighbours.
 */
import { cutOff, heardBefore } from '#content/common/text/heard';
import { SAVE } from '#game/save';
import { dark, orvald } from '../lines';

/** Tavrin comes back from his walk, and on the road stands a picture of Orvald. */
export const picture = {
  tavrin29: heardBefore(
    'ga_tavrin29',
    () =>
      SAVE.data.b.osbrick_secret
        ? [
            ['evilClosed', 'Ha! So I was right.'],
            ['huh', 'But where is the dust?'],
            ['huh', 'You talked to him. You let him go.'],
            ['plainClosed', 'Then I was wrong, $(name). There. That was aloud.'],
          ]
        : [
            ['evilClosed', 'So I was right.'],
            ['evil', 'He stood there and forgave you. Did he not?'],
            ['ohReally', 'Who forgives somebody who has not finished?'],
            ['ohReallyClosed', '...'],
            ['evil', 'Well. Now nobody asks why.'],
          ],
    [['ohReally', 'He asked for the same wager. He always does.']],
    [
      ['ohReally', 'Did he say that there was a plate for you?'],
      ['ohReallyClosed', 'He says that each time.'],
    ],
    [
      ['focus', 'That makes four times. I have begun to count.'],
      ['focusSide', 'I wish that I had not.'],
    ],
    [['furrow', '...']],
  ),
  // Orvald's greeting is the same each time, and only Tavrin's answer changes. At 0 he is shaken
  // and orders the blow, and from 1 upward he already knows that the feet leave no prints and
  // talks the picture down. This entry reads the counter without raising it, so asking for the
  // text twice in a row gives the same answer, and the switch depends on the count being raised
  // elsewhere. Both sides of the choice yield a list of strings, which is why one spread in front
  // of the brackets serves for either of them.
  tavrin30: () => [
    ...orvald(
      ['cutscene1', 'You have no scarf on.'],
      ['cutscene1', 'I left the door open when I heard.'],
      ['pensive', 'If you like, Tavrin, we can talk.'],
      ['whatHaveYouDone', 'Where is the keeper of this road?'],
    ),
    ...(SAVE.flag.n.ga_tavrin30x > 0
      ? [
          ...dark(['focusSide', 'Again.'], ['focus', 'Look at his feet. They leave no prints.']),
          ...cutOff(orvald(['side', 'Tavrin, I only want to...'])),
          ...dark(['evil', 'You are not here. You never are.']),
        ]
      : dark(
          ['focus', 'A hundred years.'],
          ['focus', 'And he begins with a scarf.'],
          ['focusClosed', 'Strike him, before he says anything kind.'],
          ['focusSide', 'Now. Before he...{%15}'],
        )),
  ],
  // Orvald's picture can't be struck.
  tavrin30a: dark(['focusSide', 'A picture.'], ['focus', 'He wants his son back, and he sends a picture.']),
  tavrin30b: [
    ...orvald(['pensive', 'I could not come. You might call, and I want to be home.']),
    ...dark(['plain', 'Nobody is going to call.']),
    ...cutOff(orvald(['hopeful', 'And your mother? Is she with...'])),
    ...dark(['ohReallyClosed', 'The caretaker is dead.']),
    ...orvald(['whatHaveYouDone', '...'], ['bouttacry', 'Did somebody turn off her stove?']),
    ...dark(['huh', 'What?']),
    ...orvald(['bouttacry', 'She always has something on the stove.']),
    ...dark(['furrow', 'We did not look.']),
    ...orvald(['pensive', 'I see.'], ['pensive', 'I looked for you, too. I opened that lid myself.']),
    ...dark(['focusSide', 'You opened it too late.']),
    ...orvald(['cry2', 'Yes.']),
    ...dark(['furrow', 'You were supposed to say no.']),
    ...orvald(['side', 'And that child beside you? Somebody is waiting up for them.']),
    ...dark(['evil', 'Nobody ever waited for that one but me.']),
    ...orvald(['pensiveSmile', 'Then bring them along. There are four chairs.']),
    ...dark(['evilClosed', 'One is free now.']),
    ...orvald(['bouttacry', 'Yes. I shall dust it all the same.']),
    ...dark(['furrow', 'Stop being like that!']),
    ...orvald(['pensive', 'If you come home, nobody has to say anything.']),
    ...dark(['plainClosed', 'That is enough. We are leaving, $(name).']),
  ],
  // Nobody listens anymore.
  tavrin30c: [
    `${orvald(['bouttacry', 'Stay a moment. You need not talk. You could just stand there...'])[0].replace('}', '}{*}')}{^999}`,
  ],
  tavrin30d: heardBefore(
    'ga_tavrin30d',
    [
      ['plain', 'Do you smell that, $(name)? Hot iron.'],
      ['plainClosed', 'This is where the captain hunts. She will sing.'],
    ],
    [['plainClosed', 'The captain. Mind your ears.']],
  ),
};
