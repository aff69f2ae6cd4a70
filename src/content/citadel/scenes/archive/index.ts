// Six memories, in broken copies of the places that they come from.
import type { Scenes } from '#content/common/stage';
import { askAboutLight } from './beams';
import { brumewick } from './brumewick';
import { endings } from './endings';
import { ringzone } from './gates';
import { handouts } from './handouts';
import { lift } from './lift';
import { loop } from './loop';
import { outlands } from './outlands';
import { exitarchive } from './way-out';

export { enterPylons } from './beams';
export { meetSleepers, showBeds } from './beds';
export { enterCheckpoint, enterTowers, fixPillars } from './brumewick';
export { enterHall, halls } from './gates';
export { greet } from './greetings';
export { showKeepsake } from './keepsakes';
export { enterCar, enterLanding, enterSquare, showFlowers } from './lift';
export { enterCorridor, enterStreet, enterYard } from './loop';
export { openField, showSwitch } from './outlands';
export { archiveBattle } from './return';
export { listenToNight } from './surface';

/**
 * The spread records and the three entries below them form one flat table, so handler names must
 * be unique across all of them: a later duplicate would silently replace an earlier one, and a key
 * written below the spreads wins over any of theirs. `satisfies` checks the entries against
 * `Scenes` but keeps the exact keys visible to importers.
 */
export const archive = {
  ...brumewick,
  ...endings,
  ...handouts,
  ...lift,
  ...loop,
  ...outlands,
  cf1_integrity: askAboutLight,
  exitarchive,
  ringzone,
} satisfies Scenes;
