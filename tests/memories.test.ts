/*
 * Plays three memories of the archive, each from its first room to the meeting at its end and back
 * to the path room it belongs to. The shared helper opens the run and puts the player into the
 * memory; after that each test solves its own puzzle, by pushing pylons, by walking round a
 * corridor, or by riding a lift. The puzzles keep their state between rooms, so the order of the
 * steps is part of the solution.
 */
import { afterAll, expect, test } from 'vitest';
import { closeBrowser, type Game, openRun } from './driver';
import { Traveller } from './driver/traveller';

afterAll(closeBrowser);

type Way = 'Down' | 'Left' | 'Right' | 'Up';

/** Stands in the first room of a memory, as if come through its ring. */
async function remember(memory: number, room: string, x: number, y: number) {
  // For memory 3 the run starts in c_archive_path3 with the archive state at 2, one below the
  // memory entered. The same path room is where the test expects the player at the end.
  const game = await openRun({
    n: { hp: 20, plot: 71.1, plot_date: 2.1, state_citadel_archive: memory - 1 },
    s: { name: 'Ode', room: `c_archive_path${memory}` },
  });
  await game.ask(
    ({ teleport, world }, { room, x, y }) => {
      void teleport(room as 'c_archive_foundryA1', 'down', x, y, { fade: false, fast: true });
      world.cutscene_override = true;
    },
    { room, x, y },
  );
  // The teleport isn't awaited above, so the room has to be waited for here.
  await game.until(({ game }, room) => game.room === room, room);
  const you = new Traveller(game);
  await you.read();
  return { game, you };
}

const hold = async (game: Game, way: Way, ticks: number) => {
  await game.hold(`Arrow${way}`);
  await game.ticks(ticks);
  await game.release(`Arrow${way}`);
};

/** Pushes a pylon there, and steps aside: whoever walks on at once pushes it farther. */
async function push(you: Traveller, name: string, way: Way, to: number, aside: Way) {
  const { game } = you;
  const { x, y } = await game.ask(({ instance }, name) => instance('main', name)!.object.position.value(), name);
  // Where to stand for a push, measured from the pylon and on the side away from the push. For one
  // at 100, 100 that is pushed left, the player goes to 122, 92 and walks against it from the
  // right.
  const [dx, dy] = { Down: [0, -22], Left: [22, -8], Right: [-22, -8], Up: [0, 6] }[way];
  await you.reach({ place: { x: x + dx, y: y + dy } });
  await game.hold(`Arrow${way}`);
  const axis = way === 'Left' || way === 'Right' ? 'x' : 'y';
  // The comparison is exact: the target must be a coordinate at which the pylon really arrives, or
  // the wait isn't met.
  await game.until(
    ({ instance }, { axis, name, to }) => instance('main', name)!.object.position[axis as 'x'] === to,
    { axis, name, to },
    10,
  );
  await game.release(`Arrow${way}`);
  await hold(game, aside, 10);
}

test('light that has been led through four rooms opens the way to whoever is remembered there', async () => {
  const { game, you } = await remember(3, 'c_archive_foundryA1', 220, 90);
  await push(you, 'pylonA', 'Down', 180, 'Left');
  await push(you, 'pylonB', 'Left', 40, 'Down');
  await game.picture('light-1');
  await you.enter('c_archive_foundryA2');
  await push(you, 'pylonC', 'Up', 240, 'Left');
  await push(you, 'pylonD', 'Down', 230, 'Right');
  await game.picture('light-2');
  await you.enter('c_archive_foundryA3');
  await push(you, 'pylonE', 'Left', 90, 'Down');
  await push(you, 'pylonF', 'Right', 350, 'Down');
  await game.picture('light-3');
  expect(await game.ask(({ instance }) => instance('below', 'cover') !== undefined)).toBe(true);
  await you.enter('c_archive_foundryA4');
  await push(you, 'pylonG', 'Left', 40, 'Down');
  await game.picture('light-4');
  // The last pylon stands one room further on, but the battle is triggered in this one, hence the
  // way back.
  await you.enter('c_archive_foundryA3');
  await game.picture('light-5');
  await you.walk({ trigger: ['citadel', 'cf1_battle'] });
  await you.meet();
  expect(await you.place()).toMatchObject({ room: 'c_archive_path3', walks: true });
  expect(game.errors).toEqual([]);
  await game.close();
});

test('a key lies at the end of the corridor that leads into itself, and its door at the beginning', async () => {
  const { game, you } = await remember(4, 'c_archive_foundryB2', 160, 90);
  const walkRound = async (way: 'Left' | 'Right', year: number) => {
    // Each round starts near the side it walks towards, at x 290 for right and 30 for left, and
    // lasts until the corridor's time has reached the given year.
    await you.reach({ place: { x: way === 'Right' ? 290 : 30, y: 140 } });
    await game.hold(`Arrow${way}`);
    await game.until(({ cf2_state }, year) => cf2_state.time === year, year, 10);
    await game.release(`Arrow${way}`);
    await you.free();
  };
  for (const year of [1, 2, 3, 4, 5, 6]) {
    await walkRound('Right', year);
    await game.ticks(15);
    await game.picture(`year-${year}`);
  }
  await you.enter('c_archive_foundryB1');
  await you.examine('citadel', 'cf2_key');
  await you.read();
  await you.enter('c_archive_foundryB2');
  // Undoes the six rounds to the right, from year 6 back to 0, because the key lies at one end of
  // the count and the door at the other.
  for (const year of [5, 4, 3, 2, 1, 0]) await walkRound('Left', year);
  await you.enter('c_archive_foundryB3');
  await you.walk({ trigger: ['citadel', 'cf2_moopdoor'] });
  await game.until(({ game }) => game.room === 'c_archive_foundryB4');
  await you.free();
  await you.walk({ trigger: ['citadel', 'cf2_battle'] });
  await you.meet();
  expect(await you.place()).toMatchObject({ room: 'c_archive_path4', walks: true });
  expect(game.errors).toEqual([]);
  await game.close();
});

test('the king is met where the lift ends, after nine rides with a walk between them', async () => {
  const { game, you } = await remember(5, 'c_archive_halcyra1', 20, 160);
  const ride = async () => {
    await you.enter('c_archive_halcyra2');
    await you.examine('citadel', 'ca_lift');
    await game.ticks(2);
    await game.until(({ game }) => game.menu, undefined, 30);
  };
  const stepOut = async () => {
    await you.walk({ trigger: ['citadel', 'ca_elevator'] });
    await game.until(({ game }) => game.room !== 'c_archive_halcyra2');
    await you.read();
  };
  const floor = () => game.ask(({ ca_state }) => ca_state.floor);
  await ride();
  // It doesn't go on from there.
  await you.examine('citadel', 'ca_lift');
  await you.read();
  expect(await floor()).toBe(1);
  await stepOut();
  // The first ride has brought the floor to 1. Setting it to 8 skips the seven rides between, so
  // that the next one counts as the ninth.
  await game.ask(({ ca_state }) => {
    ca_state.floor = 8;
  });
  await you.enter('c_archive_halcyra3');
  // This is the walk between the rides, to the very spot where the king is met after the next one.
  await you.reach({ place: { x: 220, y: 70 } });
  await you.enter('c_archive_halcyra1');
  await ride();
  await stepOut();
  await you.enter('c_archive_halcyra3');
  await you.walk({ place: { x: 220, y: 70 } });
  await you.meet();
  expect(await you.place()).toMatchObject({ room: 'c_archive_path5', walks: true });
  expect(game.errors).toEqual([]);
  await game.close();
});
