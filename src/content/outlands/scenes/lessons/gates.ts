// Gates that need two people, Morvena and the child, each on a button of their own.

import { sounds } from '#assets';
import {
  Escort,
  faceToFace,
  held,
  instanceDestroy,
  lookAt,
  pictureOf,
  say,
  sayAbove,
  still,
  tagged,
  walkRoute,
} from '#content/common/stage';
import type { KintarCharacter, KintarEntity, KintarObject } from '#engine/scene';
import { player, type Tag } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { OPEN, runOpen } from '../../stage/pylons';
import { plays } from '../../stage/things';
import { outlandsStates } from '../../states';
import { outlandsText } from '../../text';

const text = outlandsText.a_outlands;

/**
 * The pairs of buttons: where Morvena's lies, how far the story is when she has pressed it, and what she says then and
 * when the gate has opened. By the last pair the child knows what to do.
 */
const pairs = [
  {
    y: 170,
    plot: at.gates,
    hint: (again: boolean) => (again ? text.tutorial_puzzle2a : text.tutorial_puzzle2),
    praise: () => text.tutorial_puzzle3,
  },
  {
    y: 250,
    plot: at.firstGate,
    hint: (again: boolean) => (again ? text.tutorial_puzzle4a : text.tutorial_puzzle4),
    praise: () => text.tutorial_puzzle5,
  },
  { y: 330, plot: at.secondGate, praise: () => text.tutorial_puzzle6 },
];

const PRESSED = 0;
const RAISED = 1;

const buttons = () => tagged('t_button');
const numbered = (pair: number) => String(pair) as Tag;
const gatesOf = (pair: number) => tagged('gate', numbered(pair));

/** An open gate lies flat on the floor, under everybody's feet. */
function flatten(gate: KintarObject): void {
  if (gate.position.y === 0) return;
  pictureOf(gate).position.y = gate.position.y;
  gate.position.y = 0;
}

function showOpen(pair: number): void {
  instanceDestroy(['barrier', numbered(pair)]);
  for (const button of buttons())
    if (button.metadata.tags![0].startsWith(String(pair))) pictureOf(button).index = PRESSED;
  for (const gate of gatesOf(pair)) {
    pictureOf(gate).disable();
    pictureOf(gate).index = OPEN;
    flatten(gate);
  }
}

async function open(pair: number): Promise<void> {
  await renderer.pause(50);
  sounds.retract.instance(renderer).rate.value = 1.25;
  await Promise.all(gatesOf(pair).map(gate => runOpen(pictureOf(gate), 1)));
  showOpen(pair);
  await renderer.pause(300);
}

/** Shows each button pressed when Morvena or the child steps on it. Completes when `count` of them are down. */
function press(count: number, morvena: KintarCharacter): Promise<void> {
  const pictures = buttons().map(button => [pictureOf(button), button.position.x] as const);
  return renderer.when(() => {
    if (game.room !== 'w_tutorial') return false;
    for (const [picture, x] of pictures) {
      const { y } = picture.position;
      const isOn = ({ position }: KintarEntity) => position.extentOf(x, y) <= 10 && position.y > y - 2;
      if (picture.index !== RAISED || ![morvena, player].some(isOn)) continue;
      picture.index = PRESSED;
      sounds.noise.instance(renderer);
    }
    return pictures.filter(([{ index }]) => index === PRESSED).length >= count;
  });
}

/** Morvena goes to her button of a pair, and says what the child has to do. */
async function demonstrate(pair: number, morvena: KintarCharacter): Promise<void> {
  const { hint, plot, y } = pairs[pair];
  const { n } = SAVE.data;
  void walkRoute(morvena, 4, `down ${y}`);
  await press(2 * pair + 1, morvena);
  await renderer.pause(150);
  faceToFace(morvena);
  // From the second pair on she is so far below the child that the box at the bottom would hide her.
  if (hint) await (pair > 0 ? sayAbove : say)(...hint(n.plot === plot));
  n.plot = plot;
}

/** Teaches the child to open the gates, from the first that is closed. */
async function teach(morvena: KintarCharacter, first: number): Promise<void> {
  await still(async () => {
    await greet(morvena);
    await demonstrate(first, morvena);
  });
  for (let pair = first; pair < pairs.length; pair++) {
    await press(2 * pair + 2, morvena);
    await still(async () => {
      await open(pair);
      faceToFace(morvena);
      await say(...pairs[pair].praise());
      await (pair + 1 < pairs.length ? demonstrate(pair + 1, morvena) : finish(morvena));
    });
  }
}

async function greet(morvena: KintarCharacter): Promise<void> {
  if (SAVE.data.n.plot < at.gates) {
    await renderer.pause(600);
    await say(...text.tutorial_puzzle1);
    await walkRoute(morvena, 4, 'right 270');
  } else {
    await renderer.pause(350);
    await walkRoute(morvena, 4, 'left 270');
  }
}

async function finish(morvena: KintarCharacter): Promise<void> {
  await walkRoute(morvena, 3, 'down 390', 'right 280', 'left');
  lookAt(morvena);
  await renderer.pause(650);
  await sayAbove(...text.tutorial_puzzle7);
  SAVE.data.n.plot = at.thirdGate;
}

async function leave(escort: Escort): Promise<void> {
  const { guide: morvena } = escort;
  const { n } = SAVE.data;
  await renderer.when(
    () =>
      n.plot === at.thirdGate &&
      game.room === 'w_tutorial' &&
      (player.y > morvena.y || morvena.position.extentOf(player.position) < 60),
  );
  n.plot = at.gatesEnd;
  await escort.leave(3, 'down 420', 'right 315');
}

const waitingPlace = (plot: number) => {
  if (plot < at.gates) return { position: { x: 90, y: 110 }, face: 'down' as const };
  return { position: { x: 280, y: plot < at.thirdGate ? 130 : 390 }, face: 'left' as const };
};

function setUp(): void {
  const state = outlandsStates.script('tutorial_puzzle');
  const { plot } = SAVE.data.n;
  const opened = pairs.filter(pair => plot > pair.plot).length;
  if (!state.raised && plot < at.thirdGate) for (const button of buttons()) pictureOf(button).index = RAISED;
  state.raised = true;
  for (let pair = 0; pair < opened; pair++) showOpen(pair);
  if (state.escort || plot > at.thirdGate || (plot < at.thirdGate && !game.movement)) return;
  const escort = new Escort({
    who: 'morvena',
    room: 'w_tutorial',
    talk: plays('tutorial_puzzle', 'encourage'),
    ...waitingPlace(plot),
  });
  state.escort = escort;
  void leave(escort);
  if (plot < at.thirdGate) void teach(escort.guide, opened);
}

async function encourage(): Promise<void> {
  const { escort } = outlandsStates.script('tutorial_puzzle');
  const { plot } = SAVE.data.n;
  if (!escort || plot >= at.thirdGate || !game.menu) return;
  const { tutorial_puzzle8a, tutorial_puzzle8b, tutorial_puzzle8c } = text;
  await escort.answer(
    ...(plot < at.firstGate ? tutorial_puzzle8a : plot < at.secondGate ? tutorial_puzzle8b : tutorial_puzzle8c),
  );
}

export const tutorial = (what?: 'encourage'): unknown => (what === 'encourage' ? held(encourage)() : setUp());
