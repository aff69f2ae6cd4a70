/*
 * Plays the craft show to each of its endings, and once the telephone call that a killer gets in
 * its place. Each test opens its game through the kitchen helper, which fills the shared variable
 * that the other helpers and the closing step use. Scenes are rushed through with a held key until
 * a condition in the page comes true. At the end the saved result is compared, along with the
 * camera, the speed and the player's place, which the show has to restore.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { at, judged, outcome } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';

let game: Game;

afterEach(async () => {
  expect(game.errors).toEqual([]);
  await game.close();
});
afterAll(closeBrowser);

/** Rushes through all that is said, until the game's answer is true. */
async function hearOut(isOver: Parameters<typeof game.until>[0]): Promise<void> {
  // The key stays down for the whole wait, so one text after another is hurried along without
  // counting them.
  await game.hold('KeyC');
  await game.until(isOver, undefined, 150);
  await game.release('KeyC');
}

const isFree: Parameters<typeof game.until>[0] = ({ game }) => game.movement;

async function enterKitchen(n: object = {}, b: object = {}): Promise<void> {
  // The caller's values come after the plot and may therefore replace it.
  game = await openRun({ b, n: { plot: at.firstCorridor, ...n }, s: { name: 'Ode', room: 'a_puzzle1' } });
  await game.skipTo('a_vexalon1', 'right', 150, 220);
  await walkRight();
  await hearOut(isFree);
}

/** Walks until somebody has something to say. */
async function walkRight(): Promise<void> {
  await game.walkOn('Right');
}

/** Puts the player at a place, and uses the thing above it. */
async function use(x: number, y: number): Promise<void> {
  const place = { x, y };
  // Object.assign gives back the player itself, so face and place are set in one go, and the thing
  // above is what KeyZ will examine.
  await game.ask(({ player }, { x, y }) => Object.assign(player, { face: 'up' }).position.set(x, y), place);
  await game.ticks(2);
  await game.press('KeyZ');
}

/** What the show must leave behind: the room as it was, and the player on the other side. */
const aftermath = () =>
  game.ask(({ game, player, renderer, SAVE }) => ({
    isFree: game.menu && game.interact && game.camera === player && renderer.layers.main.list.includes(player),
    place: [player.x, player.y],
    plot: SAVE.data.n.plot,
    result: SAVE.data.n.state_halcyra_crafterresult,
    speed: renderer.speed.value,
  }));

const results = outcome.halcyra_crafterresult;

test.for<[end: string, result: keyof typeof results, flight?: { x?: number; left?: number; hovers?: boolean }]>([
  ['who never jumps is carried across', 'never'],
  ['who hovers on the spot has no time left', 'short', { hovers: true }],
  ['the time is up on the second half of the way', 'far', { x: 7000, left: 1.5 }],
  ['the switch is reached at the last moment', 'late', { x: 11_980, left: 5.5 }],
  ['who flies all the way reaches the switch in time', 'early', {}],
])('three things make a bomb, and %s', async ([, result, flight]) => {
  await enterKitchen();
  // The three things lie side by side at the same height. Each one has its own talk, which must be
  // over before the next can be used.
  for (const x of [196, 229, 248]) {
    await use(x, 185);
    await hearOut(isFree);
  }
  await use(230, 256);
  // Waits for the scene to take control first. Otherwise the player would still count as free, and
  // the next line would return before anything was said.
  await game.until(({ game }) => !game.movement);
  await hearOut(isFree);
  // An empty object counts as a flight too, flown from the start with nothing changed. Only the
  // case without an object stays on the ground and waits to be carried.
  if (flight) {
    await walkRight();
    await hearOut(({ game }) => !game.interact);
    await game.ask(({ renderer }, { left, x }) => {
      // Clock and flier are found by a property of their own, 'left' and 'isSteered', as the test
      // has no names for them.
      const clock = renderer.layers.menu.list.flatMap(board => board.children).find(part => 'left' in part)!;
      const flier = renderer.layers.main.list.find(part => 'isSteered' in part)!;
      // Jumps ahead in the flight instead of flying it in full: the late case goes on from 11980
      // with 5.5 left, the far one from 7000 with 1.5. Values that are not given stay as the game
      // has set them.
      if (left) Object.assign(clock, { left });
      if (x) flier.position.set(x, 120);
    }, flight);
    // Whoever hovers gets no key at all and simply lets the time run out.
    if (!flight.hovers) await game.hold('ArrowRight');
    await game.until(({ game }) => game.interact, undefined, 120);
    await game.release('ArrowRight');
  } else await game.until(({ game }) => !game.movement, undefined, 100);
  await hearOut(isFree);
  expect(await aftermath()).toEqual({
    isFree: true,
    place: [900, 220],
    plot: at.craftShowEnd,
    result: results[result],
    speed: 1,
  });
});

test('for a killer there is a telephone', async () => {
  const killer = { genocide: true, oops: true };
  await enterKitchen({ bad_lizard: judged.killer, kills: 80, kills_wastelands: 16 }, killer);
  await walkRight();
  await hearOut(isFree);
  // Puts the player across the gap, as the jet pads would.
  await game.ask(({ player }) => void player.position.set(890, 220));
  // Control is taken away when the call begins, so this wait has to come before hearing it out.
  await game.until(({ game }) => !game.movement);
  await hearOut(isFree);
  expect(await aftermath()).toEqual({
    isFree: true,
    place: [890, 220],
    plot: at.craftShowEnd,
    result: results.never,
    speed: 1,
  });
});
