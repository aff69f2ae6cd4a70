import { beforeEach, expect, test, vi } from 'vitest';
import { rehearse } from '#content/common/battles/fights.fixture';
import { battler } from '#framework';
import { ZorvaneGroup, ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { citadelPatterns } from '../../patterns';
import { addPair } from '.';

const { meet, take } = rehearse('c_exit');
const boss = new ZorvaneGroup({ opponents: [[new ZorvaneOpponent({ hp: 1 }), 0]] });

/** Calls a friend, and does these things to the two who come. */
async function visit(friend: string, deeds: string): Promise<void> {
  const [him] = meet(boss);
  // The same order as in callFriend: he is put out of the fight before the pair joins it.
  him.alive = false;
  addPair(friend);
  await take(deeds);
}
const awake = () => [1, 2, 3].filter(pair => SAVE.flag.b[`pacifist_marker_save${pair as 1}`]);

beforeEach(() => {
  // False means that the heart has not broken, as survives reads it.
  vi.spyOn(citadelPatterns, 'tavrin').mockResolvedValue(false);
  for (const pair of [1, 2, 3] as const) SAVE.flag.b[`pacifist_marker_save${pair}`] = false;
  Object.assign(SAVE.flag.n, { genocide_milestone: 0, pacifist_marker_bully: 0 });
});

test.each<[what: string, friend: string, deeds: string, data: object, pairs: number[]]>([
  ['two reminders', 'nereth', 'lesson:1 trivia:2', {}, []],
  ['three, to either of them', 'nereth', 'lesson:1 trivia:2 escort:2', {}, [1]],
  ['a kind word to somebody charmed before', 'osbrick', 'flirt:1', { b: { flirt_osbrick: true } }, [2]],
  ['a kind word to a stranger', 'osbrick', 'flirt:1', {}, []],
  ['three blows of somebody harmless', 'orvald', 'fight:2 fight:2 fight:2', { n: { bully: 29 } }, []],
  ['three blows of somebody feared', 'orvald', 'fight:2 fight:2 fight:2', { n: { bully: 30 } }, [3]],
])('%s', async (_, friend, deeds, data, pairs) => {
  // The spread is shallow: a case with its own n, such as bully 30, replaces the whole n and goes
  // without the 20 HP.
  SAVE.state = { n: { hp: 20 }, ...data };
  await visit(friend, deeds);
  expect(awake()).toEqual(pairs);
  // Whoever was woken has gone, and he is back.
  expect(battler.alive).toHaveLength(pairs.length ? 1 : 2);
});

test('whoever dies before them wakes up before him, and they are as lost as ever', async () => {
  // Overrides the false from beforeEach, so that this attack breaks the heart.
  vi.mocked(citadelPatterns.tavrin).mockResolvedValue(true);
  await visit('gribb', 'dinner:2');
  expect(awake()).toEqual([]);
  expect(battler.alive).toEqual([battler.volatile[0]]);
});
