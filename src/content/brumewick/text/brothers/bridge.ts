/*
 * Holds the scene at the bridge from start to end: a call from afar, the welcome, five dangers
 * named as they come down, the measuring, the retreat, and Gribb's word on the far side. What the
 * player has done to others colours the call, the welcome and Gribb's word, while the part in
 * between is the same for everybody. At bridge3 the player chooses how to stand, which leads to
 * bridge3a or bridge3b. Both close with the same line, so bridge4 can follow either. The stick and
 * the dog that remain are described separately, in dangerTrivia.
 */
import { haveManyDiedHere, isBrumewickWarned, isKilled, isRoadDogDead } from '#content/common/story/run';
import { ask, gribb, osbrick, type Said, sights } from '../lines';

/** What hangs there is called out while it falls, and nobody waits for an answer. */
const callOut = (look: Said<'osbrick'>[0], line: string): string[] => [`${osbrick([look, line])[0]}{^10}{%}`];

/** The last great danger of the road. One has to be tall enough for it. */
export const bridge = {
  // Osbrick, from afar, to a player who has come past the last dog.
  bridgeCall: () =>
    isKilled('brumewick_greatdog')
      ? ['<18>{#p/osbricknt}TRAVELER? I CANNOT HEAR THE BIG DOG.', '<18>THE DOG ON THE BRIDGE KEEPS CALLING IT.']
      : [
          '<18>{#p/osbricknt}TRAVELER! DO NOT COME TO THE BRIDGE YET!',
          '<18>IT IS NOT DANGEROUS ENOUGH! ONE MORE MINUTE!',
        ],

  // The call from afar asks only about brumewick_greatdog, this welcome asks isRoadDogDead. They
  // are separate tests, so a change to one doesn't carry over to the other. Both versions close by
  // turning to Gribb, because the entries in dangers come next whichever was spoken. Those are
  // five, which is the number Osbrick boasts of in bridge2.
  bridge1: () =>
    isRoadDogDead()
      ? osbrick(
          ['cutscene1', 'HALT, TRAVELER. THIS IS THE BRIDGE OF ALL DANGERS.'],
          ['isThatSo', 'MY GUARDS ARE NEVER LATE. TODAY SOMEBODY IS.'],
          ['cutscene1', 'GRIBB? WE SHALL BEGIN.'],
        )
      : osbrick(
          ['AYAYA', 'HALT, TRAVELER! THIS IS THE BRIDGE OF ALL DANGERS!'],
          ['cutscene1', 'IT IS THE ONLY WAY INTO TOWN.'],
          ['AYAYA', 'GRIBB! LOWER THE DANGERS!'],
        ),
  /** One for each danger, as it comes down. */
  dangers: {
    fire: callOut('AYAYA', 'FIRE!'),
    coil: callOut('AYAYA', 'LIGHTNING!'),
    sword: callOut('AYAYA', 'A SWORD!'),
    cannon: callOut('AYAYA', 'A CANNON!'),
    dog: callOut('ayoo', 'AND THE WORST OF ALL...'),
  },
  bridge2: [
    ...osbrick(['nervousSweat', 'A DOG.']),
    ...gribb(['normal', 'they were out of sharks.']),
    ...osbrick(['disbeef', '{#x2}IT IS A VERY LARGE DOG, GRIBB!']),
    ...gribb(['blink', "it was on the house. now it's on the bridge."]),
    ...osbrick(
      ['AYAYA', '{#x1}ONE WORD FROM ME, AND ALL FIVE GO OFF AT ONCE!'],
      ['isThatSo', 'BUT FIRST, REGULATION 30. THE STICK.'],
    ),
  ],
  // Osbrick has put it up beside the child.
  bridge3: () =>
    ask(
      osbrick(['isThatSo', 'IT SAYS: YOU MUST BE THIS TALL TO BE IN DANGER.']),
      'You are being measured.',
      'Stand straight',
      'On tiptoe',
    ),
  bridge3a: osbrick(['isThatSo', 'HM.'], ['nervousSweat', 'TWO OF YOU WOULD BE TALL ENOUGH!']),
  bridge3b: [
    ...osbrick(['ayoo', 'GRIBB! THE TRAVELER IS GROWING!']),
    ...gribb(['normal', 'those are tiptoes.']),
    ...osbrick(
      ['nervousLaugh', 'FOR ME? NOBODY EVER STOOD ON TIPTOE FOR ME.'],
      ['nervousSweat', 'TWO OF YOU WOULD BE TALL ENOUGH!'],
    ),
  ],
  bridge4: [
    ...osbrick(['thisIsSoSad', 'YOU ARE TOO SMALL TO BE IN DANGER.']),
    ...gribb(['wink', "so am i. i've been safe for years."]),
    ...osbrick(['disbeef', '{#x2}BUT I POLISHED THE SWORD!']),
    ...gribb(['normal', 'you could saw a little off the stick.']),
    ...osbrick(
      ['disbeef', 'IT IS A REGULATION, GRIBB, NOT A SAUSAGE!'],
      ['isThatSo', '{#x1}EVERYTHING OFF. THE DOG MAY STAY.'],
    ),
  ],
  // The dangers have been pulled up again.
  bridge5: osbrick(
    ['nervousLaugh', 'COME BACK WHEN YOU ARE TALLER, TRAVELER!'],
    ['AYAYA', 'I SHALL WAIT! I HAVE A STOOL FOR IT.'],
    ['isThatSo', 'NO. WAIT. THAT WAS MY LAST PUZZLE.'],
    ['nervousSweat', 'NOW I HAVE TO ARREST YOU.'],
    ['nervousSweat', 'I SHALL DO IT ON THE FAR SIDE OF TOWN.'],
    ['nervousLaugh', 'LOOK AT EVERYTHING FIRST. THERE IS NO HURRY AT ALL.'],
  ),

  /** Gribb, where the bridge ends and the town begins. */
  gribbbredgey: () => {
    // The cases are tried from top to bottom and only one is spoken. If the town has been warned
    // and many have died as well, this one is heard and the next is not. It takes up the stick
    // from bridge3, so it belongs after the measuring.
    if (isBrumewickWarned())
      return gribb(
        ['normal', 'that stick says how tall you have to be to be in danger.'],
        ['empty', 'did you measure anybody up there first?'],
        ['normal', "there's a kid in town. he isn't tall enough, either."],
      );
    // Reached only when nobody has warned the town. Gribb leaves out the stick and his brother
    // here, and speaks of the silence instead.
    if (haveManyDiedHere())
      return gribb(
        ['normal', "the town's this way. they heard you coming."],
        ['empty', 'so now it is quiet. like you wanted.'],
      );
    // What remains is a player for whom neither test holds. The brother who isn't tall enough
    // either is Osbrick, who has just sent the child away for being too small.
    return gribb(
      ['normal', "about that stick. my brother isn't tall enough, either."],
      ['blink', 'he made it himself. he stood on his toes.'],
    );
  },
};

/** What stays on the bridge. */
export const dangerTrivia = sights({
  s_dangerstick: {
    rescued: 'YOU MUST BE THIS TALL TO BE IN DANGER. You jump.',
    remark: ['smirkHappy', 'Nobody ever was. I checked, every time.'],
    empty: 'YOU MUST BE THIS TALL TO BE IN DANGER, says the stick.',
    dead: 'YOU MUST BE THIS TALL TO BE IN DANGER. He painted every letter by hand.',
    usual: ['YOU MUST BE THIS TALL TO BE IN DANGER, says the stick.', 'You jump. You are still safe.'],
  },
  s_dangerdog: {
    rescued: 'The ropes are still there. You miss the dog.',
    usual: ['The worst danger of all licks your helmet.', 'You can see better now.'],
    again: 'It licks the other side, too.',
  },
});
