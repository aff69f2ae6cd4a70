import { ca_state } from '../../story/archive';
import { resident, tell } from '../lines';
import { kindness } from './guests';

/** Somebody who has slept for a long time, and wakes as the lift goes up. */
const floors: readonly string[][] = [
  kindness('Mm? Is somebody there? ...Have you eaten?'),
  kindness("I was dreaming of a lift. You were in it. You didn't have a coat."),
  kindness("There was a man. He asked if I'd like to stay. He had made soup."),
  kindness('I said yes. It seemed to mean so much to him.'),
  kindness("It's getting windy. Take my umbrella. I left it somewhere real."),
  kindness("He comes and sits with us, you know. He thinks we can't hear him."),
  kindness('Somebody ought to make HIM soup.'),
  kindness("Nearly there. He'll be on the square. Go gently. He isn't expecting anybody."),
  kindness('Good morning.'),
];

/** Two landings high above the ground, and a lift that only knows up. */
export const lift = {
  overworld: {
    ca_lift: tell('The panel says that you have arrived. It would like you to look around first.'),
    ca_floartex: (): string[] => floors[ca_state.floor] ?? [],
  },
  trivia: {
    ca_lumivet: tell('Lumivets. They glow for whoever lives one floor up.'),
    ca_neuteral: resident(
      'The lift only goes up. I have no opinion on that.',
      "You have to walk round between two rides, or it thinks you've arrived.",
    ),
  },
};
