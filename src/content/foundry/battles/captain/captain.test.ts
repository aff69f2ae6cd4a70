/*
 * Plays the fight with Nereth from several saved states and checks her order of attacks, her menu
 * lines and each way the fight can end. Her attack is replaced by a stub that writes down phase,
 * turn and swing in `turns`, while a listener counts `exit` events in `exits`. `meet` resets both,
 * builds the save and waits until the menu is ready; after that, `take` and `spare` play the
 * turns. A few tests run real patterns instead and move time on frame by frame.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { rehearse } from '#content/common/battles/fights.fixture';
import { battler } from '#framework';
import { events, keys, renderer, rng } from '#game/core';
import { SAVE } from '#game/save';
import { at, helping, outcome } from '#game/story';
import { foundryGroups, foundryPatterns } from '..';
import { nrtStandard } from '../patterns/captain/red';
import { playArrows } from './last-stand/arrows';
import { notesOn } from './notes';

const rehearsal = rehearse('f_battle');
const { finish, frames } = rehearsal;

/** The turns that she has taken: phase, number, and whether she struck the heart at its end. */
let turns: string[] = [];
let exits = 0;
// The listener is registered once for all tests, so the count goes on from one fight to the next
// unless `meet` sets it to 0.
events.on('exit', () => {
  exits++;
});

beforeEach(() => {
  // Her death waits for `vaporize`, so the stub lets that ending go on at once.
  vi.spyOn(battler, 'vaporize').mockResolvedValue();
  vi.spyOn(foundryPatterns, 'nereth').mockImplementation(async (phase, turn, swing) => {
    // Phase 1, turn 4 with a blow at its end is written as `1.4!`.
    turns.push(`${phase}.${turn}${swing ? '!' : ''}`);
    // Like the real attack: lesson 0 is followed by lesson 2.
    const notes = notesOn(battler.volatile[0]);
    if (notes.phase === 0 && turn === 0) notes.turns++;
    // Does what her arm would do when it strikes, so that the heart's color changes at the right
    // turns.
    if (swing) battler.SOUL.metadata.color = notes.idealcolor;
  });
});

/** Begins the fight with her, in a run with that state. */
async function meet(state: typeof SAVE.state = {}): Promise<void> {
  // The defaults come first, so a state with its own `hp` or `plot` overrides them.
  SAVE.state = { ...state, n: { hp: 20, plot: at.captainSpeech, ...state.n } };
  turns = [];
  exits = 0;
  // The heart is shared by all fights and would keep the color of the last one.
  battler.SOUL.metadata.color = 'red';
  rehearsal.meet(foundryGroups.nereth);
  // The wait for `resume` is set up before `battle` is fired, so that a menu which comes back
  // quickly isn't missed.
  const ready = events.on('resume');
  events.fire('battle');
  await finish(ready);
}

const take = (...deeds: string[]) => rehearsal.take(deeds.join(' '));
const spare = (times: number) => take(...Array<string>(times).fill('spare'));

/**
 * Taken when the module loads, before `beforeEach` puts the stub in place, so this is still the
 * real attack.
 */
const { nereth: attack } = foundryPatterns;

test.each<[meaning: string, state: typeof SAVE.state, verses: string[]]>([
  [
    'first shows how a shield works, and then has three verses',
    {},
    [
      '0.0 0.2 0.3 0.4',
      '1.0 1.1 1.2 1.3 1.4! 1.5 1.6!',
      '2.1 2.2 2.3 2.4 2.5! 2.6 2.7!',
      '3.0 3.1 3.2 3.3 3.4 3.5 3.6 3.7! 3.8 3.9',
      '4.0 4.0',
    ],
  ],
  [
    'teaches little to whoever has killed her friend',
    { n: { nereth_phase: 0, state_brumewick_osbrick: outcome.brumewick_osbrick.killed } },
    ['0.0', '1.0 1.1 1.2 1.3 1.4! 1.5 1.6!', '2.1 2.2 2.3 2.4 2.5! 2.6 2.7!', '3.1 3.2'],
  ],
])('she %s', async (_, state, verses) => {
  await meet(state);
  const song = verses.join(' ');
  // One `spare` for each turn of the song: 30 in the first row, 17 in the second.
  await spare(song.split(' ').length);
  expect(turns.join(' ')).toBe(song);
  expect(exits).toBe(0);
});

test('what the menu tells of her goes with the heart, and is seldom told again', async () => {
  await meet();
  const told: Record<string, string[]> = { green: [], red: [] };
  // One turn more than the 30 of her whole song, so that the repeated last phase is covered too.
  for (let turn = 0; turn < 31; turn++) {
    await spare(1);
    told[battler.SOUL.metadata.color].push(battler.status()[0]);
  }
  expect(told.green.filter(line => told.red.includes(line))).toEqual([]);
  const lines = [...told.green, ...told.red];
  // A line may come up twice, but not a third time.
  expect(lines.filter(line => lines.filter(other => other === line).length > 2)).toEqual([]);
  // Without enough lines under red, the checks above could pass on an almost empty list.
  expect(told.red.length).toBeGreaterThan(5);
});

