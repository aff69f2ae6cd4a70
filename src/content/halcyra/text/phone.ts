/*
 * Supplies the labels of the phone menu and the help that Tessop gives for two number corridors.
 * The hints are stored as functions, so whatever hangs on Tessop's mood is settled when the call
 * is made and not when the module loads. A puzzle call takes its place in the list from a counter
 * in the save data, runs the hint found there and moves the counter on.
 */
import { pms } from '#content/common';
import { SAVE } from '#game/save';
import { either, ifGlad, tessop } from './lines';

/** How the two corridors without end are dealt with, in ever fewer words. */
const firstCorridor = [
  () =>
    tessop(
      ...ifGlad(
        ['cutscene1', 'Oh! You called! You really pressed the button!'],
        ['side', 'My corridor stops salesmen. One got out. He sold me this phone.'],
      ),
      either(
        ['nervousLaugh', 'If the number is below zero, you were too good! Go back a little.'],
        ['neutralSweat', 'If the number is below zero, go back a little.'],
      ),
      ['cutscene2', "Otherwise: walk UP until it's ZERO. Then use the panel."],
    ),
  () =>
    tessop(
      ...ifGlad(['inquisitive', "Still in there? That's normal. Eighty percent are still in there."]),
      ['uhButHeresTheDeal', "Just don't keep walking. I never finished the far end."],
      ['cutscene2', 'Up makes the number smaller. Down makes it bigger.'],
      ['cutscene2', "When it's ZERO, use the panel."],
    ),
  () =>
    tessop(
      ...ifGlad(['inquisitive', "It's you! I gave you your own r-ringtone. It's a scream."]),
      ['sideSad', 'I just built the corridor. I never had to get out of it.'],
      ['cutscene2', 'But it still goes like this: UP, until ZERO. Then the panel.'],
    ),
];

/**
 * There are two numbers here, and both have to reach zero. The directions stand outside either and
 * ifGlad, so the player gets them in whatever mood Tessop is; only the chatter around them
 * changes.
 */
const secondCorridor = [
  () =>
    tessop(
      either(
        ['cutscene1', 'This one spins both ways. I had a long weekend.'],
        ['neutralSweat', 'This one spins both ways.'],
      ),
      either(
        ['FR', 'And you have to do it three times. I was so proud of that.'],
        ['side', 'And you have to do it three times.'],
      ),
      ['cutscene3', 'LEFT shrinks the first number. UP shrinks the second one.'],
      ['smileSweat', 'Make them both ZERO, then use the panel.'],
    ),
  () =>
    tessop(...ifGlad(['dontGetAllDreamyEyedOnMeNow', "You sound like someone who's almost out."]), [
      'inquisitive',
      'Left and up shrink the numbers. Right and down make them grow.',
    ]),
];

/** What the phone offers. */
export const c_name_halcyra = {
  tessop: 'Tessop',
  puzzle: 'Puzzle Help',
  dimboxA: 'Dimensional Box A',
  dimboxB: 'Dimensional Box B',
  // A function, because both sides of the comparison can change during play. With three messages
  // and a saved value of 2 the label is marked NEW; at 3 it is the plain name, since equal counts
  // as read.
  pms: (): string => (SAVE.data.n.plot_pmcheck < pms().length ? '§fill=#ff0§Tindralo (NEW)' : 'Tindralo'),
};

/** Each call says the next thing. */
export const c_call_halcyra = {
  puzzle2a: (): string[] => firstCorridor[SAVE.data.n.cell_puzzleA1++](),
  puzzle2b: (): string[] => secondCorridor[SAVE.data.n.cell_puzzleA2++](),
};
