/*
 * Plays one sound of each kind with every request answered by the same steady signal, and measures
 * at the outputs of both mixers where it comes out. The context and mixers are shared by all rows,
 * so a row has to end in silence before the next begins. A last test looks up sounds by name.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { KintarDaemon } from '#engine/audio';
import { context, music, musicMixer, musicRegistry, soundMixer, soundRegistry, sounds } from '..';

/** A second of full signal, 8000 samples of 16 bits. */
function hum(): Uint8Array<ArrayBuffer> {
  // Two bytes of 0x3f make 16191 of 32768, a level of about 0.49 before any gain, well above the
  // 0.1 waited for below.
  const file = new Uint8Array(44 + 16000).fill(0x3f);
  file.set(Uint8Array.from(atob('UklGRqQ+AABXQVZFZm10IBAAAAABAAEAQB8AAIA+AAACABAAZGF0YYA+AAA='), c => c.charCodeAt(0)));
  return file;
}

beforeEach(() => {
  vi.stubGlobal('fetch', async () => new Response(hum()));
});
afterEach(() => vi.unstubAllGlobals());

/** Reads how loud a mixer is at this moment. */
function listen(mixer: typeof musicMixer): () => number {
  const analyser = new AnalyserNode(context);
  const samples = new Float32Array(analyser.fftSize);
  mixer.output.connect(analyser);
  return () => {
    analyser.getFloatTimeDomainData(samples);
    return Math.max(...samples.map(Math.abs));
  };
}

test.each<[string, KintarDaemon, typeof musicMixer, typeof musicMixer]>([
  ['music', music.battle1, musicMixer, soundMixer],
  ['music behind a filter', music.home, musicMixer, soundMixer],
  ['the hum of a place', music.generator, soundMixer, musicMixer],
  ['an effect', sounds.door, soundMixer, musicMixer],
  ['the television', sounds.tv, musicMixer, soundMixer],
  ['an effect with its echo', sounds.boxpush, soundMixer, musicMixer],
])('%s is heard through its own mixer alone', async (_, sound, heard, silent) => {
  const [signal, other] = [heard, silent].map(listen);
  await sound.audio.load();
  const instance = sound.instance({ ticks: 0, speed: { value: 1 }, speeders: [] });
  await vi.waitUntil(() => signal() > 0.1, 900_000);
  // Checked only once the sound is heard, since before that both mixers would be silent anyway.
  expect(other()).toBeLessThan(0.01);
  instance.stop();
  sound.audio.unload();
  await vi.waitUntil(() => signal() < 0.01, 900_000);
});

test('sounds are found by name, and an unknown one is a noise', () => {
  expect([musicRegistry.of('CORE'), soundRegistry.of('goner_charge')]).toEqual([music.CORE, sounds.goner_charge]);
  expect(soundRegistry.of('lost').audio).toBe(sounds.noise.audio);
});
