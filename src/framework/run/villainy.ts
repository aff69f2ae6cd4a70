import { SAVE } from '#game/save';
import { at, judged, milestone, outcome } from '#game/story';
import { world } from './world';

/**
 * Whether the player has made a name as a villain, short of what turns Tessop against them. From the meeting with her on,
 * what they had done by then decides.
 */
export function iFancyYourVilliany(): boolean {
  const { n } = SAVE.data;
  if (n.bad_lizard >= judged.threat || n.state_foundry_nereth === outcome.foundry_nereth.killed) return false;
  const [bullies, kills] =
    n.plot < at.tessop ? [n.bully, world.trueKills] : [n.state_halcyra_basebully, n.state_halcyra_basekill];
  return bullies - (n.bully_wastelands * 7) / 8 > 9 || kills - (n.kills_wastelands * 7) / 8 > 9;
}

/** Notes that the player has come so far on the killing road. */
export function reachMilestone(reached: number): void {
  const { n } = SAVE.flag;
  n._genocide_milestone_last = reached;
  n.genocide_milestone = Math.max(n.genocide_milestone, reached);
}

/** How many killing runs Zimble goes along with: fewer, the farther the killing road was ever walked. */
export function resetThreshold(): number {
  if (world.postnoot) return 0;
  switch (SAVE.flag.n.genocide_milestone) {
    case milestone.none:
      return SAVE.flag.n.killed_gribb >= 1 ? 8 : Infinity;
    case milestone.osbrickDead:
      return 4;
    case milestone.captainDead:
    case milestone.stageOpen:
      return 2;
    default:
      return 1;
  }
}
