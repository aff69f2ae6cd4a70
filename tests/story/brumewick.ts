// The way through Brumewick.

import { at } from '#game/story';
import type { Game } from '../driver';
import type { Traveler } from '../driver/traveler';
import { hunt } from './hunt';

/** Walks past the guards whom Osbrick has posted along the road. */
async function meetGuards(you: Traveler): Promise<void> {
  await you.enter('s_human');
  await you.goTo([200, 120]);
  await you.enter('s_maze');
  await you.goTo([70, 100]);
  while ((await you.place()).plot < at.maze) {
    await you.game.page.evaluate("import('/tests/fixtures/fire.ts').then(({ crossFire }) => crossFire())");
    await you.read();
  }
  await you.enter('s_spaghetti');
}

/** Uses the towers of a puzzle one after another, and waits for their light. */
export async function touch(you: Traveler, board: 'puzzlechip' | 'puzzle3', ...towers: string[]): Promise<void> {
  for (const tower of towers) await you.examine('brumewick', board, tower);
  await you.free();
  await you.game.ticks(3);
  await you.read();
}

/**
 * Solves the first two boards by their wires, the second of which leads to a switch behind a tree, and goes on past the
 * machine.
 */
async function followWires(you: Traveler): Promise<void> {
  await you.enter('s_bros');
  await you.goTo([240, 200]);
  await you.enter('s_puzzle1');
  await touch(you, 'puzzlechip', '3', '2', '1');
  await you.enter('s_puzzle2');
  await you.goTo([70, 110]);
  await touch(you, 'puzzlechip', '6', '2', '3');
  await you.examine('brumewick', 'trickswitch');
  await touch(you, 'puzzlechip', '1', '4', '5');
  await you.enter('s_jenga');
  await you.goTo([90, 105]);
  await you.enter('s_pacing');
  if (you.intent === 'kill') await hunt(you, [60, 100], [200, 100]);
}

/** Lights the tiles that the numbers ask for: a first tower chooses a line, and each one across it turns over a tile. */
export async function lightTiles(you: Traveler): Promise<void> {
  await you.enter('s_puzzle3');
  const wanted = await you.game.ask(({ brumewickStates }) =>
    (['r1', 'r2', 'r3', 'r4'] as const).map(row => [
      row,
      ...(['c1', 'c2', 'c3', 'c4'] as const).filter(column =>
        brumewickStates.rooms.s_puzzle3!.isWanted!([row, column]),
      ),
    ]),
  );
  for (const towers of wanted) await touch(you, 'puzzle3', ...towers);
  await you.enter('s_greater');
}

/** Over the bridge and through the town, to where Osbrick waits. */
async function meetOsbrick(you: Traveler): Promise<void> {
  await you.goTo([170, 130]);
  await you.enter('s_battle');
  while ((await you.place()).plot < at.osbrick) {
    await you.walk({ place: { x: 330, y: 50 } });
    await you.meet();
  }
}

/** Reads on, answering each question with the next number, until the player can move. */
export async function follow({ game, onLine }: Traveler, ...answers: number[]): Promise<string[]> {
  const lines: string[] = [];
  for (;;) {
    await game.until(({ atlas, game, typer }) => {
      typer.skip();
      if (game.movement || atlas.target === 'choicer') return true;
      return atlas.target !== null && typer.mode === 'idle' && typer.autonext === 0 && game.text !== '';
    });
    const { asks, text, walks } = await game.ask(({ atlas, game }) => ({
      asks: atlas.target === 'choicer',
      text: game.text,
      walks: game.movement,
    }));
    if (walks) return lines;
    await onLine(text);
    if (!asks) lines.push(text.replace(/§.*?§/g, '').replace(/\s+/g, ' '));
    else if (answers.shift()) await game.press('ArrowRight');
    await game.press('KeyZ');
  }
}

/** Steers the heart to a place. */
async function steer(game: Game, goal: { x: number; y: number }): Promise<void> {
  const keys = { x: ['ArrowLeft', 'ArrowRight'], y: ['ArrowUp', 'ArrowDown'] } as const;
  for (const axis of ['x', 'y'] as const) {
    const at = await game.ask(({ battler }, axis) => battler.SOUL.position[axis], axis);
    const way = Math.sign(goal[axis] - at);
    const key = keys[axis][way < 0 ? 0 : 1];
    await game.hold(key);
    await game.until(({ battler }, { axis, to, way }) => (to - battler.SOUL.position[axis]) * way <= 0, {
      axis,
      way,
      to: goal[axis],
    });
    await game.release(key);
  }
}

/** An evening at Osbrick's. The present is under his hat. */
async function visitOsbrick(you: Traveler): Promise<void> {
  await you.enter('s_town2');
  await you.ask(['brumewick', 'osbrdate']);
  await you.walk({ trigger: ['brumewick', 'bonehouse'] });
  await you.arrive('s_bonehouse');
  await you.walk({ trigger: ['brumewick', 'osbrroom'] });
  await you.read();
  await you.walk({ trigger: ['brumewick', 'osbrroom'] });
  await you.arrive('s_osbrickroom');
  await you.examine('brumewick', 'osbrdate');
  await follow(you, 0, 0, 1, 1);
  await steer(you.game, { x: 155, y: 12 });
  await you.game.press('KeyZ');
  await follow(you, 0, 0, 0, 1);
  await you.walk({ trigger: ['brumewick', 'osbrexit'] });
  await you.arrive('s_bonehouse');
  await you.enter('s_battle');
}

/** Over the last puzzle and through the town, where Osbrick waits for whoever wants to leave it. */
async function crossTown(you: Traveler): Promise<void> {
  await lightTiles(you);
  await meetOsbrick(you);
  if (you.intent !== 'kill') await visitOsbrick(you);
  if ((await you.place()).room === 's_battle') {
    await you.enter('s_exit');
    await you.walk({ trigger: ['brumewick', 'exit'] });
    await you.arrive('f_start');
  }
  await you.enter('f_gribb');
}

export const road = [meetGuards, followWires, crossTown];
