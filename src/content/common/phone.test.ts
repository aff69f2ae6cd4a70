/*
 * Triggers phone topics in a given order and compares the lines that reach `typer.text`, then
 * checks which topics are still on offer. Each row starts from a new save state, so counters and
 * ended topics don't carry over.
 */
import { expect, test, vi } from 'vitest';
import { Vow } from '#engine/core';
import { keyring } from '#framework';
import { typer } from '#game/core';
import { SAVE } from '#game/save';
import { contacts } from './phone';
import { commonText } from './text';

const { c_call_common: calls } = commonText;
type Topic = keyof typeof contacts;

const listed = () => Object.keys(contacts).filter(name => contacts[name as Topic].display());

// The fifth hello repeats the fourth. `dad` twice in a row gives `dad1` and `dad2`, but with
// `flirt_orvald` in between the second answer is `dad3`; it works the same the other way round.
test.for<[topics: Topic[], texts: unknown[], left: Topic[]]>([
  [Array(5).fill('hello_orvald'), [0, 1, 2, 3, 3].map(index => calls.hello[index]), ['dad', 'flirt_orvald']],
  [['dad', 'dad', 'flirt_orvald', 'flirt_orvald'], [calls.dad1, calls.dad2, calls.flirt1, calls.flirt3], []],
  [['flirt_orvald', 'dad', 'flirt_orvald'], [calls.flirt1, calls.dad1, calls.flirt3], []],
  [['dad', 'flirt_orvald', 'dad'], [calls.dad1, calls.flirt1, calls.dad3], []],
])('what Orvald answers to %o', ([topics, texts, left]) => {
  const text = vi.spyOn(typer, 'text').mockReturnValue(new Vow());
  SAVE.ready = true;
  SAVE.state = { b: { freedom: true } };
  for (const topic of topics) contacts[topic].trigger();
  expect(text.mock.calls).toEqual((texts as string[][]).map(lines => [calls.start, ...lines]));
  // The order is that of the keys in `contacts`, not of their priorities.
  expect(listed()).toEqual(['hello_orvald', 'about_orvald', ...left, 'insult_orvald']);
  text.mockRestore();
});

test('before he can be called, there is the key ring, if the player has a key', () => {
  SAVE.state = {};
  expect(listed()).toEqual([]);
  keyring.register('key', { description: '', display: () => true, name: '' });
  expect(listed()).toEqual(['keyring']);
});
