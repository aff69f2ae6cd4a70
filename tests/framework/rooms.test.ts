/*
 * Checks walking, examining and the change of rooms in the running game. A fresh game is opened
 * before each test and closed after it, and the helpers work on that shared one. Keys are held and
 * released by hand around counted ticks, so places and fading values can be compared exactly.
 */
import { afterAll, afterEach, beforeEach, expect, test } from 'vitest';
import { closeBrowser, type Game, openRun } from '../driver';
import { enterHall } from '../fixtures/test-rooms';

let game: Game;

beforeEach(async () => {
  game = await openRun();
});
afterEach(() => game.close());
afterAll(closeBrowser);

/** Where the player stands after a tick for each set of keys. */
async function walk(...steps: string[][]) {
  const places = [];
  for (const keys of steps) {
    // The keys of one step go down together before the tick, which makes a diagonal out of two.
    // They are released before the next step, which starts from where this one ended.
    for (const key of keys) await game.hold(`Arrow${key}`);
    await game.ticks(1);
    places.push(await game.ask(({ player }) => [player.x, player.y, player.face]));
    for (const key of keys) await game.release(`Arrow${key}`);
  }
  return places;
}

const put = (x: number, y: number) => game.ask(({ player }, [x, y]) => void player.position.set(x, y), [x, y]);

test('the player walks in one tick of the key, along walls, and examines what they face', async () => {
  await enterHall(game);
  // The steps add up: Right ends at 163, then Left and Up together take 3 off both numbers, and
  // without a key neither the place nor the face changes.
  expect(await walk(['Right'], ['Left', 'Up'], [])).toEqual([
    [163, 157, 'right'],
    [160, 154, 'up'],
    [160, 154, 'up'],
  ]);
  await put(31, 150);
  // From 31 a full step to the left would end at 28, but the wall holds the player at 30. The way
  // down is still free and goes from 150 to 153.
  expect(await walk(['Left', 'Down'], ['Left'])).toEqual([
    [30, 153, 'down'],
    [30, 153, 'left'],
  ]);

  // The save point is in the way upwards.
  await put(160, 154);
  // One pixel instead of three: the step is shortened to what fits, not dropped.
  expect(await walk(['Up'])).toEqual([[160, 153, 'up']]);
  // The page's console is what the test can read back through the game's lines, so the script
  // event is logged there.
  await game.ask(({ events }) => void events.on('script', (...script) => console.log('script', ...script)));
  await game.hold('KeyZ');
  await game.ticks(1);
  expect(game.lines.at(-1)).toBe('script save');
  expect(game.errors).toEqual([]);
});

test('a door leads on: the picture fades, the music is handed over, near rooms are ready, far ones let go', async () => {
  const state = () =>
    game.ask(({ content, game, musicFilter, renderer, rooms }) => ({
      room: game.room,
      light: Number(renderer.alpha.value.toFixed(1)),
      music: game.music?.daemon.audio === content.amHome ? 'home' : 'outlands',
      since: game.music?.daemon.lastPlayed,
      gain: Number(game.music?.gain.value.toFixed(1)),
      filter: musicFilter.value,
      ready: [...rooms].filter(([, { preload }]) => preload.loaded).map(([key]) => key),
    }));
  const goThrough = async (key: string, room: string) => {
    await game.hold(key);
    // The room may already be the new one while the player still can't move, so both are awaited
    // before the key is let go.
    await game.until(({ game }, room) => game.room === room && game.movement, room);
    await game.release(key);
    await game.ticks(10);
  };
  await enterHall(game);
  await put(160, 43);
  await game.hold('ArrowUp', 5);
  // Caught halfway out: the room is still the old one, and light and gain have sunk by the same
  // amount.
  expect(await state()).toMatchObject({ room: 'hall', light: 0.6, music: 'home', gain: 0.6 });

  await goThrough('ArrowUp', 'garden');
  // Kept whole for the comparison in the pond. As the time of last playing is part of it, music
  // that had started afresh would show there.
  const inGarden = await state();
  expect(inGarden).toMatchObject({ light: 1, music: 'outlands', gain: 1, ready: ['garden', 'hall', 'pond'] });

  await put(376, 120);
  await goThrough('ArrowRight', 'pond');
  // Both rooms share their music, which plays on.
  expect(await state()).toEqual({ ...inGarden, room: 'pond', filter: 0.5, ready: ['garden', 'pond'] });
  expect(game.errors).toEqual([]);
});
