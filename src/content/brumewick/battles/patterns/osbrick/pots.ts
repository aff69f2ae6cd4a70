// From where Osbrick's pots come, and where they let off steam.
import type { BlasterOptions } from '#content/common';
import { pot, type Throw } from './steps';

const quick = (options: BlasterOptions) => pot({ charge: 150, move: 500, scale: { x: 1, y: 1.5 }, ...options });

/** From the right to above a place, which it steams from top to bottom. */
export const above = (x: number): Throw =>
  quick({ aim: 0, from: { x: 350, y: 100 }, rotation: -90, to: { x, y: 100 } });

/** To the right of the box, which it steams across at a height; by default over the floor. */
export const beside = (y = 195, charge = 150): Throw =>
  quick({ aim: 90, charge, from: { x: 255, y: -30 }, rotation: -45, to: { x: 255, y } });

/** Comes upside down, turns over and steams down through the middle. */
const over: BlasterOptions = { aim: 0, from: { x: 160, y: -30 }, rotation: 180, scale: 1.5, to: { x: 160, y: 100 } };
export const middle = quick(over);
/** The largest of all, after a long journey. */
export const slowMiddle = pot({ ...over, charge: 300, move: 1200, scale: 2.5 });

/** Steams from a corner of the box to the other. */
export const corner = quick({ aim: 45, from: { x: 235, y: -30 }, rotation: -90, to: { x: 235, y: 80 } });
