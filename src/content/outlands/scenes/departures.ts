// The ways out of the Outlands: those that Morvena cuts off, and the one that is final.

import { music } from '#assets';
import { characters } from '#content/common';
import {
  blackout,
  comesTo,
  doors,
  fadeOut,
  held,
  type Scenes,
  say,
  sayBelow,
  slide,
  still,
  walkOff,
} from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import {
  character,
  choicer,
  dialogue,
  instance,
  nth,
  player,
  type RoomKey,
  splash,
  talkFinder,
  teleport,
  temporary,
  world,
} from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { morvenaSpareState } from '../battles/caretaker/outcomes';
import { takeByHand } from '../stage/hand-in-hand';
import { outlandsStates } from '../states';
import { isEstranged } from '../story/morvena';
import { outlandsText } from '../text';
import { exitscene } from './exit-scene';

const text = outlandsText.a_outlands;

/** The way on which Morvena leads a runaway home: from room to room, with the y at which they come in. */
const wayBack: readonly (readonly [
  from: RoomKey,
  to: 'w_alley1' | 'w_alley2' | 'w_alley3' | 'w_courtyard',
  y: number,
])[] = [
  ['w_alley4', 'w_alley3', 190],
  ['w_alley3', 'w_alley2', 190],
  ['w_alley2', 'w_alley1', 170],
  ['w_alley1', 'w_courtyard', 170],
];

/** What Morvena says when she has caught the child. */
function scolding(): string[] {
  const { b, n } = SAVE.data;
  if (n.plot === at.cooking) {
    n.plot = at.breakfast;
    n.state_morvena_food = outcome.morvena_food.made;
    b.w_state_youlittlesneaker = true;
    return text.runaway3;
  }
  if (n.plot < at.bedroom) return text.runaway2;
  return nth(text.runaway1, n.state_morvena_runaway++);
}

/** Whether Morvena comes after a child who leaves the house. While she cooks they get as far as the last alley. */
function isWatched(): boolean {
  const { plot } = SAVE.data.n;
  if (isEstranged() && plot === at.broughtHome) return false;
  return plot < at.homesick && (plot !== at.cooking || game.room === 'w_alley4');
}

/** Morvena leads a child home who has run away. */
async function catchRunaway(): Promise<void> {
  const morvena = character('morvena', characters.morvena, { x: 40, y: player.y }, 'right', { alpha: 0 });
  await morvena.alpha.modulate(renderer, 300, 1);
  await morvena.walk(renderer, 4, { x: player.x - 24 });
  player.face = 'left';
  await say(...scolding());

  morvena.face = 'left';
  morvena.position.x += 12;
  const letGo = takeByHand(morvena, 12);
  for (const [from, to, y] of wayBack) {
    if (game.room !== from) continue;
    await morvena.walk(renderer, 3, { x: 16 });
    const x = to === 'w_courtyard' ? 520 : 360;
    await teleport(to, 'left', x, y, world);
    morvena.position.set(x - 12, y);
  }
  await morvena.walk(renderer, 3, { x: 465 }, { x: 415, y: 220 }, { x: 340 });
  letGo();
  void walkOff(morvena, () => morvena.walk(renderer, 3, { x: 270, y: 100 }), 0);
}

/**
 * How Morvena follows the child over the bridge, step by step: her speed, how far she comes, the pause before she
 * speaks, the box that doesn't hide her, her words, and how long she waits for an answer.
 */
const approach = [
  { speed: 4, y: 240, pause: 0, box: 'dialoguerTop', lines: () => text.runaway4, patience: 0 },
  { speed: 2, y: 200, pause: 1650, box: 'dialoguerTop', lines: () => text.runaway5, patience: 850 },
  { speed: 1, y: 180, pause: 1650, box: 'dialoguerTop', lines: () => text.runaway6, patience: 0 },
  { speed: 0.5, y: 160, pause: 2450, box: 'dialoguerBottom', lines: () => text.runaway7, patience: 0 },
] as const;

async function approachChild(): Promise<void> {
  const morvena = character('morvena', characters.morvena, { x: 40, y: 300 }, 'up', {}, null);
  temporary(morvena, 'main');
  for (const { box, lines, patience, pause, speed, y } of approach) {
    await morvena.walk(renderer, speed, { y });
    await renderer.pause(pause);
    await dialogue(box, ...lines());
    await renderer.pause(patience);
  }
}

