import { pms } from '#content/common';
import { SAVE } from '#game/save';
import { tessop } from './lines';

/** How the two corridors without end are dealt with, in ever fewer words. */
const firstCorridor = [
  tessop(
    ['cutscene1', 'Oh! You called! You really press the button!'],
    ['cutscene2', "You're in my corridor. I built it to keep salespeople out."],
    ['side', "It goes round. You walk up, and you're at the bottom again."],
    ['smileSweat', "It's very good against salespeople. It's less good against you."],
    ['inquisitive', 'Do you see the number over the machine?'],
    ['nervousLaugh', "That's how many rounds it still wants."],
    ['hellYeah', 'Walk up, and it goes down!'],
    ['cutscene2', 'When it says zero, use the machine.'],
    ['smileSweat', 'If it says minus something, you were too good. Walk back a bit.'],
    ['side', 'Nobody has ever been too good at it. Except one salesman.'],
    ['cutscene1', 'He sold me this phone.'],
  ),
  tessop(
    ['inquisitive', "Still in there? That's normal. Eighty percent are still in there."],
    ['cutscene2', 'Up makes the number smaller.'],
    ['cutscene2', 'Down makes it bigger.'],
    ['side', 'It wants to be zero. We all do, some days.'],
    ['nervousLaugh', 'That came out sadder than I meant it.'],
    ['cutscene2', 'Walk up seven times.'],
    ['cutscene2', 'Look at the number. Then use the machine.'],
    ['uhButHeresTheDeal', "Don't walk on and on, though. I never finished the far end."],
  ),
  tessop(
    ['inquisitive', 'You again! I m-mean: you, again. Good.'],
    ['smileSweat', "I've told you everything I know about it."],
    ['sideSad', 'I only built it. I never had to get out.'],
    ['neutralSweat', "You're the expert now. That's a fact."],
    ['cutscene3', "If you write it down, I'll read it."],
  ),
];

const secondCorridor = [
  tessop(
    ['cutscene1', 'This one goes round both ways. I had a long weekend.'],
    ['cutscene2', 'There are two numbers. The first one is for left and right.'],
    ['welp', "The second one is for up and down. There's no third one."],
    ['cutscene3', 'LEFT shrinks the first one. UP shrinks the second one.'],
    ['smileSweat', 'Make them both zero, and use the machine.'],
    ['FR', 'Then do all that twice more. I was so proud of that.'],
    ['side', 'I was alone a lot.'],
  ),
  tessop(
    ['inquisitive', 'Left and up make them smaller. Right and down make them bigger.'],
    ['dontGetAllDreamyEyedOnMeNow', 'You sound like somebody who has nearly done it.'],
  ),
];

/** What the phone offers. */
export const c_name_halcyra = {
  tessop: 'Tessop',
  puzzle: 'Puzzle Help',
  dimboxA: 'Dimensional Box A',
  dimboxB: 'Dimensional Box B',
  pms: (): string => (SAVE.data.n.plot_pmcheck < pms().length ? '§fill=#ff0§Tindralo (NEW)' : 'Tindralo'),
};

/** Each call says the next thing. */
export const c_call_halcyra = {
  puzzle2a: (): string[] => firstCorridor[SAVE.data.n.cell_puzzleA1++]!,
  puzzle2b: (): string[] => secondCorridor[SAVE.data.n.cell_puzzleA2++]!,
};
