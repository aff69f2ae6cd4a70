/*
 * Six separate visits to the city and the house of the king, each from a save made for it: kills,
 * plot and marks in openRun decide who is there and which ways are open. A Traveler goes from room
 * to room, and the tests then look at the save, at the lines that were said, or at objects in the
 * room. The lists of rooms are real routes, where each room has to be reached from the one before.
 */
import { afterAll, afterEach, expect, test } from 'vitest';
import { approach, at, judged } from '#game/story';
import { closeBrowser, type Game, openRun } from '../driver';
import { Traveler } from '../driver/traveler';

let game: Game;

afterEach(() => game.close());
afterAll(closeBrowser);

test('whoever the city is afraid of finds two switches in the house of the king, and only then the way on', async () => {
  game = await openRun({
    b: { oops: true },
    n: { bad_lizard: judged.threat, hp: 20, kills: 20, plot: at.kingWalks, plot_approach: approach.upstairs },
    s: { name: 'Ada', room: 'c_orvald_orvald' },
  });
  const ada = new Traveler(game);
  // The pylon counts as shut while it has more than one child. It has to exist for this, so ask in
  // the courtyard.
  const isShut = () => game.ask(({ instance }) => instance('main', 'c_pylon')!.object.children.length > 1);
  await ada.examine('trivia', 'c_aa_underwear');
  await ada.read();
  for (const room of ['c_orvald_hallway', 'c_orvald_front', 'c_courtyard']) await ada.enter(room);
  // One switch has been used by now, and that isn't enough.
  expect(await isShut()).toBe(true);
  for (const room of ['c_orvald_front', 'c_orvald_living', 'c_orvald_kitchen']) await ada.enter(room);
  await ada.examine('trivia', 'c_ak_teacheck');
  await ada.read();
  // After the second switch the pylon isn't asked again. That the way through the alley to c_story
  // can be walked is the proof.
  for (const room of ['c_orvald_living', 'c_orvald_front', 'c_courtyard', 'c_alley', 'c_story']) await ada.enter(room);
  expect(game.errors).toEqual([]);
});

test('presents are unwrapped once, tea is there for whoever comes first, and chocolate for anybody', async () => {
  game = await openRun({ n: { hp: 20, plot: at.judgement }, s: { name: 'Ada', room: 'c_orvald_tavrin' } });
  const ada = new Traveler(game);
  await ada.examine('citadel', 'giftbox1');
  // Opened, and taken in hand.
  await ada.read();
  // A second try at the same box, which may not give its contents again.
  await ada.examine('citadel', 'giftbox1');
  await ada.read();
  for (const room of ['c_orvald_hallway', 'c_orvald_front', 'c_orvald_living', 'c_orvald_kitchen'])
    await ada.enter(room);
  // Tea, fridge, fridge, tea: the list below has one tea and two pieces of chocolate, so the tea
  // runs out and the fridge doesn't.
  for (const thing of ['startea', 'fridge', 'fridge', 'startea']) {
    await ada.examine('citadel', thing);
    await ada.read();
  }
  // The weapon in hand comes first, then the bag in its order. The spanner has made room for the
  // big_dipper, which is there once although the box was examined again.
  const bag = await game.ask(({ SAVE }) => [SAVE.data.s.weapon, ...SAVE.storage.inventory.contents]);
  expect(bag).toEqual(['big_dipper', 'spanner', 'lumivet_tea', 'chocolate', 'chocolate']);
  expect(game.errors).toEqual([]);
});

test('whoever has been locked up three times, and dozes off in the tub, wakes up at the house of the king', async () => {
  game = await openRun({
    n: { hp: 5, plot: at.thirdThought, state_osbrick_capture: 3 },
    s: { name: 'Ada', room: 's_capture' },
  });
  const ada = new Traveler(game);
  await ada.examine('brumewick', 'whew');
  // Answer 1 lets the player doze off. The plot then jumps from thirdThought to kingWalks, and the
  // HP rise from 5 to 30.
  await ada.read(1);
  const { b, n } = await game.ask(({ SAVE }) => SAVE.state);
  expect(b).toMatchObject({ nk_gallomere: true, ultrashortcut: true });
  expect(n).toMatchObject({ hp: 30, plot: at.kingWalks });
  await ada.examine('trivia', 'ultranote');
  await ada.read();
  // The walk out to the alley shows that the player hasn't been shut in by the jump.
  for (const room of ['c_orvald_hallway', 'c_orvald_front', 'c_courtyard', 'c_alley']) await ada.enter(room);
  expect(game.errors).toEqual([]);
});

test('on the way back to the city, a gentle player is told who has been talking, once', async () => {
  game = await openRun({ n: { hp: 20, plot: at.fieldOpen }, s: { name: 'Ada', room: 'c_exit' } });
  const ada = new Traveler(game);
  for (const room of ['c_road3', 'c_bastion']) await ada.enter(room);
  // The three pieces have to come in this order. The flag s lets the dots run across line breaks
  // within a line of speech.
  expect(ada.lines.join()).toMatch(/since you landed.*How will you hug.*the right way/s);
  // Compared by number and not by content: on the second pass through c_road3 no line of any kind
  // may be added.
  const told = ada.lines.length;
  for (const room of ['c_road3', 'c_exit']) await ada.enter(room);
  expect(ada.lines).toHaveLength(told);
  expect(game.errors).toEqual([]);
});

test('people stay in the street for whoever has killed nobody, and go in before anybody else', async () => {
  game = await openRun({ n: { hp: 20, plot: at.judgement }, s: { name: 'Ada', room: 'c_elevator2' } });
  const ada = new Traveler(game);
  await ada.examine('citadel', 'npc', 'c_porter');
  await ada.read();
  expect(ada.lines).not.toEqual([]);
  // The porter has been asked while exp was 0. Now it is raised in the running game, before the
  // next room is entered, and nobody is standing there.
  await game.ask(({ SAVE }) => void (SAVE.data.n.exp = 10));
  await ada.enter('c_story');
  expect(await game.ask(({ instance }) => instance('main', 'citizen'))).toBeUndefined();
  expect(game.errors).toEqual([]);
});

test('with a wall behind the player, Tavrin tells his life from their other side', async () => {
  game = await openRun({
    b: { genocide: true, oops: true },
    n: { bad_lizard: judged.killer, hp: 84, kills: 80, plot: at.kingWalks },
    s: { name: 'Ode', room: 'c_orvald_front' },
  });
  // So close to the left wall there is no room for him on that side.
  await game.skipTo('c_orvald_living', 'up', 45, 190);
  await game.walkOn('Up');
  await game.ticks(30);
  // His offset counts as well as his position, and the sum has to lie to the right of the player.
  // The 30 ticks give him time to get there.
  expect(await game.ask(({ hornkin, player }) => hornkin.x + hornkin.offsets[0].x > player.x)).toBe(true);
  expect(game.errors).toEqual([]);
});
