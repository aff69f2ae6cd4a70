// What both corridors without end have in common. A player who comes to the end of a stretch is set back to its
// beginning, and a panel counts how often that still has to happen.
import { isAfterRewind } from '#content/common/story/run';
import type { PlainPoint } from '#engine/core';
import { instance, teleport, world } from '#framework';
import { renderer } from '#game/core';
import type { Facing } from '#game/records';
import { SAVE } from '#game/save';
import { spire } from '../../../stage/sky';
import { halcyraStates } from '../../../states';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** The panel stands where the way on begins. */
    shifted?: boolean;
  }
}

/** A direction in which the player can walk too far. */
export interface Course {
  /** How many rounds they have gone. */
  rounds: () => number;
  /** Takes so many of them back. */
  goBack: (rounds: number) => void;
  /** Moves the player back out of the last round. */
  push: Partial<PlainPoint>;
}

/** Pixels that put a player back into the round before, even one who runs. */
export const BACK = 12;

export interface Corridor {
  room: 'a_puzzle1' | 'a_puzzle2';
  solvedAt: number;
  /** The rounds that the panel still wants, sideways and up, or only up. */
  missing: () => readonly number[];
  courses: readonly Course[];
  /** The camera's limits once the way on is open, and before that. */
  view: readonly [left: number, right: number];
  loopView: readonly [left: number, right: number];
  /** Pixels by which the panel moves, to where the way on begins. */
  shift: number;
  /** Where the player comes in, once the way on is open and before that. */
  entry: { face: Facing; open: PlainPoint; loop: PlainPoint };
}

export const isSolved = ({ solvedAt }: Corridor): boolean => SAVE.data.n.plot >= solvedAt;

export const loopOf = ({ room }: Corridor) => halcyraStates.room(room);

/** Keeps the camera between two places of the room that the player is in. */
export function setView([left, right]: readonly [number, number]): void {
  const [min, max] = renderer.region;
  min.x = left;
  max.x = right;
}

/** The far spire stands as it will when the way on is open, so that nothing jumps. */
export function holdSpire([min, max]: readonly [number, number]): void {
  Object.assign(spire.metadata, { min, max });
}
export const releaseSpire = (): void => holdSpire([-Infinity, Infinity]);

/** Puts the panel where the way on begins. The room keeps it there. */
export function shiftPanel({ shift }: Corridor): void {
  const panel = instance('main', 'pterm')?.object;
  if (!panel || panel.metadata.shifted) return;
  panel.metadata.shifted = true;
  panel.position.x += shift;
}

export function enterCorridor(corridor: Corridor): Promise<void> {
  const { entry, room } = corridor;
  const { x, y } = isSolved(corridor) || isAfterRewind() ? entry.open : entry.loop;
  return teleport(room, entry.face, x, y, world);
}
