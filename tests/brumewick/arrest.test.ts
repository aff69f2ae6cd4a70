/*
 * Leads a run over the bridge to Osbrick and past him, once by being caught and then befriending
 * him, and once as a killer who lets him go. `reachBridge` sets up the save and reads what is said
 * first, `approach` goes on to the menu of the fight, and the plot is compared after each stretch.
 * Some turns of the fight are set directly in the battler instead of being played.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { at } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

// From the last bridge before Brumewick's town to the gate behind it, and how Osbrick stands in between.

let game: Game;

afterEach(() => game.close());
afterAll(closeBrowser);

async function reachBridge(b: object, n: object): Promise<Traveler> {
  game = await openRun({ b, n: { hp: 20, plot: at.greatdog, ...n }, s: { name: 'Ode', room: 's_bridge' } });
  const ode = new Traveler(game);
  await ode.read();
  return ode;
}

/** Walks up to him, as far as the menu of the fight. */
async function approach(ode: Traveler): Promise<void> {
  // If the fight is already open, neither the skip nor the walk takes place.
  const { fights, room } = await ode.place();
  if (room !== 's_battle') await game.skipTo('s_battle', 'right', 20, 50);
  // Talk can break off the walk, so walking and reading are repeated until the fight begins.
  while (!fights && !(await ode.place()).fights) {
    await ode.walk({ place: { x: 330, y: 50 } });
    await ode.read();
  }
}

const captures = () => game.ask(({ SAVE }) => SAVE.data.n.state_osbrick_capture);

test('whoever is too small for the dangers of the bridge is caught behind the town, gets out, and makes a friend', async () => {
  const ode = await reachBridge({}, {});
  await ode.reach({ place: { x: 290, y: 60 } });
  expect(await ode.place()).toMatchObject({ plot: at.bridge, walks: true });
  await ode.enter('s_town1');
  expect(ode.lines.at(-1)).toContain('stood on his toes');

  await approach(ode);
  // Marks the fight as failed and leaves it, which leads to the capture without playing until the
  // health runs out.
  await game.ask(({ battler, events }) => {
    battler.volatile[0].vars.fail = true;
    events.fire('exit');
  });
  await game.until(({ game }) => game.room === 's_capture' && game.movement);
  await ode.enter('s_town2');

  await approach(ode);
  expect(await captures()).toBe(2);
  // Makes him ready to be spared at once. `void` keeps the assigned value from being returned.
  await game.ask(({ battler }) => void (battler.volatile[0].sparable = true));
  await ode.fight();
  expect(await ode.place()).toMatchObject({ plot: at.osbrick, walks: true });
  await ode.enter('s_exit');
  await ode.walk({ trigger: ['brumewick', 'exit'] });
  await game.until(({ game }) => game.room === 'f_start' && game.movement);
  expect((await ode.place()).plot).toBe(at.brumewickEnd);
});

test('a killer can still let him go, and Tavrin has to say that he was wrong', async () => {
  // The total has to fit its parts: 13 and 16 make 29.
  const ode = await reachBridge(
    { genocide: true, oops: true },
    { kills: 29, kills_brumewick: 13, kills_wastelands: 16 },
  );
  expect(await ode.place()).toMatchObject({ plot: at.bridge, walks: true });

  await approach(ode);
  const isHere = () => game.ask(({ battler, SAVE }) => battler.active && !SAVE.data.b.osbrick_secret);
  // Acts turn after turn until the secret is told. The check for an active battle ends the loop if
  // the fight is over before that.
  while (await isHere()) await ode.act(2);
  // The king's picture is only to be struck.
  await ode.fight('kill');
  await ode.read();
  await game.until(({ game }) => game.room === 'f_start' && game.movement);
  expect(ode.lines.join(' ')).toContain('Then I was wrong');
  expect(await game.ask(({ hornkin, SAVE }) => [SAVE.data.n.plot, hornkin.metadata.override])).toEqual([
    at.brumewickEnd,
    false,
  ]);
});
