import { beforeEach, expect, test } from 'vitest';
import { SAVE } from '#game/save';
import { armorprice } from '.';

beforeEach(() => {
  SAVE.ready = true;
});

test.each([
  [0, 9999],
  [1, 9000],
  [5, 5000],
  [6, 4500],
  [9, 3000],
  [10, 2800],
  [17, 1400],
  [19, 1100],
  [20, 1000],
  [25, 750],
  [40, 500],
])('after %d falls the armor costs %dG', (deaths, price) => {
  SAVE.flag.n._deaths = deaths;
  expect(armorprice()).toBe(price);
});
