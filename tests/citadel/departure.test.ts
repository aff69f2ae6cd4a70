/*
 * Leaves the planet, or nearly does, from the throne room. goToShip opens the game with the given
 * marks, walks to the ship and gives the answers, and marks then reads the room and three flags
 * from the same `game`. Whether Tavrin comes along is settled by a mark in the save, and it
 * changes both the number of questions and what is marked afterwards.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { at, evening, visit } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

let game: Game;
afterEach(() => game.close());
afterAll(closeBrowser);

/**
 * The answers are used up in the order of the questions. The Traveler comes back with the lines so
 * far, and can be sent to the ship again.
 */
async function goToShip(marks: Record<string, boolean>, ...answers: number[]): Promise<Traveler> {
  game = await openRun({
    b: marks,
    n: { hp: 20, plot: at.fieldOpen, plot_date: evening.captainEnd, plot_epilogue: visit.phoned },
    s: { name: 'Ada', room: 'c_throneroom' },
  });
  const tamsel = new Traveler(game);
  await tamsel.walk({ trigger: ['citadel', 'final_frontier'] });
  await tamsel.read(...answers);
  return tamsel;
}

const marks = () =>
  game.ask(({ game, SAVE: { data } }) => ({
    room: game.room,
    alone: data.b.ufokinwotm8,
    marked: data.b.oops,
    home: data.b.freedom,
  }));

test('whoever hesitates at the third question can still stay, and whoever leaves has been told whom they leave', async () => {
  // Two times 1 and then 0: the player is still in the throne room, and none of the three flags
  // has been set.
  const tamsel = await goToShip({}, 1, 1, 0);
  expect(await marks()).toEqual({ room: 'c_throneroom', alone: false, marked: false, home: false });
  await tamsel.walk({ trigger: ['citadel', 'final_frontier'] });
  await tamsel.read(1, 1, 1);
  // The lines of the first approach are still in the list, so the pattern runs over both.
  expect(tamsel.lines.join(' ')).toMatch(/one short.*Zorvane.*right back.*leave it on/);
  expect(await marks()).toEqual({ room: '_frontier1', alone: true, marked: true, home: true });
  expect(game.errors).toEqual([]);
});

test('with Tavrin there is one question, and nobody else at the window', async () => {
  // A single 1 is enough here, where the test above needs three.
  const tamsel = await goToShip({ svr: true }, 1);
  expect(tamsel.lines.join()).toMatch(/wait for me.*Ada\?/s);
  expect(await marks()).toEqual({ room: '_frontier1', alone: false, marked: false, home: true });
  expect(game.errors).toEqual([]);
});
