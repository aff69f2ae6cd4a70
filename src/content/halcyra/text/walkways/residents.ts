// Those who stand about on the walkways. All of them would rather be on the screen.
import { isOsbrickDoomed } from '#content/common/story/run';
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { isStandShut } from '../../story';
import { chat } from '../chat';
import { resident } from '../lines';

export const residents = {
  /** A dark flame beside the lift, where the light is worst. */
  a_blackfire: chat({
    usual: [
      resident(
        "I've been to forty auditions. They say I'm too dark for television.",
        'I could be the part where the screen goes black! I know it by heart!',
      ),
      resident('Watch. ...That was it.', 'Did you get goose bumps?'),
    ],
    over: [
      resident('They let me do the blackout at the very end!', "It's the only part that EVERYONE sees!"),
      resident("I'm doing it right now. Can you still see me?"),
    ],
  }),
  /** Beside the first jet pads. */
  a_greenfire: chat({
    usual: [
      resident(
        'You want to fly over? With the JETS?',
        'I did it once. I was too scared to fly back. So I live here now.',
      ),
      resident("My brother's over there, by the lift. He's the dark one. We wave on Sundays."),
    ],
  }),
  /** A filing cabinet with a tie. */
  a_businessdude: chat({
    usual: [
      resident(
        "I'm on my way to a meeting. It's upstairs. It started six years ago.",
        "I'm on the list of speakers. I'm waiting for my name to come up.",
      ),
      resident("Please don't lean on me. That's how my second drawer opens.", "It's personal."),
    ],
    over: [
      resident('The meeting is over! We have a result!', "We'll meet again."),
      resident('On a new planet. At ten.'),
    ],
  }),
  /** Ixmere, a hen with a handbag. While Gribb sells corn dogs there, she has one. */
  a_harpy: () => (isStandShut() ? withoutStick() : withStick()),
  /** A lion who is dressed for the opera, and has been for days. */
  a_dresslion: chat({
    usual: [
      () =>
        SAVE.data.n.plot < at.operaEnd
          ? resident(
              "It's for the opera tonight! Is it too much?",
              "It's too much! I asked for too much! I paid for too much!",
            )
          : resident("The opera's over? I was still choosing the crown!", "Now it's too much for NOTHING!"),
      resident("I've worn it since Monday, so it won't be nervous."),
    ],
    over: [
      resident("What do you wear to a new planet? I've packed seven crowns and no socks."),
      resident("This one's just for standing in line."),
    ],
  }),
  /** A heron on roller skates, in the corridor that used to go round. */
  a_proskater: chat({
    usual: [
      resident('It was you! You stopped the corridor!', "I'd been going around in it since March! I was in the LEAD!"),
      resident("Now there's a wall at the end. I find it every time."),
    ],
    missing: resident("You can go fast now. There's no one to run into.", "I'm going slowly."),
  }),
  /** The clam fellow, a clam with a tie, who dances with his back to the world. */
  a_clamguy: chat({
    usual: [
      resident('Oh! ...How long have you been standing there?', "I'm in insurance. This is my lunch break."),
      resident('You saw nothing. If you did: was the middle part good?'),
    ],
  }),
  /** A red pepper beside the fountain. */
  a_madguy: chat({
    usual: [
      resident(
        'A FOUNTAIN! Of HIMSELF! And who has to LOOK at it?',
        "I do! I come here every DAY! That's how ANGRY I am!",
      ),
      resident("And the water is DELICIOUS! That's the WORST part!"),
    ],
    missing: resident('...', 'No one tells me to calm down anymore.'),
    over: [
      resident("Everyone's LEAVING! And who's taking the fountain? NO ONE!", 'So I bought a CART!'),
      resident("It's for the new garden! I'll HATE it there!"),
    ],
  }),
};

/** After a fight from which an opponent has not come back. */
export const witnesses = {
  businessKILLER: resident('I saw nothing. I have to put it in the minutes, but I saw nothing.'),
  harpyKILLER: resident('...', 'It was next in line.'),
};

const withStick = pager.create(
  0,
  resident("These corn dogs are terrible. I've had a dozen.", "I just want the sticks. I'm building a nest."),
  resident('Two more, and it has a balcony.'),
);
const withoutStick = pager.create(
  0,
  () =>
    isOsbrickDoomed()
      ? resident('The corn dog man has closed. His note says: "family."', "I can't build with a note.")
      : resident(
          'The corn dog man is gone. He left a note. It says: "back soon, in a way."',
          "I can't build with a note.",
        ),
  resident("It's a very modern nest. It has no middle."),
);
