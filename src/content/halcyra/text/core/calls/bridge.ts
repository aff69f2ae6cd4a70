// Gallomere, a gunner whom nobody visits.
import { isGallomereDead, isKillingRoute } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { either, tell, tessop } from '../../lines';
import type { Line } from './lines';

/**
 * The shortcut flag is read when core15 calls this, not at load. The result is a list to be spread
 * into tessop's arguments: one line with the flag set, two without it.
 */
const ahead = (): Line[] =>
  SAVE.data.b.ubershortcut
    ? [['theFactIs', "There's one more hall before the lift. I'm in it."]]
    : [
        ['cutscene2', "The lift to the Citadel is just ahead. There's no one else down there."],
        ['inquisitive', '...Then whose dot is that?'],
      ];

/**
 * Who is alive and which route is being played can change after this module loads, so each entry
 * is a function that asks anew when its text is wanted. A finished array here would freeze the
 * answer from load time.
 */
export const bridge = {
  core14: () =>
    tessop(
      ['neutralSweat', "Gallomere guards this bridge. He's at the other end."],
      either(
        ['side', "Go right up to him. He's been alone there for two years."],
        ['worried', "He's been alone there for two years. Be nice. Please."],
      ),
    ),
  // Gallomere speaks for himself.
  core14a: () =>
    isKillingRoute()
      ? tell('Stop.', "I know who you are. It's been on the radio all day.")
      : tell('STOP! Nobody crosses this bridge!', "Nobody has ever tried. But if they did, that's what I'd say."),
  core14b: () =>
    isKillingRoute()
      ? tell("I'm the last one here. I'm going to say it anyway: nobody crosses.")
      : tell("This is my face for visitors. You're the first to see it."),
  // Only the branch where he lives ends with ahead(). The other one brings its own word about the
  // lift, so the joke about the dot can't follow a death.
  core15: () =>
    isGallomereDead()
      ? tessop(
          ['sideSad', 'He used to call me at night and ask what time it was.'],
          ['theFactIs', 'He had a clock.'],
          ['cutscene3', "The lift's ahead. Just go."],
        )
      : tessop(
          either(
            ['soAwesome', "He's going home! He hasn't been home in two years!"],
            ['neutralSweat', 'He gets to go home. ...Thank you.'],
          ),
          ...ahead(),
        ),
};
