// The quiz of the last show. There are about 34 letters of room for the question, and 11 for each answer.
import { SAVE } from '#game/save';

/** It runs on: the player's hands are full. */
const host = (...lines: string[]): string[] => lines.map(line => `<18>{#p/vexalon}${line}{^30}{%}`);

export const quiz = {
  qq: () => 'What do you like best about me?',
  qa: () => ['My legs', 'My voice', 'My modesty', 'The exit'],
  q0: () =>
    SAVE.data.b.a_state_wendimoop
      ? host("That's all right.", 'Home was quiet too.')
      : host('SILENCE? On MY show?', 'Someone cough!'),
  q1: () => host('Correct! They came on Tuesday!'),
  q2: () => host('...', "That's the only part I didn't buy.", 'Correct!'),
  q3: () => host('Correct! No one is more modest!', 'I have a prize for it!'),
  q4: () => host("Correct! It's right behind me!", "And that's where it stays!"),
};
