/*
 * Follows the dark variant of the ending, from the last blow to a night that doesn't end. The
 * fight is loaded with the earlier beatings already counted, and one strike finishes it and
 * returns the player to the field. The test then jumps to the bed and turns pages until the sleep
 * flag is set.
 */
import { afterAll, expect, test } from 'vitest';
import { at, beating, trueEnding } from '#game/story';
import { closeBrowser, openGame } from '../driver';
import { Traveler } from '../driver/traveler';

afterAll(closeBrowser);

test('whoever has beaten him, too, finds nobody at home, lies awake over a sentence, and never gets up', async () => {
  const game = await openGame({
    params: { fast: '', namespace: 'DEDUZOREV' },
    store: {
      DEDUZOREV: JSON.stringify({
        b: { oops: true },
        n: { bully: 30, hp: 20, plot: at.archiveEnd },
        s: { name: 'Ode' },
      }),
      'DEDUZOREV:n:pacifist_marker': String(trueEnding.saving),
      // Tavrin has been hit six times.
      'DEDUZOREV:n:pacifist_marker_bully': String(beating.tavrin + 6),
    },
  });
  await game.start();
  const tamsel = new Traveler(game);
  await tamsel.read();
  await tamsel.strike();
  await tamsel.read();
  expect(tamsel.lines.at(-1)).toContain('beds all the way');
  // The player has to be able to walk again before the jump to the bedroom.
  expect(await tamsel.place()).toMatchObject({ plot: at.fieldOpen, room: 'c_exit', walks: true });

  await game.skipTo('w_morvena_tavrin', 'right', 190, 140);
  await tamsel.examine('outlands', 'bed');
  let last = '';
  while (!(await game.ask(({ SAVE }) => SAVE.flag.b.bully_sleep))) {
    await game.until(({ game, SAVE, typer }) => SAVE.flag.b.bully_sleep || (typer.mode === 'idle' && game.text));
    // The text may already be empty when the flag ends the wait, so the last page with words on it
    // is kept.
    last = (await game.ask(({ game }) => game.text)) || last;
    await game.press('KeyZ');
  }
  expect(last).toBe('* (You say...)');
  // Lying down counts as one death.
  expect(await game.ask(({ SAVE }) => [SAVE.flag.n._deaths, SAVE.flag.b.okaythatsweird])).toEqual([1, true]);
  expect(game.errors).toEqual([]);
  await game.close();
});
