/*
 * Sends a traveler through the core by its two ways, and from a save in between. One way presses
 * lamps and the other fights, and both end at the checkpoint after the switch has been used. The
 * saved counters then have to show one way as switched and the other as untouched. The rooms are
 * entered in the order in which they join, so a way that stays shut stops the test at that door.
 */
import { afterAll, expect, test } from 'vitest';
import { approach, at, judged, outcome, phoned } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';
import { Traveler } from '../driver/traveler';
import { pressRow } from '../story/halcyra';

afterAll(closeBrowser);

/** Both ways through the core are counted alike. */
const { switched, untouched } = outcome.halcyra_corepath_puzzle;

/**
 * Three different records make up the dead: a counter and two flags, which Number turns into 0 or
 * 1. A counter of 1 with both flags set would give 3.
 */
const progress = (game: Game) =>
  game.ask(({ SAVE: { data }, world }) => ({
    dead: data.n.corekills + Number(data.b.killed_sorvak) + Number(data.b.killed_somnard),
    lamps: data.n.state_halcyra_corepath_puzzle,
    fights: data.n.state_halcyra_corepath_warrior,
    isGunnerDead: world.killed_gallomere,
  }));

test('past the lamps, the core leads a friend to the last door, and the scientist sees where they are', async () => {
  const game = await openRun({
    n: { hp: 20, plot: at.hotel, plot_call: phoned.lift },
    s: { name: 'Ode', room: 'a_core_entry1' },
  });
  const you = new Traveler(game);
  await you.read();
  // The main room comes twice because the right side is only looked into before the traveler turns
  // left.
  for (const room of ['a_core_entry2', 'a_core_main', 'a_core_right1', 'a_core_main', 'a_core_left1'] as const)
    await you.enter(room);
  expect(you.lines.join(' ')).toMatch(/fight after all/);
  // The last three numbers, 0, 1 and 3, are the row that the next test finds in its save as
  // '0,1,3'.
  await pressRow(you, 130, 110, 0, 1, 3);
  await game.picture('core-lamps');
  await you.enter('a_core_left2');
  await pressRow(you, 90, 90, 5, 0, 5, 1, 3, 4, 6);
  await you.enter('a_core_left3');
  await you.examine('halcyra', 'coreswitch');
  // Gives the switch time to take effect before the traveler reads on and walks back.
  await game.ticks(30);
  await you.read();
  for (const room of ['a_core_left2', 'a_core_left1', 'a_core_main', 'a_core_bridge', 'a_core_checkpoint'] as const)
    await you.enter(room);
  // Nobody has died on this way, and the fights must not count as done merely because the lamps
  // are.
  expect(await progress(game)).toEqual({ dead: 0, fights: untouched, isGunnerDead: false, lamps: switched });
  expect(game.errors).toEqual([]);
  await game.close();
});

test('the lamps stay as they were saved', async () => {
  // The row is saved as text under the name of its room, apart from the counters for the whole
  // puzzle below.
  const s = { name: 'Ode', room: 'a_core_left1', state_halcyra_a_core_left1: '0,1,3' };
  const game = await openRun({
    n: {
      hp: 20,
      plot: at.darkFiguresEnd,
      state_halcyra_corepath_puzzle: outcome.halcyra_corepath_puzzle.first,
      state_halcyra_corepath_state: outcome.halcyra_corepath_state.puzzle,
    },
    s,
  });
  const you = new Traveler(game);
  await you.read();
  // No lamp is pressed in this test, so getting through here depends on the saved row alone.
  await you.enter('a_core_left2');
  expect(game.errors).toEqual([]);
  await game.close();
});

test('Tavrin crosses by a bridge of his own, and comes back to whoever has struck the way free', async () => {
  const game = await openRun({
    b: { genocide: true, oops: true },
    n: {
      bad_lizard: judged.killer,
      hp: 20,
      kills_wastelands: 16,
      plot: at.hotel,
      plot_approach: approach.hotel,
      state_foundry_nereth: outcome.foundry_nereth.killed,
    },
    s: { name: 'Ode', room: 'a_core_entry2' },
  });
  // In this mode the traveler kills whomever they meet, which the count of the dead at the end
  // relies on.
  const you = new Traveler(game, 'kill');
  await you.read();
  for (const room of ['a_core_main', 'a_core_right1', 'a_core_right2', 'a_core_right3'] as const) await you.enter(room);
  // He waits at the big door meanwhile, and sees nothing of this.
  await you.ask(['trivia', 'corenote4']);
  expect(you.lines.at(-1)).toContain('I DEALT FOR FOUR');
  await you.examine('halcyra', 'coreswitch');
  await game.ticks(30);
  // The way back leads through the same rooms in reverse, and from the main room on over the
  // bridge.
  for (const room of ['a_core_right2', 'a_core_right1', 'a_core_main', 'a_core_bridge', 'a_core_checkpoint'] as const)
    await you.enter(room);
  // The mirror image of the first test: here the fights are switched and the lamps untouched.
  expect(await progress(game)).toEqual({ dead: 3, fights: switched, isGunnerDead: true, lamps: untouched });
  expect(await game.ask(({ hornkin }) => hornkin.metadata.override)).toBe(false);
  expect(game.errors).toEqual([]);
  await game.close();
});
