// What kind of run this is. Whoever wants to know asks here, by name.
// `world` works the answers out; modifications know it by its own names, and may replace them.
import { battler, postSIGMA, world } from '#framework';
import { SAVE } from '#game/save';
import { at, judged, outcome } from '#game/story';

/** Whether the story is over: the field is open, and whoever is left packs. */
export const isOver = (): boolean => SAVE.data.n.plot === at.fieldOpen;

/** Whether everybody packs, and hasn't fled from somebody who bullied them. */
export const isPacking = (): boolean => isOver() && !haveAllFled();

/** Whether this is the run in which Tavrin is fetched back, after everybody else has gone ahead. */
export const isRescue = (): boolean => SAVE.data.b.svr;

/** Whether everybody packs, and is glad to see the player once more. */
export const isParty = (): boolean => isPacking() && !isRescue();

/** Whether everybody has gone without the player: ahead, or away from them. */
export const haveAllGone = (): boolean => isRescue() || haveAllFled();

/** Whether all have left without the player, who in the last fight has beaten them until nobody got up. */
export const haveAllFled = (): boolean => world.runaway;

/** Whether the player is out to kill everybody, which shows from the parting with Morvena on. */
export const isKillingRoute = (): boolean => world.genocide;

/** How many have died by the player's hand, from the first frog to the king. */
export const killCount = (): number => world.trueKills;

/** Whether the player is known for hurting people: nobody buys from them, and what others would drink they throw. */
export const isPlayerCruel = (): boolean => world.meanie;

/** Whether too much has gone wrong for comfort: no pillow is warm anymore. */
export const hasTooMuchGoneWrong = (): boolean => world.darker;

/** Whether Zimble has turned time back, and has been beaten: puzzles are solved, and people remember what hasn't been. */
export const isAfterRewind = (): boolean => world.postnoot;

export const isInArchive = (): boolean => world.archive;

/** With how many the player has flirted. */
export const flirtCount = (): number => world.flirt;

/** How many there are to flirt with on the way, before those who wait at its end. */
export const flirtChances = (): number => world.flirt_state1.length;

/** Whether nobody is left where the player is: dead, or gone with all those who were bullied. */
export const isAreaEmpty = (): boolean => haveAllDiedHere() || haveAllFled();

/** Whether nobody is left where the player is, and most of them are dead. */
export const haveAllDiedHere = (): boolean => world.killed0;

/** Whether so many have died where the player is that the others hide, if there are any. */
export const haveManyDiedHere = (): boolean => world.killed5;

/** Whether bullying has outweighed killing where the player is, or in the area whose rooms begin with the letter. */
export const haveMoreFledThanDied = (letter?: string): boolean =>
  letter === undefined ? world.bullied : world.bullied_area(letter);

/** Whether those who aren't where they lived have run from the player, and aren't dead. */
export const areMissingAlive = (): boolean => world.bulrun;

/** Whether the player has killed whoever lived in the Outlands. */
export const areOutlandsEmpty = (): boolean => SAVE.data.n.kills_wastelands >= 16;

type Outcomes = typeof outcome;
type Mortal = { [Who in keyof Outcomes]: 'killed' extends keyof Outcomes[Who] ? Who : never }[keyof Outcomes];

/** Whether somebody of the story has died by the player's hand. */
export const isKilled = (who: Mortal): boolean =>
  SAVE.data.n[`state_${who}`] === (outcome[who] as { killed: number }).killed;

/** Whether Nereth, the captain, doesn't come back to her watch: she was left lying in the heat, or is dead. */
export const isCaptainMissed = (): boolean => SAVE.data.n.state_foundry_nereth !== outcome.foundry_nereth.alive;

/** The dogs who guard Osbrick's road. */
export const roadDogs = ['brumewick_vesto', 'brumewick_lesserdog', 'brumewick_dogs', 'brumewick_greatdog'] as const;

/** Whether one of them has died by the player's hand. */
export const isRoadDogDead = (): boolean => roadDogs.some(isKilled);

/** Whether no dog guards Osbrick's road anymore. Fexa, the last guard dog, fights in earnest then. */
export const areAllRoadDogsDead = (): boolean => world.dead_canine;

