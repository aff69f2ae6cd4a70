/*
 * Holds the talk around Gribb's crossword. The numbers in the names don't follow the scene:
 * crossword0 and crossword1 come first, crossword4a and crossword4b are for a child who turns
 * back, and crossword2 comes once the paper has been passed. That one ends in a question, which
 * crossword3a or crossword3b answers; the entries from crossword5a on are for later. Once the town
 * has been warned, Gribb speaks alone in the three entries that test for it, and nothing is asked.
 */
import { isBrumewickWarned, isKilled } from '#content/common/story/run';
import { choicer, pager } from '#framework';
import { gribb, osbrick, tell } from '../lines';

/** Who keeps the road has to report, and some can't anymore. */
function missingGuards(): string[] {
  // "as const" keeps the two names as exact literals instead of widening them to string. Since
  // filter also hands over the index and the array, isKilled must not gain an optional second
  // parameter without a change here.
  const missing = (['brumewick_vesto', 'brumewick_lesserdog'] as const).filter(isKilled).length;
  // An empty list vanishes when crossword0 spreads it, so the scene then starts with Osbrick
  // asking for the puzzle.
  if (!missing) return [];
  // Only 1 and 2 can get this far, so whatever isn't 1 means both. A third guard in the list above
  // would need a third sentence.
  const report =
    missing === 1 ? 'ONE OF MY GUARDS HAS NOT REPORTED TODAY.' : 'TWO OF MY GUARDS HAVE NOT REPORTED TODAY.';
  // Gribb's reply steers back to the puzzle, which is what Osbrick asks about in the line after
  // it.
  return [...osbrick(['isThatSo', report]), ...gribb(['empty', 'i know, bro. show the kid the puzzle.'])];
}

