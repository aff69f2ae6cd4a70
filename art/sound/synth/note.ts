/** One note as an instrument gets it. */
interface Note {
  /** Samples a second of the track. */
  rate: number;
  /** The sample on which it begins. */
  start: number;
  hz: number;
  /** How long it is held; what rings on comes after that. */
  seconds: number;
  /** How hard it is played, 0 to 1: louder and brighter. */
  force: number;
}

/** Adds a note to a track. */
export type Play = (track: Float32Array, note: Note) => void;
