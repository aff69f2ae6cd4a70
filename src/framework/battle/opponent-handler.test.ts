/*
 * Plays single turns against the shared `battler` and checks the order in which an opponent's
 * handler runs its hooks, and how lines for bubble and menu are chosen. Each test resets `battler`
 * first, since its entries and status outlive a test. Where whole turns matter, the handler is
 * called by hand with an entry of `battler.volatile`; typed text is replaced by a mock where the
 * lines themselves are checked.
 */
import { expect, test, vi } from 'vitest';
import { KintarObject } from '#engine/scene';
import { KintarTyper } from '#engine/text';
import { atlas } from '#game/core';
import { type BattleChoice, ZorvaneOpponent } from '#game/records';
import { battler } from '.';
import { tellNext } from './status';

const TALK = 'pretalk talk posttalk';
const STATUS = 'prestatus status poststatus';

// A `flee` hook that answers true ends the turn at once, so not even postchoice follows. An idle
// turn (`none`) is talk alone, without choice or status hooks. `check` has no entry under `act`,
// so only the hooks around it run.
test.each<[choice: BattleChoice, order: string]>([
  [{ type: 'fight', score: 1 }, `prechoice prefight fight kill postfight postchoice idle ${TALK} ${STATUS}`],
  [{ type: 'fight', score: 0 }, `prechoice prefight fight postfight postchoice idle ${TALK} ${STATUS}`],
  [{ type: 'fake' }, `prechoice fake postchoice idle ${TALK} ${STATUS}`],
  [{ type: 'act', act: 'hug' }, `prechoice preact act:hug postact postchoice idle ${TALK} ${STATUS}`],
  [{ type: 'act', act: 'check' }, `prechoice preact postact postchoice idle ${TALK} ${STATUS}`],
  [{ type: 'item', item: 'pie' }, `prechoice preitem item:pie postitem postchoice idle ${TALK} ${STATUS}`],
  [{ type: 'assist' }, `prechoice assist postchoice idle ${TALK} ${STATUS}`],
  // An opponent that is let go neither idles nor talks.
  [{ type: 'spare' }, `prechoice spare postchoice ${STATUS}`],
  [{ type: 'flee' }, 'prechoice flee'],
  [{ type: 'none' }, TALK],
])('the hooks of %o', async (choice, order) => {
  const log: string[] = [];
  // Makes a hook that logs its name when it is called, not when it is made, and gives back the
  // fixed answer.
  const note =
    <Answer>(name: string, answer?: Answer) =>
    () => {
      log.push(name);
      return answer as Answer;
    };
  const plain = 'assist fake kill spare prechoice postchoice prefight postfight preact postact preitem postitem';
  const around = 'pretalk posttalk prestatus poststatus';
  // The empty lists from `defaultStatus` and `defaultTalk` log their call but leave nothing to say
  // or show, so no bubble opens.
  const handler = battler.opponentHandler({
    ...Object.fromEntries(`${plain} ${around}`.split(' ').map(name => [name, note(name)])),
    act: { hug: note('act:hug') },
    defaultStatus: note('status', []),
    defaultTalk: note('talk', []),
    // True means killed: score 1 brings `kill` into the log, score 0 skips it.
    fight: (_, score) => note('fight', score > 0)(),
    flee: note('flee', true),
    item: { pie: note('item:pie') },
  });
  battler.reset();
  const opponent = new ZorvaneOpponent({ handler, sparable: true });
  battler.add(opponent, 0);
  // Its whole handler is one note, so `idle` in the log marks when the others get their turn:
  // begun after postchoice and before pretalk.
  battler.add(new ZorvaneOpponent({ handler: note('idle') }), 0);
  await handler.call(opponent, choice, 0, battler.volatile[0]);
  expect(log.join(' ')).toBe(order);
});

