/*
 * Holds the whole arrest at the end of the road, from the voice in the fog to the report
 * afterwards, and then the tub in the cell with what follows from it. Fixed lines are built when
 * the module loads, while entries that depend on the save or end in a question are functions and
 * are worked out at each call. Where the killing route matters, it is tested before isFeared, so
 * it wins if both hold. The entries only return lines: showing them in order, and following a
 * question with the entry that fits the answer, is left to the caller.
 */
import { haveAllDiedHere, isBrumewickWarned, isKillingRoute, roadDogs } from '#content/common/story/run';
import { plain } from '#content/common/text/lines';
import { choicer } from '#framework';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { look, osbrick, tell } from '../lines';

/** Gribb phones in the dark. */
const errand = plain('without');

/** Out of the fog, where Osbrick's face can't be seen. */
const shape = (...lines: string[]): string[] =>
  lines.map((line, index) => `<18>${index ? '' : '{#p/osbricknt}'}${line}`);

/** Asks the player something, as narration. */
const question = (words: string, ...answers: string[]) => choicer.create(`* (${words})`, ...answers);

/** For a player who has emptied places Osbrick isn't a guard anymore. */
const isFeared = () => isBrumewickWarned() || haveAllDiedHere();

/** Whether one of his guard dogs is dead, or hides from the child who has beaten them. */
const isGuardMissing = () => roadDogs.some(guard => SAVE.data.n[`state_${guard}`] >= outcome[guard].killed);

/** There may not have been a fight at all. */
const sumUp = () =>
  SAVE.data.n.state_osbrick_capture < 3
    ? osbrick(['nervousLaugh', 'I AM OUT OF BONES. I MEAN, THE ONES FOR THROWING.'])
    : osbrick(['nervousLaugh', 'SO NOBODY IS LOCKED UP TODAY. I LIKE TODAY.']);

