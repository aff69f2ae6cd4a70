/*
 * Plays roadside scenes by name through `brumewickScript`, and fires item events directly, then
 * checks what is left in the save, the bag and the purse. Nobody picks an answer: a test puts it
 * into `choicer.result` before the scene runs, and the scene reads it after its words.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import '#areas';
import { content } from '#assets';
import { takeFrames } from '#engine/scene/frames.fixture';
import { battler, choicer, player, type RoomKey, saver } from '#framework';
import { events, game, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { brumewickScript } from '..';

const frames = takeFrames();
renderer.start();
await Promise.all([content.asEquip.load(), content.asOops.load()]);

beforeEach(() => {
  // Words resolve at once without touching `choicer.result`, so the answer set beforehand is still
  // there when the scene looks.
  vi.spyOn(typer, 'text').mockResolvedValue(undefined as never);
  SAVE.ready = true;
  SAVE.state = {};
  SAVE.data.n.hp = 20;
  SAVE.data.n.plot = at.crossword;
  battler.active = false;
  game.movement = true;
});

const bag = () => SAVE.storage.inventory.contents.join(' ');

test('the robot has two chips for whoever loses the first, and remembers who throws one away in front of it', async () => {
  const { betrayedTwice, met, oneChip, twoChips } = outcome.brumewick_npc98;
  game.room = 's_robot';
  player.position.set(120, 290);
  // Answer 1 declines in the robot's scene, so the default of 0 accepts.
  const ask = async (answer = 0) => {
    choicer.result = answer;
    await brumewickScript('npc98');
    return [SAVE.data.n.state_brumewick_npc98, bag()];
  };
  expect(await ask(1)).toEqual([met, '']);
  expect(await ask()).toEqual([oneChip, 'chip']);
  SAVE.storage.inventory.remove('chip');
  // A chip in a box still counts as owned, so asking again gives nothing and the state stays at
  // `oneChip`. The second comes only when the bag and both boxes are without one.
  SAVE.storage.dimboxB.add('chip');
  expect(await ask()).toEqual([oneChip, '']);
  SAVE.storage.dimboxB.remove('chip');
  expect(await ask()).toEqual([twoChips, 'chip']);
  SAVE.storage.inventory.remove('chip');
  await Promise.all(events.fire('drop', 'chip', 0));
  expect([SAVE.data.n.state_brumewick_npc98, SAVE.data.b.oops]).toEqual([betrayedTwice, true]);
});

// The berry costs 8G: 8G and seven things leave room for it, 7G is one short, an eighth thing
// fills the bag, and answer 1 declines.
test.each<[answer: number, gold: number, carried: number, left: number, berries: number]>([
  [0, 8, 7, 0, 1],
  [0, 7, 7, 7, 0],
  [0, 8, 8, 8, 0],
  [1, 8, 0, 8, 0],
])(
  'asked with answer %d, %dG and %d things in the bag, the machine leaves %dG and gives %d berries',
  async (...row) => {
    const [answer, gold, carried, left, berries] = row;
    game.room = 's_crossroads';
    saver.gold = gold;
    for (let count = 0; count < carried; count++) saver.add('water');
    choicer.result = answer;
    await brumewickScript('candy');
    expect([saver.gold, SAVE.storage.inventory.count('berry')]).toEqual([left, berries]);
  },
);

test('the vendor has one ice cream on the road and one in the Foundry, where a card comes with it', async () => {
  // Each room is visited twice, so four calls that end in two ice creams show that the second
  // visit gives none.
  for (const room of ['s_lesser', 's_lesser', 'f_stand', 'f_stand']) {
    game.room = room as RoomKey;
    await brumewickScript('frostello');
  }
  expect([bag(), SAVE.data.n.state_foundry_punchcards]).toEqual(['frostello frostello', 1]);
});

test('nobody comments on ice cream from behind a cart that nobody stands at', async () => {
  game.room = 'a_hub4';
  const comments: number[] = [];
  for (const isFeared of [false, true]) {
    SAVE.data.b.bad_lizard = isFeared;
    // Forgets the calls of the pass before but keeps the mocked result, so each count stands for
    // one value of `bad_lizard`.
    vi.mocked(typer.text).mockClear();
    await Promise.all(events.fire('use', 'frostello', 0));
    comments.push(vi.mocked(typer.text).mock.calls.length);
  }
  expect(comments).toEqual([1, 0]);
});

test('some things leave something behind, and one comes back', async () => {
  // None of these things is put into the bag first, so whatever is found there came from the
  // events.
  await Promise.all(events.fire('use', 'burgerz', 0));
  await Promise.all(events.fire('use', 'burgerz_use1', 0));
  await Promise.all(events.fire('drop', 'corndog_sword', 0));
  expect(bag()).toBe('burgerz_use1 burgerz_use2 corndog_sword');
});

test('a pop slows time for two turns of the enemy, or until the battle ends', async () => {
  battler.active = true;
  const { speed } = renderer;
  const before = speed.value;
  events.fire('use', 'pop', 0);
  events.fire('use', 'super_pop', 0);
  await frames.run(20);
  // Two pops don't add up: 0.85 twice would be 0.7225 of the speed.
  expect(speed.value).toBeCloseTo(0.85 * before);
  // Just one of the two turns passes here, so it is `exit` that ends the effect early.
  events.fire('resume');
  await frames.run(1);
  expect(game.vortex).toBe(true);
  events.fire('exit');
  await frames.run(1);
  expect([game.vortex, speed.value]).toEqual([false, before]);
});
