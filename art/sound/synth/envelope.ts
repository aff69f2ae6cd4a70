/** How loud a note is while it lasts; all times in seconds. */
export interface Envelope {
  attack: number;
  /** Time in which most of the way down to `sustain` is covered. */
  decay: number;
  sustain: number;
  release: number;
}

/** The loudness `t` seconds into a note that is let go after `held` seconds. */
export function envelopeAt({ attack, decay, sustain, release }: Envelope, t: number, held: number): number {
  const pressed = Math.min(t, held);
  const level =
    pressed < attack ? pressed / attack : sustain + (1 - sustain) * Math.exp((-3 * (pressed - attack)) / decay);
  if (t <= held) return level;
  const gone = (t - held) / release;
  return gone >= 1 ? 0 : level * Math.exp(-4 * gone) * (1 - gone);
}
