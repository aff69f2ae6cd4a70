/*
 * Plays whole fights of the foundry as scripts of deeds and checks how they end: who may be
 * spared, who is gone, and what the save data remembers. Attack patterns are stubbed before each
 * test, so a turn comes down to the player's deed and the opponent's answer to it. A test opens
 * with `meet`, which fills `battler.volatile`, then gives its deeds as words separated by spaces,
 * where a suffix such as `:1` aims at the opponent with that index. The assertions then read the
 * live entries, `SAVE.data` and the menu's text.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { rehearse } from '#content/common/battles/fights.fixture';
import { KintarUtils } from '#engine/core';
import { KintarHitbox } from '#engine/scene';
import { KintarTyper } from '#engine/text';
import { battler } from '#framework';
import { events, rng } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { foundryText } from '../text';
import { foundryGroups, foundryPatterns } from '.';

const { meet, play, take } = rehearse('f_lobby');

type Group = keyof typeof foundryGroups;

beforeEach(() => {
  for (const pattern of Object.keys(foundryPatterns) as (keyof typeof foundryPatterns)[])
    vi.spyOn(foundryPatterns, pattern).mockResolvedValue(undefined as never);
});

// In `end`, `met` is a dog still there who can't be spared, `won` one who can, and `gone` one who
// has left or died. Ten checks leave her `met`, but an eleventh makes the closing `spare` work,
// with the outcome `spared` instead of `wonOver`.
test.each<[deeds: string, end: string, result: keyof typeof outcome.foundry_fexa]>([
  ['check check bathe walk check check pet spare', 'gone', 'wonOver'],
  // The walk can wait for a turn, and the pat for two.
  ['check check bathe check walk check check check check pet spare', 'gone', 'wonOver'],
  ['check check bathe walk check check pet fight', 'gone', 'killed'],
  // What comes first on her list has to be done first.
  ['check check check walk check check check pet', 'met', 'spared'],
  ['bathe check walk', 'met', 'spared'],
  // She gives up after ten turns.
  ['check check check check check check check check check', 'met', 'spared'],
  ['check check check check check check check check check check spare', 'gone', 'spared'],
])('the guard dog after "%s" is %s', async (deeds, end, result) => {
  meet(foundryGroups.fexa);
  await take(deeds);
  const [{ alive, sparable }] = battler.volatile;
  // `alive` is asked first, since a dog who is out of the fight counts as gone whatever `sparable`
  // says. A spared dog and a killed one both read `gone`, so only the saved outcome below tells
  // them apart.
  expect(alive ? (sparable ? 'won' : 'met') : 'gone').toBe(end);
  expect(SAVE.data.n.state_foundry_fexa).toBe(outcome.foundry_fexa[result]);
});

test('a guard dog who has lost her friends can be neither washed nor worn out', async () => {
  // The outcomes have to be in the save before `meet`, so that the fight begins with her friends
  // already dead.
  Object.assign(SAVE.data.n, {
    state_brumewick_greatdog: outcome.brumewick_greatdog.killed,
    state_brumewick_lesserdog: outcome.brumewick_lesserdog.killed,
  });
  Object.assign(SAVE.data.n, {
    state_brumewick_dogs: outcome.brumewick_dogs.killed,
    state_brumewick_vesto: outcome.brumewick_vesto.killed,
  });
  meet(foundryGroups.fexa);
  // Eleven deeds come before the `spare`. They hold bath, walk and pat in the order that wins her
  // elsewhere, and outlast the ten turns after which she would give up, so both ways to peace are
  // tried at once.
  await take('check check bathe walk check check check pet check check check spare');
  expect(battler.volatile[0]).toMatchObject({ alive: true, sparable: false });
});

test("a guard dog who is being struck doesn't only talk about her list", () => {
  const { turnTalk6 } = foundryText.b_opponent_fexa;
  const [entry] = meet(foundryGroups.fexa);
  // The talk is worked out anew at each call, so the same function gives another result once `hp`
  // has changed.
  const unhurt = turnTalk6();
  entry.hp = 110;
  expect(turnTalk6()).not.toEqual(unhurt);
});

// `counter`, `appease` and `pay` build on each other. The second row leaves out `counter`, so its
// `appease` and `pay` achieve nothing and she is still there at the end.
test.each<[deeds: string, end: string, result: keyof typeof outcome.foundry_tibbra]>([
  ['check check counter check appease check check pay spare', 'gone', 'wonOver'],
  // No plea counts without the one before it.
  ['check check check check appease check check check pay check', 'met', 'spared'],
  // Her case falls apart after ten turns.
  ['check check check check check check check check check check check', 'gone', 'spared'],
])('the spider lady after "%s" is %s', async (deeds, end, result) => {
  meet(foundryGroups.tibbra);
  await take(deeds);
  expect([battler.volatile[0].alive ? 'met' : 'gone', SAVE.data.n.state_foundry_tibbra]).toEqual([
    end,
    outcome.foundry_tibbra[result],
  ]);
});

test.each([
  ['goes on to the attack before the chase, and is moved only once', 'appease appease check', [6, 7]],
  ['spares the player that attack if they have waited until then', 'check check appease check', [4, 5, 7]],
])('an appeased judge %s', async (_, deeds, attacks) => {
  // Takes hold of the stub that stands in for her pattern and empties its record, so that only the
  // calls of this fight are counted.
  const attack = vi.mocked(foundryPatterns.tibbra).mockClear();
  meet(foundryGroups.tibbra);
  await take(`check check counter check ${deeds}`);
  // Only the first argument of each call, the turn number, is compared. The first row goes from 3
  // straight to 6, while the second runs 0, 1, 3, 4, 5, 7 and so never reaches attack 6.
  expect(attack.mock.calls.map(([turn]) => turn)).toEqual([0, 1, 3, ...attacks]);
});

test.each<[who: Group, deeds: string, end: string, memory: object]>([
  ['squelgor', 'handshake flirt sit', 'won', { spared_squelgor: true, flirt_squelgor: true }],
  ['squelgor', 'topple', 'met', { spared_squelgor: false }],
  // Touching the small Squelmock reveals the tall Squelgor.
  ['squelmock', 'check check', 'met', { spared_squelgor: false }],
  ['squelmock', 'pat sit', 'won', { spared_squelgor: true }],
  // Bloxen only believes praise after a look at it.
  ['bloxen', 'praise praise', 'met', { spared_bloxen: false }],
  ['bloxen', 'check praise', 'won', { spared_bloxen: true }],
  ['bloxen', 'insult praise check praise', 'won', { spared_bloxen: true }],
])('%s after "%s" is %s', async (who, deeds, end, memory) => {
  meet(foundryGroups[who]);
  await take(deeds);
  // `alive` isn't looked at here, so `met` means no more than that the first opponent can't be
  // spared yet.
  expect(battler.volatile[0].sparable ? 'won' : 'met').toBe(end);
  // `toMatchObject` compares just the flags named in the row; others in the save may have any
  // value.
  expect(SAVE.data.b).toMatchObject(memory);
});

test('whoever hits the small jelly has hurt the tall one', async () => {
  meet(foundryGroups.squelbinSquelgor);
  // The mask is kept from before the blow, because the list changes with it: index 1 then holds
  // the tall jelly, and the beaten mask comes after it.
  const [, mask] = battler.volatile;
  await take('fight:1');
  const [, tall, last] = battler.volatile;
  expect([mask.alive, tall.hp < tall.opponent.hp, last]).toEqual([false, true, mask]);
});

test('the menu names the tall jelly no sooner than it shows itself', async () => {
  const name = foundryText.b_group_foundry.squelbinSquelgor2a;
  // Reads the menu's line afresh at each call, so that the comparisons below see what it says at
  // that moment.
  const status = () => KintarUtils.provide(battler.status);
  const [small] = meet(foundryGroups.squelbinSquelgor);
  const opening = status();
  // With 1 HP left, a single blow is sure to fell the small jelly.
  small.hp = 1;
  await play('fight');
  expect(small.alive).toBe(false);
  expect(status()).not.toEqual(opening);
  // A check of the second opponent doesn't yet bring up its name; the pat that follows does.
  await play('check:1');
  expect(status()).not.toEqual(name());
  await play('pat:1');
  expect(status()).toEqual(name());
});

test('the washer trusts whoever catches the good soap, until there is jelly on their hands', async () => {
  meet(foundryGroups.lavvikSquelgor);
  // This test needs the real soap pattern, so the stub from `beforeEach` is taken off before the
  // pattern is called.
  vi.mocked(foundryPatterns.lavvik).mockRestore();
  foundryPatterns.lavvik(true);
  // Firing `heal` by hand stands for the player catching the soap. The first catch changes
  // nothing, as `clean` hasn't been chosen yet; the same catch after `clean` makes the washer
  // sparable.
  events.fire('heal', new KintarHitbox(), 3);
  expect(battler.volatile[0]).toMatchObject({ sparable: false });
  await take('clean');
  foundryPatterns.lavvik(true);
  events.fire('heal', new KintarHitbox(), 3);
  expect(battler.volatile[0]).toMatchObject({ sparable: true, vars: { clean: true } });
  // Index 1 is the jelly. Shaking its hand takes away the washer's `clean` mark, and the flirt
  // after that makes the washer leave without being remembered as a flirt.
  await take('handshake:1');
  expect(battler.volatile[0].vars.clean).toBe(false);
  await take('flirt');
  expect(battler.volatile[0].alive).toBe(false);
  expect(SAVE.data.b.flirt_lavvik).toBe(false);
});

test('the menu tells of no spot that the good soap has washed off since the line was chosen', async () => {
  const [washer] = meet(foundryGroups.lavvik);
  // Keeps the status functions themselves and not their text, so that they can be asked again
  // after the washer has changed.
  const chosen: (typeof battler.status)[] = [];
  for (let turn = 0; turn < 5; turn++) {
    await take('check');
    chosen.push(battler.status);
  }
  const { randStatus2: spot, randStatus4: dirt } = foundryText.b_opponent_lavvik;
  const tell = () => chosen.map(status => status().join());
  // Makes sure that both lines, spot and dirt, came up within the five turns; otherwise their
  // absence later would prove nothing.
  expect(tell()).toEqual(expect.arrayContaining([spot().join(), dirt().join()]));
  washer.vars.clean = true;
  expect(tell().filter(line => [spot().join(), dirt().join()].includes(line))).toEqual([]);
});

test('the washer lets slip a little more about its duck each time', async () => {
  // Pins the random choice of dialogue, so that three checks are certain to bring up the idle
  // talk.
  vi.spyOn(rng.dialogue, 'int').mockReturnValue(1);
  meet(foundryGroups.lavvik);
  await take('check check check');
  const { idleTalk2a, idleTalk2b, idleTalk2c } = foundryText.b_opponent_lavvik;
  // Each call is recorded as a list of arguments; `flat` joins these into one list of lines.
  // `arrayContaining` ignores order, so this shows that all three parts were said, not which came
  // first.
  const said = vi.mocked(KintarTyper.prototype.text).mock.calls.flat();
  expect(said).toEqual(expect.arrayContaining([...idleTalk2a, ...idleTalk2b, ...idleTalk2c]));
});
