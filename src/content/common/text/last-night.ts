import { think } from './lines';

/** A player who has driven everybody off lies awake, and practices a sentence. It is never finished. */
export const lastNight = {
  bullybed: [
    think('There is a lot of room in this bed.', 'There is a lot of room everywhere now.', 'You lie in the middle.'),
    think('The frog just wanted to say hello.', 'Then it saw that it was you.', 'It left its lunch.'),
    think('You never meant to hurt anybody.', 'You just kept going until they were gone.', 'That works on everybody.'),
    think(
      'Somebody had left soup on a counter.',
      'You ate it standing up.',
      'You washed the bowl. You do not know why.',
    ),
    think('In the yard at home there was a bigger kid.', 'He never meant it, either.', 'He just kept going.'),
    think(
      'You used to sleep behind the workbench, where he did not look.',
      'Nobody looks for you here.',
      'You made sure of that.',
    ),
    think(
      'Today they all left. There was a long line, with bags.',
      'Some of them looked back.',
      'You lifted your hand.',
      'They walked faster.',
      'You just wanted to wave.',
    ),
    think(
      'You could go after them.',
      'You could say it.',
      'You try it out, under the blanket.',
      'It sounds like somebody else.',
    ),
    think(
      'Tomorrow, then.',
      'You will knock on every door.',
      'You will leave the spanner here.',
      'You will stand far off, so nobody has to run.',
      'You will start with the frog.',
    ),
    think('You are very tired.', 'You practice it once more.', 'You say that you...', 'You say...'),
  ],
};
