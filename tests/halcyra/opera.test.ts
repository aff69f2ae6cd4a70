/*
 * Plays the opera under different saves and checks what is said, what isn't, and where the player
 * stands afterwards. Each test puts its run into the shared game variable, and the hook after it
 * looks there for errors and closes it, so a test has to open its run first. The table goes
 * through to the aftershow, while the two tests below it look at a line left open and at a room
 * entered twice.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { approach, at, judged, outcome } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';
import { type Intent, Traveler } from '../driver/traveler';

let game: Game;

afterEach(async () => {
  expect(game.errors).toEqual([]);
  await game.close();
});
afterAll(closeBrowser);

const killer = { kills: 60, kills_brumewick: 20, kills_foundry: 16, kills_wastelands: 16 };

// The words are looked for in everything read during the run, auditorium and aftershow alike, so
// the unsaid phrase must be missing from both.
test.each<[who: string, run: { b?: object; n?: object }, intent: Intent, said: string[], unsaid: string]>([
  ['a friend', { b: { a_state_wendimoop: true } }, 'spare', ['longer sofa', 'watching you'], 'no one in them'],
  ['a killer on the stage', {}, 'kill', ['no one in them', 'Ring'], 'watching you'],
  [
    'somebody who comes alone',
    { n: { bad_lizard: judged.threat, state_foundry_nereth: outcome.foundry_nereth.killed } },
    'spare',
    ['No one clapped'],
    'Tickets',
  ],
  [
    'Tavrin and a killer',
    { b: { genocide: true, oops: true }, n: { bad_lizard: judged.killer, ...killer } },
    'kill',
    ['last note'],
    'Tickets',
  ],
])('%s leaves the opera and can walk on', async (_, { b, n }, intent, said, unsaid) => {
  game = await openRun({ b, n: { hp: 20, plot: at.cousins, ...n }, s: { name: 'Ode', room: 'a_elevator3' } });
  const ode = new Traveler(game, intent);
  // The running game is asked, not the row: whoever is alone is put straight into the auditorium,
  // and the others go to a spot on foot.
  const isAlone = await game.ask(({ world }) => world.badder_lizard);
  if (isAlone) await game.skipTo('a_auditorium', 'right', 20, 180);
  else await ode.walk({ place: { x: 250, y: 200 } });
  await game.until(({ game }) => !game.movement);
  await ode.read();
  // Whether there is a fight depends on the run, but the place checked below is the same either
  // way.
  if ((await ode.place()).fights) {
    await ode.fight();
    await ode.read();
  }
  expect(await ode.place()).toMatchObject({ plot: at.operaEnd, room: 'a_auditorium', walks: true });
  await game.skipTo('a_aftershow', 'up', 160, 200);
  await game.ticks(30);
  await ode.read();
  const lines = ode.lines.join(' ');
  for (const words of said) expect(lines).toContain(words);
  expect(lines).not.toContain(unsaid);
});

test('a killer who listens to the whole song with a line left open misses nothing of what is said', async () => {
  game = await openRun({
    b: { genocide: true, oops: true },
    n: { bad_lizard: judged.killer, hp: 20, plot: at.cousins, ...killer },
    s: { name: 'Ode', room: 'a_elevator3' },
  });
  // Waits 750 ticks on this one line; for other lines the callback just gives false.
  const ode = new Traveler(game, 'kill', line => line.includes('sang too long') && game.ticks(750));
  await game.skipTo('a_auditorium', 'right', 20, 180);
  await game.until(({ game }) => !game.movement);
  await ode.read();
  // The s flag lets the dots run across line breaks within the dialogue.
  expect(ode.lines.slice(-6).join()).toMatch(/too long.*almost.*the song.*tragedy.*last note/s);
});

test('whoever turns back before the opera still hears what Tavrin has to say about it', async () => {
  game = await openRun({
    b: { genocide: true, oops: true },
    n: { bad_lizard: judged.killer, hp: 20, plot: at.opera, plot_approach: approach.operaHall, ...killer },
    s: { name: 'Ode', room: 'a_elevator3' },
  });
  for (const room of ['a_elevator4', 'a_elevator3', 'a_elevator4'] as const) {
    await game.skipTo(room, 'down', 70, 150);
  }
  const ode = new Traveler(game);
  await ode.walk({ place: { x: 320, y: 250 } });
  await game.until(({ game }) => !game.movement);
  await ode.read();
  expect(ode.lines.join()).toContain('makes a noise');
});
