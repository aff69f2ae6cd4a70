/*
 * Renders sound offline and checks the samples against loudness worked out by hand. The first test
 * alters a mixer between stretches of one rendering and reads a sample from each stretch. The
 * second sends a one-frame click through an echo, then inspects the noise that fills a reverb.
 */
import { expect, test } from 'vitest';
import { KintarAudioUtils, KintarEffect, KintarMixer } from '.';

/**
 * A step of 0.1 s is 1280 frames, ten of the 128-frame blocks in which audio is rendered, so
 * changes fall between blocks.
 */
const RATE = 12800;

test('a mixer passes its sound through whatever effects it has by then', async () => {
  const context = new OfflineAudioContext(1, RATE, RATE);
  const effect = (factor: number, value: number) => {
    const node = context.createGain();
    node.gain.value = factor;
    return new KintarEffect(context, node, value);
  };
  // The last number is the share of the effect in the mix: tenfold gives 0.25 × 10 + 0.75 × 1 =
  // 3.25, which inverse turns into -3.25.
  const [tenfold, inverse, half] = [effect(10, 0.25), effect(-1, 1), effect(0.5, 1)];
  const mixer = new KintarMixer(context, [tenfold, inverse]);
  const source = context.createConstantSource();
  source.connect(mixer.input);
  mixer.output.connect(context.destination);
  source.start();

  // Changes add up: after the splice only half is left, at volume 0.5, hence 0.25.
  const steps: [change: () => unknown, factor: number][] = [
    [() => {}, -3.25],
    [() => (tenfold.value = 0), -1],
    [() => (mixer.value = 0.5), -0.5],
    [() => mixer.effects.push(half), -0.25],
    [() => mixer.effects.splice(0, 2), 0.25],
    [() => (mixer.effects[0] = inverse), -0.5],
    [() => (mixer.effects = [half, inverse]), -0.25],
    [() => (mixer.effects = []), 0.5],
  ];
  // Each callback runs as far as its suspend before startRendering is called, so all the stops are
  // set in time.
  steps.forEach(async ([change], i) => {
    await context.suspend(i * 0.1);
    change();
    void context.resume();
  });
  const heard = (await context.startRendering()).getChannelData(0);
  expect(steps.map((_, i) => heard[Math.round((i + 0.5) * 0.1 * RATE)])).toEqual(
    steps.map(([, factor]) => expect.closeTo(factor)),
  );
});

test('an echo comes back fainter each time, a reverb dies away', async () => {
  const context = new OfflineAudioContext(1, RATE, RATE);
  const click = context.createBufferSource();
  click.buffer = context.createBuffer(1, 1, RATE);
  click.buffer.getChannelData(0)[0] = 1;
  click.connect(KintarAudioUtils.delay(context, 0.1, 0.5)).connect(context.destination);
  click.start();
  const heard = (await context.startRendering()).getChannelData(0);
  const loudest = (samples: Float32Array, seconds: number) =>
    Math.max(...samples.subarray(seconds * RATE, (seconds + 0.1) * RATE).map(Math.abs));
  expect([0, 0.1, 0.2].map(seconds => loudest(heard, seconds))).toEqual([0.5, 0.25, 0.125]);

  const reverb = KintarAudioUtils.convolver(context, 0.5);
  const effect = new KintarEffect(context, reverb, 0);
  click.connect(effect.input);
  expect(reverb.buffer).toBe(null);
  // Turning the effect up from 0 is what fills the buffer.
  effect.value = 0.5;
  const impulse = reverb.buffer!.getChannelData(1);
  expect(reverb.buffer!.duration).toBe(0.5);
  expect(loudest(impulse, 0.4) / loudest(impulse, 0)).toBeLessThan(0.25);
  // It takes nothing away from the sound, and adds nothing.
  expect(impulse.reduce((sum, sample) => sum + sample ** 2, 0)).toBeCloseTo(1);
});
