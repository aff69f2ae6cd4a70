import { afterAll, expect, test } from 'vitest';
import { at, evening, rewound } from '#game/story';
import { closeBrowser, type Game, openGame, openRun } from '../driver';

afterAll(closeBrowser);

/**
 * Plays until the flower's finale has reached a stage, or until its round has begun if the stage is one: walks on,
 * reads on, says yes, and survives every attack.
 */
async function playTo(game: Game, stage: number) {
  await game.hold('ArrowUp');
  // No part of the finale takes longer than a quarter of an hour.
  for (let seconds = 0; seconds < 900; seconds++) {
    await game.ticks(30);
    const now = await game.ask(({ atlas, battler, game, hyper, hypervisor, SAVE, typer }, goal) => {
      const { SOUL } = battler;
      const { neutral_zimble_stage: stage } = SAVE.flag.n;
      const fights = game.movement && hyper.arena.group !== undefined;
      if (stage >= goal && (fights || Number.isInteger(goal))) return null;
      // Ends each round at once, and puts the heart at the far end of each box of toys.
      if (fights) hypervisor.end?.confirm();
      else if (game.movement && SOUL.parent)
        for (const { x, y } of SOUL.parent.children) if (x > 670 && y > 110 && y < 160) SOUL.position.set(x, y);
      const reads = atlas.target !== null && typer.mode === 'idle' && typer.autonext === 0;
      return { reads, stage };
    }, stage);
    if (!now) return game.release('ArrowUp');
    if (now.reads) await game.press('KeyZ');
    else if (now.stage === rewound.found) await game.press('ArrowRight', 'KeyZ');
  }
  throw new Error(`The flower's finale never gets to ${stage}`);
}

test('whoever says yes to the king has to beat the flower, from wherever they left off, and keeps nothing of it', async () => {
  const game = await openRun({
    n: { hp: 13, plot: at.judgement, plot_date: evening.captainEnd },
    s: { name: 'Ode', room: 'c_road3' },
  });
  await game.skipTo('c_exit', 'up', 120, 70);
  const round = rewound.rounds[2];
  for (const stage of [rewound.seized, round, rewound.found]) {
    await playTo(game, stage);
    await game.reload(true);
    expect(await game.ask(({ SAVE }) => SAVE.flag.n.neutral_zimble_stage)).toBe(stage);
    // The player mustn't appear where Orvald stands.
    if (stage === rewound.seized) expect(await game.ask(({ player }) => player.y)).toBeGreaterThan(40);
    // After loading, a round begins at once, without the talk before it, which would wait for a key.
    if (stage === round) await game.until(({ hyper }) => hyper.arena.group);
  }
  await playTo(game, rewound.over);
  expect(await game.ask(({ SAVE }) => [SAVE.data.n.hp, SAVE.data.n.plot_date])).toEqual([13, evening.captainEnd]);
  await game.until(({ game }) => game.room === 'c_exit' && game.text.includes('cup'));
  // The room is hidden during the finale, and has to be visible again.
  expect(await game.ask(({ renderer }) => renderer.layers.main.active)).toBe(true);
  expect(game.errors).toEqual([]);
  await game.close();
});

test('before the next title the flower calls the player by name, once', async () => {
  const run = { n: { plot: at.kingWalks }, s: { name: 'Ode', room: 'c_start' } };
  const game = await openGame({
    params: { namespace: 'DEDUZOREV' },
    store: { DEDUZOREV: JSON.stringify(run), 'DEDUZOREV:b:neutral_reload': 'true' },
  });
  await game.until(({ game, typer }) => {
    if (typer.mode === 'idle') typer.read();
    return game.text.includes('Ode');
  });
  await game.until(({ SAVE, typer }) => {
    if (typer.mode === 'idle') typer.read();
    return !SAVE.flag.b.neutral_reload;
  });
  expect(game.errors).toEqual([]);
  await game.close();
});
