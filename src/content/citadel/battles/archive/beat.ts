// The beat of the song that plays while somebody is remembered in the archive. What flies follows what is heard, not a
// clock of its own.
import { KintarEventHost } from '#engine/core';
import { battler } from '#framework';
import { renderer } from '#game/core';

/** A sixteenth of the song, in seconds. */
export const UNIT = 60 / 56.5 / 8;

/** 1 a kick, 2 a snare, 3 both: four rows of 32 sixteenths, over and over. */
export const drums = [
  '10002000300000200010300030002020',
  '10002000300022200010300030203020',
  '10002000300000200010302230002020',
  '10002000300022200030301030203220',
].map(row => [...row].map(Number));

/** The parts of the song, by the sixteenth at which each begins. */
const part = { beat: 4, pause: 500, second: 516, end: 772, silence: 884 };
const secondPart = [1, 1, 0, 0, 1, 1, 2, 3, 4, 4, 2, 2, 4, 4, 2, 2];
const REST = 7;

function chordOf(unit: number): number {
  if (unit < part.beat || unit >= part.end) return REST;
  if (unit < part.pause) return Math.floor((unit - part.beat) / 32) % 2 ? 5 : 6;
  return unit < part.second ? REST : secondPart[Math.floor((unit - part.second) / 16)];
}

function drumsOf(unit: number): number {
  if (unit < part.beat) return 3;
  if (unit >= part.silence) return 0;
  const index = unit - part.beat;
  return drums[Math.floor((index % 128) / 32)][index % 32];
}

/** Towards the end most snares are left out. */
const hasSnares = (unit: number): boolean => unit < part.end || (unit - part.beat) % 16 === 8;

/** The sixteenth that is playing. */
const heard = (): number => Math.round((battler.music?.position ?? 0) / UNIT);

interface BeatEvents {
  kick: [];
  snare: [];
  /** The number in the `drums` table, even where its snare is left out. */
  multipercussion: [drums: number];
  chord: [chord: number];
}

/** Fires an event for each drum and chord that is heard during one turn. */
export class Beat extends KintarEventHost<BeatEvents> {
  chord: number;
  #unit = heard();

  constructor() {
    super();
    this.chord = chordOf(this.#unit);
    renderer.on('tick', this.#listen);
  }

  end(): void {
    renderer.off('tick', this.#listen);
  }

  readonly #listen = (): void => {
    const unit = heard();
    if (unit === this.#unit) return;
    this.#unit = unit;
    const code = drumsOf(unit);
    const isKick = code % 2 === 1;
    const isSnare = code > 1 && hasSnares(unit);
    if (isKick) this.fire('kick');
    if (isSnare) this.fire('snare');
    if ((isKick || isSnare) && unit >= part.beat) this.fire('multipercussion', code);
    const chord = chordOf(unit);
    if (chord === this.chord) return;
    this.chord = chord;
    this.fire('chord', chord);
  };
}
