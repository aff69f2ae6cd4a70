/*
 * Pins down Tessop's fight from two sides. The table runs the real `tessop` from `./turns` with
 * the pieces replaced by counters, while the other tests replace the pattern in `citadelPatterns`
 * and play whole turns through `take`. Those follow what a turn leaves behind: Tavrin's saved
 * remarks and the damage Tessop takes.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { rehearse } from '#content/common/battles/fights.fixture';
import { battler } from '#framework';
import { SAVE } from '#game/save';
import { citadelGroups } from '../..';
import { citadelText } from '../../text';
import { pt } from '../kit';
import { citadelPatterns } from '../patterns';
import { stand } from './figure';
import { tessop } from './turns';

const { finish, meet, take } = rehearse('c_courtroom');

/** The pieces that are sent in a turn, as "ring 8, fadeline 2". */
async function pieces(turn: number): Promise<string> {
  // A map keeps the order of first insertion, so the text also fixes which kind of piece is sent
  // first, not just how many.
  const counts = new Map<string, number>();
  for (const piece of Object.keys(pt) as (keyof typeof pt)[])
    vi.spyOn(pt, piece).mockImplementation(async () => void counts.set(piece, (counts.get(piece) ?? 0) + 1));
  await finish(tessop(turn));
  return [...counts].map(([piece, count]) => `${piece} ${count}`).join(', ');
}

// Players learn them by heart.
test.each<[turn: number, pieces: string]>([
  [-1, 'lightning 22'],
  [0, 'lightning 23, ring 8, fadeline 2'],
  [3, 'gunV 4, ring 6, fadeline 2, lightning 6'],
  [7, 'grid 1, ring 15, gunH 5, fadeline 2, diamond 2'],
  [9, 'lightning 23, ring 11, diamond 7, fadeline 10, gunH 5, gunV 4, grid 1, gunC 6'],
  [10, ''],
  [14, 'smartphone 1, ringflash 5'],
  [18, 'ring 8, ringflash 2, lightning 6, diamond 3, fadeline 6, gunC 2, lightningAngle 25'],
  [20, 'ringflash 5, lightningAngle 74, lightning 4, ring 9'],
])('her attack of turn %d is always the same', async (turn, sent) => {
  expect(await pieces(turn)).toBe(sent);
});

beforeEach(() => {
  vi.spyOn(citadelPatterns, 'tessop').mockResolvedValue(undefined);
});

/** Meets her when she has already been seen. */
function face() {
  const [entry] = meet(citadelGroups.tessop);
  // `stand` also registers the head as `speech.emoters.tessop`, which `fight` reads and changes.
  entry.figure = stand();
  return entry;
}

test('Tavrin goes on with his remarks where the player has lived to hear them', async () => {
  face();
  const steps: number[] = [];
  for (let turn = 0; turn < 12; turn++) {
    await take('check');
    steps.push(SAVE.flag.n.ga_tavrinTessopMonologue);
  }
  // The step is saved after each turn. It rests at 3 from the second turn to the ninth and moves
  // on again with the tenth.
  expect(steps).toEqual([2, 3, 3, 3, 3, 3, 3, 3, 3, 3.1, 4, 5]);
  // A new fight counts its turns from 0, but the saved step is still 5, so another status is
  // shown.
  face();
  await take('check');
  expect(battler.status()).toEqual(citadelText.b_opponent_tessop.statusX);
});

test('nothing guards her anymore when the city is dark', async () => {
  const entry = face();
  const losses: number[] = [];
  // One attack follows each choice, so the loop's `turn` equals `vars.turns`.
  for (let turn = 0; turn < 17; turn++) {
    const { hp } = entry;
    if (turn > 14) await take('fight');
    else await take('check');
    losses.push(hp - entry.hp);
  }
  // Turn 15 is the last with a multiplier of 1, and turn 16 the first with 5.
  expect(losses[16]).toBe(5 * losses[15]);
});
