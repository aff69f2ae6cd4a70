/*
 * Plays one stretch of the story from `w_start` to `s_start`, once for each entry of `ways`. An
 * entry gives the intent that the `Traveler` follows, the numbers that must be left in the save,
 * and for some entries the rooms in which each tune is heard. The five scenes run in a fixed order
 * on the same `Traveler`, each starting where the one before it ended. Every test holds its own
 * `game`, which is what allows them to run at the same time.
 */
import { afterAll, expect, test } from 'vitest';
import { at, habit, outcome } from '#game/story';
import { closeBrowser, openRun } from '../driver';
import { type Intent, Traveler } from '../driver/traveler';
import { goHome, land, learn, leaveHome, solvePuzzles } from '../story/outlands';

// Through the whole of the Outlands, from the crash to the way out, once for each way of treating people.

afterAll(closeBrowser);

/**
 * `kept` is compared with the state at the end, so its keys must match the names that are read
 * there. Without a `score` the music of that way is neither recorded nor checked.
 */
interface Way {
  intent: Intent;
  /** What the save of the run and that of the slot keep of it. */
  kept: { kills: number; morvena: number; remembered: number };
  /** The rooms in which each tune is heard. */
  score?: Record<string, string>;
}

/**
 * The keys serve as the names of the tests. In a score, the key holds the tune and how it is
 * played, so the same tune at another speed is an entry of its own.
 */
const ways: Record<string, Way> = {
  'whoever is kind sleeps well, hears a concert and is let go': {
    intent: 'spare',
    kept: { kills: 0, morvena: outcome.wastelands_morvena.spared, remembered: habit.spared },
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
    kept: { kills: 0, morvena: outcome.wastelands_morvena.spared, remembered: habit.spared },
  },
  'whoever kills everybody finds the house empty, and somebody like them at the way out': {
    intent: 'kill',
    kept: { kills: 16, morvena: outcome.wastelands_morvena.killed, remembered: habit.killed },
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

test.concurrent.for(Object.entries(ways))('%s', async ([, { intent, kept, score }]) => {
  const game = await openRun({ n: { hp: 20 }, s: { name: 'Ode', room: 'w_start' } });
  const ode = new Traveler(game, intent);
  // Nobody can drive a ghost away.
  ode.tactics = { sullimoop: you => you.fight('spare') };
  // Loaded before the first scene, so that it can listen from the start. Importing the same
  // address later in the same page gives the same module, with all it has heard by then.
  if (score) await game.page.evaluate("import('/tests/fixtures/score.ts')");
  for (const scene of [land, learn, solvePuzzles, goHome, leaveHome]) await scene(ode);
  // `remembered` is rounded down because the flag also carries tenths that count the flower's
  // words: a habit plus 0.3 still stands for that habit.
  const state = await game.ask(({ game, SAVE }) => ({
    kills: SAVE.data.n.kills_wastelands,
    morvena: SAVE.data.n.state_wastelands_morvena,
    plot: SAVE.data.n.plot,
    remembered: Math.floor(SAVE.flag.n.state_morvena),
    room: game.room,
  }));
  expect(state).toEqual({ ...kept, plot: at.outlandsEnd, room: 's_start' });
  // The comparison works both ways: a tune missing from a room fails, and so does one that is
  // heard where the score has none.
  if (score)
    expect(await game.page.evaluate("import('/tests/fixtures/score.ts').then(({ heard }) => heard)")).toEqual(score);
  expect(game.errors).toEqual([]);
  await game.close();
});
