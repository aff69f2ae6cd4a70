// How an attack is written down: after so long, this flies. `Turn.follow` plays it.
import type { Turn } from './turn';

/** Milliseconds to wait, something that is done then, or a timetable within the timetable. */
export type Step<Hands = Turn> = number | Cue<Hands> | Timetable<Hands>;
export type Timetable<Hands = Turn> = readonly Step<Hands>[];

/**
 * A function that the timetable calls when its time has come, with the `hands` that play it, mostly the turn.
 *
 * It may return a promise, which the end of the timetable waits for: something is still on its way. Or it returns the
 * next steps, where chance or the heart decides on them. A generator can do both.
 */
export type Cue<Hands = Turn> = (hands: Hands) => Sequel<Hands>;
type Sequel<Hands> = undefined | Promise<unknown> | Wait | Cue<Hands> | Iterable<Step<Hands> | Sequel<Hands>>;

/** Delays the following steps until the promise completes. */
interface Wait {
  until: Promise<unknown>;
}

/** Lets the next steps wait until the promise of this cue completes. */
export const until =
  <Hands>(cue: (hands: Hands) => Promise<unknown>): Cue<Hands> =>
  hands => ({ until: cue(hands) });

/** Puts the same pause between all parts. A part that is itself a timetable stays as it is. */
export const spaced = <Hands = unknown>(pause: number, ...parts: Step<Hands>[]): Timetable<Hands> =>
  parts.flatMap((part, index) => (index === 0 ? [part] : [pause, part]));

/** Does something several times, with the same pause in between. */
export const repeat = <Hands = unknown>(
  count: number,
  pause: number,
  step: (index: number) => Sequel<Hands>,
): Timetable<Hands> => spaced(pause, ...Array.from({ length: count }, (_, index) => () => step(index)));

/** So many of the same. */
export const times = <Part>(count: number, part: Part): Part[] => Array.from({ length: count }, () => part);

/** Lays out what is to be waited for, and calls each cue when it is asked for more. */
export function* unfold<Hands>(
  step: Step<Hands> | Sequel<Hands>,
  hands: Hands,
): Generator<number | Promise<unknown> | Wait> {
  if (typeof step === 'function') yield* unfold(step(hands), hands);
  else if (typeof step === 'object' && Symbol.iterator in step) for (const part of step) yield* unfold(part, hands);
  else if (step !== undefined) yield step;
}
