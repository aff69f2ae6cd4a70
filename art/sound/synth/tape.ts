/** Plays a loop or a whole piece on a machine whose speed wavers by so many cents; `turns` waves fit into it. */
export function wobble(samples: Float32Array, cents: number, turns: number): void {
  const dry = samples.slice();
  const length = samples.length;
  const wave = (2 * Math.PI * turns) / length;
  // The wavering speed is the slope of the reading place.
  const reach = (2 ** (cents / 1200) - 1) / wave;
  // A sine that is turned on by small steps, since its own value is needed for every sample.
  const cos = Math.cos(wave);
  const sin = Math.sin(wave);
  let x = 0;
  let y = 1;
  for (let i = 0; i < length; i++) {
    const place = i + reach * x;
    const low = Math.floor(place);
    const part = place - low;
    const from = dry[(low + length) % length];
    const to = dry[(low + 1 + length) % length];
    samples[i] = from + (to - from) * part;
    const next = x * cos + y * sin;
    y = y * cos - x * sin;
    x = next;
  }
}

/** Rounds the sound to few steps, mixed half and half with the clean one; `peak` is its loudest sample. */
export function crush(samples: Float32Array, bits: number, peak: number, amount = 0.5): void {
  const steps = 2 ** (bits - 1) / peak;
  let rough = 0;
  for (let i = 0; i < samples.length; i++) {
    if (i % 2 === 0) rough = Math.round(samples[i] * steps) / steps;
    samples[i] += (rough - samples[i]) * amount;
  }
}
