import type { Stroke } from './figure';

/** The last bar before another chord, from the side of the bass. Pitches are key numbers, chord and scale are 0 to 11. */
interface Bar {
  strokes: readonly Stroke[];
  /** The beat on which the next chord begins. */
  end: number;
  /** A quarter note, in beats. */
  quarter: number;
  /** At the end of a phrase the way is longer, and a line that rests there gets a note for it. */
  phrase: boolean;
  here: number;
  target: number;
  lowest: number;
  chord: readonly number[];
  scale: readonly number[];
}

/** Lets the last notes of a bass line lead to the next chord by step. Returns them with their pitches. */
export function walk(bar: Bar): Map<Stroke, number> {
  const { end, quarter, phrase, target } = bar;
  const strokes = [...bar.strokes];
  const last = strokes[strokes.length - 1];
  if (phrase && last.at + last.length < end - quarter + 0.01)
    strokes.push({ at: end - quarter, length: quarter / 2, sign: '1' });

  const walked = new Map<Stroke, number>();
  const way = quarter * (phrase ? 2 : 1);
  let steps = 0;
  let eighth = 0;
  for (const stroke of strokes.reverse()) {
    if (stroke.at < end - way - 0.01) break;
    // Notes within one eighth stay together.
    const away = Math.ceil((end - stroke.at - 0.01) / (quarter / 2));
    if (away !== eighth) steps++;
    eighth = away;
    const pitch = steps < 3 && stepsBefore(target, steps, bar);
    if (pitch) walked.set(stroke, pitch);
  }
  return walked;
}

/** The note so many steps before another one, from the side on which the bass is; none where the scale has a gap. */
function stepsBefore(target: number, steps: number, { here, lowest, chord, scale }: Bar): number | undefined {
  // From a neighbor there is no way on its own side.
  const below = Math.abs(target - here) < 3 ? target < here : target > here;
  const side = below && target - lowest > 1 ? -1 : 1;
  let pitch = target;
  for (let step = 0; step < steps; step++) {
    const close = [pitch + side, pitch + 2 * side];
    const next = close.find(note => chord.includes(note % 12)) ?? close.find(note => scale.includes(note % 12));
    if (next === undefined) return undefined;
    pitch = next;
  }
  return pitch;
}
