/*
 * Three looks at the two streets of the town, each in its own game. The first samples the kid's
 * saved state while time passes, the second uses the pads there and back, and the third arrives
 * with kills on the bridge and finds the people gone. What the tests know of the kid comes from
 * the save and not from the screen, which is why he can be followed in a street where the player
 * isn't.
 */
import { afterAll, expect, test } from 'vitest';
import { at } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

afterAll(closeBrowser);

/**
 * The part of the kid's saved state that the test compares.
 */
interface Kid {
  room: string;
  state: string;
  x: number;
  y: number;
}

/**
 * The state is kept as JSON in a string. While that is still empty, this gives an object without
 * fields in spite of its type.
 */
const kidOf = (game: Game) => game.ask(({ SAVE }) => JSON.parse(SAVE.data.s.state_brumewick_s_town1 || '{}') as Kid);

test("the town's kid runs through both streets, seen or unseen, and goes on where he was", async () => {
  const game = await openRun({ n: { hp: 20, plot: at.bridge }, s: { name: 'Ode', room: 's_town1' } });
  const ode = new Traveler(game);
  await ode.free();
  await ode.reach({ place: { x: 120, y: 150 } });
  // A set, since he is met at the same stop in several samples.
  const stops = new Set<string>();
  // His round takes a minute and a half.
  for (let half = 0; half < 180; half++) {
    // Half a second at a time, 180 × 15 = 2700 ticks in all. A stop shorter than 15 ticks could
    // slip through between two samples.
    await game.ticks(15);
    const { room, state, x, y } = await kidOf(game);
    if (state !== 'walk') stops.add(`${state} in ${room} at ${x}, ${y}`);
  }
  // Sorted, so the order of his round isn't tested, but each place is exact: a stop one step
  // beside it would be a fifth entry.
  expect([...stops].sort()).toEqual([
    'trip in s_town1 at 518, 150',
    'trip in s_town2 at 482, 230',
    'wait in s_town1 at 580, 115',
    'wait in s_town2 at 450, 195',
  ]);

  await ode.enter('s_bridge');
  const left = await kidOf(game);
  // Half a minute on the bridge, in which his state may not change at all.
  await game.ticks(900);
  expect(await kidOf(game)).toEqual(left);
  await ode.enter('s_town1');
  // Just the street is compared here, since he may be running again by now.
  expect(await kidOf(game)).toMatchObject({ room: left.room });
  expect(game.errors).toEqual([]);
  await game.close();
});

test('the pads join the streets, for whoever steps onto them from below', async () => {
  const game = await openRun({ n: { hp: 20, plot: at.brumewickEnd }, s: { name: 'Ode', room: 's_town1' } });
  const ode = new Traveler(game);
  await ode.free();
  // The name is where the pad leads, and x and y are where it lies in the street before: from
  // s_town1 at 156, 199 to s_town2, and from there at 330, 365 back.
  for (const [street, x, y] of [
    ['s_town2', 156, 199],
    ['s_town1', 330, 365],
  ] as const) {
    await ode.reach({ place: { x, y } });
    await game.press('ArrowUp', 'KeyZ');
    // The condition is evaluated in the page and can't see the variables of this loop, so the
    // street is handed over as an argument.
    await game.until(({ game }, street) => game.room === street && game.movement, street);
  }
  expect(await ode.place()).toMatchObject({ room: 's_town1', x: 150, y: 201, walks: true });
  expect(game.errors).toEqual([]);
  await game.close();
});

test('whoever comes over the bridge as a killer finds the town empty, and what nobody guards any more', async () => {
  const game = await openRun({
    n: { hp: 20, kills: 9, kills_brumewick: 9, plot: at.greatdog },
    s: { name: 'Ode', room: 's_greater' },
  });
  const ode = new Traveler(game);
  await ode.free();
  await ode.enter('s_bridge');
  await ode.enter('s_town1');
  const left = await game.ask(({ instance, SAVE, world }) => ({
    evacuated: SAVE.data.n.evac_brumewick,
    neighbor: instance('main', 't_rabbit')?.tags,
    population: world.population,
  }));
  // An absent neighbor gives undefined, as there is nobody to ask for tags.
  expect(left).toEqual({ evacuated: 4, neighbor: undefined, population: 0 });

  const hasKey = () => game.ask(({ SAVE }) => SAVE.data.b.s_state_capstation);
  // The same thing is tried from both sides. From below, at y 112, it gives nothing, and from
  // behind, at y 53 and facing down, the mark is set.
  await ode.reach({ place: { x: 726, y: 112 } });
  await game.press('ArrowUp', 'KeyZ');
  await ode.read();
  expect(await hasKey()).toBe(false);
  await ode.reach({ place: { x: 726, y: 53 } });
  await game.press('ArrowDown', 'KeyZ');
  await ode.read();
  expect(await hasKey()).toBe(true);
  expect(game.errors).toEqual([]);
  await game.close();
});
