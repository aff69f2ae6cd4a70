/*
 * Walks through the Outlands from the first room to the exit, once for each entry in a table of
 * ways to play. The journey is cut into stages that take the same traveller, and each stage begins
 * in the room where the one before it stopped, so they can't be reordered freely. A way adds its
 * own steps in the evening and the morning and chooses its ending. At the end the save, the
 * remembered flags and, where given, the music heard are compared with the table.
 */
import { afterAll, expect, test } from 'vitest';
import type { ModdingInterface } from '../src/game/boot/modding-interface';
import { closeBrowser, openRun } from './driver';
import { type Intent, Traveller } from './driver/traveller';
import { crossPads, solveBoard } from './fixtures/puzzles';

// Through the whole of the Outlands, from the crash to the way out, once for each way of treating people.

afterAll(closeBrowser);

/**
 * The save is the same for every way; only the intent handed to the traveller differs.
 */
async function crash(intent: Intent): Promise<Traveller> {
  const game = await openRun({ n: { hp: 20 }, s: { name: 'Ode', room: 'w_start' } });
  return new Traveller(game, intent);
}

/** From the flower to the end of the caretaker's lessons. */
async function learn(ode: Traveller) {
  await ode.enter('w_zimble');
  await ode.enter('w_entrance');
  await ode.enter('w_lobby');
  await ode.enter('w_tutorial');
  await ode.reach({ place: { x: 150, y: 170 } });
  // Three stops down one column, 80 apart.
  for (const y of [174, 254, 334]) await ode.reach({ place: { x: 210, y } });
  await ode.enter('w_dummy');
  await ode.examine('outlands', 'dummy', 'dummybody');
  await ode.meet();
  await ode.enter('w_danger');
  await ode.reach({ trigger: ['outlands', 'danger_puzzle', 'tadrook'] });
  for (let reading = 0; reading < 2; reading++) {
    await ode.examine('outlands', 'danger_puzzle', 'terminal');
    await ode.read();
  }
}

/** Across the long room and over the puzzles, alone, to the caretaker's gate. */
async function walkAlone(ode: Traveller) {
  await ode.enter('w_zigzag');
  await ode.reach({ place: { x: 810, y: 125 } });
  await ode.enter('w_tadrook');
  await ode.enter('w_puzzle1');
  await solveBoard(ode, 4);
  await ode.enter('w_puzzle2');
  await crossPads(ode, 1);
  await ode.enter('w_puzzle3');
  await solveBoard(ode, 5);
  await ode.enter('w_puzzle4');
  await crossPads(ode, -1);
  await ode.enter('w_mouse');
  await ode.enter('w_moopy');
  // Nobody can drive a ghost away.
  const { intent } = ode;
  // The traveller is shared by the later stages, so the intent is changed for this one talk and
  // then put back. Without that a killer would go on sparing from here.
  ode.intent = 'spare';
  await ode.reach({ trigger: ['outlands', 'moopy', 'talk'] });
  ode.intent = intent;
  await ode.enter('w_pacing');
  await ode.enter('w_junction');
}

/** Walks up and down until so many have been met. */
async function clearOut(ode: Traveller, count: (parts: ModdingInterface) => number, all: number) {
  await ode.enter('w_pacing');
  // Goes to x 200 on even turns and to 80 on odd ones, and asks for the count before each
  // crossing. It is the total in the save, so those met in earlier stages count too, and if it is
  // already reached nobody walks at all. After 201 crossings it gives up with an error and doesn't
  // go on forever.
  for (let way = 0; (await ode.game.ask(count)) < all; way++) {
    if (way > 200) throw new Error(`Only ${await ode.game.ask(count)} of ${all} have been met`);
    await ode.reach({ place: { x: way % 2 ? 80 : 200, y: 200 } });
  }
  // Ends in the junction, where the walk alone ended as well, so the night can follow with or
  // without this stage.
  await ode.enter('w_junction');
}

/** Home, and to sleep over a book. */
async function spendNight(ode: Traveller) {
  await ode.enter('w_courtyard');
  await ode.reach({ trigger: ['outlands', 'home'] });
  await ode.enter('w_morvena_hallway');
  await ode.enter('w_morvena_front');
  await ode.enter('w_morvena_living');
  await ode.examine('outlands', 'benchora');
  await ode.read();
  await ode.reach({ trigger: ['outlands', 'morvena_tavrin_exit'] });
  await ode.free();
}

/** Asks for the way out, and follows her there. */
async function leaveHome(ode: Traveller) {
  await ode.enter('w_morvena_living');
  await ode.examine('outlands', 'benchora');
  await ode.read(2, 1, 1);
  await ode.enter('w_morvena_front');
  await ode.enter('w_courtyard');
  for (const alley of ['w_alley1', 'w_alley2', 'w_alley3', 'w_alley4', 'w_bridge', 'w_exit']) await ode.enter(alley);
}

/** Back to where the concert was, whose audience is still there. */
async function visitParty(ode: Traveller) {
  // The round ends at the front of the house, where the morning began, so leaving home works the
  // same whether or not it was made.
  for (const room of ['w_moopy', 'w_pacing', 'w_junction', 'w_courtyard', 'w_morvena_front']) await ode.enter(room);
}

