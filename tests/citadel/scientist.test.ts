/*
 * Fights the scientist at the end of the hall on the killing route, up to Tavrin's closing words.
 * The test walks into the battle, lets the first attack pass untouched, then holds the HP up
 * artificially and fights to the end. The order counts, since the HP say nothing about the attack
 * once they are being refilled.
 */
import { afterAll, expect, test } from 'vitest';
import { at, judged, milestone } from '#game/story';
import { closeBrowser, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

afterAll(closeBrowser);

test('at the end of the hall the scientist strikes, and one blow later Tavrin has the last word', async () => {
  const game = await openRun({
    b: { genocide: true, oops: true },
    n: { bad_lizard: judged.killer, exp: 15_000, hp: 84, kills: 80, kills_wastelands: 16, plot: at.kingWalks },
    s: { name: 'Ode', weapon: 'spanner' },
  });
  const you = new Traveler(game, 'kill');
  await game.skipTo('c_courtroom', 'right', 1100, 170);
  await game.walkOn('Right', ({ SAVE }, plot) => SAVE.data.n.plot === plot, at.offer);

  // A player who stands still survives the first attack.
  await game.until(({ atlas }) => atlas.target === 'battlerAdvanced');
  expect(await game.ask(({ SAVE }) => SAVE.data.n.hp)).toBeGreaterThan(20);
  // Nobody survives the second one without eating all the time, so the HP are kept full here.
  await game.ask(({ renderer, SAVE }) => {
    // Refills on every tick until the game is closed, as nothing takes the listener off again.
    renderer.on('tick', () => {
      SAVE.data.n.hp = 84;
    });
  });
  await you.act(1);
  expect(you.lines.join()).toContain('FOCUS');

  await you.fight();
  expect(you.lines.at(-1)).toContain('One door is left.');
  // The victory brings 4,000 EXP on top of the 15,000 from the start.
  expect(await game.ask(({ SAVE }) => [SAVE.data.n.exp, SAVE.flag.n.genocide_milestone])).toEqual([
    19_000,
    milestone.tessopDead,
  ]);
  expect(game.errors).toEqual([]);
  await game.close();
});
