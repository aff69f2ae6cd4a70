// What Tavrin says beside a killer on the way through the core.
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { dark } from '../lines';

/** Whether Tavrin has opened the bridge in an earlier run. */
const isOldHat = () => SAVE.flag.n.ga_tavrinCore1 > 1;

export const notes = {
  core0: () =>
    dark(
      ['plain', 'The core. It lit the whole outpost. Two lamps are left.'],
      ['plainClosed', 'We go through it, and up to the Citadel.'],
    ),
  core1: dark(['focusSide', 'Two people stood here and waited for us.'], ['plain', 'They thought better of it.']),

  // A door with two switches, and a bridge that knows Tavrin.
  core2: () =>
    dark(
      ['plain', 'The big door is shut.'],
      ['plain', 'There is a switch on the left, and one on the right.'],
      ['focusSide', 'Wait.'],
    ),
  core3: dark(['focus', 'Bridge. Let us across.']),
  core4a: dark(
    ['ohReally', 'It still knows our voice. They never took us off the list.'],
    ['plainClosed', 'They must have forgotten.'],
  ),
  core4b: () =>
    isOldHat()
      ? dark(['plain', 'Left or right. I shall be at the door.'])
      : dark(
          ['plain', 'I shall be at the door. You go left or right and press a switch.'],
          ['plainClosed', 'Whoever stands in front of it is yours.'],
        ),
  core5: dark(['plain', 'Not that way. There is nobody left to wave to.']),
  core6a: () =>
    SAVE.data.n.state_halcyra_corepath_warrior === outcome.halcyra_corepath_warrior.switched
      ? dark(['smirk', 'That was quick. They were out of tune anyway.'])
      : dark(['huh', 'You solved a puzzle. With lamps.']),
  core6b: dark(['plain', 'The door is open. Come.']),
  timewaster: () => dark(['furrow', 'The door is open, $(name). It is the other way.']),

  // The last door before the stage.
  core7a: dark(['plain', 'Stop here.']),
  core7b: dark(['focusSide', 'He is behind this door. He is not rehearsing. He always rehearses.']),
  core7c: dark(['plain', 'Whatever he shows us, do not clap.']),
};
