/*
 * Checks that callbacks run synchronously and once: confirming twice adds no call, and a callback
 * added late runs within `then` itself.
 */
import { expect, test } from 'vitest';
import { Vow } from './vow';

test('a vow calls back once, and at once when it is confirmed already', async () => {
  const vow = new Vow();
  const calls: string[] = [];
  vow.then(() => calls.push('waiting'));
  expect(vow.active).toBe(true);
  vow.confirm();
  vow.confirm();
  vow.then(() => calls.push('late'));
  expect(calls).toEqual(['waiting', 'late']);
  expect(await vow).toBeUndefined();
});
