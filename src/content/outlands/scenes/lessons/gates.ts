// Gates that need two people, Morvena and the child, each on a button of their own.

import { sounds } from '#assets';
import { Escort, held, instanceDestroy, pictureOf, say, tagged, way } from '#content/common/stage';
import type { KintarEntity, KintarObject } from '#engine/scene';
import { player } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { OPEN, runOpen } from '../../stage/pylons';
import { outlandsStates } from '../../states';
import { outlandsText } from '../../text';

const text = outlandsText.a_outlands;

/** How far the story is when Morvena has pressed her button of each pair, and where that lies. */
const pairs = [
  { plot: at.gates, y: 170 },
  { plot: at.firstGate, y: 250 },
  { plot: at.secondGate, y: 330 },
];

const RAISED = 1;

const buttons = () => tagged('t_button');
const gatesOf = (pair: number) => tagged('gate', String(pair));

/** An open gate lies flat on the floor, under everybody's feet. */
function flatten(gate: KintarObject): void {
  if (gate.position.y === 0) return;
  pictureOf(gate).position.y = gate.position.y;
  gate.position.y = 0;
}

function showOpen(pair: number): void {
  instanceDestroy(['barrier', String(pair)]);
  for (const button of buttons()) if (button.metadata.tags![0].startsWith(String(pair))) pictureOf(button).index = 0;
  for (const gate of gatesOf(pair)) {
    pictureOf(gate).disable();
    pictureOf(gate).index = OPEN;
    flatten(gate);
  }
}

async function open(pair: number): Promise<void> {
  game.movement = false;
  await renderer.pause(50);
  sounds.retract.instance(renderer).rate.value = 1.25;
  await Promise.all(gatesOf(pair).map(gate => runOpen(pictureOf(gate), 1)));
  showOpen(pair);
  await renderer.pause(300);
}

/** Lets Morvena and the child press each pair of buttons, and her explain it. */
class GateLesson {
  readonly escort: Escort;
  readonly #buttons = buttons();
  #presses: number;

  constructor(escort: Escort, presses: number) {
    this.escort = escort;
    this.#presses = presses;
    const walkers: readonly KintarEntity[] = [escort.guide, player];
    const watch = () => {
      for (const walker of walkers) this.#step(walker);
      if (this.#presses >= 2 * pairs.length) player.off('tick', watch);
    };
    player.on('tick', watch);
  }

  /** The buttons give way under a walker who comes to stand on them. */
  #step(walker: KintarEntity): void {
    if (game.room !== 'w_tutorial') return;
    for (const button of this.#buttons) {
      const { index, position } = pictureOf(button);
      const beside = walker.position.extentOf(button.position.x, position.y) > 10;
      if (index !== RAISED || beside || walker.y <= position.y - 2) continue;
      pictureOf(button).index = 0;
      sounds.noise.instance(renderer);
      void this.#goOn(++this.#presses);
    }
  }

  async #goOn(presses: number): Promise<void> {
    if (presses % 2 === 0) await open(presses / 2 - 1);
    else await renderer.pause(150);
    const { guide: morvena } = this.escort;
    const { n } = SAVE.data;
    const again = n.plot === pairs[(presses - 1) >> 1].plot;
    const goTo = (y: number) => way(morvena, 4, `down ${y}`);
    switch (presses) {
      case 1:
        await say(...(again ? text.tutorial_puzzle2a : text.tutorial_puzzle2));
        break;
      case 2:
        await say(...text.tutorial_puzzle3);
        return goTo(pairs[1].y);
      case 3:
        await say(...(again ? text.tutorial_puzzle4a : text.tutorial_puzzle4));
        break;
      case 4:
        await say(...text.tutorial_puzzle5);
        return goTo(pairs[2].y);
      case 5:
        morvena.face = 'left';
        break;
      default:
        return this.#finish();
    }
    n.plot = pairs[(presses - 1) / 2].plot;
    game.movement = true;
  }

  async #finish(): Promise<void> {
    const { guide: morvena } = this.escort;
    await say(...text.tutorial_puzzle6);
    await way(morvena, 3, 'down 390', 'right 280', 'left');
    await renderer.pause(650);
    await say(...text.tutorial_puzzle7);
    SAVE.data.n.plot = at.thirdGate;
    game.movement = true;
  }
}

/** Begins the lesson, or goes on with it where it was broken off. */
async function begin(escort: Escort): Promise<void> {
  const { guide: morvena } = escort;
  if (SAVE.data.n.plot < at.gates) {
    await renderer.pause(600);
    await say(...text.tutorial_puzzle1);
    await way(morvena, 4, 'right 270');
  } else {
    await renderer.pause(350);
    await way(morvena, 4, 'left 270');
  }
  const { y } = pairs.findLast(({ plot }) => SAVE.data.n.plot >= plot) ?? pairs[0];
  await way(morvena, 4, `down ${y}`);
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
    talk: ['outlands', 'tutorial_puzzle', 'encourage'],
    ...waitingPlace(plot),
  });
  state.escort = escort;
  void leave(escort);
  if (plot === at.thirdGate) return;
  game.movement = false;
  new GateLesson(escort, 2 * opened);
  void begin(escort);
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

export const tutorial = (what?: string): unknown => (what === 'encourage' ? held(encourage)() : setUp());
