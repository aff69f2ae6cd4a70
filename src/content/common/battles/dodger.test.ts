/*
 * Sends one bullet per case across a small box and counts how often a simulated player is hit.
 * Each case gives a function instead of finished options, so box edges and the heart's height are
 * read at launch.
 */
import { expect, test } from 'vitest';
import { type LaunchOptions, Turn } from '#content/common';
import { FEET } from '#engine/scene';
import { battler, box } from '#framework';
import { ZorvaneGroup } from '#game/records';
import { endure } from './dodger.fixture';
import { rehearse } from './fights.fixture';
import { commonOpponents } from './opponents';
import { enemyTurn } from './turn';

/**
 * Has to run at the top level, since it registers the hook that mutes sound and resets the save
 * before each case.
 */
const rehearsal = rehearse('w_tadrook');

/**
 * Far taller than the 65 pixels of the box, so only a raised foot or a color offers a way past.
 */
const wall = (options: LaunchOptions = {}) => ({ size: { x: 8, y: 200 }, ...options });

// What a careful player makes of it at the second meeting: the measure of all fights has to be sound itself.
test.each<[what: string, bullet: () => LaunchOptions, hits: number]>([
  ['aims at the heart', () => ({ position: { x: box.x1, y: battler.SOUL.y }, size: 8 }), 0],
  ['leaves a gap below', () => wall({ anchor: FEET, position: { x: box.x1, y: box.y2 - 14 } }), 0],
  ['leaves no gap', wall, 1],
  ['spares who stands still', () => wall({ metadata: { color: 'blue' } }), 0],
  ['spares who moves', () => wall({ metadata: { color: 'orange' } }), 0],
])('what %s hits a careful player as often as it must', async (_, bullet, hits) => {
  const group = new ZorvaneGroup({
    opponents: [[commonOpponents.squelbin, { x: 135, y: 120 }]],
    handler: () =>
      enemyTurn({ x: 100, y: 65 }, false, () => {
        // The case's options come last, so they can replace the default start at mid-height.
        new Turn(3).launch({ lasting: true, position: { x: box.x1, y: box.y }, velocity: { x: 3 }, ...bullet() });
        return battler.turnTimer(1500);
      }),
  });
  // Hits in the first round are ignored.
  const [, second] = await endure(rehearsal, group, Array(2).fill({ type: 'act', act: 'check' }));
  expect(second.hits).toHaveLength(hits);
});
