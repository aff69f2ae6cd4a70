// The way through the Foundry.

import { expect } from 'vitest';
import type { Tag } from '#framework';
import { at } from '#game/story';
import type { Traveler } from '../driver/traveler';
import { hunt } from './hunt';

/** Where the player stands to push a pylon in each direction, counted from the pylon. */
const sides = { Down: [0, -22], Left: [22, -8], Right: [-22, -8], Up: [0, 6] } as const;

/** Pushes a pylon notch by notch until it is there, and back again if it has gone too far. */
export async function push(you: Traveler, name: Tag, to: { x: number } | { y: number }): Promise<void> {
  const { game } = you;
  const [[axis, goal]] = Object.entries(to) as ['x' | 'y', number][];
  const [less, more] = axis === 'x' ? (['Left', 'Right'] as const) : (['Up', 'Down'] as const);
  for (let notch = 0; notch < 30; notch++) {
    const at = await game.ask(({ instance }, name) => instance('main', name)!.object.position.value(), name);
    if (at[axis] === goal) return;
    const way = at[axis] > goal ? less : more;
    await you.goTo([at.x + sides[way][0], at.y + sides[way][1]]);
    await game.walkOn(
      way,
      ({ instance }, { axis, from, name }) => instance('main', name)!.object.position[axis] !== from,
      { axis, name, from: at[axis] },
    );
    // It slides to its next place.
    await game.ticks(5);
  }
  throw new Error(`${name} doesn't stay at ${goal}`);
}

/** Leads the light through the first two halls. */
export async function leadLight(you: Traveler): Promise<void> {
  await you.enter('f_fexa');
  await you.goTo([420, 160]);
  await you.enter('f_puzzle1');
  await push(you, 'f_puzzlepylon1B', { x: 180 });
  await push(you, 'f_puzzlepylon1A', { y: 210 });
  await throwSwitch(you, 'puzzle1');
  await you.enter('f_puzzle2');
  await push(you, 'f_puzzlepylon2A', { y: 200 });
  await push(you, 'f_puzzlepylon2A', { x: 320 });
  await push(you, 'f_puzzlepylon2C', { y: 120 });
  await push(you, 'f_puzzlepylon2D', { y: 120 });
  await push(you, 'f_puzzlepylon2D', { x: 370 });
  await push(you, 'f_puzzlepylon2B', { x: 270 });
  await throwSwitch(you, 'puzzle2');
  await you.enter('f_story1');
  await you.goTo([160, 170]);
  await you.enter('f_prechase');
}

async function throwSwitch(you: Traveler, hall: string): Promise<void> {
  await you.examine('foundry', hall);
  await you.free();
  // The gate opens.
  await you.game.ticks(20);
}

/** Gets past the captain, who looks for the player from the gallery, over the raft, and in the tall grass. */
export async function hide(you: Traveler): Promise<void> {
  await you.goTo([560, 262]);
  await you.runOn();
  await you.enter('f_entrance');
  await you.goTo([200, 120]);
  await you.runOn();
  await you.enter('f_lobby');
}

async function crossWorks(you: Traveler): Promise<void> {
  await you.enter('f_telescope');
  await you.goTo([300, 150]);
  await you.enter('f_abyss');
  if (you.intent === 'kill') await hunt(you, [1400, 230], [1480, 230]);
}

const meetSpider = (you: Traveler) => you.enter('f_quavra');

/** Runs to the end of a plank, with the captain behind, and falls. */
export async function fall(you: Traveler): Promise<void> {
  await you.enter('f_plank');
  while ((await you.place()).room === 'f_plank') await you.runOn();
}

const climbUp = (you: Traveler) => you.enter('f_hub');

/** Bimm hangs over the edge, and whoever reaches out catches him. */
async function catchBimm(you: Traveler): Promise<void> {
  await you.enter('f_puzzle3');
  await you.goTo([560, 165]);
  await you.enter('f_spear');
  // It is longer than it looks.
  while ((await you.place()).room === 'f_spear') await you.runOn('Down');
  if (you.intent !== 'kill') {
    // The captain only comes when they are nearly out.
    await you.goTo([160, 222]);
    await you.ask(['foundry', 'saver']);
    expect(await you.game.ask(({ SAVE }) => SAVE.data.b.f_state_bimm_betray)).toBe(false);
  }
  await you.enter('f_battle');
}

/** Spares the opponent until the fight offers a way to flee, and takes it. */
export const runAway = (you: Traveler) =>
  you.takeTurns(async () => {
    const isOpen = await you.game.ask(({ battler }) => battler.flee);
    await you.choose('mercy', ...(isOpen ? ['ArrowDown'] : []), 'KeyZ');
  });

/**
 * Meets the captain. A player who flees from her fight is hunted, until she collapses in the heat and gets some water.
 */
async function meetCaptain(you: Traveler): Promise<void> {
  while ((await you.place()).room === 'f_battle') await you.runOn();
  await you.read();
  if ((await you.place()).plot >= at.captain) return;
  await you.ask(['foundry', 'watercooler']);
  await you.reach({ trigger: ['foundry', 'fallenfish'] });
  await you.read();
}

/** Past the captain, and back to where she lives. */
export async function followCaptain(you: Traveler): Promise<void> {
  await meetCaptain(you);
  await you.enter('f_hub');
}

/** Gets through an evening with the captain by pressing only the left arrow and the button. */
export async function beGuest({ game }: Traveler): Promise<void> {
  for (;;) {
    const { isFree, menu, waits } = await game.ask(({ atlas, battler, game, typer }) => ({
      isFree: game.movement && !battler.active,
      menu: atlas.target,
      waits: atlas.target !== null && typer.mode === 'idle',
    }));
    if (isFree) return;
    if (menu === 'battlerAdvanced') {
      await game.press('KeyZ', 'KeyZ');
      await game.ticks(15);
      await game.press('KeyZ');
    } else if (menu === null) await game.press('ArrowLeft', 'KeyZ');
    else if (waits) await game.press('KeyZ');
    await game.ticks(10);
  }
}

/** An evening at the captain's, which her house doesn't survive. */
export async function visitCaptain(you: Traveler): Promise<void> {
  await you.enter('f_nereth');
  await you.ask(['foundry', 'nrtdate']);
  await you.enter('f_kitchen');
  await you.examine('foundry', 'nrtdate', 'sit');
  await beGuest(you);
  await you.examine('foundry', 'nrtdate', 'fish');
  await beGuest(you);
  await you.enter('f_hub');
}

export async function leaveFoundry(you: Traveler): Promise<void> {
  await you.enter('f_battle');
  await meetCaptain(you);
  await you.reach({ trigger: ['foundry', 'exit'] });
  await you.arrive('a_start');
}

/** The scenes on the way to the captain's hill. */
export const road = [leadLight, hide, crossWorks, meetSpider, fall, climbUp, catchBimm];
