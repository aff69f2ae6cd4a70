/*
 * Plays a short tone through an offline context and compares the rendered samples, the positions
 * and the events with calculated ones. Each test gets a fresh context of one second and a plain
 * object as the renderer, whose speed and `speeders` it works by hand. Actions during playing are
 * booked with `at` before `startRendering` sets the clock going.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { KintarAudio, KintarAudioUtils, KintarDaemon } from '.';

const RATE = 44100;
/** How far back the position is heard. */
const LATE = 2048 / RATE;
/** A fifth of a second of a sine of 200 Hz, written by the encoder of the game's own files. */
const tone = new KintarAudio(new URL('./tone.fixture.mp3', import.meta.url).href);
/**
 * A period lasts 5 ms, so 0.2 seconds hold 40 whole waves and the end of the file meets its start
 * without a jump.
 */
const sine = (seconds: number) => 0.5 * Math.sin(2 * Math.PI * 200 * seconds);

let context: OfflineAudioContext;
let renderer: { ticks: number; speed: { value: number }; speeders: (() => void)[] };

beforeEach(async () => {
  // Must be set before the tone loads, because decoding asks `KintarAudioUtils` for its context.
  KintarAudioUtils.context = context = new OfflineAudioContext(1, RATE, RATE);
  renderer = { ticks: 0, speed: { value: 1 }, speeders: [] };
  await tone.load();
});

afterEach(() => {
  tone.unload();
  vi.unstubAllGlobals();
});

/** Does something at a moment of the playing, which is counted in steps of 128 frames. */
async function at(seconds: number, action: () => void): Promise<void> {
  // Resolves only once rendering gets there. Callers therefore don't await `at` before they start
  // rendering, or they would wait forever. The clock stands still until `resume`, so the action
  // falls on that very moment.
  await context.suspend(seconds);
  action();
  void context.resume();
}

test('a loop closes without a gap, and a sound knows its place', async () => {
  const music = new KintarDaemon(tone, { context, loop: true }).instance(renderer, 0.05, true);
  const places = [music.position];
  void at(0.32, () => places.push(music.position));
  void at(0.48, () => places.push(music.position));
  const heard = (await context.startRendering()).getChannelData(0);
  let gap = 0;
  heard.forEach((sample, frame) => {
    gap = Math.max(gap, Math.abs(sample - sine(frame / RATE + 0.05)));
  });
  // The sine changes by at most 0.5 × 2π × 200 / 44100 ≈ 0.014 a frame. The limit thus leaves room
  // for the loss of encoding, but a shift of two frames would exceed it.
  expect(gap).toBeLessThan(0.02);
  expect(places[0]).toBe(0.05);
  // 0.05 + 0.32 - 0.046 is about 0.324, which after one round of 0.2 leaves 0.124.
  expect(places[1]).toBeCloseTo((0.05 + 0.32 - LATE) % 0.2, 2);
  expect(places[2]).toBeCloseTo((0.05 + 0.48 - LATE) % 0.2, 2);
  music.stop();
  expect(music.position).toBe(0);
});

test('a sound that is stopped in the middle of a wave fades for a moment, so that nothing clicks', async () => {
  const music = new KintarDaemon(tone, { context, loop: true }).instance(renderer);
  void at(0.1, () => music.stop());
  const heard = (await context.startRendering()).getChannelData(0);
  // `subarray(1)` shifts the numbering by one, so `heard[frame]` is the sample just before
  // `sample`.
  const steps = heard.subarray(1).map((sample, frame) => Math.abs(sample - heard[frame]));
  // The wave itself takes steps of up to 0.014; a hard cut near a crest would make one of almost
  // 0.5.
  expect(Math.max(...steps)).toBeLessThan(0.02);
  expect(heard[Math.round(0.115 * RATE)]).toBe(0);
});

