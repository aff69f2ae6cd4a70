/*
 * Checks the numbers that follow from experience, equipment and story, then what a hit and the end
 * of a turn do to the HP. The stats are computed anew from `SAVE.data` at each call, so a test
 * only sets the fields and reads the results.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { content } from '#assets';
import { items } from '#game/core';
import { SAVE } from '#game/save';
import { battler, calcAT, calcATX, calcBonusHP, calcDF, calcDFX, calcHP, calcLV, calcNX } from '..';
import { endTurn } from '../hpboost';

const nothing = { battle: { description: '', name: '' }, drop: [], info: [], name: '', use: [] };

beforeAll(async () => {
  SAVE.ready = true;
  await Promise.all([content.asHurt, content.asHeal, content.asTavrinSparkle].map(sound => sound.load()));
  items.register({
    coat: { type: 'armor', value: 10, inv: 6, text: nothing },
    bat: { type: 'weapon', value: 5, text: nothing },
  });
});

// Hits change the HP and the hit count, and tests change level and equipment, so all of it starts
// afresh.
beforeEach(() => {
  Object.assign(SAVE.data.n, { exp: 0, hp: 20 });
  Object.assign(SAVE.data.s, { armor: '', weapon: '' });
  SAVE.data.b.oops = false;
  SAVE.flag.n._hits = SAVE.flag.n.neutral_repeat = 0;
  battler.reset();
  battler.hpboost.reset();
});

// The mark adds one level: 10 experience passes one threshold, which makes LV 2 and 4 * 2 + 16 =
// 24 HP. LV 0 counts as 1 for the other stats. LV 20 has 99 HP, not the 96 of the formula.
test.each([
  // exp, oops, LV, next, HP, AT, DF, bonus HP
  [0, false, 0, 10, 20, 0, 0, 10],
  [0, true, 1, 10, 20, 0, 0, 10],
  [10, true, 2, 20, 24, 2, 0, 8],
  [10, false, 1, 20, 20, 0, 0, 10],
  [120, true, 5, 80, 36, 8, 1, 2],
  [65534, true, 19, 1, 92, 36, 4, 0],
  [65535, true, 20, null, 99, 38, 4, 0],
  [Infinity, true, 20, null, 99, 38, 4, 0],
])('%s experience, marked %s', (exp, oops, ...stats) => {
  SAVE.data.n.exp = exp;
  SAVE.data.b.oops = oops;
  expect([calcLV(), calcNX(), calcHP(), calcAT(), calcDF(), calcBonusHP()]).toEqual(stats);
});

test('equipment counts with its value, and wears better on the strong', () => {
  Object.assign(SAVE.data.s, { armor: 'coat', weapon: 'bat' });
  expect([calcATX(), calcDFX(), battler.stat.invulnerability.compute(), battler.at_bonus]).toEqual([15, -2, 36, 4]);
  SAVE.data.n.exp = 10000;
  SAVE.data.b.oops = true;
  // Level 16 instead of 1 adds 2 * 15 = 30 to the attack; its defence of 3 joins the coat's 10.
  expect([calcATX(), calcDFX(), battler.at_bonus]).toEqual([45, -3, 0]);
});

type Hit = Parameters<typeof battler.damage>;
test.each<[what: string, hp: number, hit: Hit, left: number, hits: number]>([
  ['is softened by the armour', 20, [5], 17, 1],
  ['always takes something', 20, [1, { modifier: -9 }], 19, 1],
  ['of nothing takes nothing, but counts', 20, [0], 20, 1],
  ['may leave the last HP', 3, [9, { cannotKill: true, countHit: false }], 1, 0],
  ['never ends who has no end', Infinity, [9], Infinity, 1],
])('a hit %s', (_, hp, hit, left, hits) => {
  SAVE.data.n.hp = hp;
  SAVE.data.s.armor = 'coat';
  battler.damage(...hit);
  // The coat takes 2 off, so 5 costs 3 HP. Even a hit of 0 starts the invulnerability.
  expect([SAVE.data.n.hp, SAVE.flag.n._hits, battler.invulnerable]).toEqual([left, hits, 36]);
});

test('the end of the turn gives back what was promised, and the share that the equipment is good for', () => {
  items.register({ yibbyarmor: { type: 'armor', value: 0, text: nothing } });
  Object.assign(SAVE.data.s, { armor: 'yibbyarmor', weapon: 'tablaphone' });
  SAVE.data.n.hp = 12;
  battler.damage(8);
  battler.hpboost.magic -= 2;
  battler.regen.time = 20;
  endTurn();
  // The hit leaves 4 of 12 HP, and 5 come back. The second end of turn adds nothing, as all has
  // been paid out.
  expect([SAVE.data.n.hp, battler.regen.time]).toEqual([9, 0]);
  endTurn();
  expect(SAVE.data.n.hp).toBe(9);
});