/** Morvena asks for the last time. A child who goes on is free to leave; one who turns back stays for good. */
async function partOnBridge(): Promise<void> {
  const { b, n } = SAVE.data;
  if (!isEstranged() || n.plot >= at.caretaker || !game.movement) return;
  n.plot = at.caretaker;
  await still(approachChild);
  game.menu = false;
  const turnsBack = await comesTo(() => player.y >= 120);
  game.menu = true;
  await still(async () => {
    if (turnsBack) {
      player.position.y = 120;
      await say(...text.runaway7a);
      await exitscene(true);
    }
    morvenaSpareState();
    await renderer.pause(1650);
    await say(...text.runaway7b);
    SAVE.flag.b._primer = true;
    b.w_state_lateleave = true;
    n.state_wastelands_morvena = outcome.wastelands_morvena.spared;
  });
}

/** What becomes final when the child leaves the Outlands. */
export function compat(): void {
  const { n } = SAVE.data;
  n.kills_wastelands = Math.min(n.kills, 16);
  n.plot = at.outlandsEnd;
  SAVE.storage.dimboxA.add('glove');
}

/** To Brumewick, through the night and the game's title. */
const leaveOutlands = () =>
  blackout({ rise: 3000 }, async () => {
    compat();
    await renderer.pause(1000);
    await splash();
    await renderer.pause(1000);
    await enterBrumewick();
  });

const enterBrumewick = () => teleport(...doors['outlands exit'], world);

async function walkOut(): Promise<void> {
  await sayBelow(...text.exit());
  if (choicer.result === 0) return leaveOutlands();
  player.position.y += 3;
  player.face = 'down';
}

/** Where Tavrin waits, and where there is room for his horns in the picture. */
const [FAR, NEAR] = [30, 40];

/** Tavrin asks whether the child comes along. Tells what they answer. */
async function invite(): Promise<boolean> {
  const first = SAVE.flag.n.ga_tavrin0++ === 0;
  await sayBelow(...(first ? text.tavrin2() : text.tavrin2b()));
  const comes = choicer.result === 0;
  await sayBelow(...(comes ? text.tavrin3 : text.tavrin4));
  return comes;
}

async function askPartner(): Promise<void> {
  const tavrin = outlandsStates.room('w_exit').hornkin!;
  tavrin.face = 'down';
  // So as not to hide half of him.
  void slide({ y: NEAR + 34 });
  await tavrin.walk(renderer, 3, { y: NEAR });
  if (!(await invite())) return tavrin.walk(renderer, 3, { y: FAR });
  void tavrin.walk(renderer, 1, { y: 0 });
  for (const drone of music.prebattle.instances) void fadeOut(drone, 3000);
  await renderer.pause(233);
  void player.walk(renderer, 1, { y: 0 });
  await leaveOutlands();
}

/** Morvena, who waits where the child once fell. */
async function comfortMorvena(): Promise<void> {
  const { b } = SAVE.data;
  const lines = b.w_state_latemorvena ? text.latemorvena2 : text.latemorvena1;
  b.w_state_latemorvena = true;
  await instance('main', 'latemorvena')?.talk('a', talkFinder(), 'auto', ...lines);
}

/** A child who left without a word finds the way back closed. */
async function faceBarrier(): Promise<void> {
  await say(...text.securefield);
  player.position.y -= 3;
  player.face = 'up';
}

export const departures = {
  runaway: () => isWatched() && held(catchRunaway)(),
  runawayx: partOnBridge,
  exit: () => (SAVE.data.n.plot < at.outlandsEnd ? held(walkOut)() : game.movement && enterBrumewick()),
  // A player who is asked whether they want to leave should still be seen.
  threshold: () => SAVE.data.n.plot < at.outlandsEnd && !isKillingRoute() && held(walkOut)(),
  partner: (who?: 'talk') => who === 'talk' && held(askPartner)(),
  latemorvena: held(comfortMorvena),
  latetavrin: held(() => say(...text.latetavrin())),
  backtracker() {
    if (SAVE.data.b.w_state_lateleave && SAVE.data.n.plot < at.archiveEnd) return held(faceBarrier)();
    return game.movement && teleport(...doors['outlands backtracker'], world);
  },
} satisfies Scenes;