test('playing sounds follow the game speed', async () => {
  renderer.speed.value = 0.5;
  const music = new KintarDaemon(tone, { context, rate: 0.5, loop: true }).instance(renderer, 0, true);
  const places: number[] = [];
  void at(0.2, () => {
    places.push(music.position);
    renderer.speed.value = 1;
    // Changing the speed value alone notifies nobody here, so the registered callbacks are called
    // by hand.
    for (const follow of renderer.speeders) follow();
  });
  void at(0.4, () => {
    places.push(music.position);
    music.rate.value = 0.25;
  });
  void at(0.6, () => places.push(music.position));
  await context.startRendering();
  // Game speed and own rate multiply: 0.5 × 0.5 = 0.25 at first, then 1 × 0.5, and at last 1 ×
  // 0.25. The places reached at the changes are 0.2 × 0.25 = 0.05 and 0.05 + 0.2 × 0.5 = 0.15, all
  // short of the loop's end at 0.2.
  expect(places[0]).toBeCloseTo((0.2 - LATE) * 0.25, 3);
  expect(places[1]).toBeCloseTo(0.05 + (0.2 - LATE) * 0.5, 3);
  expect(places[2]).toBeCloseTo(0.15 + (0.2 - LATE) * 0.25, 3);
});

test('a sound plays at the level of its file, and one too many ends the oldest', async () => {
  const loud = new KintarAudio(tone.source, 2);
  await loud.load();
  const effect = new KintarDaemon(loud, { context, gain: 0.5, max: 1, loopStart: -0.1, loopEnd: -0.05 });
  const first = effect.instance(renderer);
  // Records what `stopped` says while the listener runs: the instance must already count as
  // stopped by then.
  const stopped = vi.fn(() => first.stopped);
  first.on('stop', stopped);
  const second = effect.instance(renderer, 0.01);
  expect(stopped.mock.results).toEqual([{ type: 'return', value: true }]);
  expect(effect.instances).toEqual([second]);
  // The instance's gain leaves out the file's own factor of 2, which is applied separately.
  expect(second.gain.value).toBe(0.5);
  void at(0.04, () => {
    second.gain.value = 0.25;
  });
  const heard = await context.startRendering();
  // The rendering promise may settle before the sound's end has been signalled, hence the waiting.
  await vi.waitFor(() => expect(second.stopped).toBe(true));
  const sample = (seconds: number) => heard.getChannelData(0)[Math.round(seconds * RATE)];
  expect(sample(0.02)).toBeCloseTo(sine(0.03), 1);
  expect([sample(0.06), sample(0.2)]).toEqual([expect.closeTo(sine(0.07) / 2, 1), 0]);
  expect([effect.instances, renderer.speeders]).toEqual([[], []]);
  first.gain.value = 1;
  first.stop();
  expect(stopped).toHaveBeenCalledTimes(1);
  loud.unload();
});

test('the frames of a long sound are numbered to the end', async () => {
  // Two full slices and one frame more, so the numbering has to cross both borders and finish a
  // slice of a single frame.
  const decoded = context.createBuffer(1, 2 * 65536 + 1, RATE);
  decoded.getChannelData(0).forEach((_, frame, samples) => {
    samples[frame] = -frame;
  });
  vi.spyOn(context, 'decodeAudioData').mockResolvedValue(decoded);
  // The query makes another cache location; with the plain one, the tone's open file would be
  // shared and nothing decoded.
  const music = new KintarAudio(`${tone.source}?long`);
  await music.load();
  const [sound, numbers] = [0, 1].map(channel => music.value.getChannelData(channel));
  expect(numbers).toHaveLength(decoded.length);
  expect(numbers.findIndex((number, frame) => number !== frame || sound[frame] !== -frame)).toBe(-1);
  music.unload();
});

test('a sound whose file is missing, or not there yet, is reported once and ends at once', async () => {
  const reported = vi.fn();
  vi.stubGlobal('reportError', reported);
  vi.stubGlobal('fetch', async () => new Response('', { status: 404 }));
  const missing = new KintarAudio('missing');
  const effect = new KintarDaemon(missing, { context });
  // Started before loading, this instance reads `value` too early and causes the first report; the
  // failed fetch causes the second.
  const ended = [effect.instance(renderer).on('stop')];
  await missing.load();
  expect(reported.mock.calls.map(([error]) => error.message)).toEqual([
    'UNLOADED ASSET UNKNOWN',
    'AUDIO CACHE FAILED missing',
  ]);
  // By now the placeholder counts as a loaded value, and its single frame is over at once.
  ended.push(effect.instance(renderer).on('stop'));
  await context.startRendering();
  await Promise.all(ended);
  missing.unload();
});
