/*
 * Plays whole fights with the guards of Brumewick from short strings of deeds and checks how they
 * end. Attack patterns are mocked, so only the handlers' rules count. The first table checks
 * outcomes, the second that the status line changes from turn to turn, and the last test that
 * lines about strangers stop once the couple has smelled the player.
 */
import { expect, test, vi } from 'vitest';
import { rehearse } from '#content/common/battles/fights.fixture';
import { KintarTyper } from '#engine/text';
import { battler } from '#framework';
import { brumewickGroups, brumewickPatterns } from '.';

const { meet, play } = rehearse('s_vesto');

/**
 * Only names found in both tables fit, since each test mocks the pattern and meets the group by
 * the same key.
 */
type Guards = keyof typeof brumewickGroups & keyof typeof brumewickPatterns;

// Deeds are played from left to right, and a number after a colon picks one of the couple. The end
// has one word for each opponent, in the order of `battler.volatile`.
test.each<[who: Guards, deeds: string, end: string]>([
  // Vesto sees a player who hasn't kept still for a turn yet.
  ['vesto', 'pet', 'met'],
  ['vesto', 'check pet', 'won'],
  ['vesto', 'check pet cuddle', 'met'],
  ['vesto', 'item/spanner spare', 'gone'],
  ['lesserdog', 'pet flirt handshake', 'met'],
  ['lesserdog', 'pet flirt handshake inquire', 'won'],
  // What one of them has smelled the other one knows.
  ['dogs', 'resniff roll pet:0 pet:1', 'met met'],
  ['dogs', 'roll:1 resniff:0 pet:0 pet:0', 'met met'],
  ['dogs', 'roll:1 resniff:0 pet:1 pet:0', 'won won'],
  ['dogs', 'item/spanner spare', 'gone gone'],
  // Whoever is left has nobody to trust anymore.
  ['dogs', 'roll resniff pet:0 pet:1 fight:0 pet:1 spare:1', 'gone met'],
  ['greatdog', 'beckon pet pet pet pet', 'met'],
  ['greatdog', 'beckon pet play pet', 'met'],
  ['greatdog', 'pet pet play pet pet', 'won'],
  ['greatdog', 'check play pet', 'met'],
  ['greatdog', 'check play check', 'gone'],
])('%s after "%s" is %s', async (who, deeds, end) => {
  // Their attacks aren't played here.
  vi.spyOn(brumewickPatterns, who).mockResolvedValue(undefined as never);
  meet(brumewickGroups[who]);
  await play(deeds);
  // A living opponent is `won` if it can be spared and `met` if not. Those no longer alive are
  // `gone`, whether killed or let go.
  const states = battler.volatile.map(({ alive, sparable }) => (alive ? (sparable ? 'won' : 'met') : 'gone'));
  expect(states.join(' ')).toBe(end);
});

test.each<[who: Guards, deeds: string]>([
  ['lesserdog', 'pet check spare pet check check pet pet check check'],
  ['greatdog', 'beckon pet check spare pet play check spare pet spare'],
  ['dogs', 'check roll check resniff check check pet:0'],
])('whoever takes their time with %s sees something new each turn', async (who, deeds) => {
  vi.spyOn(brumewickPatterns, who).mockResolvedValue(undefined as never);
  meet(brumewickGroups[who]);
  const told: string[] = [];
  for (const deed of deeds.split(' ')) {
    await play(deed);
    told.push(battler.status()[0]);
  }
  // Compares each line with the one right after it. A line may come back later, just not twice in
  // a row.
  expect(told.filter((line, turn) => line === told[turn + 1])).toEqual([]);
});

test('whom the couple has smelled is no stranger anymore', async () => {
  vi.spyOn(brumewickPatterns, 'dogs').mockResolvedValue(undefined as never);
  meet(brumewickGroups.dogs);
  await play('roll resniff');
  // Forgets what was said up to the sniffing, when talk of strangers was still in order.
  const said = vi.mocked(KintarTyper.prototype.text).mockClear();
  const told = [battler.status()];
  // Twelve turns are more than the four talks and three status lines on offer, which gives the
  // later ones a chance to show up.
  for (let turn = 0; turn < 12; turn++) {
    await play('check');
    told.push(battler.status());
  }
  // Without any talk, the check below would pass for want of words.
  expect(said).toHaveBeenCalled();
  expect([...told, ...said.mock.calls].join()).not.toMatch(/stranger|spanner|Outlands/);
});
