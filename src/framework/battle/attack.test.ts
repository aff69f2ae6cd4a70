/*
 * Checks the damage of a blow, the HP that an attack leaves and the choice of patterns. Each test
 * starts from a reset battle with the needle in hand, whose crit of 2.5 differs from the usual 2,
 * so the results tell which of them was applied.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { KintarDaemon, type KintarInstance } from '#engine/audio';
import { items } from '#game/core';
import { ZorvaneOpponent } from '#game/records';
import { SAVE } from '#game/save';
import { type AttackOptions, battler } from '.';

// No sound is loaded here.
vi.spyOn(KintarDaemon.prototype, 'instance').mockReturnValue({} as KintarInstance);

beforeEach(() => {
  SAVE.ready = true;
  SAVE.state = { s: { weapon: 'needle' } };
  items.register('needle', {
    type: 'weapon',
    value: 4,
    text: { battle: { description: '', name: '' }, drop: [], info: [], name: '', use: [] },
  });
  battler.weapons.register('needle', { crit: 2.5 });
  battler.reset();
});

const face = (options: Partial<ZorvaneOpponent>) =>
  battler.volatile[battler.add(new ZorvaneOpponent({ hp: 50, ...options }), 0)];

// At the first level the attack is 10, and 14 with the needle in hand.
test.each<[what: string, df: number, args: [score: number, multiplier?: number, weapon?: string], damage: number]>([
  ['counts double', 4, [0.5], 10],
  ['in the middle counts as the weapon says', 4, [1], 25],
  ['three pixels beside the middle still does', 4, [1 - 3 / 138], 24],
  ['four pixels beside it does not', 4, [134 / 138], 19],
  ['with another weapon does less', 4, [1, 1, ''], 12],
  ['can be multiplied', 4, [0.5, 3], 30],
  ['can be called off', 4, [1, 0], 0],
  ['takes something even from the strong', 99, [0.1], 1],
])('a blow %s', (_, df, args, damage) => {
  // Strength is 14 - 4 = 10. Three pixels off gives 10 × 135/138 × 2.5, rounded to 24; four pixels
  // off falls back to 2 and gives 19. A multiplier of 0 returns before the minimum of 1 applies.
  expect(battler.calculate(face({ df }), ...args)).toBe(damage);
});

test.each<[options: AttackOptions, hp: number, left: number]>([
  [{ power: 1 }, 50, 15],
  [{ power: 1 }, 20, 0],
  [{ operation: 'add', power: 5 }, 20, 25],
  [{ operation: 'add', power: -5 }, Infinity, Infinity],
  [{ operation: 'multiply', power: 0.5 }, 20, 10],
  [{ operation: 'multiply', power: 0.5 }, Infinity, Infinity],
  [{ operation: 'multiply', power: 0 }, Infinity, 0],
])('%o leaves of %d HP %d', (options, hp, left) => {
  const entry = face({});
  entry.hp = hp;
  // Not awaited: the HP is set before the attack first pauses, so it can be read at once.
  void battler.attack(entry, options);
  expect(entry.hp).toBe(left);
});

test('no pattern comes three times in a row', () => {
  const picks = Array.from({ length: 6 }, () => battler.pattern('teeth', ['left', 'right'], 0));
  // The same 0 would pick "left" each time; after two in a row "right" has to step in. A lone
  // pattern may repeat.
  expect(picks.join(' ')).toBe('left left right left left right');
  expect(Array.from({ length: 3 }, () => battler.pattern('lone', ['only'], 0.9))).toEqual(Array(3).fill('only'));
});
