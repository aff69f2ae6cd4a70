/*
 * Builds the menus of two lifts, each as a few spoken lines followed by a row of answers. The
 * story menus name only some of the floors. The general ones list a whole row of names and put
 * "Stay here" in place of the floor that the player is on, so an answer keeps its position
 * whichever floor asks. The menus are functions, so the plot is read when a lift is used.
 */
import { isRescue, isTavrinAlong } from '#content/common/story/run';
import { choicer } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { ask, dark, look, tell, think } from '../lines';

/**
 * The order here is the order of the answers, with Level Three before Level Two. A panel's `here`
 * has to match one of these strings exactly, or no answer turns into "Stay here". For "Opera" the
 * fifth one does.
 */
const floors = ['Landing', 'Level One', 'Level Three', 'Level Two', 'Opera', 'Hotel'];
const halls = ['Hotel', 'Core', 'Core Exit', 'Citadel'];

/** The lift knows where it is, and doesn't go there. */
const except = (names: readonly string[], here: string) => names.map(name => (name === here ? 'Stay here' : name));

/** Six buttons fill the box, so the question comes before them. */
const panel = (here: string, thing: string, turn?: string) => (): string[] => [
  ...look(thing, turn),
  choicer.create('', ...except(floors, here)),
];

/**
 * The outer call fixes the floor as the module loads, and the inner one asks. For "Core" the
 * answers are Hotel, Stay here, Core Exit and Citadel.
 */
const coreLift = (here: string, thing: string, turn: string) => () =>
  ask(look(thing, turn), 'Where to?', ...except(halls, here));

const stay = 'Stay here';
const isOpen = () => SAVE.data.n.plot >= at.opera;

/** The lift of the walkways and the hotel. */
const lift = {
  // The story menus leave out the current floor and put `stay` last, so the position of an answer
  // depends on the menu. The second answer here is Level Three once `isOpen` holds, but `stay`
  // before that.
  elevatorStory1: () =>
    isOpen()
      ? ask(
          tell('All the buttons are lit. It must be a big night.'),
          'Which one?',
          'Level Two',
          'Level Three',
          'Opera',
          stay,
        )
      : ask(tell('Six buttons. One works. It has been pressed a lot.'), 'Go up?', 'Level Two', stay),
  elevatorStory2: () =>
    isOpen()
      ? ask(
          tell('All the buttons are lit. It must be a big night.'),
          'Which one?',
          'Level One',
          'Level Three',
          'Opera',
          stay,
        )
      : ask(tell('The lift hums. It only knows the one song.'), 'Go down?', 'Level One', stay),
  elevatorStory3: () =>
    ask(
      tell('One button glows green: OPERA. Somebody has kissed it.'),
      'Which one?',
      'Opera',
      'Level One',
      'Level Two',
      stay,
    ),
  elevatorStory4: () =>
    ask(
      tell('The lift plays the first note of a song, again and again.'),
      'Which one?',
      'Level Three',
      'Level One',
      'Level Two',
      stay,
    ),
  /** It won't go, or it has nowhere to go. */
  elevatorStory6(isFinal = false) {
    // A rescue wins over everything else, even when `isFinal` is set. Tavrin's line needs both a
    // final ride and Tavrin's company.
    if (isRescue()) return think('The buttons do nothing. You let the lift sleep.');
    if (!isFinal) return tell('The buttons do nothing. The lift has the day off.');
    return isTavrinAlong() ? dark(['plainClosed', 'We have been down there.']) : tell('The buttons do nothing.');
  },
  elevator1: panel('Level One', 'The buttons have just been polished.', 'Yours will be the first smudge.'),
  elevator2: panel('Level Two', 'The lift hums along with you.', "You weren't humming."),
  elevator3: panel('Level Three', 'Six buttons.', 'They light up in the wrong order.'),
  elevator4: panel('Opera', 'The lift plays the last note of the song, again and again.'),
  elevator5: panel('Hotel', 'A sign asks you to tip the lift.', 'It has no pockets.'),
  elevator6: panel('Landing', 'It smells like warm iron down here.'),
};

/**
 * The first lift stays nested under `overworld` because both use keys such as `elevatorStory1` and
 * `elevator1`. Spread into one object, the later ones would replace the earlier.
 */
export const lifts = {
  overworld: { lift },
  // The lift behind the hotel goes to the core, and farther than anybody needs to.
  elevatorStory1: () => ask(tell('Only one button is lit. CORE. STAFF ONLY. OR ANYBODY.'), 'Go down?', 'Core', stay),
  elevatorStory2: () => ask(tell('Only one button is lit. It plays music when you touch it.'), 'Go up?', 'Hotel', stay),
  elevatorStory3: () =>
    ask(
      tell("Only one button is lit. It's older than the others.", 'Somebody wrote MIND THE STEP under it.'),
      'Go on?',
      'Citadel',
      stay,
    ),
  elevator1: coreLift('Hotel', 'Four buttons work. One has a light.', 'The last one is cold.'),
  elevator2: coreLift('Core', 'Four buttons work. One has a light.', "They're all warm."),
  elevator3: coreLift('Core Exit', 'Four buttons work. One has a light.', 'The others are painted on.'),
  elevator4: coreLift('Citadel', 'Four buttons work. One has a light.', 'The king put a carpet in here.'),
  /** Somebody has been here before the player, and doesn't want to be met. */
  approachescape: think("Footsteps, going away from you. They're in no hurry at first."),
};
