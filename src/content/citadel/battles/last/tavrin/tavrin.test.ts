import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { rehearse } from '#content/common/battles/fights.fixture';
import { KintarAsset } from '#engine/assets';
import { KintarTyper } from '#engine/text';
import { battler } from '#framework';
import { events } from '#game/core';
import { SAVE } from '#game/save';
import { citadelGroups } from '../..';
import { citadelPatterns } from '../../patterns';

const { finish, take } = rehearse('c_exit');

/** The attacks since the last question, by their numbers. */
function attacks(): string {
  const { calls } = vi.mocked(citadelPatterns.tavrin).mock;
  return calls
    .splice(0)
    .map(([number]) => number)
    .join(' ');
}

/** Lets the heart break in the next attacks that are named by their place, beginning with 0. */
function breakIn(...places: number[]): void {
  let place = 0;
  vi.mocked(citadelPatterns.tavrin).mockImplementation(async () => places.includes(place++));
}

let fight: Promise<void> | undefined;

beforeEach(() => {
  vi.spyOn(citadelPatterns, 'tavrin').mockReset().mockResolvedValue(false);
  vi.spyOn(KintarAsset.prototype, 'load').mockResolvedValue(undefined);
  vi.spyOn(KintarTyper.prototype, 'text').mockImplementation(function (this: KintarTyper) {
    return Promise.resolve().then(() => this.fire('idle')) as never;
  });
});

afterEach(async () => {
  events.fire('exit');
  await finish(fight);
  SAVE.flag.n.pacifist_marker_bully = 0;
});

/** Goes into the fight at a stage, as after a reload, and on to the menu or the end. */
async function resume(stage: number, flags: object = {}): Promise<void> {
  const nothing = { bully: 0, bully_hits: 0, corndogger: 0, hp: 20, turns: 0 };
  for (const [key, value] of Object.entries(nothing))
    SAVE.flag.n[`pacifist_marker_${key as keyof typeof nothing}`] = value;
  Object.assign(SAVE.flag.n, { pacifist_marker: stage, ...flags });
  const isOpen = Promise.race([events.on('resume'), events.on('exit')]);
  fight = battler.start(citadelGroups.tavrin);
  await finish(isOpen);
}

// 13 is the last form's, 14 doesn't burn anymore, and 15 is the end of his strength.
test.each<[stage: number, attacks: string, menu: number]>([
  [5, '', 5],
  [6, '13 13 13 13 13', 8],
  [7, '13 13 13 13 13', 8],
  [7.1, '13 13 13 13', 8],
  [7.2, '13 13 13 13', 8],
  [7.3, '13 13 13', 8],
  [7.4, '13 13 13', 8],
  [7.5, '13 13 13', 8],
  [7.6, '13 13', 8],
  [7.7, '13', 8],
  [7.8, '', 8],
  [8, '', 8],
  [9, '13 13 14 14 14 14 15', 10],
  [9.1, '13 13 14 14 14 14 15', 10],
  [9.2, '13 13 14 14 14 14 15', 10],
  [9.3, '13 14 14 14 14 15', 10],
  [9.4, '14 14 14 14 15', 10],
  [9.8, '15', 10],
  [10, '', 10],
])('whoever comes back at stage %d goes through the attacks "%s" to the menu of stage %d', async (stage, way, menu) => {
  await resume(stage);
  expect([attacks(), SAVE.flag.n.pacifist_marker]).toEqual([way, menu]);
});

test('a heart that breaks under the sky leaves out the next attack there', async () => {
  breakIn(0);
  await resume(7);
  expect(attacks()).toBe('13 13 13 13');
});

test('whoever dies while he plays goes back two turns, to what they had then', async () => {
  await resume(5, { pacifist_marker_turns: 1 });
  for (let turn = 1; turn < 7; turn++) {
    SAVE.data.n.hp = 20 - turn;
    await take('check');
  }
  expect(attacks()).toBe('1 2 3 4 5 6');

  breakIn(0);
  await take('check');
  // What they had when they came out of the fourth.
  expect(SAVE.data.n.hp).toBe(16);
  await take('check');
  expect(attacks()).toBe('7 5');
});

test('the fifth hand held out at the end brings him home', async () => {
  await resume(10);
  await take('tavrinvandrell tavrinvandrell tavrinvandrell tavrinvandrell');
  expect(SAVE.flag.n.pacifist_marker).toBe(10);
  await take('tavrinvandrell');
  expect(SAVE.flag.n.pacifist_marker).toBe(11);
});

test('by force he has to be hit seven times, and a death takes back the blow before it', async () => {
  await resume(8, { pacifist_marker_bully: 4 + 3 });
  const [him] = battler.volatile;
  const before = him.hp;
  const places = new Set<number>();
  him.container.on('tick', () => void places.add(him.container.objects[0].x));
  breakIn(0);
  await take('fight');
  expect([him.hp, SAVE.flag.n.pacifist_marker_bully]).toEqual([before, 7]);
  await take('fight fight fight fight');
  expect(him.hp).toBeGreaterThan(0);
  // It is the picture that trembles, not he.
  expect([...places]).toEqual([0]);
  expect(SAVE.flag.n.pacifist_marker).toBe(11);
});
