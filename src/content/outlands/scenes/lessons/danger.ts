// Somebody jumps out, as agreed; and a riddle lowers the pylons.
import { held, type Scene, say, walkHer } from '#content/common/stage';
import { battler, choicer, dialogue, header, player, ultimaFacer } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outlandsGroups } from '../../battles/groups';
import { Escort } from '../../stage/escort';
import { lowerPylons, showLowered } from '../../stage/pylons';
import { outlandsStates } from '../../states';
import { outlandsText } from '../../text';

const text = outlandsText.a_outlands;

const PYLONS = 'dangerPylon';

/** Whether the staged attack has gone wrong: its actor has fled, or died. */
const spoilt = () => [3, 5].includes(SAVE.data.n.state_wastelands_tadrook);

async function bePounced(): Promise<void> {
  const { n } = SAVE.data;
  if (n.plot >= 2.6) return;
  n.plot = 2.6;
  await battler.encounter(player, outlandsGroups.faketadrook);
  setUp();
  const morvena = outlandsStates.script('danger_puzzle').escort?.morvena;
  if (morvena && !spoilt()) morvena.face = 'down';
}

/** Between her lessons the caretaker has a word of advice. */
async function askAdvice(): Promise<void> {
  const { n } = SAVE.data;
  const morvena = outlandsStates.script('danger_puzzle').escort?.morvena;
  if (n.plot >= 2.61 || !morvena) return;
  const { face } = morvena;
  morvena.face = ultimaFacer(morvena);
  const { a, b } = text.morvenadanger;
  // She is in no mood for jokes when somebody has died.
  await say(...(n.plot < 2.602 && n.state_wastelands_tadrook !== 5 ? a : b));
  morvena.face = face;
  if (n.plot === 2.6) n.plot = 2.602;
  else if (n.plot === 2.601) n.plot = 2.603;
}

async function readTerminal(): Promise<void> {
  const { n } = SAVE.data;
  if (n.plot >= 48) return dialogue('auto', ...text.danger_puzzle8());
  await say(...text.danger_puzzle2());
  if (n.plot === 2.6) n.plot = 2.601;
  else if (n.plot === 2.602) n.plot = 2.603;
  else if (n.plot === 2.601 || n.plot === 2.603) await solveRiddle();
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
  SAVE.data.n.plot = 2.61;
  await renderer.pause(650);
  await say(...text.danger_puzzle7());
}

async function introduce({ morvena }: Escort): Promise<void> {
  game.movement = false;
  morvena.face = 'down';
  await renderer.pause(350);
  await say(...text.danger_puzzle1());
  SAVE.data.n.plot = 2.5;
  game.movement = true;
  await walkHer(morvena, { x: 0, y: -4 }, ({ y }) => y > 140);
  morvena.face = 'left';
}

async function leave(escort: Escort): Promise<void> {
  const { n } = SAVE.data;
  await escort.near(45, () => n.plot === 2.61 && game.room === 'w_danger');
  n.plot = 2.62;
  await escort.leave(() => walkHer(escort.morvena, { x: -3, y: 0 }, ({ x }) => x > 20));
}

const waitingPlace = (plot: number) => {
  if (plot < 2.5) return { x: 100, y: 340 };
  return plot < 2.61 ? { x: 100, y: 140 } : { x: 40, y: 150 };
};

function setUp(): void {
  const { plot } = SAVE.data.n;
  if (plot > 2.603) showLowered(PYLONS);
  const state = outlandsStates.script('danger_puzzle');
  if (state.escort || plot > 2.61 || (plot < 2.5 && !game.movement)) return;
  const face = plot < 2.6 || spoilt() ? 'left' : plot < 2.61 ? 'down' : 'right';
  const escort = new Escort({ room: 'w_danger', talk: ['morvenadanger'], position: waitingPlace(plot), face });
  state.escort = escort;
  leave(escort);
  if (plot < 2.5) introduce(escort);
}

export const askForAdvice = held(askAdvice);

export const danger: Scene = what => {
  if (what === 'tadrook') return held(bePounced)();
  return what === 'terminal' ? held(readTerminal)() : setUp();
};
