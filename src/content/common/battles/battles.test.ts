/*
 * Plays short fights with the common opponents and checks what is left of them in the battle and
 * in the save. Most tests go the same way: meet starts a group and gives its entries, the test
 * sets health or variables, take carries out the player's deeds, and finish waits for a handler or
 * a bullet. The last test leaves out the fight and looks only at when an encounter comes and which
 * one it is.
 */
import { expect, test, vi } from 'vitest';
import { battler, choicer } from '#framework';
import { game, typer } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { misfits } from '#game/texts/misfits.fixture';
import { nrtSpear, type SpearColor, type SpearSide } from '../kit';
import { commonText } from '../text';
import { bimmHandler, commonGroups, groups, runEncounter } from '.';
import { rehearse } from './fights.fixture';

const { finish, meet, take } = rehearse('w_annex');

// The end stands for two flags: "won" is alive and sparable, "met" is alive but not sparable, and
// "gone" is neither. The marks are the flags set in the save, sorted and joined by spaces, so a
// new row must name them in alphabetical order.
test.each<[who: 'squelbin' | 'gyrolla', hp: number, deeds: string, end: 'won' | 'gone' | 'met', marks: string]>([
  ['squelbin', 50, 'pat', 'won', 'spared_squelbin'],
  ['squelbin', 50, 'flirt', 'won', 'flirt_squelbin spared_squelbin'],
  ['squelbin', 50, 'slap slap', 'met', ''],
  // Who has been hurt before is afraid of the first slap, and runs from the second.
  ['squelbin', 49, 'slap', 'won', ''],
  ['squelbin', 49, 'slap slap', 'gone', 'oops'],
  ['gyrolla', 48, 'create flirt compliment', 'met', ''],
  ['gyrolla', 48, 'create create', 'won', 'spared_gyrolla'],
  ['gyrolla', 48, 'create create fight', 'won', 'spared_gyrolla'],
  ['gyrolla', 48, 'create create flirt', 'won', 'flirt_gyrolla spared_gyrolla'],
  ['gyrolla', 48, 'create create create', 'gone', 'spared_gyrolla'],
  ['gyrolla', 48, 'steal', 'met', ''],
])('%s with %d HP after "%s" is %s', async (who, hp, deeds, end, marks) => {
  const [entry] = meet(commonGroups[who]);
  entry.hp = hp;
  await take(deeds);
  expect({ alive: entry.alive, sparable: entry.sparable }).toEqual({ alive: end !== 'gone', sparable: end !== 'met' });
  const set = Object.entries(SAVE.state.b ?? {}).flatMap(([mark, isSet]) => (isSet ? [mark] : []));
  expect(set.sort().join(' ')).toBe(marks);
});

// Their fights have ends of their own, which the story goes on from.
test.each(['datenereth', 'morvena', 'nereth', 'shockorvald', 'sullimoop'])(
  'mercy alone sends %s nowhere',
  async who => {
    // Being sparable is forced here, so that it can't be the reason why mercy does nothing.
    const [entry] = meet(groups[who]);
    entry.sparable = true;
    await take('spare');
    expect(entry.alive).toBe(true);
  },
);

test('what a weak Gyrolla leaves behind is quiet at first, and can be comforted', async () => {
  const [entry] = meet(commonGroups.gyrolla);
  entry.hp = 1;
  await take('steal');
  // The crystal is a second entry behind the dead Gyrolla, at index 1. That is why its handler
  // gets a 1 below, and why the deed is "reassure:1".
  const [, crystal] = battler.volatile;
  expect([entry.alive, crystal.opponent.name(), battler.g]).toEqual([false, commonText.b_opponent_space.name, 0]);
  // Forgets the lines that the theft has shown, so that the check below counts only those of the
  // crystal's own turn.
  vi.mocked(typer.text).mockClear();
  await finish(crystal.opponent.handler?.({ type: 'none' }, 1, crystal));
  expect(typer.text).not.toHaveBeenCalled();
  await take('reassure:1');
  expect([crystal.sparable, SAVE.data.b.spared_gyrolla]).toEqual([true, true]);
});