/** Whether word has come from the Outlands that the child kills. */
export const isBrumewickWarned = (): boolean => world.edgy;

/** Whether Brumewick is warned, or has been emptied by killing. Nobody asks the player home then. */
export const isBrumewickWarnedOrDead = (): boolean => world.edgy_x;

/** Whether somebody has died even after that, so that Gribb doesn't ask the player to dinner. */
export const hasGribbLostTrust = (): boolean => world.edgy_xx;

/** Whether Gribb has lost trust, or all around are dead: he waits nowhere on the way, and his stand is shut. */
export const hasGribbLeftPosts = (): boolean => world.edgy_xxx;

/** Whether Osbrick is dead, or will be, since the player kills everybody. */
export const isOsbrickDoomed = (): boolean => world.dead_skeleton;

/** Whether Tavrin, the boy with the horns, walks along. He only does with a killer. */
export const isTavrinAlong = (): boolean => world.hornkin;

/** Whether Bimm, who admires the captain, walks along. */
export const isBimmAlong = (): boolean => world.bimmo;

/** Whether somebody has died beside Bimm. He clowns no more in a fight then. */
export const isBimmHushed = (): boolean => SAVE.data.n.state_foundry_bimmdeath > 0;

/** Whether Sullimoop, the ghost who lay in the way, was struck for it. */
export const isSullimoopHurt = (): boolean => world.sad_ghost;

/** Whether Sullimoop likes the player, and has courage from it. */
export const isSullimoopFond = (): boolean => world.happy_ghost;

/** Whether Sullimoop is afraid, since somebody has died at his door, or his cousin Vexalon has. */
export const isSullimoopHiding = (): boolean => world.scared_ghost;

/** What Tessop, the scientist, takes the player for: one of `judged`. */
export const tessopsView = (): number => world.bad_lizard;
export const isFriendToTessop = (): boolean => tessopsView() === judged.friend;
export const isSuspectToTessop = (): boolean => tessopsView() === judged.suspect;
/** Whether Tessop takes the player for a threat, or for worse. */
export const isThreatToTessop = (): boolean => tessopsView() >= judged.threat;

/** Whether the player gets through Halcyra without Tessop's calls and help. */
export const hasTessopTurnedAway = (): boolean => world.badder_lizard;

/** Whether Tessop has turned away, and mourns too many to go on. */
export const isTessopGrieving = (): boolean => world.baddest_lizard;

/** How many of the dead Tessop has heard of. She hardly hears of the Outlands. */
export const killsKnownToTessop = (): number => world.tessop_percieved_kills;

/** Whether one of those whom the player is fighting has died, and hasn't just left. */
export const hasOneDied = (): boolean => battler.volatile.some(({ hp }) => hp <= 0);

/** Whether the gunner on the bridge of the core has died. */
export const isGallomereDead = (): boolean => world.killed_gallomere;

/** So many dead on the way to her are too many for Tessop to look forward to anybody. */
const MANY = 10;

/** Whether Tessop misses somebody: anybody in Halcyra or its core, or many from farther off. */
function hasTessopLostSomebody(): boolean {
  const { b, n } = SAVE.data;
  const isCoreHit = b.killed_sorvak || b.killed_somnard || n.corekills > 0 || isGallomereDead();
  const isCityHit = n.kills_halcyra > 0 || isKilled('halcyra_royalguards') || b.killed_zeffa;
  return isCityHit || isCoreHit || killsKnownToTessop() >= MANY;
}

/**
 * Whether Tessop is in good spirits, and looks forward to the player's voice. All that she says after they have left her
 * laboratory asks this, so that her mood doesn't jump from one meeting to the next.
 */
export const isTessopGlad = (): boolean => isFriendToTessop() && !hasTessopLostSomebody();

/** Whether the player kills on though Tessop has seen through them: Vexalon's last show is a fight to the death. */
export const hasGoneOnKilling = (): boolean => world.bad_robot;

/** Whether Vexalon has died in that fight, and all that he ran is dark. */
export const isVexalonOffAir = (): boolean => postSIGMA();
