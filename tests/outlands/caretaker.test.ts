/*
 * Plays short scenes in and around the caretaker's house, each in a run that begins with chosen
 * saved numbers in a chosen room. `visit` opens the run, keeps it in the shared `game` and returns
 * a `Traveler` that walks, reads and examines in it, while `game.ask` looks at the state inside
 * the page. Since `game` is overwritten by each visit and closed after each test, these tests have
 * to run one after another, and a test must call `visit` before it touches `game`.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { at, habit, outcome } from '#game/story';
import type { ModdingInterface } from '../../src/boot/modding-interface';
import { closeBrowser, type Game, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

// The day after the first night, at the caretaker's.

let game: Game;

afterEach(() => game.close());
afterAll(closeBrowser);

/**
 * The numbers passed in are spread after `hp`, so a test may replace the default of 20. The saved
 * values are there before the room opens, which lets the room build itself for that point of the
 * story.
 */
async function visit(room: string, n: Record<string, number>): Promise<Traveler> {
  game = await openRun({ n: { hp: 20, ...n }, s: { name: 'Ode', room } });
  return new Traveler(game);
}

test('her chair and her kitchen show where she is, until breakfast is served', async () => {
  const ode = await visit('w_morvena_living', { plot: at.morning });
  // Her chair counts as empty only when it shows frame 5 of that one picture; any other picture or
  // frame means taken. The pictures are compared by identity, so this has to be worked out inside
  // the page.
  const chair = () =>
    game.ask(({ content, instance }) => {
      const { index, resources } = instance('main', 'theOneAndOnlyBenchora')!.object.children[0] as unknown as {
        index: number;
        resources: unknown;
      };
      return resources === content.ionOBenchora && index === 5 ? 'empty' : 'taken';
    });
  await ode.enter('w_morvena_kitchen');
  await ode.enter('w_morvena_living');
  expect(await chair()).toBe('taken');
  await ode.examine('outlands', 'benchora');
  await ode.read(0, 0);
  expect(await chair()).toBe('empty');
  await game.ticks(2);
  await ode.walk({ trigger: ['outlands', 'triviabarrier'] });
  await ode.read();
  // Crossing the barrier starts a scene that takes movement away. Waiting for that keeps the next
  // `read` from running before there is something to read.
  await game.until(({ game }) => !game.movement);
  await ode.read();
  expect(await chair()).toBe('taken');
  await ode.enter('w_morvena_kitchen');
  expect(game.errors).toEqual([]);
});

test('the bedroom has its tune twice, in time, and the lamp chooses', async () => {
  const ode = await visit('w_morvena_hallway', { plot: at.morning });
  await ode.reach({ trigger: ['outlands', 'beddoor'] });
  await ode.free();
  // Both tunes are read in a single question, so their positions belong to the same moment and can
  // be compared.
  const tunes = () =>
    game.ask(({ music }) =>
      [music.home, music.homeAlt].map(({ instances: [tune] }) => ({ heard: tune.gain.value, at: tune.position })),
    );
  await ode.examine('outlands', 'morvena_tavrin_lamp');
  await game.ticks(10);
  const [day, night] = await tunes();
  expect([day.heard, night.heard]).toEqual([0, 1]);
  // One decimal place allows a gap of less than 0.05 between the positions, so the silent tune
  // must have been running along with the audible one.
  expect(night.at).toBeCloseTo(day.at, 1);
  // Uses the lamp again before the first tune has faded out.
  await game.press('KeyZ', 'KeyZ', 'KeyZ');
  await game.ticks(10);
  expect((await tunes()).map(({ heard }) => heard)).toEqual([1, 0]);
});

