/*
 * Rehearses the fight with Tavrin from its saved stages, with attacks, loading and typing replaced
 * by stubs that finish at once. A test writes a stage into SAVE, starts the fight, and lets it run
 * to the menu or the exit. The stub for the attacks records their numbers, and its result decides
 * whether the heart breaks. SAVE, the stubs and the running fight are shared by the tests, so they
 * are set up before each one and the fight is ended after it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { rehearse } from '#content/common/battles/fights.fixture';
import { KintarAsset } from '#engine/assets';
import { KintarTyper } from '#engine/text';
import { battler } from '#framework';
import { events } from '#game/core';
import { SAVE } from '#game/save';
import { beating, trueEnding } from '#game/story';
import { citadelGroups } from '../..';
import { citadelPatterns } from '../../patterns';

const { finish, take } = rehearse('c_exit');

type Stage = keyof typeof trueEnding;

/** The attacks since the last question, by their numbers. */
function attacks(): string {
  // Taking the calls out with splice empties the mock's own list. A second question with no attack
  // in between therefore gives an empty string.
  const { calls } = vi.mocked(citadelPatterns.tavrin).mock;
  return calls
    .splice(0)
    .map(([number]) => number)
    .join(' ');
}

/** Lets the heart break in the next attacks that are named by their place, beginning with 0. */
function breakIn(...places: number[]): void {
  // Places are counted from this call on, not from the start of the test. After six attacks,
  // breakIn(0) breaks the heart in the seventh.
  let place = 0;
  vi.mocked(citadelPatterns.tavrin).mockImplementation(async () => places.includes(place++));
}

let fight: Promise<void> | undefined;

beforeEach(() => {
  // The reset drops the calls and the breakIn of the test before. False stands for a heart that
  // holds.
  vi.spyOn(citadelPatterns, 'tavrin').mockReset().mockResolvedValue(false);
  vi.spyOn(KintarAsset.prototype, 'load').mockResolvedValue(undefined);
  vi.spyOn(KintarTyper.prototype, 'text').mockImplementation(function (this: KintarTyper) {
    // The event comes a microtask later. Fired at once, it would be gone before code that listens
    // right after starting a text, as the call does, could hear it.
    return Promise.resolve().then(() => this.fire('idle')) as never;
  });
});

afterEach(async () => {
  // The fight has to be told to end first, since the next line waits for it.
  events.fire('exit');
  await finish(fight);
  SAVE.flag.n.pacifist_marker_bully = 0;
});

/** Goes into the fight at a stage, as after a reload, and on to the menu or the end. */
async function resume(stage: Stage, flags: object = {}): Promise<void> {
  const nothing = { bully: 0, bully_hits: 0, corndogger: 0, hp: 20, turns: 0 };
  for (const [key, value] of Object.entries(nothing))
    SAVE.flag.n[`pacifist_marker_${key as keyof typeof nothing}`] = value;
  // The flags come last, so that a test can override the zeros above and even the stage.
  Object.assign(SAVE.flag.n, { pacifist_marker: trueEnding[stage], ...flags });
  // Both listeners are set before the fight starts, or an early event would be missed.
  const isOpen = Promise.race([events.on('resume'), events.on('exit')]);
  fight = battler.start(citadelGroups.tavrin);
  await finish(isOpen);
}

// 13 is the last form's, 14 doesn't burn anymore, and 15 is the end of his strength.
test.each<[stage: Stage, attacks: string, menu: Stage]>([
  ['game', '', 'game'],
  ['change', '13 13 13 13 13', 'saving'],
  ['sky', '13 13 13 13 13', 'saving'],
  ['skyTalk', '13 13 13 13', 'saving'],
  ['secondAttack', '13 13 13 13', 'saving'],
  ['secondTalk', '13 13 13', 'saving'],
  ['thirdAttack', '13 13 13', 'saving'],
  ['heartBroken', '13 13 13', 'saving'],
  ['fourthAttack', '13 13', 'saving'],
  ['nightfall', '13', 'saving'],
  ['dark', '', 'saving'],
  ['saving', '', 'saving'],
  ['found', '13 13 14 14 14 14 15', 'last'],
  ['memories', '13 13 14 14 14 14 15', 'last'],
  ['plea', '13 13 14 14 14 14 15', 'last'],
  ['secondPlea', '13 14 14 14 14 15', 'last'],
  ['thirdPlea', '14 14 14 14 15', 'last'],
  ['breakdown', '15', 'last'],
  ['last', '', 'last'],
])('whoever comes back at "%s" goes through the attacks "%s" to the menu of "%s"', async (stage, way, menu) => {
  await resume(stage);
  expect([attacks(), SAVE.flag.n.pacifist_marker]).toEqual([way, trueEnding[menu]]);
});

// Under the sky there are normally five attacks. The break moves the marker to heartBroken, which
// is past the second one, so four are left.
test('a heart that breaks under the sky leaves out the next attack there', async () => {
  breakIn(0);
  await resume('sky');
  expect(attacks()).toBe('13 13 13 13');
});

test('whoever dies while he plays goes back two turns, to what they had then', async () => {
  await resume('game', { pacifist_marker_turns: 1 });
  for (let turn = 1; turn < 7; turn++) {
    SAVE.data.n.hp = 20 - turn;
    await take('check');
  }
  // After the sixth attack the turn is 7, and the checkpoint holds turn 7 - 2 = 5 with the HP from
  // the end of the fourth, 20 - 4 = 16. That is why the next two attacks are 7, which breaks the
  // heart, and then 5.
  expect(attacks()).toBe('1 2 3 4 5 6');

  breakIn(0);
  await take('check');
  // What they had when they came out of the fourth.
  expect(SAVE.data.n.hp).toBe(16);
  await take('check');
  expect(attacks()).toBe('7 5');
});

test('the fifth hand held out at the end brings him home', async () => {
  await resume('last');
  await take('tavrinvandrell tavrinvandrell tavrinvandrell tavrinvandrell');
  expect(SAVE.flag.n.pacifist_marker).toBe(trueEnding.last);
  await take('tavrinvandrell');
  expect(SAVE.flag.n.pacifist_marker).toBe(trueEnding.tears);
});

// Three blows count as landed at the start. The first new one is lost with the broken heart, so
// four more make 3 + 4 = 7.
test('by force he has to be hit seven times, and a death takes back the blow before it', async () => {
  await resume('saving', { pacifist_marker_bully: beating.tavrin + 3 });
  const [him] = battler.volatile;
  const before = him.hp;
  const places = new Set<number>();
  // The set gathers the places over the whole fight, so a single 0 at the end means that he didn't
  // move on any tick.
  him.container.on('tick', () => void places.add(him.figure.x));
  breakIn(0);
  await take('fight');
  expect([him.hp, SAVE.flag.n.pacifist_marker_bully]).toEqual([before, beating.tavrin + 3]);
  await take('fight fight fight fight');
  expect(him.hp).toBeGreaterThan(0);
  // It is the picture that trembles, not he.
  expect([...places]).toEqual([0]);
  expect(SAVE.flag.n.pacifist_marker).toBe(trueEnding.tears);
});
