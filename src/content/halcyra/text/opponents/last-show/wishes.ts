// What is told above the menu: always something that the audience would like to see now.
import { hasGoneOnKilling } from '#content/common/story/run';
import { status } from '#content/common/text/opponents/company';
import { byAudience, tell } from './lines';

const seated = status({
  alone: 'The pink line is your ratings. Get it to the top. Later on, the yellow line will do.',
});
const caught = status({ alone: 'Eight cables hold Vexalon and repair him after each hit. Cut them first.' });

export const wishes = {
  /** At first, and when the show begins once more. */
  statusX: () => (hasGoneOnKilling() ? caught : seated)(),

  wish: {
    outfit: tell(
      'Somebody yells: "Same outfit again?" You could put on something else.',
      'The audience wonders what else you could wear from that bag.',
    ),
    scream: tell(
      'The audience has gone quiet. It would love a scream.',
      'Somebody is snoring. A good scream would help.',
      'All the microphones are turned up. They are waiting for a scream.',
    ),
    flirt: byAudience(
      tell(
        'The audience straightens its tie. It would like to hear something nice.',
        'Somebody put on a hat for you, and hopes for a compliment.',
        'The last row thinks you have forgotten it. You could flirt with it.',
      ),
      tell(
        'Row one clutches its handbags. It hopes you will flirt with it before you rob it.',
        'Row two has never been threatened with a compliment. It would like to be.',
      ),
    ),
    pose: tell(
      'All the cameras are on you. They want to see a pose.',
      'A camera rolls closer. It is waiting for a pose.',
      'Somebody has opened a sketchbook, and needs you to hold a pose.',
    ),
    // Nobody wants to feel sorry for a villain.
    limp: byAudience(tell('You are limping. They have never loved you more. This is the moment for a pose.'), []),
    boast: tell(
      "Somebody bets you'll get hit next. You could boast that you won't.",
      "The audience doubts you. Boast, and then don't get hit!",
      "Row one has covered its eyes. You could boast that you won't get hit.",
    ),
    heel: byAudience(
      tell('This show has no villain. Turn heel, be rude, and they will cheer every hit you take.'),
      tell('They have come to boo you. Turn heel, be rude, and they will cheer every hit you take.'),
    ),
    // Whoever strikes the host is the villain that the show has missed.
    struck: tell('You hit the host. Now turn heel, be rude, and they will cheer every hit you take.'),
  },

  /** Vexalon keeps them in suspense, but not for ever. */
  nearly: tell(
    'A little more applause, and the show is over.',
    'People are looking for their coats. It only takes a little more applause.',
  ),
  late: status({ alone: 'It is late. Your line no longer has to climb all the way to the top.' }),
  later: status({ alone: 'Somebody is yawning. From now on the yellow line is high enough.' }),
};
