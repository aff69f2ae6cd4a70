/*
 * Plays the fights of the outlands and checks how they end, what is remembered of them and what
 * their attacks do. `meet` begins a fight and returns its entries, `take` plays a line of deeds,
 * and `frames` lets time pass. Tests of deeds look at the entries, the words or SAVE afterwards.
 * Tests of attacks start a pattern without waiting for it, then look at its bullets or count its
 * random draws. They share `battler` and SAVE, so a fight has to be met before its deeds or
 * patterns begin.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { content } from '#assets';
import { commonPatterns } from '#content/common';
import { rehearse } from '#content/common/battles/fights.fixture';
import type { KintarHitbox } from '#engine/scene';
import { KintarTyper } from '#engine/text';
import { battler } from '#framework';
import { renderer, rng } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { habit, outcome } from '#game/story';
import { outlandsText } from '../text';
import { outlandsGroups, outlandsOpponents, outlandsPatterns } from '.';

const { frames, meet, take } = rehearse('w_annex');

beforeEach(() => {
  // The next habit follows from the present one. Two rows below end on `habit.spared`, and without
  // this reset the row after such a one would fail its first check.
  SAVE.flag.n.state_morvena = habit.none;
});

test.each<[who: keyof typeof outlandsGroups, deeds: string, end: 'won' | 'gone' | 'met']>([
  ['tadrook', 'compliment translate', 'won'],
  ['tadrook', 'flirt translate', 'won'],
  ['tadrook', 'compliment check translate', 'met'],
  // While everybody is well nobody is afraid.
  ['tadrook', 'threaten translate threaten translate', 'met'],
  ['sebbly', 'boost', 'gone'],
  ['sebbly', 'flirt', 'gone'],
  ['sebbly', 'terrorize', 'gone'],
  ['yorv', 'flirt', 'met'],
  ['yorv', 'annoy stare', 'won'],
  ['pobbet', 'challenge taunt', 'met'],
  ['pobbet', 'challenge challenge', 'won'],
  ['sullimoop', 'cheer cheer cheer', 'met'],
  ['sullimoop', 'cheer cheer cheer cheer', 'won'],
  ['sullimoop', 'threaten cheer flirt', 'met'],
  ['sullimoop', 'threaten flirt', 'won'],
  ['dummy', 'hug hug hug', 'won'],
])('%s after "%s" is %s', async (who, deeds, end) => {
  const [entry] = meet(outlandsGroups[who]);
  await take(deeds);
  // 'gone' expects `sparable` to be true as well, with `alive` false; 'met' is the one ending that
  // expects an opponent who can't be spared.
  expect({ alive: entry.alive, sparable: entry.sparable }).toEqual({ alive: end !== 'gone', sparable: end !== 'met' });
});

test('a roach can only be charmed when the others have gone', async () => {
  const [jelly, roach] = meet(outlandsGroups.squelbinYurvo);
  await take('flirt:1');
  expect(roach.sparable).toBe(false);
  // Between two equal flirts nothing but the jelly's `alive` changes, so the roach's change of
  // heart has to come from that.
  jelly.alive = false;
  await take('flirt:1');
  expect(roach.sparable).toBe(true);
});

test.each<[how: string, deed: string, times: number, end: keyof typeof outcome.wastelands_morvena, memory: number]>([
  ['waited out', 'spare', 25, 'spared', habit.spared],
  ['called home', 'assist', 1, 'unhurt', habit.spared],
  ['left in the middle', 'flee', 1, 'fledFight', habit.none],
])('the caretaker is %s', async (_, deed, times, end, memory) => {
  meet(outlandsGroups.morvena);
  SAVE.data.b.w_state_diary = true;
  // `callHome` waits for this music, so the row that calls home needs a load that resolves at
  // once.
  vi.spyOn(content.amVeyracutscene, 'load').mockResolvedValue();
  const told: string[] = [];
  for (let turn = 0; turn < times; turn++) {
    // The habit may change with the last deed, but no sooner: the 25th spare brings `mercy` to
    // OVER, and then `letThrough` writes it.
    expect(SAVE.flag.n.state_morvena).toBe(habit.none);
    told.push(battler.status()[0]);
    await take(deed);
  }
  // `slice(1)` shifts the lines by one, so index 0 compares `told[1]` with `told[0]`. A row of one
  // turn has nothing to compare.
  expect(told.slice(1).filter((line, turn) => line === told[turn])).toEqual([]);
  expect([SAVE.data.n.state_wastelands_morvena, SAVE.flag.n.state_morvena]).toEqual([
    outcome.wastelands_morvena[end],
    memory,
  ]);
  // Sparing Morvena marks the player with `oops`; ending the fight with the call doesn't.
  expect(SAVE.data.b.oops).toBe(end === 'spared');
});

// A blow divides `strength` by 0.9, which makes it about 1.11, so the first spare after it gets
// `spareTalk1x` in place of `spareTalk1`. The last row reaches the 25th spare with HP missing and
// gets `spareTalk28bx`.
test.each([
  ['spare', 'Hit me back'],
  ['fight spare', 'Was that all?'],
  [`fight${' spare'.repeat(25)}`, 'You hit hard'],
])('the caretaker answers "%s" with "%s"', async (deeds, words) => {
  meet(outlandsGroups.morvena);
  await take(deeds);
  expect(vi.mocked(KintarTyper.prototype.text).mock.calls.join(' ')).toContain(words);
});

test('whoever strikes the caretaker hears why the call is gone', async () => {
  meet(outlandsGroups.morvena);
  SAVE.data.b.w_state_diary = true;
  // The call is offered once `turns` has reached 5. It has to be there first, because `lightFire`
  // shows `assistLost` just when it takes the call away.
  for (let turn = 0; turn < 5; turn++) await take('spare');
  expect(battler.assist).toBe(true);
  // `lightFire` goes by this flag and not by the blow itself, so it is set by hand before the
  // turn.
  SAVE.data.b.oops = true;
  await take('fight');
  expect([battler.assist, battler.status()]).toEqual([false, outlandsText.b_opponent_morvena.assistLost]);
});

/** Lets an attack go on until one of its bullets passes the filter, for 30 seconds at most. */
async function isSeen(filter: (bullet: KintarHitbox) => boolean): Promise<boolean> {
  renderer.attach('menu', battler.box);
  const seen = () => renderer.calculate('menu', filter).length > 0;
  for (let second = 0; second < 30 && !seen(); second += 1 / 10) await frames.run(1, 6);
  // The loop ends on a hit or when time is up, so this asks once more which it was, before the
  // rest of the turn can clear the bullets.
  const result = seen();
  await battler.turnTimer();
  renderer.detach('menu', battler.box);
  return result;
}

