/*
 * Follows a guest through the archive in four pieces: falling asleep in it, two of its memories,
 * and the way out. The first test enters by the story, and the others jump in through enterHall
 * with a number of memories already done. That number, state_citadel_archive, decides which hall
 * comes next and goes up when a memory ends. What the player owned outside is kept in the save
 * under names of its own, until the terminal at the exit puts it back.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { at, evening, rewound } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';
import { Traveler } from '../driver/traveler';
import { movePillars } from '../story/archive';

/**
 * Set by the tests or by enterHall, and closed after each test, so a test may open just one.
 */
let game: Game;
afterEach(() => game.close());
afterAll(closeBrowser);

/**
 * Counted from 0 while the names count from 1: halls[0] is c_archive_path1. With so many memories
 * done, halls[done] is therefore the hall of the next one.
 */
const halls = ([1, 2, 3, 4, 5, 6] as const).map(memory => `c_archive_path${memory}` as const);

test('whoever has hurt nobody and says yes falls asleep awake, meets rings that stay shut, and finds no way out', async () => {
  game = await openRun({
    n: { hp: 17, plot: at.judgement, plot_date: evening.captainEnd },
    s: { armor: 'spacesuit', weapon: 'spanner' },
  });
  const guest = new Traveler(game);
  await game.skipTo('c_exit', 'up', 120, 70);
  // The flower has been beaten in an earlier run, and would like to play once more.
  await game.ask(({ SAVE }, stage) => void (SAVE.flag.n.neutral_zimble_stage = stage), rewound.over);
  await guest.walk({ trigger: ['citadel', 'final'] });
  await guest.read(0, 1);
  expect(await guest.place()).toMatchObject({ room: 'c_archive_start', x: 50, y: 430 });
  const belongings = () =>
    game.ask(({ SAVE: { data, storage } }) => [data.n.hp, data.s.armor, data.s.weapon, storage.inventory.size]);
  // The dream hides what the guest came with: 17 HP become 20, armor and weapon are replaced, and
  // the bag is empty.
  expect(await belongings()).toEqual([20, 'archive_armor', 'archive_weapon', 0]);

  await guest.enter(halls[0]);
  await guest.enter(halls[1]);
  await guest.walk({ place: { x: 130, y: 160 } });
  await guest.free();
  // The walk was to the ring at 130, 160, and the guest stands at 460, 290 in the same hall.
  // Nothing else would show that the ring has sent them back.
  expect(await guest.place()).toMatchObject({ room: halls[1], x: 460, y: 290 });
  for (const hall of [...halls.slice(2), 'c_archive_exit']) await guest.enter(hall);
  await guest.walk({ interact: ['citadel', 'exitarchive'] });
  // Here the lines are confirmed by hand, as the second one has to be caught while it stands
  // there.
  await game.press('KeyZ');
  await game.read();
  await game.press('KeyZ');
  expect(await game.read()).toContain('STILL BEING REMEMBERED');
  expect(game.errors).toEqual([]);
});

/** Goes on inside the archive, with so many memories done. */
async function enterHall(done: number, x: number, y: number): Promise<Traveler> {
  // done has to be between 0 and 5, since there is no seventh hall.
  game = await openRun({ n: { hp: 20, plot: at.offer, plot_date: evening.captainEnd, state_citadel_archive: done } });
  const guest = new Traveler(game);
  await game.skipTo(halls[done], 'up', x, y);
  await guest.free();
  return guest;
}

test('three switches open the field before the caretaker, and whoever lets her go wakes up behind the ring', async () => {
  const guest = await enterHall(0, 170, 460);
  // This time the ring lets the guest through, into the first room of the memory.
  await guest.walk({ place: { x: 430, y: 280 } });
  await guest.free();
  expect(await guest.place()).toMatchObject({ room: 'c_archive_wastelands1', x: 20, y: 200 });
  await guest.examine('citadel', 'cw_switch');
  await guest.enter('c_archive_wastelands2');
  await guest.examine('citadel', 'cw_switch');
  await guest.enter('c_archive_wastelands3');
  // With two of the three switches used, the Traveler finds no path to the caretaker, and the walk
  // is rejected. The same walk succeeds below, once the switch in c_archive_wastelands4 has been
  // used, so it is the field that was in the way.
  await expect(guest.walk({ trigger: ['citadel', 'cw_battle'] })).rejects.toThrow('No way');
  await guest.enter('c_archive_wastelands2');
  await guest.enter('c_archive_wastelands4');
  await guest.examine('citadel', 'cw_switch');
  // c_archive_wastelands2 lies between the third and the fourth room, so each way from one to the
  // other goes through it.
  await guest.enter('c_archive_wastelands2');
  await guest.enter('c_archive_wastelands3');
  await guest.walk({ trigger: ['citadel', 'cw_battle'] });
  await guest.meet();
  expect(guest.lines.at(-1)).toContain('ME FIRST');
  expect(await guest.place()).toMatchObject({ room: halls[0], x: 480, y: 280 });
  // One memory is done, and XM has gone from nothing to 1.
  expect(await game.ask(({ SAVE }) => [SAVE.data.n.state_citadel_archive, SAVE.data.n.xm])).toEqual([1, 1]);
  expect(game.errors).toEqual([]);
});

test('three towers bring the halves of their pillars together, and the road is open', async () => {
  const guest = await enterHall(1, 430, 420);
  await guest.walk({ place: { x: 90, y: 160 } });
  await guest.free();
  expect(await guest.place()).toMatchObject({ room: 'c_archive_brumewick2', x: 300, y: 60 });
  // The ring leads into the second room, but the pillars are moved from the first, so the guest
  // has to go back before going on.
  await guest.enter('c_archive_brumewick1');
  await movePillars(guest);
  await guest.enter('c_archive_brumewick2');
  await guest.enter('c_archive_brumewick3');
  // The walk gives true when the guest has got there, which is the proof that the road is open.
  expect(await guest.walk({ place: { x: 260, y: 140 } })).toBe(true);
  expect(game.errors).toEqual([]);
});

test('after a night that one only listens to, the terminal gives back all that was put aside', async () => {
  const guest = await enterHall(5, 490, 460);
  // enterHall skips the falling asleep that would have put these things aside, so they are written
  // into the save by hand. The bag is a single string with commas between the items.
  await game.ask(({ SAVE: { data } }) => {
    data.n.state_citadel_hp = 33;
    Object.assign(data.s, {
      state_citadel_armor: 'spacesuit',
      state_citadel_inventory: 'snack,qox_purrla,pie',
      state_citadel_weapon: 'little_dipper',
    });
  });
  await guest.walk({ place: { x: 90, y: 220 } });
  // The night begins by itself after the ring. Reading before the room has changed could find no
  // words yet.
  await game.until(({ game }) => game.room === 'c_archive_surface');
  await guest.read();
  expect(await guest.place()).toMatchObject({ room: halls[5], x: 40, y: 220 });
  await guest.enter('c_archive_exit');
  await guest.examine('citadel', 'exitarchive');
  await guest.read();
  expect(await guest.place()).toMatchObject({ plot: at.archiveEnd, room: 'c_bastion' });
  // Besides HP, armor and weapon, two of the three items return, in their order. qox_purrla isn't
  // among them.
  expect(
    await game.ask(({ SAVE: { data, storage } }) => [
      data.n.hp,
      data.s.armor,
      data.s.weapon,
      ...storage.inventory.contents,
    ]),
  ).toEqual([33, 'spacesuit', 'little_dipper', 'snack', 'pie']);
  expect(game.errors).toEqual([]);
});
