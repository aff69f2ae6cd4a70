/*
 * Plays short fights on the road and checks who can be spared, who is gone and what the save
 * remembers of it. A test meets a group, lets a string of deeds play out, and then reads the
 * fighters, the menu or the save flags. Where a test meets a second group, it relies on what the
 * first fight has left in the save. The last test sets off two attack patterns directly and
 * watches the bullets instead.
 */
import { expect, test } from 'vitest';
import { commonPatterns } from '#content/common';
import { rehearse } from '#content/common/battles/fights.fixture';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { brumewickGroups, brumewickPatterns } from '.';
import type { residentPlans } from './residents';

const { frames, meet, take } = rehearse('s_vesto');

type Residents = keyof typeof residentPlans;

// 'met' stands for alive but not yet sparable, 'won' for alive and sparable. For 'gone' the test
// expects `alive` to be false and `sparable` to be true.
test.each<[who: Residents, deeds: string, end: 'won' | 'gone' | 'met']>([
  // It has to have told a joke. One told by the player is no reason to laugh.
  ['glimwyrm', 'laugh joke laugh', 'met'],
  ['glimwyrm', 'check laugh', 'won'],
  // It sulks for three turns.
  ['glimwyrm', 'heckle laugh laugh', 'met'],
  ['glimwyrm', 'check heckle check check laugh', 'won'],
  ['glimwyrm', 'heckle heckle heckle', 'gone'],
  ['burlo', 'check', 'met'],
  ['burlo', 'ditch', 'gone'],
  ['burlo', 'flirt', 'won'],
  ['mouse', 'trivia pluck trivia', 'met'],
  ['mouse', 'trivia trivia', 'won'],
  ['mouse', 'trivia trivia pluck pluck', 'won'],
  ['mouse', 'pluck pluck', 'gone'],
])('%s after "%s" is %s', async (who, deeds, end) => {
  meet(brumewickGroups[who]);
  await take(deeds);
  // The groups in this table hold one opponent each, so the first entry is the whole group.
  const [{ alive, sparable }] = battler.volatile;
  expect({ alive, sparable }).toEqual({ alive: end !== 'gone', sparable: end !== 'met' });
  // Burlo's row with 'ditch' ends as 'gone' too, but must leave `oops` unset.
  expect(SAVE.data.b.oops).toBe(end === 'gone' && who !== 'burlo');
});

test('once one of the jokers is dead, the next tells the same jokes cold, and is remembered as somebody else', async () => {
  meet(brumewickGroups.glimwyrm);
  await take('check laugh');
  // With one hit point left, a single 'fight' is enough to kill.
  battler.volatile[0].hp = 1;
  await take('fight');
  expect(SAVE.data.b).toMatchObject({ s_state_rimewyrm: true, spared_glimwyrm: true, spared_rimewyrm: false });
  meet(brumewickGroups.glimwyrm);
  await take('check agree');
  expect(SAVE.data.b.spared_rimewyrm).toBe(true);
});

test('a practiced charmer has a colleague from then on', async () => {
  meet(brumewickGroups.burlo);
  Object.assign(SAVE.data.b, { flirt_gyrolla: true, flirt_sebbly: true, flirt_tadrook: true, flirt_yorv: true });
  await take('flirt');
  expect(SAVE.data.b.spared_burlo).toBe(true);
  meet(brumewickGroups.gyrollaBurlo);
  // The plan lists Gyrolla first and Burlo second, so it is Burlo who can be spared from the
  // start.
  expect(battler.volatile.map(({ sparable }) => sparable)).toEqual([false, true]);
});

test.each<Residents>(['glimwyrm', 'burlo', 'mouse'])('the menu tells nothing twice in a row about %s', async who => {
  for (const hornkin of [false, true]) {
    SAVE.data.b.genocide = hornkin;
    meet(brumewickGroups[who]);
    battler.volatile[0].hp = 1;
    const told: string[] = [];
    for (const deed of ['flirt', 'check', 'flirt', 'flirt', 'check', 'check']) {
      await take(deed);
      told.push(battler.status()[0]);
    }
    // The last line is compared with undefined and so never counts as a repetition. Six deeds give
    // five pairs.
    expect(told.filter((line, turn) => line === told[turn + 1])).toEqual([]);
  }
});

test('blasts make shooting stars of moons', async () => {
  meet(brumewickGroups.glimwyrmGyrollaBurlo);
  renderer.attach('menu', battler.box);
  battler.SOUL.position.set(battler.box.position);
  // Both get the same variant and are told that the other is there, as in a turn that they share.
  brumewickPatterns.glimwyrm(0, true);
  commonPatterns.gyrolla(0, true);
  // By themselves they would fly level.
  const seen = () =>
    battler.bullets.children.some(({ metadata, velocity }) => metadata.moon === true && velocity.y !== 0);
  // Looks again after each short run and stops at the first moon that has left its level course,
  // for at most 300 rounds.
  for (let step = 0; step < 300 && !seen(); step++) await frames.run(1, 6);
  expect(seen()).toBe(true);
  await battler.turnTimer();
  renderer.detach('menu', battler.box);
});
