/*
 * Checks who speaks to the player on the way back through the rooms, and then the narrator's
 * confession on the last road. The first test drops into single rooms through `hear` and moves the
 * progress of the calls by hand where it leaves rooms out. The second walks one road from end to
 * end and collects what is said at each stop.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import type { RoomKey } from '#framework';
import { at, evening } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

let game: Game;
afterEach(() => game.close());
afterAll(closeBrowser);

/** Who says something to a player who comes through the door of a room, if anybody does. */
async function hear(room: RoomKey, x: number, y: number): Promise<string> {
  // The 40 ticks give a caller time to begin. A fresh `Traveler` starts with no lines, so silence
  // comes back as an empty string and nothing from an earlier room is mixed in.
  await game.skipTo(room, 'down', x, y);
  await game.ticks(40);
  const ode = new Traveler(game);
  await ode.read();
  return ode.lines.join(' ');
}

test('whoever walks home is called room by room, and met in the first one', async () => {
  game = await openRun({ n: { plot: at.archiveEnd, plot_date: evening.captainEnd } });
  // The phone calls come in a fixed order, so the one for this room has to wait for the others.
  expect(await hear('s_start', 980, 60)).toBe('');
  expect(await hear('c_courtroom', 1230, 130)).toContain('my list');
  expect(await hear('c_start', 460, 170)).toContain('sandwiches');
  // Takes the place of walking through the rooms in between, so that the call at the entrance is
  // next in turn.
  await game.ask(({ SAVE }, rooms) => void (SAVE.data.n.plot_approach = rooms), 7);
  expect(await hear('w_entrance', 120, 170)).toContain('got them into one place');
  // The same door a second time stays silent, because a call is made once.
  expect(await hear('w_entrance', 120, 170)).toBe('');
  expect(game.errors).toEqual([]);
});

test('on the last road the voice confesses in six parts, and asks for something in the fifth', async () => {
  game = await openRun({
    n: { plot: at.fieldOpen, plot_date: evening.captainEnd, narrator_monologue: 1 },
    s: { name: 'Ode', room: 'c_exit' },
  });
  await game.skipTo('c_road3', 'down', 40, 120);
  const ode = new Traveler(game);
  const parts = [];
  // Each pass walks to the next interruption or out of the room. `splice(0)` empties the lines, so
  // one entry holds one part. Whatever is collected after the fifth isn't compared.
  while ((await ode.place()).room === 'c_road3') {
    await game.walkOn('Down', ({ atlas, game }) => atlas.target !== null || game.room !== 'c_road3');
    await ode.read(1);
    parts.push(ode.lines.splice(0).join(' '));
  }
  expect(parts.slice(0, 5)).toEqual(
    ['I am Ode', 'hide-and-seek', 'It was beating', 'How will you hug', 'The lift goes both ways'].map(words =>
      expect.stringContaining(words),
    ),
  );
  expect(game.errors).toEqual([]);
});
