/*
 * Plays the whole show with the attack patterns replaced, and checks which rounds take place for
 * which player. Each turn is taken with a check, the fake pattern notes the round and whether
 * Quavra was there, and the save tells how much got away in the end.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { rehearse } from '#content/common/battles/fights.fixture';
import { battler } from '#framework';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { halcyraText } from '../../text';
import { halcyraGroups, halcyraPatterns } from '..';

const { meet, take } = rehearse('a_lab_main');

/** The rounds in which something crossed the box. */
let played: number[] = [];
/** Those of them in which Quavra sang. */
let sung: number[] = [];

beforeEach(() => {
  played = [];
  sung = [];
  vi.spyOn(halcyraPatterns.vexalonA, 'strike').mockResolvedValue();
  // The pattern counts rounds from 0, the show from 1, hence the added 1.
  vi.spyOn(halcyraPatterns, 'vexalon1').mockImplementation(async (round, { quavra }) => {
    played.push(round + 1);
    if (quavra) sung.push(round + 1);
    // Round 2 is lost with 3 misses, and the others are won with 1 each. Eight rounds make 7 + 3 =
    // 10, the killer's four 3 + 3 = 6.
    return [round === 1 ? 1 : 0, round === 1 ? 3 : 1];
  });
});

test.each<[who: string, state: typeof SAVE.state, rounds: number[], songs: number[], misses: number]>([
  ['a friend of all', {}, [1, 2, 3, 4, 5, 6, 7, 8], [3, 4], 10],
  // Nobody comes to sing or to dance with them.
  ['a killer', { b: { killed_quavra: true }, n: { kills_wastelands: 16 } }, [1, 2, 5, 8], [], 6],
  // The scientist has had enough before the last number.
  [
    'whoever has taken the captain from her',
    { n: { state_foundry_nereth: outcome.foundry_nereth.killed } },
    [1, 2, 3, 4, 5, 6, 7],
    [3, 4],
    9,
  ],
])('the show of %s goes on to its end', async (_, state, rounds, songs, misses) => {
  SAVE.state = { ...state, n: { hp: 20, ...state.n } };
  const [host] = meet(halcyraGroups.vexalon1);
  // The full show takes nine turns with the demonstration, so the limit of ten ends the loop even
  // if the host stays alive.
  for (let turn = 0; host.alive && turn < 10; turn++) await take('check');
  expect([played, sung, SAVE.data.n.state_halcyra_talentfails, battler.alive.length]).toEqual([
    rounds,
    songs,
    misses,
    0,
  ]);
});

test('the menu speaks of each guest who has not come', async () => {
  SAVE.state = { b: { killed_quavra: true }, n: { hp: 20, kills_wastelands: 16 } };
  meet(halcyraGroups.vexalon1);
  const told: string[][] = [];
  for (let turn = 0; turn < 6; turn++) {
    await take('check');
    told.push(battler.status());
  }
  const { turn4statusX, turn7statusX } = halcyraText.b_opponent_vexalon1;
  // Turn 0 is the demonstration, so told[3] follows the missing singer. Round 4 is skipped with
  // her, which makes told[5] follow round 6.
  expect([told[3], told[5]]).toEqual([turn4statusX(), turn7statusX()]);
});
