/*
 * Plays the fights with Gallomere, Somnard and Sorvak and checks both the entry and what the save
 * remembers. Notes in `entry.vars` carry over from one call of `play` or `take` to the next, so a
 * test can stop in the middle, look, and go on. The last test plays no deeds: it starts a pattern
 * by hand and measures its hitboxes against the box.
 */
import { expect, test, vi } from 'vitest';
import { rehearse } from '#content/common/battles/fights.fixture';
import { KintarUtils } from '#engine/core';
import type { KintarHitbox, KintarSprite } from '#engine/scene';
import { battler, box } from '#framework';
import { flirts } from '#framework/run/flirts';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { halcyraText } from '../text';
import { halcyraGroups, halcyraPatterns } from '.';

const { finish, meet, play, take } = rehearse('a_core_entry1');

// "won" is alive and sparable, "left" is sparable but gone, "met" is alive and not sparable. In
// "cheer dance" the cheer sets `danceProgress` to 1, so a single dance brings it to the 2 that
// wins. In "hum comfort" the hum leaves `comfortProgress` at 0, and one comfort is too few.
test.each<[who: 'gallomere' | 'somnard' | 'sorvak', deeds: string, end: 'left' | 'met' | 'won']>([
  ['sorvak', 'dance', 'met'],
  ['sorvak', 'dance dance', 'won'],
  ['sorvak', 'cheer dance', 'won'],
  // Nobody dies of a show that hasn't begun.
  ['sorvak', 'playdead dance', 'met'],
  ['sorvak', 'assist', 'left'],
  ['somnard', 'hum comfort', 'met'],
  ['somnard', 'comfort comfort', 'won'],
  ['somnard', 'flash comfort', 'left'],
  ['somnard', 'assist', 'left'],
  ['gallomere', 'disarm travel', 'met'],
  ['gallomere', 'travel travel distance disarm', 'met'],
  ['gallomere', 'travel travel disarm', 'won'],
])('%s after "%s" is %s', async (who, deeds, end) => {
  const [entry] = meet(halcyraGroups[who]);
  await take(deeds);
  expect([entry.alive, entry.sparable]).toEqual([end !== 'left', end !== 'met']);
  expect(SAVE.data.b[`spared_${who}`]).toBe(end !== 'met');
});

test('whoever falls over after a show, and dances then, has given the best part of it', async () => {
  const [entry] = meet(halcyraGroups.sorvak);
  // The check lets a round pass in which Sorvak shows something. With `shows` still at 0, playing
  // dead would only make him talk.
  await play('check playdead');
  expect(entry.vars).toMatchObject({ attacktype: 3, result: 3 });
  await take('dance');
  expect([entry.alive, SAVE.data.b.spared_sorvak]).toEqual([false, true]);
});

test('a woken knight calms down by itself, and has no dreams to fight with then', async () => {
  const [entry] = meet(halcyraGroups.somnard);
  // Takes the text of the first act, so "check" has to stay first in Somnard's list.
  const [[, look]] = KintarUtils.provide(entry.opponent.acts);
  // Three rounds take a third each from `shakeFactor`: 1, 2/3, 1/3, and then a rest below 0.01
  // that is set to 0.
  await play('flash check check');
  // Calm as he is, his result is still `shocked`, so he is described as awake.
  expect(KintarUtils.provide(look, entry)).toEqual(halcyraText.b_opponent_somnard.act_checkAwake);
  expect([entry.sparable, SAVE.data.b.spared_somnard]).toEqual([true, true]);
});

test('it takes some practice to charm somebody in the dark', async () => {
  const [entry] = meet(halcyraGroups.somnard);
  await take('flirt flirt');
  expect(entry.flirted).toBe(false);
  // Set in the middle of the fight, these count from the next flirt on. Fifteen are enough; the
  // test doesn't claim that fewer aren't.
  for (const key of flirts.slice(0, 15)) SAVE.data.b[`flirt_${key}`] = true;
  await take('flirt');
  expect([entry.flirted, entry.sparable]).toEqual([true, false]);
  await take('flirt');
  expect(entry.sparable).toBe(true);
});

test.each(['gallomere', 'somnard', 'sorvak'] as const)(
  'the death of %s is remembered, and no ordinary kill',
  async who => {
    // Both start as true, so that the death of Gallomere can be seen to clear them and the other
    // deaths to leave them alone.
    Object.assign(SAVE.data.b, { nk_gallomere: true, spared_gallomere: true });
    Object.assign(SAVE.data.n, { plot: at.gunner });
    const [entry] = meet(halcyraGroups[who]);
    entry.hp = 1;
    await take('fight');
    const { killed_somnard, killed_sorvak, nk_gallomere, spared_gallomere } = SAVE.data.b;
    expect([entry.alive, SAVE.data.n.kills]).toEqual([false, 0]);
    expect({ killed_somnard, killed_sorvak, nk_gallomere, spared_gallomere }).toEqual({
      killed_somnard: who === 'somnard',
      killed_sorvak: who === 'sorvak',
      nk_gallomere: who !== 'gallomere',
      spared_gallomere: who !== 'gallomere',
    });
  },
);

test('a ghost who has come home offers to help, once, and not somebody who hurts', async () => {
  // Each pass opens a new fight, and only `oops` differs in what it sets.
  for (const oops of [false, true]) {
    Object.assign(SAVE.data.b, { a_state_wendimoop: true, oops });
    meet(halcyraGroups.sorvak);
    await play('playdead');
    expect(battler.assist).toBe(!oops);
  }
});

test.each([0, 1, 2])('%d steps nearer, the cloud of the bomb hurts where it is seen', async travel => {
  meet(halcyraGroups.gallomere);
  renderer.attach('menu', battler.box);
  vi.spyOn(battler, 'pattern').mockReturnValue(true);
  // Not awaited: the cloud is measured while the pattern may still be running, once `finish` has
  // carried the pause to its end.
  halcyraPatterns.gallomere(travel);
  await finish(renderer.pause(1500));
  // The cloud is known by its more than ten children. If none is found, the cast hides it and the
  // next line throws.
  const cloud = battler.bullets.objects.find(({ children }) => children.length > 10) as KintarSprite;
  const regions = (cloud.objects as KintarHitbox[]).map(part => part.calculate().region);
  // At a scale of 1 the hitboxes must keep within 48 to either side of `box.x` and within 99 above
  // `box.y2`.
  const [width, height] = [96 * cloud.scale.x, 99 * cloud.scale.y];
  expect(Math.min(...regions.map(([min]) => min.x))).toBeGreaterThan(box.x - width / 2);
  expect(Math.max(...regions.map(([, max]) => max.x))).toBeLessThan(box.x + width / 2);
  expect(Math.min(...regions.map(([min]) => min.y))).toBeGreaterThan(box.y2 - height);
  expect(Math.max(...regions.map(([, max]) => max.y))).toBeLessThanOrEqual(box.y2);
});
