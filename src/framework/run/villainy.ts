import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { world } from './world';

/**
 * Whether the player has made a name as a villain, short of what turns Tessop against them. From the meeting with her on,
 * what they had done by then decides.
 */
export function iFancyYourVilliany(): boolean {
  const { n } = SAVE.data;
  if (n.bad_lizard >= 2 || n.state_foundry_nereth === outcome.foundry_nereth.killed) return false;
  const [bullies, kills] =
    n.plot < at.tessop ? [n.bully, world.trueKills] : [n.state_halcyra_basebully, n.state_halcyra_basekill];
  return bullies - (n.bully_wastelands * 7) / 8 > 9 || kills - (n.kills_wastelands * 7) / 8 > 9;
}

/** From how many resets on they are taken notice of: fewer with each run that killed everybody. */
export function resetThreshold(): number {
  if (world.postnoot) return 0;
  switch (SAVE.flag.n.genocide_milestone) {
    case 0:
      return SAVE.flag.n.killed_gribb >= 1 ? 8 : Infinity;
    case 1:
      return 4;
    case 2:
    case 3:
      return 2;
    default:
      return 1;
  }
}
