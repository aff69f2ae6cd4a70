// Nereth has nobody left to give orders to. She doesn't leave a message: she is on her way.
import { type Caller, nereth, osbrick, ring, tessop } from './lines';

/**
 * The end of the call when Osbrick is dead. He is still in it, but only through the report he
 * filed, so nobody may speak to him here. It opens with the same words as withOsbrick, where the
 * line is written out by hand because it breaks off in the middle of "way" as he bursts in. Here
 * Tessop gets to finish it, and Nereth has an answer. Both endings close on Nereth's line about
 * the one window, since the last words of the call follow directly on it. A change to that line
 * belongs in both.
 */
const withoutOsbrick: string[] = [
  ...tessop(['uhButHeresTheDeal', 'That ship only has fuel for one way. You kn-know that.']),
  ...nereth(
    ['laughcrazy', 'I only packed for one way.'],
    ['cutscene1', 'Osbrick filed a report on you, human. One word. It says: polite.'],
    ['grr', "I've got it with me. You're going to read it to me."],
  ),
  ...tessop(['uhButHeresTheDeal', "There's something I never t-told you."]),
  ...nereth(
    ['cutscene1', "I know. It's in verse six."],
    ['imOntoYouPunk', 'You have one window, human. Go look out of it.'],
  ),
];

/** Osbrick is on the radio, and has packed her a lunch. */
const withOsbrick: string[] = [
  '<25>{|}{#p/tessop}{#f/2}* That ship only has fuel for one w{%}',
  ...osbrick(['isThatSo', 'CAPTAIN! YOUR LUNCH IS UNDER THE SEAT!']),
  ...nereth(['sweating', 'Osbrick. Get off the radio.']),
  ...osbrick(['nervousLaugh', 'IT IS FOR TWO. IN CASE THE HUMAN IS HUNGRY.']),
  ...nereth(['theHell', '...'], ['sweating', "It's still warm."]),
  ...osbrick(['cutscene1', 'YOU ARE GOING TO TALK TO THEM! I TOLD EVERYBODY.']),
  ...tessop(['neutralSweat', 'Osbrick, she has a s-spear.']),
  ...osbrick(['cutscene1', 'SHE ALWAYS TAKES IT WHEN SHE IS SHY.']),
  ...nereth(['theHell', 'I am NOT shy!']),
  ...osbrick(['nervousSweat', 'WHEN WILL YOU BE BACK?']),
  ...tessop(['welp', 'Tell him, Nereth.'], ['cutscene3', "There's only fuel for one way, Osbrick."]),
  ...osbrick(['nervousSweat', 'BUT WHO WILL READ MY REPORT ON THURSDAY?']),
  ...nereth(['cutscene1', 'Frame it. You know where I keep the nails.']),
  ...osbrick(['isThatSo', 'THERE IS NO WALL LEFT. YOU HUNG THEM ALL UP.']),
  ...nereth(['beingAwesomeForTenMinutesStraight', 'Yeah. I did.']),
  ...tessop(['uhButHeresTheDeal', "You could still turn around. There's enough for th-that."]),
  ...nereth(['grr', 'And then? I read out the list again?']),
  ...osbrick(['cutscene1', 'WE COULD SING! I KNOW ALL THE WORDS!'], ['nervousLaugh', 'I ALWAYS COME IN LATE.']),
  ...nereth(['cutscene1', '...']),
  ...tessop(['theFactIs', 'Nereth. P-please.']),
  ...nereth(
    ['imOntoYouPunk', 'Then sing. Both of you. I want to hear it from over there.'],
    ['imOntoYouPunk', 'You have one window, human. Go look out of it.'],
  ),
];

/**
 * Everything is in b, even the ring, and a stays empty. There is no click either: the call stops
 * at Nereth's "From the top", written out by hand with its own codes. The fact is renamed to
 * hasOsbrick because osbrick is already the function that makes his lines. It is the only fact
 * read here. That the guard is dead, the king away and Nereth alive is simply said, so this caller
 * fits no other state. "No one comes in late anymore" has to stay ahead of the ending: in
 * withOsbrick he says that he always comes in late, and so answers it.
 */
export const dark_death: Caller = ({ osbrick: hasOsbrick }) => ({
  a: [],
  b: [
    ...ring,
    ...nereth(
      ['youKilledHimStare', 'Is it on? Good.'],
      ['youKilledHim', "Don't say anything. I can hear you breathe."],
      ['youKilledHim', 'I read out the list of my guard this morning. It took four seconds.'],
      ['youKilledHimPensive', 'I used to need a breath in the middle.'],
      ['pensive', 'The king is taking six humans home. He told me to look after things.'],
      ['youKilledHimSide', "I'm looking."],
    ),
    ...tessop(['theFactIs', 'N-Nereth. You said you just wanted to hear their voice.']),
    ...nereth(
      ['grrSide', "I've heard ENOUGH."],
      ['grr', "Do you know how long I've been writing about you, human?"],
      ['cutscene1', 'Since I was a cadet. I had a tin hat, and half a pencil.'],
      ['squidgames', 'Everyone wanted to be in the guard. I wanted to be in that VERSE.'],
      ['pensive', 'The seventh human comes. There is a fight. It rains.'],
      ['wtfbro', 'And you poured WATER on me. Nothing RHYMES with that.'],
    ),
    ...tessop(['smileSweat', "It's a b-beautiful ballad. I have it on tape."]),
    ...nereth(['whatevs', 'You cried in the wrong place.']),
    ...tessop(['neutralSweat', 'It was the place with the tea.']),
    ...nereth(
      ['pensive', "Everyone in my guard had a verse. In Vesto's, nothing moves."],
      ['cutscene1', "Fexa's is one word. You have to shout it twelve times."],
      ['youKilledHimPensive', 'They sang it on patrol. Out of step. I said: from the TOP.'],
      ['youKilledHimSide', 'So they sang it again. They thought I was mad.'],
      ['youKilledHim', 'I just wanted to hear it again.'],
      ['imOntoYouPunk', "Now listen. This is how it goes now that you've been here."],
      ['youKilledHimStare', '...'],
      ['youKilledHim', 'That was the first verse.'],
      ['youKilledHimStare', 'The second one is the same.'],
    ),
    ...tessop(['uhButHeresTheDeal', "You don't have to go on."]),
    ...nereth(
      ['sus', 'There are nine of them, Tessop.'],
      ['sweating', "It doesn't even work. No one comes in late anymore."],
    ),
    ...tessop(['FR', "You took the last ship. I can't f-follow you."]),
    ...nereth(
      ['squidgames', "That's why I took it."],
      ['grr', 'People keep saying justice. I looked it up. You need a court.'],
      ['laughcrazy', "I don't have a COURT!"],
    ),
    ...tessop(['neutralSweat', 'We could w-wait for the king.']),
    ...nereth(
      ['wtfbro', 'I have a spear, and a song with no one in it.'],
      ['imOntoYouPunk', 'And I have you.'],
      ['pensive', 'You were there, human. Every time. You know how each verse ends.'],
      ['youKilledHim', "I don't."],
      ['youKilledHimStare', "So you'll tell me. All the names. To my face."],
      ['grr', 'And then we do the last verse.'],
    ),
    ...(hasOsbrick ? withOsbrick : withoutOsbrick),
    '<25>{*}{#x0}{#p/nereth}{#f/7}* From the top.{^40}{%}',
  ],
});
