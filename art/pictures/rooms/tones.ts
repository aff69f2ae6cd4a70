import { type Color, toneOf } from '#art/kit';

/** The quarter steps of a ramp, worked out once: 0 is its first color, 1.25 a quarter past its second. */
type Tones = (place: number) => number;

export function tonesOf(ramp: readonly Color[]): Tones {
  const last = (ramp.length - 1) * 4;
  const steps = Array.from({ length: last + 1 }, (_, step) => toneOf(ramp, step / 4));
  return place => steps[Math.max(0, Math.min(last, Math.round(place * 4)))];
}
