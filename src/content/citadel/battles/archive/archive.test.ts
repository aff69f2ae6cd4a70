import { expect, test } from 'vitest';
import { rehearse } from '#content/common/battles/fights.fixture';
import { battler } from '#framework';
import { SAVE } from '#game/save';
import { citadelGroups } from '..';
// Where their fires were first lit.
import '../../../outlands';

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
  expect([entry.alive, n.xm, secret]).toEqual([end === 'kept', end === 'kept' ? 0 : 1, end === 'understood']);
});

test('a memory has its name back when it can be let go', async () => {
  const [entry] = meet(citadelGroups.archive5);
  expect(entry.opponent.name()).toBe('* 4f7276616c64');
  await take('hug');
  expect([battler.volatile[0].sparable, entry.opponent.name()]).toEqual([true, '* Orvald']);
});
