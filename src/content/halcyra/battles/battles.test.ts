import { expect, test } from 'vitest';
import { rehearse } from '#content/common/battles/fights.fixture';
import { choicer } from '#framework';
import { SAVE } from '#game/save';
import { halcyraGroups } from '.';

const { meet, take } = rehearse('a_path1');

test.each<[who: 'blushwing' | 'fulgrin' | 'zenthra', deeds: string, end: 'won' | 'met', memory: object]>([
  // A fuse wants to know where it ends, or somebody who stays when it burns.
  ['fulgrin', 'burn', 'met', { spared_fulgrin: false }],
  ['fulgrin', 'inquire burn', 'won', { spared_fulgrin: true }],
  ['fulgrin', 'burn burn', 'won', { spared_fulgrin: true }],
  ['blushwing', 'activate flirt', 'met', { flirt_blushwing: true, spared_blushwing: false }],
  ['blushwing', 'flirt activate activate', 'won', { flirt_blushwing: false, spared_blushwing: true }],
  ['zenthra', 'rap dance', 'met', { spared_zenthra: false }],
  ['zenthra', 'rap rap', 'won', { spared_zenthra: true }],
])('%s after "%s" is %s', async (who, deeds, end, memory) => {
  choicer.result = 0;
  const [entry] = meet(halcyraGroups[who]);
  await take(deeds);
  expect([entry.alive, entry.sparable]).toEqual([true, end === 'won']);
  expect(SAVE.data.b).toMatchObject(memory);
});
