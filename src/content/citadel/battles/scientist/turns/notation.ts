// How Tessop's attacks are written down: what is sent, and the milliseconds in between. Nothing in them is left to
// chance.
import type { PlainPoint } from '#engine/core';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { pt } from '../../kit';

type Piece = keyof typeof pt;

/** A piece on its way; nobody waits for it before the turn is over. */
type Sent = { [Name in Piece]: { piece: Name; args: Parameters<(typeof pt)[Name]> } }[Piece];
/** The box changes its size, and may move up or down. */
interface Reshaped {
  size: Partial<PlainPoint>;
  y?: number;
}
export type Step = number | Sent | Reshaped | { until: Sent | Reshaped };
export type Timeline = readonly Step[];

const send =
  <Name extends Piece>(piece: Name) =>
  (...args: Parameters<(typeof pt)[Name]>) =>
    ({ args, piece }) as Sent;

/** Lightning down these columns, along these rows, and through the middle at these angles. */
export const V = (...columns: number[]): Sent => send('lightning')(true, columns);
export const H = (...rows: number[]): Sent => send('lightning')(false, rows);
export const A = (...angles: number[]): Sent => send('lightningAngle')(angles);

export const diamond = send('diamond');
export const fade = send('fadeline');
export const flash = send('ringflash');
export const gunC = send('gunC');
export const gunH = send('gunH');
export const gunV = send('gunV');
export const ring = send('ring');
/** 5 rows and 5 columns. */
export const grid = (ms: number, isHeard?: boolean): Sent => send('grid')(5, 5, ms, isHeard);
export const phone = (...sequence: Parameters<typeof pt.smartphone>[0]): Sent => send('smartphone')(sequence);

/** For a gun that fires together with another one. */
export const QUIET = false;

/** Goes on only when it is over. */
export const until = (step: Sent | Reshaped): Step => ({ until: step });

export const width = (x: number): Reshaped => ({ size: { x } });
/** Makes the box taller, so that its lower edge stays above the menu. */
export const tall = (x: number, y = x): Reshaped => ({ size: { x, y }, y: 120 });

/** From one bolt to the next where many come in a row. */
const BEAT = 133;

/** Sends one after the other, in a quick row. */
export const row = (...steps: Step[]): Step[] => steps.flatMap((step, index) => (index ? [BEAT, step] : [step]));

/** The numbers from one to another, both included. */
export const count = (from: number, to: number, by: number): number[] =>
  Array.from({ length: Math.abs(to - from) / by + 1 }, (_, index) => from + index * by * Math.sign(to - from));

const RESHAPE = 150;

const reshape = ({ size, y }: Reshaped): Promise<unknown> =>
  Promise.all([
    battler.box.size.modulate(renderer, RESHAPE, size),
    y !== undefined && battler.box.position.modulate(renderer, RESHAPE, { y }),
  ]);

const start = (step: Sent | Reshaped): Promise<unknown> =>
  'size' in step ? reshape(step) : (pt[step.piece] as (...args: unknown[]) => Promise<void>)(...step.args);

/** Plays a timeline. Done when all that it has sent is gone. */
export async function perform(timeline: Timeline): Promise<void> {
  const sent: Promise<unknown>[] = [];
  for (const step of timeline) {
    if (typeof step === 'number') await renderer.pause(step);
    else if ('until' in step) await start(step.until);
    else sent.push(start(step));
  }
  await Promise.all(sent);
}
