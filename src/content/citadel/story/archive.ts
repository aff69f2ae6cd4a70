// What the memories in the archive remember until the program is closed. Scenes and texts in every language share it.
import type { KintarInstance } from '#engine/audio';

/** The switches in the first, second and last room of the first memory. */
export const cw_state = { s1: false, s2: false, s3: false };

/** Where the pylons of the third memory have been pushed to. A pylon whose place is 0 stands where the room puts it. */
export const cf1_state = {
  pylonA: { x: 0, y: 0 },
  pylonB: { x: 0, y: 0 },
  pylonC: { x: 0, y: 0 },
  pylonD: { x: 0, y: 0 },
  pylonE: { x: 0, y: 0 },
  pylonF: { x: 0, y: 0 },
  pylonG: { x: 0, y: 0 },
};

/** How often the fourth memory's corridor has been walked round, from 0 to 6, and what was found on the way. */
export const cf2_state = { bench: false, key: false, time: 0 };

interface Lift {
  /** Where the last ride has ended. */
  last_elevated: 'c_archive_halcyra1' | 'c_archive_halcyra4' | null;
  /** From 0 to 9. */
  floor: number;
  /** The last floor on which Kindness has spoken. */
  floartex: number;
  wind: KintarInstance | null;
}

/** How high the lift of the fifth memory has gone. */
export const ca_state: Lift = { last_elevated: null, floor: 0, floartex: -1, wind: null };