test('what the menu tells page by page is told without gaps', async () => {
  let page = 0;
  // Each call of the inner function turns a page. The handler must store it without calling it, or
  // the menu would begin at 2.
  const handler = battler.opponentHandler({ defaultStatus: () => () => [`${++page}`] });
  battler.reset();
  battler.add(new ZorvaneOpponent({ handler }), 0);
  const [entry] = battler.volatile;
  const told: string[] = [];
  for (let turn = 0; turn < 3; turn++) {
    await handler.call(entry.opponent, { type: 'fake' }, 0, entry);
    told.push(...battler.status());
  }
  expect(told).toEqual(['1', '2', '3']);
});

test('neither the menu nor an opponent says the same twice in a row, and two of a kind never do at once', async () => {
  const said: string[] = [];
  vi.spyOn(KintarTyper.prototype, 'text').mockImplementation((async (line: string) => {
    said.push(line);
    // Keeps a line in the air until a later tick, so that the second speaker picks while the first
    // line still counts as being said.
    await new Promise(resolve => setTimeout(resolve));
  }) as never);
  const handler = battler.opponentHandler({
    // Three choices are the fewest that work for the talk below as well: one may be in the other's
    // mouth and one may be the speaker's own last, which still leaves one.
    defaultStatus: () => [() => ['It waits.'], () => ['It hums.'], () => ['It yawns.']],
    defaultTalk: [['Hello?'], ['Hm.'], ['Oh!']],
  });
  battler.reset();
  battler.multitext.active = true;
  for (const x of [0, 100]) battler.add(new ZorvaneOpponent({ handler }), { x, y: 0 });
  const [first] = battler.volatile;
  const told: string[] = [];
  for (let turn = 0; turn < 12; turn++) {
    // Empties the list and keeps the last turn's lines, compared by position below. In the first
    // turn there are none, so nothing can match.
    const before = said.splice(0);
    await handler.call(first.opponent, { type: 'fake' }, 0, first);
    expect(new Set(said).size).toBe(2);
    expect(said.filter((line, speaker) => line === before[speaker])).toEqual([]);
    told.push(battler.status()[0]);
  }
  expect(told.filter((line, turn) => line === told[turn + 1])).toEqual([]);
  expect(new Set(told.slice(0, 3)).size).toBe(3);
});

test('somebody says all that there is to say before anything comes again', async () => {
  const said: string[] = [];
  vi.spyOn(KintarTyper.prototype, 'text').mockImplementation((async (line: string) => void said.push(line)) as never);
  const handler = battler.opponentHandler({ defaultTalk: [['Hello?'], ['Hm.'], ['Oh!'], ['Well.']] });
  battler.reset();
  battler.multitext.active = true;
  battler.add(new ZorvaneOpponent({ handler }), 0);
  const [entry] = battler.volatile;
  for (let turn = 0; turn < 12; turn++) await handler.call(entry.opponent, { type: 'fake' }, 0, entry);
  // Twelve turns make three rounds of four, and each round must hold all four lines, in whatever
  // order.
  for (const round of [0, 4, 8]) expect(new Set(said.slice(round, round + 4)).size).toBe(4);
});

test('what the menu told for a reason comes again after all else', () => {
  battler.reset();
  const sights = ['It waits.', 'It hums.', 'It yawns.'].map(sight => () => [sight]);
  // Set directly, not through `tellNext`, which must still count it as told and offer the other
  // two first.
  battler.status = sights[1];
  const told = [1, 2].map(() => {
    tellNext(sights);
    return battler.status()[0];
  });
  expect(told.sort()).toEqual(['It waits.', 'It yawns.']);
});

test('a talk that was cut short leaves the next battle its keys', () => {
  // This promise never settles, so the talk stays open for good and cannot give back the keys by
  // itself.
  vi.spyOn(KintarTyper.prototype, 'text').mockReturnValue(new Promise(() => {}) as never);
  const talk = () => {
    battler.reset();
    battler.multitext.active = true;
    atlas.switch(null);
    // Not awaited, as it would never end. The target is read right after, so the keys must change
    // hands before the first wait.
    void battler.monster(false, 0, () => new KintarObject(), 'Wait!');
    return atlas.target;
  };
  expect([talk(), talk()]).toEqual(['dialoguerBase', 'dialoguerBase']);
});
