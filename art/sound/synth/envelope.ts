/** How loud a note is while it lasts; all times in seconds. */
export interface Envelope {
  attack: number;
  /** Time in which most of the way down to `sustain` is covered. */
  decay: number;
  sustain: number;
  release: number;
  /** Dies away evenly, so that the next note can take over without a gap. */
  handsOver?: boolean;
}

/** The loudness `t` seconds into a note that is let go after `held` seconds. */
export function envelopeAt(envelope: Envelope, t: number, held: number): number {
  const { attack, decay, sustain, release, handsOver } = envelope;
  const pressed = Math.min(t, held);
  const level =
    pressed < attack ? pressed / attack : sustain + (1 - sustain) * Math.exp((-3 * (pressed - attack)) / decay);
  if (t <= held) return level;
  const gone = (t - held) / release;
  if (gone >= 1) return 0;
  return level * (1 - gone) * (handsOver ? 1 : Math.exp(-4 * gone));
}
