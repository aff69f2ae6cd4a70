// Two patrols. The first is looking for lunch and a human, the second for a reason to stand close together. Their cues
// show who speaks.
import { isTavrinAlong } from '#content/common/story/run';
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { areGuardsDead, isWarned } from '../../story';
import { tell, wobbling } from '../lines';

/** The brisk one speaks, or the slow one. */
const first = wobbling('x1');
/**
 * Both voices hand back arrays of lines, so an exchange is made by spreading calls to `first` and
 * `second` in speaking order. Two calls to the same one in a row keep the same speaker.
 */
const second = wobbling('x2');

/**
 * Takes two finished arrays and gives back a function, so the warning is looked up when the line
 * is wanted. The arrays themselves are built when the module loads: a check such as
 * isTavrinAlong() inside an argument would be answered once and then stay fixed.
 */
const unlessWarned = (usual: string[], warned: string[]) => () => (isWarned() ? warned : usual);

/** Whether they would rather not talk about lunch. */
const isSomebodyDead = () => areGuardsDead() || SAVE.data.b.killed_vexalon;

/**
 * Entries are either arrays, fixed at load, or functions that look at the state when called. A
 * line that depends on the save has to be a function. Both patrols borrow the same two voices.
 */
export const patrols = {
  // Not built with unlessWarned, because the warned line has to ask about Tavrin at the moment of
  // the call.
  rg1a: () => {
    // Comes first, so without a warning the prince goes unnoticed even when he is along.
    if (!isWarned()) return first('You there! One moment!');
    return isTavrinAlong() ? first('Is that... the PRINCE?') : first("That's the one. From the list.");
  },
  rg1b1: unlessWarned(
    [
      ...first("We're looking for a human!", 'Our orders say: small, lost, and possibly polite.'),
      ...second("We've found three so far. Two of them were us."),
    ],
    first('We have a list here. Of people who are missing.'),
  ),
  rg1b2: unlessWarned(
    [...second('They also say: two for one on Mondays.'), ...first('That was the MENU!')],
    [...second('I was going to read it out loud. I got as far as my neighbor.')],
  ),
  rg1c: unlessWarned(
    [...first('So: what are we having for lunch?'), ...second('Noodles.')],
    [...second("We had a table for one o'clock.")],
  ),
  rg1d1: unlessWarned([...first('Wait. Small. Lost. Standing right here.')], [...first("We'll be late. ...Draw!")]),
  rg1d2: second('But are they polite?'),
  rg1d3: [
    ...first('They let us finish every sentence.'),
    ...second("Then they can't be a criminal."),
    ...first("Good point! Carry on, whoever you aren't!"),
  ],
  rg1e: first('If you meet the human, tell them: there are noodles on level two!'),
  rg1f: [...first('LUNCH!'), ...second("That's our word for running.")],

  rg2a: [...first('HALT!'), ...second('...if you have time.')],
  rg2b: () => [
    ...first("By order of the king, you're under..."),
    ...first('What are they under, Four?'),
    ...second('...Under twelve, I think.'),
  ],
  rg2c1: second('...Three? They look tired. Could they sit down first?'),
  rg2c2: second('...I brought a cushion. It was for you. But still.'),
  rg2c3: [...first('You killed the others.'), ...second('...We saved them a seat.')],
  // The empty array matters: spreading it adds nothing, while spreading `false` into an array
  // would throw. With Tavrin along, the brisk one simply gives both orders in a row.
  rg2d: () => [
    ...first('NO sitting! Chins UP! Gloves TIGHT!'),
    ...(isTavrinAlong() ? [] : second('...Mine is always a bit loose.')),
    ...first('Then FIGHT! ...Carefully!'),
  ],
  rg2e: ['<32>{#p/basic}* You can hear their boots for a long time. They walk in step.'],
  rg2g: tell('They left a cushion. Nobody has sat on it yet.'),
  rg2f: [...first("We're leaving!"), ...second("...I'll carry his sword. He hurt his hand.")],
};

/** In front of the lift they are on duty, more or less. */
export const guardChats = {
  rg1chat: pager.create(
    0,
    () => {
      // The limit is included: at a plot of exactly at.opera nobody is let in yet. Since this is
      // asked before the deaths, neither of them is mentioned until the plot has moved past that
      // point.
      if (SAVE.data.n.plot <= at.opera)
        return [...first("No one goes in! There's an opera!"), ...second("No one wants to go in. There's an opera.")];
      // Asked before Zeffa's death, so if both flags are set, only this one is spoken of.
      if (SAVE.data.b.killed_vexalon)
        return [
          ...first("The opera is over. We don't check tickets now."),
          ...second('There will not be another one.'),
        ];
      return SAVE.data.b.killed_zeffa
        ? [
            ...first("The opera is over. We don't check tickets now."),
            ...second('She stopped in the middle of a word.'),
          ]
        : [...first('The opera is over! You can go in!'), ...second('I would like to hear it again.')];
    },
    () => {
      // The dead guards come before Vexalon here: with both gone, they talk about the canceled
      // chairs and not about the noodles. Zeffa's death alone changes nothing in this part.
      if (areGuardsDead())
        return [...first('We had a table for four tonight.'), ...second('I have canceled two of the chairs.')];
      return SAVE.data.b.killed_vexalon
        ? [...first('We left noodles at his dressing room.'), ...second('He never ate. He liked to be asked.')]
        : [...first('We found the human, by the way.'), ...second('They were in the opera. We let them finish.')];
    },
  ),
  rg2chat: pager.create(
    0,
    () => [
      ...second('Did you try the noodles?'),
      ...first(isSomebodyDead() ? "Let it go. No one's hungry tonight." : "Don't answer! That's evidence!"),
    ],
    () =>
      second(
        isSomebodyDead()
          ? 'The noodles are cold. He is only holding his fork.'
          : 'We are having noodles. It was his turn to choose. He is kind.',
      ),
  ),
};