// The heart starts with 20 HP and the spear is given a damage of 5, so a hit leaves 15. What the
// spear resolves to tells whether the player came through unhurt.
test.each<[color: SpearColor, side: SpearSide, shield: SpearSide, isFine: boolean, hp: number]>([
  ['blue', 'left', 'left', true, 20],
  ['blue', 'left', 'up', false, 15],
  // A yellow spear turns round behind the heart, so the shield has to be on the other side.
  ['yellow', 'up', 'down', true, 20],
  ['yellow', 'up', 'up', false, 15],
  ['purple', 'right', 'right', true, 20],
  // A green spear hurts only a player who blocks it.
  ['green', 'down', 'up', true, 20],
  ['green', 'down', 'down', false, 15],
])('a %s spear from %s against a shield at %s: %s', async (color, side, shield, isFine, hp) => {
  const [{ vars }] = meet(commonGroups.squelbin);
  vars.shield = shield;
  battler.SOUL.position.set(160, 120);
  expect(await finish(nrtSpear(color, side, 4, 5))).toBe(isFine);
  expect(SAVE.data.n.hp).toBe(hp);
});

const withBimm = { n: { hp: 20, plot: at.tibbra } };

// Each 3 chooses to fight, and a 1 or 0 after it answers No or Yes. So the first turn gives false,
// the second true. The third gives true with a single answer, since he has been told Yes and
// doesn't ask again. The empty list at the end proves that all five answers were used.
test('Bimm asks before he hits, and hits nobody after he has seen Tibbra die', async () => {
  SAVE.state = withBimm;
  const [entry] = meet(commonGroups.squelbin);
  const turn = { dead: false, hurt: false, vars: entry.vars, volatile: entry };
  // Fight, and then No; Fight and Yes; Fight alone.
  const answers = [3, 1, 3, 0, 3];
  // Only a text with a choice in it takes an answer from the list. Plain lines pass without using
  // one up.
  vi.mocked(typer.text).mockImplementation((async (...lines: string[]) => {
    if (lines.some(line => line.includes('{#c/'))) choicer.result = answers.shift()!;
  }) as never);
  const hits = [];
  // One turn after the other, since they share the list of answers.
  for (let count = 0; count < 3; count++) hits.push(await finish(bimmHandler(turn, 'squelbin')));
  expect([hits, answers]).toEqual([[false, true, true], []]);
  SAVE.data.n.state_foundry_tibbra = outcome.foundry_tibbra.killed;
  expect([await finish(bimmHandler(turn, 'squelbin')), SAVE.data.b.f_state_bimm_trauma]).toEqual([false, true]);
});

test('whoever Bimm acts on, his deeds fit their box', () => {
  const { b_party_bimm: text } = commonText;
  const deeds = [text.mkTurnActRand1, text.mkTurnActRand2, text.mkTurnActRand3, text.mkTurnActRand4];
  const results = [text.mkTurnActResult1, text.mkTurnActResult2, text.mkTurnActResult3, text.mkTurnActResult4];
  for (const key of ['tibbra', 'quavra', 'lavvik', 'bloxen', 'squelbin'])
    expect(
      misfits([
        [...deeds, text.mkTurnActHushed, text.mkTurnActHushed4].map(tell => tell(key)),
        results.map(tell => [tell(key, true, true), tell(key, false, false)]),
      ]),
    ).toEqual([]);
});

// Five copies of Gyrolla differ only by id. The save names 20 to 23 as the last ones met, which
// leaves 24, so the draw has a certain result. Afterwards 20 drops out of the list and 24 joins
// its end.
test('encounters come after their way, keep off in peaceful places, and are others than the last ones', () => {
  // No fight really starts: the spy only notes which group was asked for.
  const met = vi.spyOn(battler, 'encounter').mockResolvedValue();
  game.movement = true;
  const candidates = [20, 21, 22, 23, 24].map(id => [{ ...commonGroups.gyrolla, id }, 1] as const) as never;
  const { n, s } = SAVE.data;
  s.encounters = '[20,21,22,23]';
  // The limit is tried from both sides: 119 steps aren't enough, 120 are.
  n.steps = 119;
  expect(runEncounter(0, 1, candidates)).toBe(false);
  n.steps = 120;
  void runEncounter(0, 1, candidates);
  expect(met.mock.lastCall![1].id).toBe(24);
  expect([n.steps, n.encounters, s.encounters]).toEqual([0, 1, '[21,22,23,24]']);
  n.steps = 500;
  // With a 0 as second argument nobody comes, however far the player has walked. The steps are
  // still set back to 0, and the count of encounters stays at 1.
  expect([runEncounter(0, 0, candidates), n.steps, n.encounters]).toEqual([false, 0, 1]);
  // After half a draw, an emptied area lets the player walk on by half as much.
  n.steps_factor = 0.5;
  n.steps = 389;
  expect(runEncounter(1, 1, candidates)).toBe(false);
  n.steps = 390;
  void runEncounter(1, 1, candidates);
  expect(met).toHaveBeenCalledTimes(2);
});
