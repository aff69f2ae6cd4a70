/*
 * Holds the talk around the maze of fire, from the invitation to Osbrick's last word after it.
 * Scenes that differ once Brumewick is warned are functions and choose when they are read; in
 * their warned branches Gribb speaks alone, and Osbrick has no line. The fixed scenes in between
 * have no such check, so whoever plays them must know which of them suit a warned road.
 */
import { isBrumewickWarned } from '#content/common/story/run';
import { choicer } from '#framework';
import { SAVE } from '#game/save';
import { gribb, osbrick } from '../lines';

/** Osbrick's maze of fire. He can't bear it if anybody gets burned. */
export const maze = {
  // Only the branch with Osbrick ends in a choice, so only there do the next two entries have a
  // question to answer: maze2a follows a yes and maze2b a no. The choice is a single string and is
  // therefore listed without a spread.
  maze1: () =>
    isBrumewickWarned()
      ? gribb(
          ['normal', 'my brother built this. he wanted to see somebody try it.'],
          ['blink', 'i told him nobody came today.'],
          ['normal', 'he wrote it down.'],
        )
      : [
          ...osbrick(
            ['AYAYA', 'WELCOME TO PUZZLE NUMBER ONE, TRAVELER!'],
            ['ayoo', '{#x3}IT IS MADE OF FIRE. I MADE THE FIRE.'],
          ),
          ...gribb(['normal', 'i carried the matches.']),
          ...osbrick(['isThatSo', 'HAVE YOU EVER WALKED THROUGH FIRE?']),
          choicer.create('* (Have you?)', 'Yes', 'No'),
        ],
  maze2a: osbrick(['nervousSweat', 'OH. THEN PLEASE ACT SURPRISED.']),
  maze2b: osbrick(['AYAYA', 'NEITHER HAVE I! IT IS NEW FOR BOTH OF US.']),
  maze3: osbrick(
    ['cutscene1', 'WALK THROUGH THE GAPS. THE GAPS MOVE.'],
    ['nervousSweat', 'TOUCH ONE FLAME, AND I PUT THEM ALL OUT.'],
    ['AYAYA', '{#x4}I HAVE WAITED NINE YEARS TO LIGHT THIS!'],
  ),
  // It burns.
  maze3a: gribb(['normal', 'fire sale.']),
  maze4: [
    ...osbrick(['disbeef', '{#x2}I HAD A SPEECH FOR THIS MOMENT, GRIBB!']),
    ...gribb(['blink', 'everything must go.']),
    ...osbrick(['disbeef', '{#x2}GO, TRAVELER, BEFORE HE SAYS ANOTHER ONE!']),
  ],
  // When warned, Gribb repeats the rule that Osbrick gives in maze3, in the same words. If that
  // rule is reworded, both places need the change.
  maze5: () =>
    isBrumewickWarned()
      ? gribb(['normal', 'walk through the gaps. the gaps move.'])
      : osbrick(['nervousLaugh', 'THERE IS NO HURRY. NOBODY IS BEHIND YOU.']),
  maze6: () =>
    isBrumewickWarned()
      ? gribb(['normal', "there's nobody left that way."])
      : osbrick(['disbeef', 'NOT THAT WAY! THE PUZZLE IS IN FRONT OF YOU.']),
  // While the child stands and looks at it.
  maze7: [
    osbrick(['isThatSo', 'HINT: THE GAP IS THE PART THAT IS NOT ON FIRE.']),
    [
      ...gribb(['blink', 'he tested it on me. i fell asleep in a gap.']),
      ...osbrick(['nyeh', 'THE GAP MOVED, AND HE ROLLED WITH IT!']),
    ],
    osbrick(['nervousSweat', 'IS IT TOO BIG? I COULD LOOK FOR A SMALLER FIRE.']),
    [...gribb(['normal', 'go have lunch, bro.']), ...osbrick(['disbeef', '{#x2}NEVER AGAIN!'])],
    osbrick(['AYAYA', 'I AM NOT BORED. I KNOW BORED. THIS IS NICE.']),
  ],
  // Touched a flame, or came through without.
  maze8: gribb(['normal', "burns a little, doesn't it?"]),
  maze9: gribb(['normal', 'huh. not even warm.']),
  maze10: () => {
    // Leaves before the fire flag is looked at, so on a warned road a burn makes no difference
    // here. Otherwise the flag picks the opening, and the words about the next puzzle follow
    // either way.
    if (isBrumewickWarned()) return gribb(['normal', "the next one's mine. it can't burn anybody."]);
    return [
      ...(SAVE.data.b.osbrick_fire
        ? osbrick(
            ['nervousSweat', 'ARE YOU HURT? SHOW ME YOUR HANDS. ALL OF THEM.'],
            ['nervousLaugh', 'TWO. BOTH FINE. THE FIRE SAYS IT IS SORRY.'],
          )
        : osbrick(['ayoo', 'YOU DID IT! NOBODY EVER HAS.'], ['nervousLaugh', 'NOBODY EVER TRIED.'])),
      ...osbrick(['cutscene1', 'GRIBB BUILT THE NEXT ONE. HE SAYS IT IS HUGE.']),
    ];
  },
  // Osbrick has gone, and comes stamping back.
  maze11: osbrick(['disbeef', 'AND ANOTHER THING, TRAVELER!'], ['disbeef', 'THANK YOU FOR COMING!']),
};
