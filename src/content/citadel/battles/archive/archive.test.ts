/*
 * Plays fights with the archive's memories deed by deed and checks what they leave behind: who is
 * alive, the xm count, secrets, a name, and how long a trial lasts. A fight has to be met before
 * deeds are taken in it.
 */
import { expect, test } from 'vitest';
import { rehearse } from '#content/common/battles/fights.fixture';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { citadelGroups } from '..';

const { meet, take } = rehearse('c_archive_wastelands3');

test.each<[who: 'archive1' | 'archive5', deeds: string, end: 'kept' | 'let go' | 'understood']>([
  ['archive1', 'talk storytime bedtime spare', 'kept'],
  ['archive1', 'dinnertime storytime bedtime spare', 'let go'],
  ['archive1', 'dinnertime storytime bedtime talk', 'understood'],
  ['archive5', 'promise spare', 'kept'],
  ['archive5', 'hug promise', 'understood'],
])('%s after "%s" is %s', async (who, deeds, end) => {
  const [entry] = meet(citadelGroups[who]);
  await take(deeds);
  const { b, n } = SAVE.data;
  const secret = b[`c_state_secret${who === 'archive1' ? 1 : 5}`];
  // Kept leaves the memory alive and n.xm at 0; both other ends raise it to 1, and only understood
  // sets the secret.
  expect([entry.alive, n.xm, secret]).toEqual([end === 'kept', end === 'kept' ? 0 : 1, end === 'understood']);
});

test('a memory has its name back when it can be let go', async () => {
  const [entry] = meet(citadelGroups.archive5);
  expect(entry.opponent.name()).toBe('* 4f7276616c64');
  await take('hug');
  expect([battler.volatile[0].sparable, entry.opponent.name()]).toEqual([true, '* Orvald']);
});

test.each<[who: 'archive2' | 'archive4', before: string, trial: string, after: string]>([
  ['archive2', 'taunt', 'challenge', 'rest'],
  ['archive4', 'sample', 'compose', 'praise'],
])('%s has a failed trial repeated whole', async (who, before, trial, after) => {
  const lengthOf = async (deed: string) => {
    const start = renderer.time;
    await take(deed);
    return Math.round(renderer.time - start);
  };
  meet(citadelGroups[who]);
  await take(before);
  const whole = await lengthOf(trial);
  // In archive2 the unhurt run has already passed the trial, so failing it takes a new fight.
  meet(citadelGroups[who]);
  await take(before);
  // Not awaited, so the damage lands while the trial is running; in archive2 a hit skips the steps
  // and swords still to come.
  void renderer.pause(5000).then(() => battler.damage(4));
  expect(await lengthOf(trial)).toBeLessThan(whole);
  await take(after);
  expect(await lengthOf(trial)).toBe(whole);
});