/** Osbrick has to arrest the first human who ever came. At x1 he turns away, at x2 back again. */
export const arrest = {
  osbrickFinal1: shape('HALT.'),
  // Each case makes a single call to shape, because shape puts the speaker's tag on the first line
  // it is given and leaves it off the rest. A missing guard changes only the second of the three
  // friendly lines. It is enough that one dog in roadDogs has a saved state at or above its own
  // "killed" value.
  osbrickFinal2: () => {
    if (isKillingRoute()) return shape('YOU CAME ALONE.', 'HE SAID YOU WOULD NOT.');
    if (isFeared()) return shape('I TURNED UP THE FOG. NOBODY HAS TO SEE THIS.');
    return shape(
      'THIS IS THE END OF MY ROAD, TRAVELER.',
      isGuardMissing()
        ? 'ONE OF MY GUARDS SHOULD BE WITH ME. NOBODY CAME.'
        : 'HOW DO I LOOK? I HAVE BEEN POSING SINCE NOON.',
      'YOU CANNOT SEE ME? ONE MOMENT.',
    );
  },
  // Each of the three speeches holds one {#x1} and, further down, one {#x2}. The pair has to stay
  // complete and in this order: without the second, nothing in the speech would turn Osbrick round
  // again. On the killing route he looks away for two lines, the second and the third.
  osbrickFinal3: () => {
    if (isKillingRoute())
      return osbrick(
        ['isThatSo', 'I SAID I WOULD NOT FIGHT. SO I WILL NOT.'],
        ['sad', '{#x1}MY BROTHER SOLD THINGS. NOBODY EVER TOOK ONE.'],
        ['sad', 'HE SAID: THEY CAN STILL CHANGE THEIR MINDS.'],
        ['sad', '{#x2}SO CAN YOU.'],
        ['nervousLaugh', 'TODAY I COOKED FOR TWO AGAIN.'],
      );
    // He looks away for a single line here, since {#x2} opens the very next one. Unlike the
    // friendly speech, this one doesn't call on the player to fight.
    if (isFeared())
      return osbrick(
        ['isThatSo', 'I HAVE A SPEECH FOR THIS. IT IS A HAPPY SPEECH.'],
        ['sad', '{#x1}I WROTE IT WHEN EVERYBODY WAS STILL HERE.'],
        ['sad', '{#x2}I SHALL NOT CATCH YOU. I SHALL NOT FIGHT.'],
        ['sad', 'I SHALL STAND HERE AND ASK YOU TO STOP.'],
      );
    // What he reads from his paper stands in quotation marks, what he says himself doesn't. He
    // turns away for the last two lines he reads, and turns back when he puts the paper aside.
    return osbrick(
      ['AYAYA', 'THERE! NOW YOU CAN SEE WHO IS ARRESTING YOU.'],
      ['cutscene1', 'FIRST, MY SPEECH. IT IS NINE YEARS OLD.'],
      ['AYAYA', '"HUMAN! TODAY YOU ARE CAUGHT!"'],
      ['AYAYA', '"THE KING WILL SHAKE MY HAND!"'],
      ['isThatSo', '{#x1}"AND THEN THE ROAD WILL BE..."'],
      ['sad', '"...EMPTY AGAIN."'],
      ['nervousSweat', '{#x2}I HAVE NEVER READ IT TO THE END.'],
      ['nervousLaugh', 'SO DEFEND YOURSELF! AND TAKE YOUR TIME.'],
    );
  },

  // Osbrick had locked the child up, once, twice.
  osbrickFinal5: osbrick(
    ['disbeef', 'YOU? I LOCKED YOU UP! THERE ARE BARS!'],
    ['isThatSo', 'HOW DID YOU GET OUT? NO! DO NOT TELL ME.'],
    ['AYAYA', 'I WANT TO BELIEVE IT WAS A TUNNEL.'],
  ),
  osbrickFinal6: osbrick(
    ['disbeef', 'AGAIN? I HAD MOVED THE BARS CLOSER TOGETHER!'],
    ['isThatSo', 'THEN THE GAP ON THE LEFT GOT BIGGER.'],
    ['nervousSweat', 'DID YOU AT LEAST TRY THE BUNS?'],
  ),
  // From now on Osbrick asks. The first answer lets it rest.
  osbrickFinal7: () => [
    ...osbrick(
      ['nervousSweat', 'I CAUGHT YOU THREE TIMES. YOU GOT OUT THREE TIMES.'],
      ['isThatSo', 'THE REPORT IS FULL. SHALL WE CALL IT A DRAW?'],
    ),
    question('A draw?', 'Yes', 'No'),
  ],
  osbrickFinal7a: osbrick(['AYAYA', 'A DRAW! I HAVE NEVER WON SO MUCH AT ONCE.']),
  osbrickFinal7b: osbrick(['ayoo', 'ONE MORE? YOU LIKE IT!'], ['AYAYA', 'I LIKE IT, TOO!']),
  // This asks the same question as osbrickFinal7, but only "Yes" has a reply of its own here,
  // osbrickFinal8a. There is no counterpart to osbrickFinal7b for a player who wants yet another
  // round.
  osbrickFinal8: () => [
    ...osbrick(['nervousLaugh', 'FOUR TIMES! I AM KNITTING YOU A BLANKET NOW.'], ['isThatSo', 'OR IS IT A DRAW NOW?']),
    question('A draw?', 'Yes', 'No'),
  ],
  osbrickFinal8a: osbrick(['AYAYA', 'GOOD! THE BLANKET IS NOT LONG ENOUGH YET.']),

  /** It is over, and Osbrick has to write a report. */
  osbrickFinal4: (bullied: boolean) => {
    // This case ends without a question and takes no notice of bullied. A caller can't count on an
    // answer after osbrickFinal4, and has to pass over osbrickFinal4a1 and osbrickFinal4a2 when
    // none was asked for.
    if (isFeared())
      return osbrick(
        ['sadSweat', 'YOU STOPPED. I JUST ASKED, AND YOU STOPPED.'],
        ['isThatSo', 'WHY DID NOBODY ASK YOU BEFORE?'],
      );
    // A bullied Osbrick opens with a line of his own. Otherwise sumUp goes by the saved capture
    // state: at 2 he is out of bones, at 3 he is glad that nobody is locked up. The question has
    // to stay last, since the next two entries reply to it.
    return [
      ...(bullied ? osbrick(['nervousSweat', 'IS IT OVER? I STOPPED LOOKING.']) : sumUp()),
      ...osbrick(
        ['isThatSo', 'REPORT. ONE HUMAN. GOT AWAY.'],
        ['isThatSo', 'MY REPORT NEEDS A REASON. WHAT SHALL I SAY?'],
      ),
      question('What was the reason?', 'Too quick', 'Friends'),
    ];
  },
  // Follows the answer "Too quick". It needs the same value for bullied that osbrickFinal4 was
  // given, or Osbrick would forget within a few lines how the fight went.
  osbrickFinal4a1: (bullied: boolean) =>
    bullied
      ? osbrick(['nervousSweat', '"TOO QUICK." YES. I FELT THAT.'], ['isThatSo', 'BUT I SAID PLEASE, AND YOU STOPPED.'])
      : osbrick(
          ['isThatSo', '"TOO QUICK." VERY GOOD. VERY OFFICIAL.'],
          ['nervousSweat', 'MAY I ADD SOMETHING? VERY QUIETLY?'],
          ['nervousLaugh', '"AND NICE."'],
        ),
  // Follows the answer "Friends", and needs the same value for bullied as well. Either way his
  // report gets a new box; only the rebuke before it depends on the fight.
  osbrickFinal4a2: (bullied: boolean) =>
    bullied
      ? osbrick(
          ['isThatSo', 'FRIENDS DO NOT HIT EACH OTHER. I LOOKED IT UP.'],
          ['nervousLaugh', 'BUT YOU CAN START TODAY. MY REPORT GETS A BOX FOR IT.'],
        )
      : osbrick(['disbeef', 'FRIENDS? MY REPORTS HAVE NO BOX FOR THAT!'], ['AYAYA', 'I SHALL DRAW ONE!']),
  osbrickFinal4b1: osbrick(['nervousSweat', 'TRAVELER. NO. I HAVE A BETTER WORD NOW.']),
  osbrickFinal4b2: osbrick(
    ['nervousSweat', 'YOU SAID SOMETHING KIND TO ME. IN A FIGHT!'],
    ['nervousLaugh', 'I WROTE IT DOWN. IT GOES ON THE FRIDGE.'],
  ),
  osbrickFinal4c1: osbrick(['AYAYA', 'FRIEND! I ALWAYS WANTED TO SHOUT THAT DOWN A ROAD.']),
  osbrickFinal4c2: osbrick(
    ['isThatSo', 'NOW LISTEN. AFTER THIS ROAD COMES THE FOUNDRY.'],
    ['isThatSo', 'CAPTAIN NERETH IS THERE. SHE CATCHES HUMANS, TOO.'],
    ['nervousSweat', 'SHE SINGS WHILE SHE DOES IT.'],
  ),
  // Without any music.
  osbrickFinal4d: osbrick(
    ['sad', "SIX HUMANS SIT AT THE KING'S TABLE."],
    ['sad', 'I SENT EACH OF THEM A LETTER.'],
    ['sad', 'NOBODY EVER WROTE BACK.'],
  ),
  osbrickFinal4e: osbrick(['isThatSo', 'IF YOU GET THERE, ASK THEM WHY.']),
  osbrickFinal4f1: osbrick(
    ['nervousSweat', 'YOU WILL FIND ME IN FRONT OF MY HOUSE, IN TOWN.'],
    ['AYAYA', 'BY PURE CHANCE! WITH TWO FORKS!'],
  ),
  osbrickFinal4f2: osbrick(
    ['nervousSweat', 'YOU WILL FIND ME IN FRONT OF MY HOUSE, IN TOWN.'],
    ['AYAYA', 'BY PURE CHANCE! IN MY GOOD CAPE!'],
  ),
  osbrickFinal4f3: osbrick(
    ['sad', 'AND PLEASE. NOBODY ELSE.'],
    ['isThatSo', 'THAT IS NOT A REGULATION. IT IS JUST ME.'],
  ),
  osbrickFinal4g: osbrick(['cutscene1', 'THE ROAD IS OPEN.']),

  // The tub in Osbrick's cell, which makes regular guests sleepy.
  whew1: () => {
    // Both cases open with this line. With a capture state of 2 the tub is only looked at; from 3
    // on the player is also asked whether to stay awake, which whew2 and whew3 answer. The "three
    // times" in the text goes with the 3 in the test, so the two have to change together.
    const tub = 'A tub of warm water, for the third hour.';
    if (SAVE.data.n.state_osbrick_capture < 3) return look(tub, 'He folded the towel into a swan.');
    return [...tell(tub, 'He has run you this bath three times now.'), question('Stay awake?', 'Yes', 'No')];
  },
  whew2: tell('You splash your face.', 'The mouse next door starts to snore. You are wide awake.'),
  // A guest who falls asleep in it is lost property, and Gribb has a key for that.
  whew3: tell('You put both hands in. It is exactly warm enough.', 'Your eyes drift shut. You are still standing.'),
  whew4: errand("yeah, it's me. i've got a delivery."),
  whew5: errand('small. asleep. smells like soap.', "for the king. don't get up, i know the way."),
  // The last step for a player who didn't stay awake: whew3 closes the eyes, whew4 and whew5 are
  // the phone call in the dark, and this is the waking up. The wet hair only makes sense after the
  // tub.
  whew6: () => [
    ...tell('You climb out of a strange bed.'),
    ...look('Somebody carried you a very long way.', 'Your hair is still wet.'),
  ],
};
