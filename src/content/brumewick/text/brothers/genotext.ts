/*
 * Supplies what Tavrin and Osbrick say along the road, before and after Gribb dies. The helpers
 * dark and osbrick turn pairs of face and text into string arrays, and the longer scenes spread
 * those into one flat array in speaking order. Scenes such as tavrin2 and osbrickSolo3a are
 * functions, so the save is read when the text is asked for, while plain arrays are built once as
 * the module loads. The index merges this object with picture and wager into a single genotext,
 * where a key used twice would be overwritten without a word, the later spread winning.
 */
import { cutOff, heardBefore } from '#content/common/text/heard';
import { SAVE } from '#game/save';
import { milestone } from '#game/story';
import { dark, osbrick, type Said } from '../lines';

/**
 * A whole speech of Tavrin's: a list of pairs, each a face and the text that goes with it. Both
 * versions given to seenBefore have this shape, because the chosen one is spread into dark, one
 * pair per argument. With killed_gribb at 0 the first list is used, and with 1 or more the second.
 * The choice sits inside the returned function, so it follows the save as it stands when the scene
 * is read. A single reply, such as the one from refusal, is one bare pair and not a list, so it
 * goes into dark without being spread.
 */
type Words = Said<'tavrin2'>[];
/** Something else for those who have seen Gribb die before. */
const seenBefore = (first: Words, again: Words) => (): string[] => dark(...(SAVE.flag.n.killed_gribb ? again : first));

