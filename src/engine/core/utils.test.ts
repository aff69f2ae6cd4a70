/*
 * Checks the helpers for saving, settings and promises, then how files are fetched over a failing
 * network. `serve` replaces `fetch` and `reportError` and switches to fake timers, so it must be
 * called before the request under test, and pauses pass only when a test advances the timers.
 * `afterEach` puts the real ones back for the next test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { connection, fetchPart } from './files';
import { KintarUtils } from './utils';

const { chain, hyperpromise, parse, populate, provide, serialize, xhr } = KintarUtils;

test('numbers that JSON has no word for survive a save', () => {
  const state = { gold: Infinity, debt: [-Infinity, { luck: Number.NaN }], name: 'Ode', none: null };
  // Infinity is saved as a string of one control character, which `parse` turns back into the
  // number.
  expect(serialize([Infinity])).toBe('["\\u0000"]');
  expect(parse(serialize(state))).toEqual(state);
  expect(serialize({ a: [1], b: [] }, true)).toBe('{\n   "a": [\n      1\n   ],\n   "b": []\n}');
});

test('a fallback stands in for a missing text, never for a broken one', () => {
  const fallback: string[] = [];
  expect(parse('', fallback)).toBe(fallback);
  expect(parse(null, fallback)).toBe(fallback);
  expect(() => parse('{"a":', fallback)).toThrow(SyntaxError);
  expect(() => parse('')).toThrow(SyntaxError);
});

test('settings, lists and walks', () => {
  expect(provide((a: number, b: number) => a - b, 5, 2)).toBe(3);
  expect(populate(2.5, index => index * 2)).toEqual([0, 2, 4]);
  expect(populate(-1, 'x')).toEqual([]);
  expect(chain(3, (n, again): number => (n <= 0 ? 0 : n + again(n - 1)))).toBe(6);
});

test('a completion is closed for whoever waited on it', async () => {
  const completion = hyperpromise<string>();
  const seen = completion.promise.then(value => [value, completion.active]);
  completion.resolve('done');
  // Reactions run as microtasks, so right after `resolve` the flag still stands; the one that
  // clears it was added first and runs before `seen`.
  expect(completion.active).toBe(true);
  expect(await seen).toEqual(['done', false]);
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** Answers the fetches in turn, the last answer for good, and runs the pauses between them at once. */
function serve(...answers: (Response | Error)[]) {
  vi.useFakeTimers();
  const reported = vi.fn();
  const fetch = vi.fn(async () => {
    const answer = answers.length > 1 ? answers.shift()! : answers[0];
    if (answer instanceof Error) throw answer;
    // A body can be read only once, and the last answer may be served many times.
    return answer.clone();
  });
  vi.stubGlobal('fetch', fetch);
  vi.stubGlobal('reportError', reported);
  return { fetch, reported };
}

test('a file comes after a few failures', async () => {
  const { fetch } = serve(new TypeError('offline'), new Response('', { status: 503 }), new Response('{"a":1}'));
  const file = xhr('a.json', 'json');
  await vi.runAllTimersAsync();
  expect(await file).toEqual({ a: 1 });
  expect(fetch).toHaveBeenCalledTimes(3);
});

test('files that lie in one are fetched together', async () => {
  // The JSON fills bytes 0 to 6 and `lamp` 7 to 10: the end in `#0-7` is exclusive.
  const { fetch } = serve(new Response('{"a":1}lamp'));
  expect(await Promise.all([xhr('pack.bin#0-7', 'json'), xhr('pack.bin#7-11', 'text')])).toEqual([{ a: 1 }, 'lamp']);
  expect(fetch.mock.calls).toEqual([['pack.bin']]);
});

test('a file that never comes is reported and empty, and bytes reject', async () => {
  const { reported } = serve(new Response('', { status: 500 }));
  // `allSettled` takes up the rejection before the timers run; otherwise it would count as
  // unhandled.
  const files = Promise.allSettled([xhr('a', 'json'), xhr('a', 'text'), xhr('a', 'blob')]);
  await vi.runAllTimersAsync();
  const [json, text, blob] = await files;
  expect([json, text]).toEqual([
    { status: 'fulfilled', value: null },
    { status: 'fulfilled', value: '' },
  ]);
  expect(blob.status).toBe('rejected');
  // Three files fail but two are reported: the blob hands its failure to the caller instead.
  expect(reported).toHaveBeenCalledTimes(2);
});

test('a file waits for as long as there is no network, and comes as soon as it is back', async () => {
  const silence = Array.from({ length: 40 }, () => new TypeError('offline'));
  const restart = new Response('Bad gateway', { status: 502 });
  const { fetch, reported } = serve(...silence, restart, new Response('lamp'));
  const told: boolean[] = [];
  connection.on('change', isThere => told.push(isThere));
  const file = xhr('a', 'text');
  await vi.advanceTimersByTimeAsync(60_000);
  // How many tries fit into the minute depends on the pauses, so the count is taken here and not
  // written down.
  const asked = fetch.mock.calls.length;
  dispatchEvent(new Event('online'));
  await vi.advanceTimersByTimeAsync(0);
  // The timers have not moved on since the event, so the extra try comes from the event and not
  // from a pause that ran out.
  expect(fetch).toHaveBeenCalledTimes(asked + 1);
  await vi.runAllTimersAsync();
  expect(await file).toBe('lamp');
  expect(reported).not.toHaveBeenCalled();
  expect(told).toEqual([false, true]);
});

test('a part of the program waits for the network, and is asked for twice when that is well', async () => {
  const load = vi.fn(async () => 'area');
  const offline = new TypeError('offline');
  load.mockRejectedValueOnce(offline).mockRejectedValueOnce(offline);
  serve(offline, offline, new Response());
  const part = fetchPart(load);
  await vi.runAllTimersAsync();
  expect(await part).toBe('area');
  // The network answers from here on, since `serve` repeats its last response; the second failure
  // is then passed on as it is.
  load.mockReset().mockRejectedValue(offline);
  await expect(fetchPart(load)).rejects.toBe(offline);
  expect(load).toHaveBeenCalledTimes(2);
});

test('an error page is no file, and is not asked for again', async () => {
  const { fetch } = serve(new Response('Not found', { status: 404 }));
  expect(await xhr('font.csv', 'text')).toBe('');
  // Unlike the 503 above, a 404 ends the tries at once.
  expect(fetch).toHaveBeenCalledTimes(1);
});
