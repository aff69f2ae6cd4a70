// Rounds one to four: singing, at first alone and then beside Quavra, who would rather not be seen.
import { status } from '#content/common/text/opponents/company';
import { SAVE } from '#game/save';
import { isCaptainMissed } from '../../../story';
import { agent, host } from './lines';

/**
 * Covers the singing, with keys that run one ahead of the rounds, since turn1 belongs to the
 * demonstration: turn2 announces round one, and turn5 is the fourth. In each round, react1 answers
 * a good result and react2 a poor one. Turn 4 comes in two courses. In one the singer appears and
 * turn4react1 or turn4react2 follows; in the other the agent comes alone, in turn4e to turn4j, and
 * turn4statusX takes the place of turn4status. Nothing in this object keeps the two courses from
 * being mixed.
 */
export const firstHalf = {
  turn2: host('Round one: SINGING!', "Catch the notes, and that's YOU singing!"),
  turn2react1: host("You SANG! I've heard worse! I've SOLD worse!"),
  turn2react2: host('Silence! How modern! Clap, someone!'),
  turn2status: status({ alone: 'The applause comes out of a can. You hear somebody open another one.' }),

  turn3: host('Round two: the same, but MORE!', 'Faster! And also: more!'),
  turn3react1: host('Eleven viewers! Two of them on purpose!'),
  turn3react2: host("The notes got away! They didn't even say bye!"),
  turn3status: status({ alone: 'Tessop holds her own hands, so that neither of them presses STOP.' }),

  turn4a1: host("You're so good, I hired you a star!"),
  turn4a2: host('You need help! Here it comes. Sideways!'),
  // Quavra doesn't come.
  turn4e: host("...That's the agent. Where's my singer?"),
  turn4f: agent("She's not coming. I came to see who did it."),
  turn4g: host('...'),
  turn4h: host('Dear viewers. A moment of silence. A real one.'),
  turn4i: host('Thank you.'),
  // Closes the course without the singer and leads on to the dancing. Both versions are a single
  // page by the host, so the scene keeps its length either way.
  turn4j: () =>
    isCaptainMissed() ? host("We'll go on with the dancing.") : host('The next round is dancing. No one has to.'),
  turn4statusX: status({ alone: 'The spot on the left stays empty. For once, Vexalon has nothing to sell.' }),
  turn4react1: host('A duet! She looked at you! Or at the wall next to you!'),
  turn4react2: host('She sang, you missed! It works for opera!'),
  turn4status: status({ alone: "Quavra's agent counts the viewers and raises her fee. Then he lowers it." }),

  turn5a1: host('Encore! Feelings cost extra!'),
  // The other opening of the round, beside turn5a1. It reads no state, but it is a function while
  // turn5a1 is a finished list, so the two can't be handled alike without a check.
  turn5a2: () => host('Encore! That was only practice!'),
  turn5react1: host('I would cry, but my tubes would blow!'),
  turn5react2: host('Some songs are for later. Much later!'),
  // The save flag is read at the call, because reading it while the module loads would freeze
  // whatever the save held then. A flag that was never set counts as false and leads to the line
  // about the agent. Both lines speak of how the singer left, so they don't fit the course in
  // which she never came.
  turn5end1: () =>
    SAVE.data.b.bullied_quavra
      ? host('She never once turned around! What mystery!')
      : host('What an exit! The agent did all the walking!'),
  turn5end2: host('Halftime! A word from our sponsor. The word is "buy."'),
  turn5status: status({ alone: 'During the break a voice sells you the break.' }),
};
