/*
 * Plays three remembered places of the archive, each with a puzzle of its own: a light to lead, a
 * key to fetch and a lift to ride. `remember` opens a run in which the earlier memories are done
 * and enters the first room, and each test then walks on with the `Traveler` it gets back. A
 * solved memory ends with a meeting and puts the player back on the path it was entered from. Each
 * test closes its own game.
 */
import { afterAll, expect, test } from 'vitest';
import type { RoomKey } from '#framework';
import { at, evening } from '#game/story';
import { closeBrowser, openRun } from '../driver';
import { Traveler } from '../driver/traveler';
import { fetchKey, leadLight } from '../story/archive';

afterAll(closeBrowser);

/** Stands in the first room of a memory, as if come through its ring. */
async function remember(memory: number, room: RoomKey, x: number, y: number) {
  // Memory 3, for example, is entered with 2 in the archive state and from `c_archive_path3`.
  const game = await openRun({
    n: { hp: 20, plot: at.offer, plot_date: evening.captainEnd, state_citadel_archive: memory - 1 },
    s: { name: 'Ode', room: `c_archive_path${memory}` },
  });
  await game.ask(({ world }) => void (world.cutscene_override = true));
  await game.skipTo(room, 'down', x, y);
  const you = new Traveler(game);
  // Reads away what is said on arrival. Those lines stay in `you.lines`, so a later check has to
  // skip them.
  await you.read();
  return { game, you };
}

test('light that has been led through four rooms opens the way to whoever is remembered there', async () => {
  const { game, you } = await remember(3, 'c_archive_foundryA1', 220, 90);
  await you.enter('c_archive_foundryA2', 'c_archive_foundryA3');
  // Without the light the way is closed, even for somebody who has walked through the rooms. Only
  // then does the test go back to the first one and lead the light.
  expect(await you.canReach({ trigger: ['citadel', 'cf1_battle'] })).toBe(false);
  await you.enter('c_archive_foundryA2', 'c_archive_foundryA1');
  await leadLight(you);
  await you.walk({ trigger: ['citadel', 'cf1_battle'] });
  await you.meet();
  expect(await you.place()).toMatchObject({ room: 'c_archive_path3', walks: true });
  expect(game.errors).toEqual([]);
  await game.close();
});

test('a remembered box holds two things, leaves one in there for a full bag, and then is empty for anybody', async () => {
  const { game, you } = await remember(3, 'c_archive_foundryA3', 240, 130);
  const carry = (count: number) =>
    game.ask(({ SAVE, saver }, count) => {
      // Fills up to a total and doesn't add a fixed number, so whatever the bag already holds is
      // counted.
      while (SAVE.storage.inventory.size < count) saver.add('corndog');
    }, count);
  const open = async () => {
    // Remembering the length first returns only what this opening of the box has said.
    const { length } = you.lines;
    await you.ask(['citadel', 'cf1_cardbox']);
    return you.lines.slice(length).join(' ');
  };
  // Seven things leave one place. The first chew fills it, the second stays in the box until a
  // corndog is removed, and then the bag is full again. The last answer is nevertheless about the
  // empty box, so that is checked before the bag.
  await carry(7);
  expect(await open()).toContain('TZN Chew');
  expect(await open()).toContain('bag is full');
  await game.ask(({ SAVE }) => SAVE.storage.inventory.remove('corndog'));
  expect(await open()).toContain('TZN Chew');
  expect(await open()).toContain('box is empty');
  expect(game.errors).toEqual([]);
  await game.close();
});

test('a key lies at the end of the corridor that leads into itself, and its door at the beginning', async () => {
  const { game, you } = await remember(4, 'c_archive_foundryB2', 160, 90);
  // The key has to be in hand before the walk to the trigger, which lies behind the locked door.
  await fetchKey(you);
  await you.walk({ trigger: ['citadel', 'cf2_battle'] });
  await you.meet();
  expect(await you.place()).toMatchObject({ room: 'c_archive_path4', walks: true });
  expect(game.errors).toEqual([]);
  await game.close();
});

test('the king is met where the lift ends, after nine rides with a walk between them', async () => {
  const { game, you } = await remember(5, 'c_archive_halcyra1', 20, 160);
  const ride = async () => {
    await you.enter('c_archive_halcyra2');
    await you.examine('citadel', 'ca_lift');
    // Two ticks let the ride begin. Otherwise the wait could end on the menu state from before it.
    await game.ticks(2);
    await game.until(({ game }) => game.menu, undefined, 30);
  };
  const stepOut = async () => {
    await you.walk({ trigger: ['citadel', 'ca_elevator'] });
    // Waits for any other room, since the landing isn't the same after every ride.
    await game.until(({ game }) => game.room !== 'c_archive_halcyra2');
    await you.read();
  };
  const floor = () => game.ask(({ ca_state }) => ca_state.floor);
  await ride();
  // The lift only goes on for a player who comes in from the other landing.
  await you.examine('citadel', 'ca_lift');
  await you.read();
  // The second try hasn't moved the lift: the floor is still the 1 from the first ride.
  expect(await floor()).toBe(1);
  await stepOut();
  // Skips the rides in between, so that the next one is the ninth.
  await game.ask(({ ca_state }) => {
    ca_state.floor = 8;
  });
  await you.enter('c_archive_halcyra3');
  // At floor 8 nobody is met at this spot. After one more ride the same spot leads to the meeting.
  await you.reach({ place: { x: 220, y: 70 } });
  await you.enter('c_archive_halcyra1');
  await ride();
  await stepOut();
  await you.enter('c_archive_halcyra3');
  await you.walk({ place: { x: 220, y: 70 } });
  await you.meet();
  expect(await you.place()).toMatchObject({ room: 'c_archive_path5', walks: true });
  expect(game.errors).toEqual([]);
  await game.close();
});
