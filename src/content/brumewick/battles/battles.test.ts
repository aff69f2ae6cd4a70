import { beforeEach, expect, test, vi } from 'vitest';
import { KintarDaemon, type KintarInstance } from '#engine/audio';
import { KintarValue } from '#engine/core';
import { takeFrames } from '#engine/scene/frames.fixture';
import { KintarTyper } from '#engine/text';
import { battler } from '#framework';
import { game, renderer } from '#game/core';
import type { BattleChoice } from '#game/records';
import { SAVE } from '#game/save';
import { brumewickGroups, brumewickPatterns } from '.';

const frames = takeFrames();
renderer.start();

beforeEach(() => {
  const silence = { gain: new KintarValue(), rate: new KintarValue(), stop() {} } as unknown as KintarInstance;
  vi.spyOn(KintarDaemon.prototype, 'instance').mockReturnValue(silence);
  vi.spyOn(KintarTyper.prototype, 'text').mockResolvedValue(undefined as never);
  SAVE.ready = true;
  SAVE.state = {};
  SAVE.data.n.hp = 20;
  game.room = 's_vesto';
});

/** What the player does: an act, with the number of whom it is for if that isn't the first, or a throw of the spanner. */
function choiceOf(deed: string): BattleChoice {
  if (deed === 'fight') return { type: deed, score: 1 };
  if (deed === 'spanner') return { type: 'item', item: deed };
  return deed === 'spare' ? { type: deed } : { type: 'act', act: deed };
}

type Guards = keyof typeof brumewickGroups & keyof typeof brumewickPatterns;

/** Puts guards in the player's way, who keep clear of what they throw. */
function meet(who: Guards): void {
  const group = brumewickGroups[who];
  battler.reset();
  for (const [opponent, position] of group.opponents) battler.add(opponent, position);
  group.init();
  vi.spyOn(brumewickPatterns, who).mockResolvedValue(undefined as never);
}

async function take(who: Guards, deeds: string): Promise<void> {
  const group = brumewickGroups[who];
  for (const deed of deeds.split(' ')) {
    const [name, target = 0] = deed.split(':');
    const entry = battler.volatile[Number(target)];
    const choice = choiceOf(name);
    let over = false;
    const turn = async () => {
      await entry.opponent.handler?.(choice, Number(target), entry);
      await group.handler?.(choice, Number(target), entry);
    };
    const done = turn().finally(() => {
      over = true;
    });
    while (!over) await frames.run(1, 6);
    await done;
  }
}

test.each<[who: Guards, deeds: string, end: string]>([
  // He sees whoever hasn't kept still yet.
  ['vesto', 'pet', 'met'],
  ['vesto', 'check pet', 'won'],
  ['vesto', 'check pet cuddle', 'met'],
  ['vesto', 'spanner spare', 'gone'],
  ['lesserdog', 'pet flirt handshake', 'met'],
  ['lesserdog', 'pet flirt handshake inquire', 'won'],
  // What one of them has smelled the other one knows.
  ['dogs', 'resniff roll pet:0 pet:1', 'met met'],
  ['dogs', 'roll:1 resniff:0 pet:0 pet:0', 'met met'],
  ['dogs', 'roll:1 resniff:0 pet:1 pet:0', 'won won'],
  ['dogs', 'spanner spare', 'gone gone'],
  // Whoever is left has nobody to trust any more.
  ['dogs', 'roll resniff pet:0 pet:1 fight:0 pet:1 spare:1', 'gone met'],
  ['greatdog', 'beckon pet pet pet pet', 'met'],
  ['greatdog', 'beckon pet play pet', 'met'],
  ['greatdog', 'pet pet play pet pet', 'won'],
  ['greatdog', 'check play pet', 'met'],
  ['greatdog', 'check play check', 'gone'],
])('%s after "%s" is %s', async (who, deeds, end) => {
  meet(who);
  await take(who, deeds);
  const states = battler.volatile.map(({ alive, sparable }) => (alive ? (sparable ? 'won' : 'met') : 'gone'));
  expect(states.join(' ')).toBe(end);
});
