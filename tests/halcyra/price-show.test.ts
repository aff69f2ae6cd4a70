import { afterAll, afterEach, expect, test } from 'vitest';
import { at, judged } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

let game: Game;

afterEach(async () => {
  expect(game.errors).toEqual([]);
  await game.close();
});
afterAll(closeBrowser);

async function enterStudio(): Promise<void> {
  await game.skipTo('a_vexalon2', 'down', 700, 150);
}

/** Walks onto the stage, until somebody has something to say. */
async function walkOn(): Promise<void> {
  await game.walkOn('Left');
}

/** After these words the player says a price: how high it gets depends on how many ticks an arrow is held. */
const prices: [words: string, ticks: number][] = [
  ['TICKING', 93],
  ['I always sound', 200],
];

test('who hesitates wins nothing, who listens wins rockets, and who says too much has no doll', async () => {
  game = await openRun({ n: { hp: 20, plot: at.secondCorridorEnd }, s: { name: 'Ode', room: 'a_puzzle2' } });
  // The show still waits for a player who turns back before the stage.
  await enterStudio();
  await game.skipTo('a_puzzle2', 'up', 60, 480);
  await enterStudio();
  await walkOn();

  const ode = new Traveler(game, 'spare', async line => {
    if (line.includes('RUN')) {
      await game.ticks(40);
      await game.picture('price-show-won');
    }
    const [, ticks] = prices.find(([words]) => line.includes(words)) ?? [];
    if (ticks === undefined) return;
    await game.press('KeyZ');
    await game.ticks(40);
    await game.hold('ArrowRight', ticks);
  });
  await ode.read();
  // Whoever has won nothing hears why.
  expect(ode.lines.join('\n').match(/too HIGH!|CLOSER/g)).toEqual(['CLOSER', 'too HIGH!']);
  const result = await game.ask(({ game, player, SAVE }) => {
    const { a_state_moneyitemA, a_state_moneyitemB, a_state_moneyitemC, failshow } = SAVE.data.b;
    return {
      isFree: game.menu && game.camera === player,
      items: SAVE.storage.inventory.contents,
      missed: SAVE.data.n.state_halcyra_valuediff,
      plot: SAVE.data.n.plot,
      won: [a_state_moneyitemA, a_state_moneyitemB, a_state_moneyitemC, failshow],
    };
  });
  expect(result).toEqual({
    isFree: true,
    items: ['qox_fireworks'],
    // The three prices were off by 80, 32 and 75. That depends on how fast the dial turns.
    missed: 187,
    plot: at.priceShowEnd,
    won: [false, true, false, false],
  });
});

test('a killer is shut in, until somebody lets them climb on his shoulders', async () => {
  const kills = { kills: 60, kills_brumewick: 20, kills_foundry: 16, kills_wastelands: 16 };
  const killer = {
    b: { genocide: true, oops: true },
    n: { bad_lizard: judged.killer, hp: 20, plot: at.secondCorridorEnd, ...kills },
  };
  game = await openRun({ ...killer, s: { name: 'Ode', room: 'a_puzzle2' } });
  await enterStudio();
  await walkOn();
  const ode = new Traveler(game, 'kill');
  await ode.read();
  await ode.examine('halcyra', 'm2climber');
  await ode.read();
  // The switch is pressed from behind its desk.
  await ode.reach({ place: { x: 500, y: 82 } });
  await game.press('ArrowDown', 'KeyZ');
  await ode.read();
  expect(
    await game.ask(({ game, hornkin, SAVE }) => [
      SAVE.data.n.plot,
      SAVE.data.b.a_state_awaiter,
      hornkin.metadata.override,
      game.menu,
    ]),
  ).toEqual([at.opera, false, false, true]);
});