const walkOut = (ode: Traveller) => ode.reach({ trigger: ['outlands', 'exit'] });

/** Somebody waits there who wants a word. */
async function talkAndGo(ode: Traveller) {
  await ode.examine('outlands', 'partner', 'talk');
  await ode.read();
}

/**
 * One way to play: the intent, the optional extra stages, the ending, and what must be left in the
 * save. Without a score the music isn't recorded or compared.
 */
interface Way {
  intent: Intent;
  /** What is done before the night at home, and after it. */
  evening?: (ode: Traveller) => Promise<void>;
  morning?: (ode: Traveller) => Promise<void>;
  end: (ode: Traveller) => Promise<void>;
  /** What the run and the slot keep of it. */
  outcome: { kills: number; morvena: number; remembered: number };
  /** The rooms in which each tune is heard. */
  score?: Record<string, string>;
}

/**
 * The keys are the test titles. In a score, a tune's volume and distance are part of its name, and
 * its rooms are written in one string without their w_. The comparison is exact, so a tune heard
 * in one room more, or in another order of rooms, fails.
 */
const ways: Record<string, Way> = {
  'whoever is kind sleeps well, hears a concert and is let go': {
    intent: 'spare',
    morning: visitParty,
    end: walkOut,
    outcome: { kills: 0, morvena: 1, remembered: 3 },
    score: {
      djbeat: 'party',
      home: 'morvena_front morvena_hallway morvena_living',
      'home x0.88, far away': 'morvena_living',
      homeAlt: 'morvena_tavrin',
      morvena: 'zimble zigzag courtyard alley4',
      morvenaboss: 'alley4',
      outlands:
        'lobby tutorial dummy danger zigzag tadrook puzzle1 puzzle2 puzzle3 puzzle4 mouse moopy pacing junction party',
      'outlands x0.80, far away': 'entrance',
      tension: 'zigzag',
      zimble: 'zimble',
    },
  },
  'whoever scares everybody off comes home through empty rooms': {
    intent: 'bully',
    evening: ode => clearOut(ode, ({ SAVE }) => SAVE.data.n.bully, 11),
    end: walkOut,
    outcome: { kills: 0, morvena: 1, remembered: 3 },
  },
  'whoever kills everybody finds the house empty, and somebody like them at the way out': {
    intent: 'kill',
    // The loop stops at 16 or more, but the outcome below wants exactly 16 in the region's own
    // count, so one too many would fail.
    evening: ode => clearOut(ode, ({ SAVE }) => SAVE.data.n.kills, 16),
    end: talkAndGo,
    outcome: { kills: 16, morvena: 2, remembered: 1 },
    score: {
      battle1: 'danger tadrook pacing',
      battle2: 'pacing',
      'home x0.44, far away': 'morvena_living',
      'home x0.50': 'morvena_front morvena_hallway morvena_living',
      'homeAlt x0.50': 'morvena_tavrin',
      morvena: 'zimble zigzag courtyard',
      morvenaboss: 'alley4',
      outlands: 'lobby tutorial dummy danger zigzag tadrook puzzle1 puzzle2 puzzle3 puzzle4 mouse moopy pacing',
      'outlands x0.50': 'pacing junction',
      'outlands x0.80': 'pacing',
      'outlands x0.80, far away': 'entrance',
      prebattle: 'dummy',
      'prebattle x0.25': 'alley4 bridge exit',
      tension: 'zigzag',
      zimble: 'zimble',
    },
  },
};

// The ways run side by side, so each keeps its game in a local variable and closes it itself.
// Unlike each, for hands over the entry as one array, hence the destructuring with the title left
// out.
test.concurrent.for(Object.entries(ways))('%s', async ([, { intent, evening, morning, end, outcome, score }]) => {
  const ode = await crash(intent);
  const { game } = ode;
  // The import is a string so that the page loads the module, not the test runner. The page keeps
  // one instance of it, so the import at the end gets the same list that was filled along the way.
  if (score) await game.page.evaluate("import('/tests/fixtures/score.ts')");
  await learn(ode);
  await walkAlone(ode);
  await evening?.(ode);
  await spendNight(ode);
  await ode.enter('w_morvena_front');
  await morning?.(ode);
  await leaveHome(ode);
  await end(ode);
  // The remembered state is cut down to its whole part, so 3.5 would count as 3.
  const state = await game.ask(({ game, SAVE }) => ({
    kills: SAVE.data.n.kills_wastelands,
    morvena: SAVE.data.n.state_wastelands_morvena,
    plot: SAVE.data.n.plot,
    remembered: Math.floor(SAVE.flag.n.state_morvena),
    room: game.room,
  }));
  // Both endings must lead to the same plot value and the same room outside; the table holds only
  // what differs.
  expect(state).toEqual({ ...outcome, plot: 16, room: 's_start' });
  if (score)
    expect(await game.page.evaluate("import('/tests/fixtures/score.ts').then(({ heard }) => heard)")).toEqual(score);
  expect(game.errors).toEqual([]);
  await game.close();
});