test('the concert is as long as its tune, however slowly somebody reads', async () => {
  const ode = await visit('w_morvena_hallway', { plot: at.firstNight });
  let [length, slowest] = [0, 0];
  // The callback gets the text of a line. It waits 600 ticks at the line with "faster", and notes
  // the tune's position at the line with "let go". A slow reader must still meet that line between
  // 30 and 32, because the tune sets the time and not the reading.
  const slow = new Traveler(game, 'spare', async line => {
    if (line.includes('faster')) await game.ticks(30 * 20);
    const at = await game.ask(({ music }) => music.djbeat.instances[0]?.position ?? 0);
    if (line.includes('let go')) slowest = at;
    length = Math.max(length, at);
  });
  await ode.walk({ trigger: ['teleport', 'w_morvena_front'] });
  await game.until(({ atlas, game }) => game.room === 'w_morvena_front' && atlas.target);
  await slow.read();
  expect(slowest).toBeGreaterThan(30);
  expect(slowest).toBeLessThan(32);
  expect((await ode.place()).room).toBe('w_party');
});

test('something rumbles below whoever comes into an alley, and not only when she has gone on', async () => {
  const ode = await visit('w_courtyard', { plot: at.homesick });
  await ode.walk({ trigger: ['teleport', 'w_alley1'] });
  // Looks as soon as the player can move in the alley, before any further step, so a sound that
  // waits for her to go on would be missing here.
  await game.until(({ game }) => game.room === 'w_alley1' && game.movement);
  expect(await game.ask(({ sounds }) => sounds.impact.instances.length)).toBe(1);
});

test('the flower has three things to say to a habit, and then none', async () => {
  const ode = await visit('w_bridge', { plot: at.caretaker });
  await game.ask(({ SAVE }, killed) => void (SAVE.flag.n.state_morvena = killed), habit.killedAgain);
  const heard: [lines: number, memory: number][] = [];
  for (let run = 0; run < 4; run++) {
    // Each round puts back the plot and `_primer` but leaves `state_morvena` alone, so the tenths
    // add up: 0.1 after the first round, 0.3 after the third, and still 0.3 after the silent
    // fourth.
    await game.ask(({ SAVE }, plot) => {
      SAVE.flag.b._primer = true;
      SAVE.data.n.plot = plot;
    }, at.caretaker);
    await game.skipTo('w_exit', 'up', 120, 190);
    // Emptied after the jump to the room, so that only what is said on the way to the flower is
    // counted.
    ode.lines.length = 0;
    await ode.reach({ place: { x: 120, y: 130 } });
    heard.push([ode.lines.length, await game.ask(({ SAVE }) => SAVE.flag.n.state_morvena)]);
  }
  // The last line of each is the child's own thought.
  expect(heard).toEqual([
    [4, habit.killedAgain + 0.1],
    [4, habit.killedAgain + 0.2],
    [4, habit.killedAgain + 0.3],
    [0, habit.killedAgain + 0.3],
  ]);
});

test('whoever she has given up on may leave by the bridge, and opens no menu until then', async () => {
  const ode = await visit('w_bridge', { cell_insult: 3, plot: at.broughtHome });
  // Gives whatever has the focus after the menu key; null means that the key opened nothing.
  const openMenu = async () => {
    await game.press('KeyC');
    return game.ask(({ atlas }) => atlas.target);
  };
  await ode.reach({ trigger: ['outlands', 'runawayx'] });
  expect(await openMenu()).toBe(null);
  await ode.enter('w_exit');
  expect(await openMenu()).toBe('sidebar');
  expect(await game.ask(({ SAVE }) => SAVE.data.b.w_state_lateleave)).toBe(true);
});

test('the room behind the vending machine is dim, even if her pie still lies at home', async () => {
  await visit('w_morvena_tavrin', { plot: at.morning, state_pie: outcome.pie.waiting });
  // The pie has to be there before the jump, or the test would not show that it leaves the other
  // room's light alone.
  await game.until(({ tagged }) => tagged('theOneAndOnlyButterscotchCinnamon').length);
  await game.skipTo('w_coffin', 'left', 480, 180);
  const lit = ({ rooms, tints }: ModdingInterface) => rooms.of('w_coffin').layers.below![0].tint !== tints.dark02;
  expect(await game.ask(lit)).toBe(false);
});