/** Gribb's puzzle: a sheet of paper on a wide road. It can be solved, and nobody has to. */
export const crossword = {
  // The guards are only missed in the second case. After a warning Osbrick isn't here to ask for
  // them.
  crossword0: () =>
    isBrumewickWarned()
      ? gribb(['normal', "this is my puzzle. it's a crossword."], ['blink', "it's the one thing here you can't hurt."])
      : [
          ...missingGuards(),
          ...osbrick(
            ['whatchaGonnaDo', 'GRIBB. WHERE IS YOUR PUZZLE? YOU SAID IT WAS HUGE.'],
            ['whatchaGonnaDo', 'I SEE A ROAD. I SEE A PIECE OF PAPER.'],
            ['isThatSo', '...GRIBB.'],
          ),
        ],
  // The word with eight letters is also a clue on crosswordSheet, and Gribb comes back to it in
  // crossword6c. The number has to be the same in all three.
  crossword1: () =>
    isBrumewickWarned()
      ? gribb(['normal', "read it or don't."], ['normal', 'i just want you to stand still for a minute.'])
      : [
          ...osbrick(['disbeef', 'THE PAPER IS THE PUZZLE?']),
          ...gribb(['normal', 'it has a word with eight letters.']),
          ...osbrick(
            ['disbeef', 'ANYBODY CAN WALK AROUND IT!'],
            ['nervousLaugh', 'THE TRAVELER WOULD NEVER DO THAT. I HOPE.'],
          ),
        ],
  /** What stands on the paper. Its words cross, and fit. */
  crosswordSheet: pager.create(
    0,
    tell(
      'A crossword, in pencil.',
      '"Left on for whoever is late." Somebody filled in LIGHT.',
      '"My brother says it when he\'s happy." Eight letters.',
      '"Sounds like our alarm." Seven. The third is a G.',
    ),
    tell('Eight letters, and seven. The pencil is tied to a stone.'),
  ),
  // The child turns back: without having looked at it, or after that.
  crossword4a: pager.create(
    0,
    gribb(['normal', "the puzzle's up ahead. on the ground."]),
    gribb(['blink', "it's the paper."]),
  ),
  crossword4b: pager.create(
    0,
    gribb(['normal', "there's no answer back there."]),
    gribb(['blink', "i'd know. i looked."]),
  ),

  // The caller says whether the paper was read. In either case below, this changes a single line,
  // and the rest is the same for everybody.
  crossword2: (looked: boolean) => {
    // No choice is offered here, so neither crossword3a nor crossword3b has anything to reply to.
    if (isBrumewickWarned())
      return gribb(
        looked ? ['normal', 'you read it. that was a quiet minute.'] : ['normal', 'you walked around it. most do.'],
        ['normal', 'up ahead there are two dogs. a couple.'],
        ['blink', 'they want to be home for supper.'],
        ['empty', "that's all anybody wants here."],
      );
    // The question has to come last. "Sudoku" leads to crossword3a and "Kakuro" to crossword3b,
    // and crossword5a and crossword5b recall the same answer later, so the caller has to keep it.
    return [
      ...osbrick(
        looked
          ? ['ayoo', 'YOU BENT DOWN AND READ IT! I SAW YOU.']
          : ['disbeef', 'GRIBB! THE TRAVELER WALKED AROUND IT.'],
      ),
      ...gribb(['normal', "i almost put down a sudoku. that's harder."]),
      ...osbrick(['isThatSo', 'HARDER? KAKURO IS HARDER. YOU HAVE TO ADD THINGS UP.']),
      ...gribb(['blink', 'in a sudoku, nine numbers share a box. nobody fights.']),
      ...osbrick(['whatchaGonnaDo', 'HAVE YOU EVER FINISHED A SUDOKU?']),
      ...gribb(['normal', 'have you ever finished a kakuro?']),
      ...osbrick(
        ['nervousSweat', 'I HAVE ADMIRED SEVERAL.'],
        ['AYAYA', 'THE TRAVELER SHALL DECIDE! WHICH ONE IS HARDER?'],
      ),
      choicer.create('* (Which one is harder?)', 'Sudoku', 'Kakuro'),
    ];
  },
  crossword3a: osbrick(
    ['disbeef', 'SUDOKU?'],
    ['isThatSo', 'NINE IN ONE BOX, AND NOBODY FIGHTS. HM.'],
    ['nervousLaugh', 'REGULATION 14: I AM NEVER OFFENDED.'],
    ['nervousSweat', 'I SHALL GO AND NOT BE OFFENDED SOMEWHERE ELSE.'],
  ),
  crossword3b: osbrick(
    ['AYAYA', 'KAKURO! DID YOU HEAR THAT, GRIBB?'],
    ['ayoo', 'SOMEBODY AGREES WITH ME. IN PERSON.'],
    ['nervousLaugh', 'WHAT HAPPENS NOW? DO WE SHAKE HANDS?'],
    ['ayoo', 'DO WE START A CLUB?'],
    ['AYAYA', 'WE ARE STARTING A CLUB! I SHALL MAKE BADGES.'],
    ['isThatSo', 'YOU WILL STILL BE CAUGHT. BUT WITH A BADGE.'],
  ),
  crossword3c: gribb(['normal', 'he only argues with people he likes.'], ['blink', "so far that's two."]),

  // Asked about it afterwards: what Gribb says to each answer, and then to those who read his puzzle or didn't.
  crossword5a: gribb(
    ['normal', 'you said sudoku. he went to buy one.'],
    ['blink', "he wants to see what it's got that he doesn't."],
  ),
  crossword5b: gribb(
    ['normal', "you said kakuro. he's making badges for your club."],
    ['blink', "i asked to join. there's a waiting list."],
  ),
  crossword6a: gribb(
    ['normal', 'seven letters, sounds like our alarm. any idea?'],
    ['wink', 'me neither. i wrote it.'],
  ),
  crossword6b: gribb(
    ['normal', 'you walked around my puzzle. no hard feelings.'],
    ['wink', "it isn't going anywhere. it takes after me."],
  ),
  crossword6c: gribb(['normal', "eight letters, and he's saying it right now."]),
  crossword6d: gribb(
    ['normal', 'you joined his club and walked around my puzzle.'],
    ['blink', "i should've put fire in it."],
  ),
};
