// Somebody jumps out, as agreed; and a riddle lowers the pylons.

import { held, type Scene, say, walkHer } from '#content/common/stage';
import { battler, choicer, dialogue, header, player, ultimaFacer } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { outlandsGroups } from '../../battles/groups';
import { Escort } from '../../stage/escort';
import { lowerPylons, showLowered } from '../../stage/pylons';
import { outlandsStates } from '../../states';
import { isAmbushSpoilt } from '../../story/lessons';
import { outlandsText } from '../../text';

const text = outlandsText.a_outlands;

const PYLONS = 'dangerPylon';

async function bePounced(): Promise<void> {
  const { n } = SAVE.data;
  if (n.plot >= at.ambush) return;
  n.plot = at.ambush;
  await battler.encounter(player, outlandsGroups.faketadrook);
  setUp();
  const morvena = outlandsStates.script('danger_puzzle').escort?.morvena;
  if (morvena && !isAmbushSpoilt()) morvena.face = 'down';
}

/** Between her lessons the caretaker has a word of advice. */
async function askAdvice(): Promise<void> {
  const { n } = SAVE.data;
  const morvena = outlandsStates.script('danger_puzzle').escort?.morvena;
  if (n.plot >= at.riddleSolved || !morvena) return;
  const { face } = morvena;
  morvena.face = ultimaFacer(morvena);
  const { a, b } = text.morvenadanger;
  // She is in no mood for jokes when somebody has died.
  await say(...(n.plot < at.riddleAsked && n.state_wastelands_tadrook !== outcome.wastelands_tadrook.killed ? a : b));
  morvena.face = face;
  if (n.plot === at.ambush) n.plot = at.riddleAsked;
  else if (n.plot === at.riddleRead) n.plot = at.riddleReady;
}

async function readTerminal(): Promise<void> {
  const { n } = SAVE.data;
  if (n.plot >= at.captain) return dialogue('auto', ...text.danger_puzzle8());
  await say(...text.danger_puzzle2());
  if (n.plot === at.ambush) n.plot = at.riddleRead;
  else if (n.plot === at.riddleAsked) n.plot = at.riddleReady;
  else if (n.plot === at.riddleRead || n.plot === at.riddleReady) await solveRiddle();
}

/** The second time she comes to help. */
async function solveRiddle(): Promise<void> {
  const morvena = outlandsStates.script('danger_puzzle').escort!.morvena;
  await say(...text.danger_puzzle3());
  // To the child's side, who may stand to the left of the screen as well as in front.
  const side = Math.min(130, player.x - 24);
  if (side < morvena.x) await walkHer(morvena, { x: -3, y: 0 }, ({ x }) => x > side);
  await walkHer(morvena, { x: 0, y: 3 }, ({ y }) => y < 170);
  if (side > morvena.x) await walkHer(morvena, { x: 3, y: 0 }, ({ x }) => x < side);
  morvena.face = 'right';
  await renderer.pause(850);
  await say(...text.danger_puzzle4());
  const curious = choicer.result === 0;
  SAVE.data.b.w_state_riddleskip ||= !curious;
  await say(...(curious ? text.danger_puzzle5a : text.danger_puzzle5e()));
  await Promise.all([
    walkHer(player, { x: 0, y: 3 }, ({ y }) => y < 200).then(() => {
      player.face = 'up';
    }),
    walkHer(morvena, { x: 3, y: 0 }, ({ x }) => x < 160).then(() =>
      walkHer(morvena, { x: 0, y: -3 }, ({ y }) => y > 170),
    ),
  ]);
  await renderer.pause(1250);
  if (curious) {
    morvena.face = 'down';
    await renderer.pause(650);
    await say(...text.danger_puzzle5b, ...(SAVE.data.b.oops ? text.danger_puzzle5d : text.danger_puzzle5c));
    await renderer.pause(250);
    morvena.face = 'up';
  }
  header('x1').then(() => lowerPylons(PYLONS));
  await renderer.pause(1150);
  await say(...text.danger_puzzle6());
  await walkHer(morvena, { x: -3, y: 0 }, ({ x }) => x > 100);
  await walkHer(morvena, { x: 0, y: -3 }, ({ y }) => y > 150);
  await walkHer(morvena, { x: -3, y: 0 }, ({ x }) => x > 40);
  morvena.face = 'right';
  SAVE.data.n.plot = at.riddleSolved;
  await renderer.pause(650);
  await say(...text.danger_puzzle7());
}

async function introduce({ morvena }: Escort): Promise<void> {
  game.movement = false;
  morvena.face = 'down';
  await renderer.pause(350);
  await say(...text.danger_puzzle1());
  SAVE.data.n.plot = at.riddle;
  game.movement = true;
  await walkHer(morvena, { x: 0, y: -4 }, ({ y }) => y > 140);
  morvena.face = 'left';
}

async function leave(escort: Escort): Promise<void> {
  const { n } = SAVE.data;
  await escort.near(45, () => n.plot === at.riddleSolved && game.room === 'w_danger');
  n.plot = at.riddleEnd;
  await escort.leave(() => walkHer(escort.morvena, { x: -3, y: 0 }, ({ x }) => x > 20));
}

const waitingPlace = (plot: number) => {
  if (plot < at.riddle) return { x: 100, y: 340 };
  return plot < at.riddleSolved ? { x: 100, y: 140 } : { x: 40, y: 150 };
};

function setUp(): void {
  const { plot } = SAVE.data.n;
  if (plot > at.riddleReady) showLowered(PYLONS);
  const state = outlandsStates.script('danger_puzzle');
  if (state.escort || plot > at.riddleSolved || (plot < at.riddle && !game.movement)) return;
  const face = plot < at.ambush || isAmbushSpoilt() ? 'left' : plot < at.riddleSolved ? 'down' : 'right';
  const escort = new Escort({ room: 'w_danger', talk: ['morvenadanger'], position: waitingPlace(plot), face });
  state.escort = escort;
  leave(escort);
  if (plot < at.riddle) introduce(escort);
}

export const askForAdvice = held(askAdvice);

export const danger: Scene = what => {
  if (what === 'tadrook') return held(bePounced)();
  return what === 'terminal' ? held(readTerminal)() : setUp();
};