test('whoever comes through the first lesson unhurt needs no other', async () => {
  for (const [looksAway, lesson] of [
    [true, { phase: 0, turns: 2 }],
    [false, { phase: 1, turns: 0 }],
  ] as const) {
    await meet();
    const notes = Object.assign(notesOn(battler.volatile[0]), { phase: 0, speed: 1, turns: 1 });
    const run = attack(0, 0, false, 1500);
    await frames.run(15, 6);
    // The shield is turned away while the attack is under way. That keeps her in phase 0 and moves
    // on to turn 2, whereas an unhurt player goes straight to phase 1.
    if (looksAway) notes.shield = 'left';
    await finish(run);
    expect(notes).toMatchObject(lesson);
  }
});

test('no red spear is left when the menu comes back', async () => {
  await meet();
  const pick = vi.spyOn(rng.pattern, 'int');
  for (const kind of [0, 1, 2, 3]) {
    pick.mockReturnValue(kind);
    // Not awaited, because the menu has to come back while spears are still in flight.
    void nrtStandard(false);
    await frames.run(40, 6);
    // Spears can be in the menu layer or among the battle's bullets, so both are searched for
    // objects marked as bullets.
    const spears = () =>
      [...renderer.layers.menu.list, ...battler.bullets.objects].filter(one => 'bullet' in one.metadata);
    expect(spears().length).toBeGreaterThan(0);
    events.fire('resume');
    await frames.run(1, 6);
    expect(spears()).toEqual([]);
  }
});

test('whoever flees meets her again one verse later, as hurt as she was', async () => {
  await meet({ n: { nereth_phase: 1 } });
  battler.volatile[0].hp = 700;
  await take('plead', 'flee');
  // The plea multiplies her speed by 0.8 but never takes it below 0.9, which is the value saved
  // here.
  expect(SAVE.data.n).toMatchObject({ nereth_hp: 700, nereth_phase: 2, nereth_speed: 0.9 });
  // Goes on from the save that the flight left behind. With a saved phase of 2 she opens with
  // verse 3.
  await meet(SAVE.state);
  await spare(1);
  expect(battler.volatile[0].hp).toBe(700);
  expect(turns).toEqual(['3.0']);
});

test('the last blow is not the end of her, but eight turns later she is dust', async () => {
  await meet();
  // With 5 HP left the next blow is enough to trigger her refusal, which leaves her alive in phase
  // 5.
  battler.volatile[0].hp = 5;
  await take('fight');
  expect([exits, notesOn(battler.volatile[0]).phase, battler.alive.length]).toEqual([0, 5, 1]);
  await take('fight');
  // The second `fight` and these seven make up her eight last turns, `5.0` to `5.7`.
  await spare(7);
  expect(turns).toEqual(Array.from({ length: 8 }, (_, turn) => `5.${turn}`));
  expect(exits).toBe(1);
  expect(SAVE.data.n).toMatchObject({
    exp: 1000,
    plot: at.captain,
    state_foundry_nereth: outcome.foundry_nereth.killed,
  });
});

test('she gives way to whoever has beaten everybody and killed nobody', async () => {
  await meet({ n: { bully: 10, nereth_phase: 2 } });
  // Starting from a saved phase of 2, eight turns run from `3.0` to `3.7`, where she gives way.
  await spare(8);
  expect(turns.at(-1)).toBe('3.7');
  expect(exits).toBe(1);
  expect(SAVE.data.b.nereth_respecc).toBe(true);
  expect(SAVE.data.n).toMatchObject({ plot: at.captain, state_foundry_nereth: outcome.foundry_nereth.alive });
});

test('on the killing route she gets up first, and Tavrin helps after three blows', async () => {
  const killer = { b: { genocide: true, oops: true }, n: { exp: 12_000, hp: 72, kills_wastelands: 16 } };
  await meet(killer);
  const [entry] = battler.volatile;
  expect([entry.hp, SAVE.flag.n.undying, SAVE.flag.n.tavy_assist]).toEqual([23_000, 1, helping.due]);
  await take(...Array<string>(8).fill('fight'));
  // Only the blows are compared here: she strikes at the end of the sixth turn and of the eighth.
  expect(turns.map(turn => turn.endsWith('!'))).toEqual([false, false, false, false, false, true, false, true]);
  expect(SAVE.flag.n.tavy_assist).toBe(helping.given);
  entry.hp = 5;
  await take('fight');
  expect([exits, SAVE.flag.b._victory, SAVE.data.n.state_foundry_nereth]).toEqual([
    1,
    true,
    outcome.foundry_nereth.killed,
  ]);
  // A plain meeting afterwards shows that nothing of the 23,000 HP is carried over.
  await meet();
  expect(battler.volatile[0].hp).toBe(1500);
});

// The factor is 25 to the power of the share of seven arrows that were hit: three of them give 25
// ** (3 / 7), about 3.97. One wrong press brings it down to 1.
test.each<[presses: string, multiplier: number]>([
  ['uuuuuuu', 25],
  ['uuu', 25 ** (3 / 7)],
  ['uul', 1],
])('after the arrows "%s" a blow is worth %f', async (presses, multiplier) => {
  // Fixes the random choice, so that up is the right key for each arrow.
  vi.spyOn(rng.battle, 'int').mockReturnValue(0);
  const blow = playArrows();
  for (const press of presses) {
    const key = press === 'u' ? keys.upKey : keys.leftKey;
    key.down('test');
    await frames.run(3, 6);
    key.up('test');
  }
  await finish(blow);
  expect(await blow).toBeCloseTo(multiplier);
});
