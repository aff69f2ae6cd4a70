/*
 * Loads the last fight at the point where the three groups of friends are already saved, and plays
 * it until he comes out. Reading and key presses alternate by turns, and the marker is checked
 * before each hand is held out. The end is recognised by the battle closing, after which the
 * words, HP, buttons and marker are compared.
 */
import { afterAll, expect, test } from 'vitest';
import { at, trueEnding } from '#game/story';
import { closeBrowser, openGame } from '../driver';
import { Traveler } from '../driver/traveler';

afterAll(closeBrowser);

test('when all friends are out, he is called, and comes the fifth time that a hand is held out to him', async () => {
  // The map adds the flags `b:pacifist_marker_save1` to `b:pacifist_marker_save3`, all true.
  const flags = {
    'n:pacifist_marker': trueEnding.saving,
    ...Object.fromEntries([1, 2, 3].map(n => [`b:pacifist_marker_save${n}`, true])),
  };
  const game = await openGame({
    params: { fast: '', namespace: 'DEDUZOREV' },
    store: {
      DEDUZOREV: JSON.stringify({ n: { hp: 20, plot: at.archiveEnd }, s: { name: 'Ada' } }),
      ...Object.fromEntries(Object.entries(flags).map(([key, value]) => [`DEDUZOREV:${key}`, JSON.stringify(value)])),
    },
  });
  await game.start();
  const tamsel = new Traveler(game);
  await tamsel.read();
  await game.press('ArrowLeft', 'KeyZ', 'KeyZ');
  await tamsel.read();

  // Only one button is left by now. It holds out a hand, and the fifth one is taken.
  for (let hand = 0; hand < 5; hand++) {
    expect(await game.ask(({ SAVE }) => SAVE.flag.n.pacifist_marker)).toBe(trueEnding.last);
    await game.press('KeyZ', 'KeyZ');
    // Hands 0 to 3 are answered with more talk. After the fifth the battle itself closes, so that
    // is waited for instead.
    if (hand < 4) await tamsel.read();
  }
  await game.until(({ battler }) => !battler.active);
  expect(tamsel.lines.join(' ')).toMatch(/light's on!.*lid.*Please.*come out now/);
  // The marker can hold fractions, so it is rounded down: anything from `tears` up to the next
  // whole number counts.
  const left = await game.ask(({ battler, SAVE }) => ({
    buttons: battler.buttons.filter(({ alpha, group }) => alpha.value === 1 && group?.parent).length,
    hp: [SAVE.data.n.hp, battler.fakehp],
    marker: Math.floor(SAVE.flag.n.pacifist_marker),
  }));
  expect(left).toEqual({ buttons: 4, hp: [20, null], marker: trueEnding.tears });
  expect(game.errors).toEqual([]);
  await game.close();
});