test.each<
  [what: string, who: keyof typeof outlandsGroups, begin: () => unknown, filter: (bullet: KintarHitbox) => boolean]
>([
  [
    'frogs eat starflies, and do whoever touches them good',
    'tadrookSebbly',
    () => [outlandsPatterns.tadrook(0, true), outlandsPatterns.sebbly(0, { crowded: true, edible: true })],
    ({ metadata }) => metadata.color === 'green',
  ],
  [
    'roaches eat what jellies drop, and dash off',
    'squelbinYurvo',
    () => [outlandsPatterns.yurvo({ jellies: true }), commonPatterns.squelbin()],
    ({ metadata, velocity }) => metadata.flier === 'roach' && velocity.x > 0,
  ],
  [
    'a ball knocks roaches down',
    'yorvYurvoSebbly',
    () => [outlandsPatterns.yorv(1, { roaches: true }), outlandsPatterns.yurvo()],
    ({ metadata }) => metadata.flier === 'roach' && metadata.knocked === true,
  ],
])('%s', async (_, who, begin, filter) => {
  meet(outlandsGroups[who]);
  // What `begin` returns is left alone, as the bullets have to be watched while the patterns still
  // run. It is a function in the table because the fight must be met first.
  begin();
  expect(await isSeen(filter)).toBe(true);
});

// The numbers count calls of `rng.attack.next` within the first 102 frames. One draw more or less
// would shift what later attacks get from the same stream. Roaches, for example, must draw 4 + 6 =
// 10 times.
test.each<[what: string, begin: () => unknown, draws: number]>([
  ['hopping frogs', () => outlandsPatterns.tadrook(0), 1],
  ['flies', () => outlandsPatterns.tadrook(1), 3 * 2],
  ['a stream of starflies', () => outlandsPatterns.sebbly(0), 2 * 3],
  // The gaps in the stream draw random numbers, too.
  ['a thin stream of them', () => outlandsPatterns.sebbly(0, { crowded: true }), 2 * 2],
  ['a ring of them', () => outlandsPatterns.sebbly(1), 0],
  ['teeth', () => outlandsPatterns.yorv(0), 0],
  ['a bouncing chain', () => outlandsPatterns.yorv(1), 2],
  // Four come, and the first two of them run twice.
  ['roaches', () => outlandsPatterns.yurvo({ jellies: true }), 4 + 6],
  ['a dancer', () => outlandsPatterns.yurvoDance(), 0],
  ['shots', () => outlandsPatterns.pobbet(false), 3 * 4],
])('%s draw as often as ever, so that whoever comes next stays the same', async (_, begin, draws) => {
  meet(outlandsGroups.tadrook);
  vi.spyOn(battler, 'pattern').mockReturnValue(false as never);
  const next = vi.spyOn(rng.attack, 'next');
  // The spy still passes calls on to the real generator. Clearing it drops calls counted before
  // the attack, so that they don't add to its draws.
  next.mockClear();
  begin();
  await frames.run(102);
  // Read before the turn is waited out, so later draws don't count.
  const { length } = next.mock.calls;
  await battler.turnTimer();
  expect(length).toBe(draws);
});

test('whoever is only shown needs no battle for it', () => {
  // Such an entry has no container, so a sprite must not reach for it until the entry is in
  // `battler.volatile`; `standing` in caretaker/figure.ts returns early for that reason.
  const entry = { sparable: true } as BattleEntry;
  for (const { goodbye, sprite } of Object.values(outlandsOpponents))
    expect(() => [sprite, goodbye].forEach(show => void show?.(entry).tick())).not.toThrow();
});

test('a lone frog may try its charm, which draws the heart nearer and ends by itself', async () => {
  meet(outlandsGroups.tadrook);
  // Just the first draw is forced to 0, which leads to the charm. It is set after `meet`, so that
  // nothing drawn there can use it up.
  vi.spyOn(rng.pattern, 'next').mockReturnValueOnce(0);
  battler.SOUL.position.set(160, 140);
  let over = false;
  const turn = outlandsPatterns.tadrook() as Promise<void>;
  void turn.then(() => {
    over = true;
  });
  renderer.attach('menu', battler.box);
  await frames.run(60, 6);
  // Halfway the charm must still run and have moved the heart from y 140 to beyond 150. After 45
  // more frames it must be over, with no bullets left.
  expect([over, battler.SOUL.y > 150]).toEqual([false, true]);
  await frames.run(45, 6);
  renderer.detach('menu', battler.box);
  expect([over, battler.bullets.children.length]).toEqual([true, 0]);
});
