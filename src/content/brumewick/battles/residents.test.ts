import { beforeEach, expect, test, vi } from 'vitest';
import { commonPatterns } from '#content/common';
import { KintarDaemon, type KintarInstance } from '#engine/audio';
import { KintarValue } from '#engine/core';
import type { KintarHitbox, KintarObject } from '#engine/scene';
import { takeFrames } from '#engine/scene/frames.fixture';
import { battler } from '#framework';
import { game, renderer, typer } from '#game/core';
import type { BattleChoice } from '#game/records';
import { SAVE } from '#game/save';
import { brumewickGroups, brumewickPatterns } from '.';
import type { residentPlans } from './residents';

const frames = takeFrames();
renderer.start();

type Residents = keyof typeof residentPlans;

beforeEach(() => {
  const silence = { gain: new KintarValue(), rate: new KintarValue(), stop() {} } as unknown as KintarInstance;
  vi.spyOn(KintarDaemon.prototype, 'instance').mockReturnValue(silence);
  vi.spyOn(typer, 'text').mockResolvedValue(undefined as never);
  SAVE.ready = true;
  SAVE.state = {};
  SAVE.data.n.hp = 20;
  game.room = 's_vesto';
});

function meet(who: Residents): void {
  const group = brumewickGroups[who];
  battler.reset();
  for (const [opponent, position] of group.opponents) battler.add(opponent, position);
  group.init();
}

/** Does things to the first of them, one after the other. Nobody attacks. */
async function act(deeds: string): Promise<string[]> {
  const [entry] = battler.volatile;
  const told: string[] = [];
  for (const deed of deeds.split(' ')) {
    const choice: BattleChoice = deed === 'fight' ? { type: deed, score: 0 } : { type: 'act', act: deed };
    let over = false;
    (entry.opponent.handler!(choice, 0, entry) as Promise<void>).then(() => {
      over = true;
    });
    while (!over) await frames.run(1, 6);
    told.push(battler.status()[0]);
  }
  return told;
}

test.each<[who: Residents, deeds: string, end: 'won' | 'gone' | 'met']>([
  // Whoever laughs too early hears what at, and may laugh again.
  ['glimwyrm', 'laugh', 'met'],
  ['glimwyrm', 'laugh laugh', 'won'],
  ['glimwyrm', 'joke laugh', 'won'],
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
  meet(who);
  await act(deeds);
  const [{ alive, sparable }] = battler.volatile;
  expect({ alive, sparable }).toEqual({ alive: end !== 'gone', sparable: end !== 'met' });
  expect(SAVE.data.b.oops).toBe(end === 'gone' && who !== 'burlo');
});

test('once one of the jokers is dead, the next tells the same jokes cold, and is remembered as somebody else', async () => {
  meet('glimwyrm');
  await act('check laugh');
  battler.volatile[0].hp = 1;
  await act('fight');
  expect(SAVE.data.b).toMatchObject({ s_state_rimewyrm: true, spared_glimwyrm: true, spared_rimewyrm: false });
  meet('glimwyrm');
  await act('check agree');
  expect(SAVE.data.b.spared_rimewyrm).toBe(true);
});

test('a practised charmer has a colleague from then on', async () => {
  meet('burlo');
  Object.assign(SAVE.data.b, { flirt_gyrolla: true, flirt_sebbly: true, flirt_tadrook: true, flirt_yorv: true });
  await act('flirt');
  expect(SAVE.data.b.spared_burlo).toBe(true);
  meet('gyrollaBurlo');
  expect(battler.volatile.map(({ sparable }) => sparable)).toEqual([false, true]);
});

test.each<Residents>(['glimwyrm', 'burlo', 'mouse'])('the menu tells nothing twice in a row about %s', async who => {
  for (const hornkin of [false, true]) {
    SAVE.data.b.genocide = hornkin;
    meet(who);
    battler.volatile[0].hp = 1;
    const told = await act('flirt check flirt flirt check check');
    expect(told.filter((line, turn) => line === told[turn + 1])).toEqual([]);
  }
});

const children = () => battler.bullets.children as readonly KintarObject[];

test.each<[what: string, begin: () => unknown, filter: (bullet: KintarHitbox) => boolean]>([
  [
    'blasts make shooting stars of moons',
    () => [brumewickPatterns.glimwyrm(0, true), commonPatterns.gyrolla(0, true)],
    ({ metadata, velocity }) => metadata.moon === true && velocity.extent > 4,
  ],
  [
    'moons that run into the charmer do no harm any more',
    () => [brumewickPatterns.glimwyrm(0, true), brumewickPatterns.burlo()],
    ({ metadata, velocity }) => metadata.moon === true && metadata.bullet === false && velocity.x !== 0,
  ],
])('%s', async (_, begin, filter) => {
  meet('glimwyrmGyrollaBurlo');
  renderer.attach('menu', battler.box);
  battler.SOUL.position.set(battler.box.position);
  begin();
  const seen = () => children().some(child => filter(child as KintarHitbox));
  for (let step = 0; step < 300 && !seen(); step++) await frames.run(1, 6);
  expect(seen()).toBe(true);
  await battler.turnTimer();
  renderer.detach('menu', battler.box);
});
