// What Tessop's attacks are written with. Nothing in them is left to chance.
import { type Cue, spaced, type Timetable } from '#content/common';
import type { PlainPoint } from '#engine/core';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { pt } from '../../kit';

const send =
  <Name extends keyof typeof pt>(piece: Name) =>
  (...args: Parameters<(typeof pt)[Name]>) =>
  (): Promise<void> =>
    (pt[piece] as (...args: unknown[]) => Promise<void>)(...args);

/** Lightning down these columns, along these rows, and through the middle at these angles. */
export const V = (...columns: number[]) => send('lightning')(true, columns);
export const H = (...rows: number[]) => send('lightning')(false, rows);
export const A = (...angles: number[]) => send('lightningAngle')(angles);

export const diamond = send('diamond');
export const fade = send('fadeline');
export const flash = send('ringflash');
export const gunC = send('gunC');
export const gunH = send('gunH');
export const gunV = send('gunV');
export const ring = send('ring');
/** 5 rows and 5 columns. */
export const grid = (ms: number, isHeard?: boolean) => send('grid')(5, 5, ms, isHeard);
export const phone = (...sequence: Parameters<typeof pt.smartphone>[0]) => send('smartphone')(sequence);

/** For a gun that fires together with another one. */
export const QUIET = false;

const RESHAPE = 150;

/** The box changes its size, and may move up or down. */
export const reshape = (size: Partial<PlainPoint>, y?: number): Promise<unknown> =>
  Promise.all([
    battler.box.size.modulate(renderer, RESHAPE, size),
    y !== undefined && battler.box.position.modulate(renderer, RESHAPE, { y }),
  ]);

export const width = (x: number) => () => reshape({ x });
/** Makes the box taller, so that its lower edge stays above the menu. */
export const tall =
  (x: number, y = x) =>
  () =>
    reshape({ x, y }, 120);

/** From one bolt to the next where many come in a row. */
const BEAT = 133;

/** Sends one after the other, in a quick row. */
export const row = (...cues: Cue[]): Timetable => spaced(BEAT, ...cues);

/** The numbers from one to another, both included. */
export const count = (from: number, to: number, by: number): number[] =>
  Array.from({ length: Math.abs(to - from) / by + 1 }, (_, index) => from + index * by * Math.sign(to - from));
