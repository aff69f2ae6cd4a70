/*
 * Runs the end of the killing route from the bastion to the ship, with three sets of survivors.
 * Each row lays its own flags and numbers over a common run, and the words about the outpost tell
 * which ending was chosen. Whatever happens to the outpost, all rows must arrive in the cabin with
 * the same milestone.
 */
import { afterAll, expect, test } from 'vitest';
import { approach, at, judged, milestone, outcome } from '#game/story';
import { closeBrowser, openRun } from '../driver';

afterAll(closeBrowser);

/**
 * Spread into a row together with `corekills`. The first two rows both use it and differ only in
 * that number: with 1 the outpost stands, with 4 it goes out.
 */
const spared = {
  state_foundry_maddummy: outcome.foundry_maddummy.spared,
  state_foundry_tibbra: outcome.foundry_tibbra.spared,
};
const killed = {
  state_foundry_maddummy: outcome.foundry_maddummy.killed,
  state_foundry_tibbra: outcome.foundry_tibbra.killed,
};

test.each<[who: string, b: object, n: object, end: string]>([
  ['everybody who can help', { osbrick_secret: true }, { ...spared, corekills: 1 }, 'The outpost is still there.'],
  ['everybody but the crew', { osbrick_secret: true }, { ...spared, corekills: 4 }, 'The outpost went out'],
  ['nobody', {}, { ...killed, corekills: 9 }, 'The outpost went out'],
])('with %s left, the killing route ends aboard, and the core as it must', async (_, b, n, end) => {
  const game = await openRun({
    b: { genocide: true, oops: true, ...b },
    n: {
      bad_lizard: judged.killer,
      exp: 19_000,
      hp: 84,
      kills: 80,
      kills_wastelands: 16,
      plot: at.offer,
      plot_approach: approach.checkpoint,
      ...n,
    },
    s: { name: 'Ode', room: 'c_throneroom', weapon: 'spanner' },
  });
  await game.skipTo('c_bastion', 'up', 170, 220);
  // No questions are asked here, so all words can be skimmed.
  const hear = (last: string) =>
    game.until(
      ({ game, typer }, last) => {
        // `skip` completes the page that is being typed, and `read` turns it once it is idle. Both
        // run on each check, so the text is compared while it still shows.
        typer.skip();
        if (typer.mode === 'idle') typer.read();
        return game.text.replace(/\s+/g, ' ').includes(last);
      },
      last,
      900,
    );
  await hear(end);
  // The second sentence follows from the first: an outpost that still stands leaves time, one that
  // went out is followed by the core's destruction.
  await hear(end.includes('still') ? 'There is no hurry.' : 'will now destroy itself');
  expect(await game.ask(({ game, SAVE }) => [game.room, SAVE.flag.n.genocide_milestone])).toEqual([
    '_cockpit',
    milestone.shipReached,
  ]);
  expect(game.errors).toEqual([]);
  await game.close();
});
