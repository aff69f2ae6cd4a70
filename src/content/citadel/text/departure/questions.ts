// The door to the ship. The first answer is always to stay.
import { haveAllFled } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { visit } from '#game/story';
import { ask, tavrin, tell, think } from '../lines';

const stay = 'Not yet';

/** A player who comes here first hasn't seen the others yet. */
const isExpected = () => SAVE.data.n.plot_epilogue < visit.garden && !haveAllFled();

export const questions = {
  finaltext1: (): string[] => {
    const { oops, svr } = SAVE.data.b;
    if (svr)
      return ask(
        tavrin(
          ['ohReally', 'That is the way to the ship. They are all on board.'],
          ['nervous', 'You go first. I would only knock.'],
        ),
        'Go to the ship?',
        stay,
        'Go',
      );
    return ask(
      (oops ? think : tell)(
        'This is the way to the ship. It leaves when you are on board.',
        ...(isExpected() ? ['Everybody is still in the garden. There is cake.'] : []),
      ),
      'Go to the ship?',
      stay,
      'Go',
    );
  },
  /** The double has said that they wouldn't ask. */
  finaltext2: () =>
    ask(
      tell('Everybody is coming along. I counted them.', "I'm one short. He is still in the Outlands."),
      'Leave without him?',
      stay,
      'Leave',
    ),
  finaltext3: () =>
    ask(
      tell("The ship won't come back here.", "I'll stay, then. My hands are full, and somebody should be near him."),
      'Leave without them?',
      stay,
      'Leave',
    ),
};
