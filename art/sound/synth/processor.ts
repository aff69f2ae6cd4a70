/** Something that changes sound as it passes and remembers what went before. */
export interface Processor {
  run(samples: Float32Array): void;
}

/**
 * Runs a processor over a stretch. If the stretch is a loop, its last seconds go through first, so that the loop
 * begins in the state in which it ends.
 */
export function passThrough(samples: Float32Array, processor: Processor, loopTail = 0): void {
  if (loopTail) processor.run(samples.slice(Math.max(0, samples.length - loopTail)));
  processor.run(samples);
}
