import { KintarMath, type PlainPoint } from '#engine/core';
import type { Facing } from '#game/records';
import { player } from '../../run/player';

export type Footprint = [face: Facing, position: PlainPoint];

const LENGTH = 60;

/** How far from each other those are who walk behind the player: in prints, and in pixels. */
export const apart = { prints: 7, pixels: 21 };

/** Where each print lies from the one after it. */
const BEHIND: Readonly<Record<Facing, PlainPoint>> = {
  down: { x: 0, y: -3 },
  left: { x: 3, y: 0 },
  right: { x: -3, y: 0 },
  up: { x: 0, y: 3 },
};

function imprint(print: Footprint, face: Facing, x: number, y: number): void {
  print[0] = face;
  print[1].x = x;
  print[1].y = y;
}

/** The trail that the player leaves, for those who follow. The latest print comes first. */
export const tracker = {
  history: Array.from({ length: LENGTH }, (): Footprint => ['down', { x: 0, y: 0 }]),

  /** The print so many steps back, at most the oldest. It changes with the next steps. */
  retrieve(index: number): Footprint {
    return tracker.history[Math.min(index, LENGTH - 1)] ?? [player.face, player.position];
  },

  /** The place between two prints. */
  interpolate(index: number): Footprint {
    const [, newer] = tracker.retrieve(Math.floor(index));
    const [, older] = tracker.retrieve(Math.ceil(index));
    const [face] = tracker.retrieve(Math.round(index));
    const way = index - Math.floor(index);
    return [face, { x: KintarMath.remap(way, newer.x, older.x), y: KintarMath.remap(way, newer.y, older.y) }];
  },

  /** Lays the trail in a straight line behind somebody, as far back as so many prints. */
  supplant(
    face: Facing = player.face,
    { position }: { readonly position: PlainPoint } = player,
    reach: number = LENGTH,
  ): void {
    const { x, y } = BEHIND[face];
    for (const [index, print] of tracker.history.entries()) {
      const steps = Math.min(index, reach);
      imprint(print, face, position.x + steps * x, position.y + steps * y);
    }
  },

  /** Puts the whole trail on one spot. */
  gather(face: Facing, { x, y }: PlainPoint): void {
    for (const print of tracker.history) imprint(print, face, x, y);
  },
};

/** Adds a print when the player has moved or turned. */
export function trackPlayer(): void {
  const { face, metadata, position } = player;
  if (metadata.notracker) return;
  metadata.moved =
    metadata.trackerbooster > 0 || position.x !== metadata.x || position.y !== metadata.y || face !== metadata.face;
  if (!metadata.moved) return;
  if (metadata.trackerbooster > 0) metadata.trackerbooster--;
  metadata.face = face;
  metadata.x = position.x;
  metadata.y = position.y;
  const print = tracker.history.pop()!;
  imprint(print, face, position.x, position.y);
  tracker.history.unshift(print);
}