/** Tavrin leads, and Osbrick goes on with his duties without his brother. */
export const genotext = {
  // In the fog, and on the way to Osbrick, who sweeps the road.
  tavrin1: heardBefore(
    'ga_tavrin1',
    [['cocky', 'Somebody is running ahead of us. How polite.']],
    [['ohReallyClosed', 'There goes the short one.']],
  ),
  tavrin2: seenBefore(
    [['evilClosed', 'Listen. Somebody is humming. He has swept the road for us.']],
    [['plain', 'He has swept again.']],
  ),
  tavrin3: seenBefore(
    [['evil', 'Let us introduce ourselves.']],
    [['plainClosed', 'We know him. He does not know us.']],
  ),
  tavrin4: [`${dark(['smirk', 'Good evening. We are...'])[0].replace('}', '}{*}')}{^5}{%}`],
  tavrin5: [`${osbrick(['AYAYA', 'IS THAT SOMEBODY? ON MY...'])[0].replace('}', '}{*}')}{%}`],
  // Afterwards.
  tavrin6: heardBefore(
    'ga_tavrin6',
    [
      ['ohReally', 'That was not the one I aimed at, $(name).'],
      ['smirkHappy', 'A fine entrance. Ha. Unrehearsed.'],
      ['furrow', 'Why is my hand...'],
      ['ohReallyClosed', 'It is cold here. That is all.'],
      ['smirkHappy', 'From now on you strike, and I conduct.'],
    ],
    [['ohReallyClosed', 'You strike. I conduct.']],
    [['furrow', 'My hand again. Go on.']],
    [['furrow', '...']],
  ),

  // The maze of fire, which Gribb used to light.
  tavrin9: dark(['focusSide', 'Stand still. I want to see what he does.']),
  osbrickSolo1a: [
    ...osbrick(
      ['sad', 'TRAVELERS. THIS IS WHERE MY BROTHER LIGHTS THE FIRE.'],
      ['nervousLaugh', 'GRIBB! THEY ARE HERE. IT IS YOUR TURN.'],
      ['sadSweat', 'HE SAID: BACK IN FIVE. HE DID NOT SAY FIVE WHAT.'],
      ['sad', 'I SWEPT HIS SIDE OF THE ROAD.'],
      ['nervousLaugh', 'GRIBB? MAKE YOUR JOKE. I WILL NOT BE MAD.'],
    ),
    ...dark(['plain', 'Your brother is dead.']),
    ...cutOff(osbrick(['nervousLaugh', 'HE IS ONLY ON HIS...'])),
    ...dark(['plain', 'He is dead. You stood behind him.']),
    ...osbrick(['nervousSweat', 'I KNOW.'], ['sad', 'I KNOW. I SET THE TABLE FOR HIM ANYWAY.']),
    ...dark(['focusSide', 'And your fire?'], ['cocky', 'Light it. We have come a long way.']),
    ...osbrick(['sad', 'THERE IS NO FIRE TODAY.'], ['sadSweat', 'GRIBB HAS THE MATCHES.']),
  ],
  tavrin10: heardBefore(
    'ga_tavrin10',
    [
      ['furrow', 'He set the table.'],
      ['ohReallyClosed', 'That has nothing to do with us.'],
      ['ohReally', 'Does it, $(name)?'],
      ['evil', 'Come. We are keeping a whole town waiting.'],
    ],
    [['ohReallyClosed', 'The one with the matches. Yes. Come.']],
  ),

  // Where there would have been a crossword.
  osbrickSolo2a: [
    ...osbrick(['isThatSo', 'I MADE MY REPORT. THIS TIME THE KING CALLED BACK.']),
    ...dark(['focus', 'What did he want?']),
    ...osbrick(['isThatSo', 'I SAID: ONE HUMAN, AND ONE BOY WITH HORNS.'], ['sad', 'HE DROPPED THE PHONE.']),
    ...dark(['focusSide', 'He drops many things.']),
    ...osbrick(['isThatSo', 'HE SAYS YOU ARE HIS SON.']),
    ...cutOff(dark(['ohReallyClosed', 'We have no...'])),
    ...osbrick(['isThatSo', 'HE SAYS: COME HOME, TAVRIN. THERE IS TEA.']),
    ...dark(['focusClosed', 'A hundred years. And it is tea.']),
    ...osbrick(['sad', 'HE WANTS TO SEE YOU. ONLY ONCE.']),
    ...dark(['plainClosed', 'Is that all?']),
    ...osbrick(['isThatSo', 'THAT WAS THE KING. THIS IS ME.']),
    ...dark(['plain', 'Then be brief.']),
    ...osbrick(['isThatSo', 'I SWEPT THIS ROAD FOR NINE YEARS.'], ['sad', 'I SWEPT IT FOR YOU. I DID NOT KNOW THAT.']),
    ...dark(['plain', 'Nobody asked you to.']),
    ...osbrick(['isThatSo', 'YOU WITH THE HORNS. YOU STRUCK MY BROTHER.']),
    ...dark(['evil', 'We did.']),
    ...osbrick(['isThatSo', 'AND YOU IN THE HELMET. YOU STOOD THERE.'], ['isThatSo', 'YOU HAD BOTH HANDS FREE.']),
    ...dark(['focusSide', 'Do not answer him.']),
    ...osbrick(['isThatSo', 'I MADE A NEW REGULATION. IT IS ONE WORD LONG.']),
    ...dark(['plainClosed', 'Which?']),
    ...osbrick(['isThatSo', 'WHY?']),
    ...dark(['plain', 'That is a question.']),
    ...osbrick(['isThatSo', 'YES. BRING ME THE ANSWER TO MY NEXT PUZZLE.']),
  ],
  tavrin17: heardBefore(
    'ga_tavrin17',
    [['ohReallyClosed', 'Tea. Can you imagine, $(name)?']],
    [['plainClosed', 'Tea, again.']],
  ),

  // Beside the machine that answers with a number. At x1 Osbrick turns around.
  osbrickSolo3: dark(['plain', 'There he is. He has dusted the machine.']),
  // This scene has to be a function because of the call to refusal halfway through, which picks
  // its words from the save. As a plain array it would settle that reply once, when the module
  // loads, and keep it however far the player got afterwards. The other lines are the same on each
  // reading. The order of the spreads is the order of speaking, and cutOff wraps just those lines
  // that the next speaker breaks into, so a line moved elsewhere should keep or lose its wrapper
  // according to what follows it. The x1 mark has to stay in its sentence, since Osbrick's turn
  // hangs on it.
  osbrickSolo3a: () => [
    ...osbrick(
      ['sad', 'MY BROTHER KEPT A BOOK. I READ IT LAST NIGHT.'],
      ['isThatSo', 'IT SAYS SOMEBODY HERE CAN TURN BACK THE DAYS.'],
    ),
    ...dark(['focus', 'So he noticed. We always thought that he was asleep.']),
    ...cutOff(osbrick(['sadSweat', '{#x1}THEN TURN ONE BACK! LET ME STAND WHERE...'])),
    ...dark(['plain', 'No.']),
    ...cutOff(osbrick(['sadSweat', 'JUST THAT DAY. I WOULD STAND IN FRONT, AND HE...'])),
    ...dark(refusal()),
    ...osbrick(['sad', 'HE STOOD UP FOR ME. HE NEVER STOOD UP BEFORE NOON.']),
    ...dark(['plainClosed', '...']),
    ...dark(['focusSide', 'Step aside, keeper.']),
    ...osbrick(['isThatSo', 'NOT YET. FIRST THERE IS A PUZZLE.']),
    ...dark(['ohReally', 'You still show us puzzles?']),
    ...osbrick(['sad', 'IT IS MY JOB. IT IS ALL I HAVE LEFT.']),
    ...dark(['evil', 'We could simply walk past you.']),
    ...cutOff(osbrick(['isThatSo', 'YES. BUT THEN YOU WOULD NEVER HEAR THE...'])),
    ...dark(['focus', 'Hear what?']),
    ...osbrick(
      ['isThatSo', 'THE MACHINE. IT COUNTS WHAT YOU ASK IT TO COUNT.'],
      ['sad', 'GRIBB WANTED TO ASK HOW LONG A BREAK CAN BE.'],
    ),
    ...dark(['furrow', 'Ask it something else.']),
    ...osbrick(['isThatSo', 'I SHALL ASK HOW MANY CAME BACK FROM MEETING YOU.']),
    ...dark(['evilClosed', 'That we can tell you.']),
    ...osbrick(['isThatSo', 'I WANT TO HEAR IT FROM SOMEBODY WHO CAN COUNT.']),
    ...dark(['plain', 'Then let it count.']),
    ...osbrick(['isThatSo', 'IT TAKES TEN SECONDS. NOBODY SPEAKS.'], ['isThatSo', 'THAT IS A REGULATION.']),
    ...dark(['ohReally', 'Ten seconds. For what?']),
    ...osbrick(['sad', 'FOR EVERYBODY.']),
  ],
  // It has shown a zero.
  tavrin24: heardBefore('ga_tavrin24', [['plainClosed', 'It counted correctly.']], [['plain', 'Zero. As before.']]),

  // After the last dog.
  tavrin26: heardBefore(
    'ga_tavrin26',
    [
      ['plain', 'That was the last of the dogs.'],
      ['plainClosed', 'Nobody rings a bell for us now.'],
      ['evil', 'The town lies past one more bridge.'],
    ],
    [['plain', 'The last dog. Then the bridge.']],
  ),
};

/** What comes of turning back a day, to a player who has tried it often. */
function refusal(): Said<'tavrin2'> {
  // The checks climb from the earlier milestone to the later one, and both are strict. A player
  // who stands exactly at tessopFound therefore fails the first check and hears that the scientist
  // would be glad of it, and one who stands exactly at tessopDead falls through to the last reply.
  // This relies on tessopFound being the smaller number, or else the middle reply could never be
  // reached. Swapping the two checks would give the middle reply to beginners as well, because
  // whoever is below the first milestone is below the second, too.
  const { genocide_milestone: reached } = SAVE.flag.n;
  if (reached < milestone.tessopFound) return ['plain', 'No. It would only be the same day.'];
  if (reached < milestone.tessopDead) return ['plain', 'No. Though the scientist would be glad of it.'];
  return ['plain', 'No. The scientist asked, too. She dies all the same.'];
}
