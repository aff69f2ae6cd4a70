/*
 * Visits two scenes beyond the hub, one that makes the room fade from sight and one that is a race
 * with bets. A `Traveler` walks there and gathers the lines it reads, while the page is asked for
 * sound, visibility and gold. Both tests judge an outcome by the words spoken as well as by the
 * state left behind.
 */
import { afterAll, expect, test } from 'vitest';
import { at, outcome } from '#game/story';
import { closeBrowser, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

afterAll(closeBrowser);

test('whoever eats and lies still sees the old world, and then the room as it was', async () => {
  const { over, running } = outcome.foundry_moopdate;
  const run = { n: { hp: 20, plot: at.madDummy }, s: { name: 'Ode', room: 'f_hub' } };
  const game = await openRun(run);
  const ode = new Traveler(game);
  // The gain is rounded to one decimal, so that a tiny remainder of a fade doesn't spoil the
  // comparison of the two snapshots.
  const room = () =>
    game.ask(({ game, music, renderer, SAVE }) => ({
      evening: SAVE.data.n.state_foundry_moopdate,
      isSeen: renderer.layers.below.list[0].alpha.value,
      plays: game.music?.gain.value.toFixed(1),
      chords: music.sullichords.instances.length,
    }));
  await ode.free();
  await ode.enter('f_moopy');
  await ode.enter('f_sullimoop');
  const before = await room();
  expect(before).toMatchObject({ evening: running, isSeen: 1, chords: 0 });

  await ode.walk({ place: { x: 92, y: 90 } });
  await game.press('ArrowUp', 'KeyZ');
  // The player gets up when there is no room left to see.
  await game.ask(({ renderer }) => {
    // This is set up before the reading starts and isn't awaited, because the room vanishes while
    // `read` is under way. The key stays down until the test releases it.
    void renderer
      .when(() => renderer.layers.below.list[0].alpha.value === 0)
      .then(() => window.gameClock.key('keydown', 'ArrowDown'));
  });
  await ode.read();
  await game.release('ArrowDown');
  expect(await room()).toEqual({ ...before, evening: over });
  expect(ode.lines.join()).toContain('two seas');
  expect(game.errors).toEqual([]);
  await game.close();
});

test('the snail wins with a cheer now and then, and neither without any nor with all at once', async () => {
  const run = {
    n: { g: 50, hp: 20, plot: at.madDummy, state_foundry_moopdate: outcome.foundry_moopdate.over },
    s: { name: 'Ode', room: 'f_hub' },
  };
  const game = await openRun(run);
  const ode = new Traveler(game);
  await ode.free();
  await ode.enter('f_moopy');
  await ode.enter('f_snail');
  const races = [
    { pause: 1400, says: "didn't quite", gold: 40 },
    { pause: 57, says: 'She won', gold: 50 },
    { pause: 3, says: "She's gone", gold: 40 },
  ];
  for (const { gold, pause, says } of races) {
    // Emptied in place, so that words from an earlier race can't satisfy this one.
    ode.lines.length = 0;
    await ode.examine('foundry', 'mooptouch');
    await ode.read();
    // Without this wait the loop below could find no music yet and end before the race has begun.
    await game.until(({ music }) => music.thundersnail.instances.length);
    while (await game.ask(({ music }) => music.thundersnail.instances.length)) {
      // A pause of 1400 stands for no cheer at all; 57 and 3 are the ticks between two cheers.
      if (pause < 1000) await game.press('KeyZ');
      await game.ticks(pause);
    }
    await game.ticks(3);
    await ode.read();
    expect(ode.lines.join()).toContain(says);
    // Gold carries over from race to race: 50 falls to 40, rises to 50 with the win, and falls to
    // 40 again.
    expect(await game.ask(({ saver }) => saver.gold)).toBe(gold);
  }
  expect(game.errors).toEqual([]);
  await game.close();
});
