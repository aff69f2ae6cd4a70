/*
 * Plays whole fights with Osbrick through the rehearsal and checks what he says, when the fight is
 * left and what is saved. Each fight starts with meet(), which sets the save state and empties the
 * records; take() then does the deeds one after another. The typer is replaced, so his lines land
 * in said, while a listener set up once for all tests counts the exits.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { rehearse } from '#content/common/battles/fights.fixture';
import { battler } from '#framework';
import { events, typer } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { brumewickText } from '../../text';
import { brumewickGroups, brumewickPatterns } from '..';

const text = brumewickText.b_opponent_osbrick;
const rehearsal = rehearse('s_battle');

/** What he has said. */
let said: string[] = [];
let exits = 0;
events.on('exit', () => {
  exits++;
});

beforeEach(() => {
  vi.spyOn(typer, 'text').mockImplementation((...lines) => {
    // Lines without his speaker tag are dropped, so narration never gets into the comparisons.
    said.push(...lines.filter(line => line.includes('{#p/osbrick}')));
    return undefined as never;
  });
  vi.spyOn(battler, 'vaporize').mockResolvedValue();
});

function meet(state: typeof SAVE.state = {}): void {
  // What a test gives in n wins over the default health and plot.
  SAVE.state = { ...state, n: { hp: 20, plot: at.bridge, ...state.n } };
  // The records are emptied before the meeting, so that anything said or fired during it counts
  // for this fight.
  said = [];
  exits = 0;
  rehearsal.meet(brumewickGroups.osbrick);
}

/** Does things until he has had enough of it, or all of them have been done. */
async function take(deeds: string[]): Promise<void> {
  for (const deed of deeds) {
    // The check comes before each deed, so he may leave on the last one but no sooner.
    if (exits > 0) throw new Error(`He is gone before "${deed}".`);
    await rehearsal.take(deed);
  }
}

test('whoever comes through all 25 points can let him go', async () => {
  const attack = vi.spyOn(brumewickPatterns, 'osbrick').mockResolvedValue();
  meet();
  await take(Array.from({ length: 25 }, () => 'spare'));
  // Each of the 25 turns must ask for its own point, from 0 to 24, in order and without repeats.
  expect(attack.mock.calls.map(([, point]) => point)).toEqual([...Array(25).keys()]);
  expect([exits, battler.volatile[0].sparable, battler.status()]).toEqual([0, true, text.status1]);
  await take(['spare']);
  expect(exits).toBe(1);
  expect(SAVE.data.b).toMatchObject({ bullied_osbrick: false, osbrick_specatk: true });
});

test('he catches whom he would have killed, and begins after the blue heart the next time', async () => {
  const attack = vi.spyOn(brumewickPatterns, 'osbrick').mockImplementation(async () => {
    // 30 is more than the 20 health of meet(), but cannotKill leaves 1, which is expected below
    // together with the capture.
    battler.damage(30, { cannotKill: true });
  });
  meet();
  await take(['fight']);
  expect([exits, battler.volatile[0].vars.fail, SAVE.data.n.hp]).toEqual([1, true, 1]);
  expect(said).toEqual(expect.arrayContaining(text.capture1));
  // With one capture saved, the first attack must be point 1 and not 0.
  meet({ n: { state_osbrick_capture: 1 } });
  await take(['check']);
  expect(attack.mock.lastCall?.[1]).toBe(1);
  expect(said).toEqual(expect.arrayContaining(text.capture2));
});

test('who is beaten gives up, and can be driven away or killed', async () => {
  vi.spyOn(brumewickPatterns, 'osbrick').mockResolvedValue();
  for (const [deed, state] of [
    [
      'spare',
      { b: { bullied_osbrick: true }, n: { exp: 0, state_brumewick_osbrick: outcome.brumewick_osbrick.alive } },
    ],
    [
      'fight',
      { b: { bullied_osbrick: false }, n: { exp: 200, state_brumewick_osbrick: outcome.brumewick_osbrick.killed } },
    ],
  ] as const) {
    meet();
    battler.volatile[0].hp = 5;
    await take(['check', deed]);
    expect(said).toEqual(expect.arrayContaining(text.bullySpareTalk));
    expect(SAVE.data.b).toMatchObject(state.b);
    expect(SAVE.data.n).toMatchObject(state.n);
    expect(exits).toBe(1);
  }
});

const secrets = { ...text } as Record<string, unknown>;

// An x marks a change of tone. After "flirt" the first "insult" gets Flirt2x and isn't counted, so
// the next one is still number 2: Insult2. Praise after scorn does count.
test.each<[deeds: string, answers: string, leaves: boolean]>([
  ['insult insult flirt', 'Insult1 Insult2 Insult3x', false],
  ['flirt insult insult', 'Flirt1 Flirt2x Insult2', false],
  ['flirt flirt flirt flirt flirt flirt', 'Flirt1 Flirt2 Flirt3 Flirt4 Flirt5 Flirt6 Flirt7', true],
  ['flirt flirt flirt flirt flirt insult', 'Flirt1 Flirt2 Flirt3 Flirt4 Flirt5 Flirt6x Flirt8', true],
  ['insult insult insult insult insult flirt', 'Insult1 Insult2 Insult3 Insult4 Insult5 Insult6x Flirt7', true],
  ['insult insult insult insult insult insult', 'Insult1 Insult2 Insult3 Insult4 Insult5 Insult6 Insult7', true],
])('on the killing route "%s" is answered with %s', async (deeds, answers, leaves) => {
  meet({ b: { genocide: true, oops: true }, n: { kills_wastelands: 16 } });
  await take(deeds.split(' '));
  // This compares the whole list, so a missing, extra or misplaced line fails too.
  expect(said).toEqual(answers.split(' ').flatMap(name => secrets[`secret${name}`]));
  expect([exits, SAVE.data.b.osbrick_secret]).toEqual([Number(leaves), leaves]);
});
