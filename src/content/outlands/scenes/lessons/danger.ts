// Tadrook jumps out, as agreed with Morvena; and a riddle lowers the pylons.

import { Escort, held, lookAt, type Scene, say, still, walkRoute } from '#content/common/stage';
import { isKilled } from '#content/common/story/run';
import type { PlainPoint } from '#engine/core';
import type { KintarCharacter } from '#engine/scene';
import { battler, choicer, header, player } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { outlandsGroups } from '../../battles/groups';
import { lowerPylons, showLowered } from '../../stage/pylons';
import { plays } from '../../stage/things';
import { outlandsStates } from '../../states';
import { isAmbushSpoilt } from '../../story/lessons';
import { outlandsText } from '../../text';

/**
 * Runs the room as a chain of plot values in SAVE.data.n, which the handlers move forward and
 * setUp reads to restore the scene. Entering places Morvena and starts leave, which stays pending
 * until the riddle is solved. The ambush opens the riddle; advice and the terminal then advance it
 * in either order, and a second reading of the terminal leads to solveRiddle. The escort is shared
 * through the danger_puzzle script state.
 */
const text = outlandsText.a_outlands;

const PYLONS = 'dangerPylon';

const escort = () => outlandsStates.script('danger_puzzle').escort;

async function bePounced(): Promise<void> {
  const { n } = SAVE.data;
  if (n.plot >= at.ambush) return;
  // Set before the battle, so that another touch returns at the check above.
  n.plot = at.ambush;
  await battler.encounter(player, outlandsGroups.faketadrook);
  // Makes an escort if there is none, which is why the guide is looked up only afterwards. One who
  // was already there still faces left from introduce and has to be turned.
  setUp();
  const morvena = escort()?.guide;
  if (morvena && !isAmbushSpoilt()) morvena.face = 'down';
}

/** Between her lessons Morvena has a word of advice. */
async function askAdvice(): Promise<void> {
  const { n } = SAVE.data;
  if (n.plot >= at.riddleSolved) return;
  const { a, b } = text.morvenadanger;
  // Morvena is in no mood for jokes when the frog has died.
  const isGrave = n.plot >= at.riddleAsked || isKilled('wastelands_tadrook');
  await escort()?.answer(...(isGrave ? b : a));
  // Advice and terminal meet at riddleReady: from ambush, asking gives riddleAsked and reading
  // then gives riddleReady; reading first gives riddleRead, and asking then gives riddleReady.
  if (n.plot === at.ambush) n.plot = at.riddleAsked;
  else if (n.plot === at.riddleRead) n.plot = at.riddleReady;
}

async function readTerminal(): Promise<void> {
  const { n } = SAVE.data;
  if (n.plot >= at.captain) return say(...text.danger_puzzle8());
  await say(...text.danger_puzzle2());
  if (n.plot === at.ambush) n.plot = at.riddleRead;
  else if (n.plot === at.riddleAsked) n.plot = at.riddleReady;
  else if (n.plot === at.riddleRead || n.plot === at.riddleReady) await solveRiddle(escort()!.guide);
}

/** The second time Morvena comes to help. */
async function solveRiddle(morvena: KintarCharacter): Promise<void> {
  lookAt(morvena);
  await say(...text.danger_puzzle3());
  // To the child's side, who may stand to the left of the screen as well as in front.
  const side = Math.min(130, player.x - 24);
  await walkRoute(morvena, 3, `left ${side}`, 'down 170', `right ${side}`, 'right');
  await renderer.pause(850);
  await say(...text.danger_puzzle4());
  const curious = choicer.result === 0;
  // Once true this stays true, whatever is chosen later.
  SAVE.data.b.w_state_riddleskip ||= !curious;
  await say(...(curious ? text.danger_puzzle5a : text.danger_puzzle5e()));
  await Promise.all([walkRoute(player, 3, 'down 200', 'up'), walkRoute(morvena, 3, 'right 160', 'up 170')]);
  await renderer.pause(1250);
  if (curious) {
    morvena.face = 'down';
    await renderer.pause(650);
    await say(...text.danger_puzzle5b, ...(SAVE.data.b.oops ? text.danger_puzzle5d : text.danger_puzzle5c));
    await renderer.pause(250);
    morvena.face = 'up';
  }
  // Set up before the lines below and not awaited, so the pylons can go down while the scene runs
  // on.
  void header('x1').then(() => lowerPylons(PYLONS));
  await renderer.pause(1150);
  await say(...text.danger_puzzle6());
  // Ends at 40, 150 facing right, where waitingPlace puts her from riddleSolved on; the two have
  // to agree.
  await walkRoute(morvena, 3, 'left 100', 'up 150', 'left 40', 'right');
  // Fulfils the plot condition that leave has been waiting for.
  SAVE.data.n.plot = at.riddleSolved;
  lookAt(morvena);
  await renderer.pause(650);
  await say(...text.danger_puzzle7());
}

async function introduce(morvena: KintarCharacter): Promise<void> {
  morvena.face = 'down';
  await renderer.pause(350);
  await say(...text.danger_puzzle1());
  SAVE.data.n.plot = at.riddle;
  // Not awaited, so the child can move while she walks to the spot waitingPlace gives for this
  // plot.
  void walkRoute(morvena, 4, 'up 140', 'left');
}

async function leave(morvena: Escort): Promise<void> {
  const { n } = SAVE.data;
  // The plot and the room are both tested, because this wait starts as soon as the escort is made.
  await morvena.near(45, () => n.plot === at.riddleSolved && game.room === 'w_danger');
  n.plot = at.riddleEnd;
  await morvena.leave(3, 'left 20');
}

/** Where Morvena waits, as far as the story has come. */
function waitingPlace(plot: number): Pick<KintarCharacter, 'face'> & { position: PlainPoint } {
  if (plot < at.riddle) return { position: { x: 100, y: 340 }, face: 'left' };
  if (plot < at.riddleSolved)
    return { position: { x: 100, y: 140 }, face: plot < at.ambush || isAmbushSpoilt() ? 'left' : 'down' };
  return { position: { x: 40, y: 150 }, face: isAmbushSpoilt() ? 'left' : 'right' };
}

function setUp(): void {
  const { plot } = SAVE.data.n;
  if (plot > at.riddleReady) showLowered(PYLONS);
  // Before the introduction nothing is placed unless the child can move; a later call can still do
  // it.
  if (escort() || plot > at.riddleSolved || (plot < at.riddle && !game.movement)) return;
  const morvena = new Escort({ who: 'morvena', room: 'w_danger', talk: plays('morvenadanger'), ...waitingPlace(plot) });
  outlandsStates.script('danger_puzzle').escort = morvena;
  void leave(morvena);
  if (plot < at.riddle) void still(() => introduce(morvena.guide));
}

export const askForAdvice = held(askAdvice);

export const danger: Scene = what => {
  if (what === 'tadrook') return held(bePounced)();
  return what === 'terminal' ? held(readTerminal)() : setUp();
};
