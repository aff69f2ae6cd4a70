/*
 * Runs a short quiz in which later replies depend on answers kept in the save. Questions go
 * through `ask` together with their choices, and the replies look up the mood and the feelings in
 * `SAVE.data.n`. Nothing here writes those two numbers, so the code that runs the talk has to
 * store an answer before it calls the matching reply. Questions and the replies that depend on the
 * save are functions, evaluated when called; fixed remarks are built at load.
 */
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { isFeared } from '../story';
import { ask, resident } from './lines';

/** Resident 86 asks three questions, and has asked everybody. It only wants to know the last one. */
export const quiz = {
  // `isFeared` is asked on each call, so the greeting fits what the player has done by then. Both
  // greetings lead to the same question. No choices are passed, unlike in the other questions, so
  // what is offered is left to `ask`.
  npc86a: () =>
    ask(
      isFeared()
        ? resident('Reading: one visitor. Yesterday I had eleven.', 'I have three questions. Take your time.')
        : resident('Reading: one visitor. New!', 'I have three questions. There are no wrong answers. I count those.'),
      'Answer them?',
    ),
  // Neither choice changes anything in this object: the reply in `npc86c` is one fixed text.
  npc86b: () => ask(resident('Question one. How many of you are there?'), 'How many?', 'One', 'Two'),
  npc86c: resident('Noted. I note everything. The next question comes next time.'),
  // The order of the four choices is tied to the order of the replies in `npc86e`, where mood 1
  // belongs to "Fine" and mood 4 to "Can't say". A choice that is added or moved here needs the
  // same change there, or the replies shift.
  npc86d: () =>
    ask(
      resident('Question two. How are you?', 'Most people say "fine," and then they fall over.'),
      'How are you?',
      'Fine',
      'Tired',
      'Hungry',
      "Can't say",
    ),
  // Moods count from 1 and the array from 0, hence the `- 1`: mood 3, "Hungry", takes index 2, the
  // box of chews. A mood of 0 asks for index -1 and a mood of 5 for index 4; neither exists, so
  // `??` falls back to a bare "Noted." All the replies are built on each call, and one of them is
  // kept.
  npc86e: () =>
    [
      resident('Noted.', 'You have not fallen over. I give a point for that.'),
      resident('Noted. I have a switch for that. It is on my back.', 'I have never reached it.'),
      resident(
        'Noted. There is a box of chews up there, by the ladder.',
        'It is empty every evening, and looks happy.',
      ),
      resident('Noted, in invisible ink.'),
    ][SAVE.data.n.state_foundry_npc86_mood - 1] ?? resident('Noted.'),
  // "A lot" has to stay first, since `npc86g` takes a stored 1 to mean that answer.
  npc86f: () =>
    ask(
      resident('Question three, the last one. It is about me.', 'How do you like me so far?'),
      'How do you like 86?',
      'A lot',
      'Not yet',
    ),
  // Only a value of exactly 1 gets the happy reading. Any other number, 0 included, gets the reply
  // to "Not yet", for there is no neutral fallback like the one in `npc86e`. Store the answer
  // first, then call this.
  npc86g: () =>
    SAVE.data.n.state_foundry_npc86_feelings === 1
      ? resident('Reading...', 'The needle has run out of numbers. I am letting it.')
      : resident('Noted. "Yet."', 'That is the best word in the sentence. I will keep it.'),
  npc86h: pager.create(
    0,
    resident('That was all. Your score is 86.', "Everyone's score is 86. That is how I got my name."),
    resident('It is a good score. I made it up myself.'),
  ),
  /** While everybody packs. */
  npc86x: pager.create(
    0,
    resident(
      'This time I was the one who was asked. Do I want to come along?',
      'There was no wrong answer. I checked.',
    ),
    resident('I said yes. I got a point.'),
  ),
  /** While Nereth is after the player. */
  npc86z: () => resident('Reading: one captain. Distance: soon.', 'Question four. Why are you still standing here?'),
};
