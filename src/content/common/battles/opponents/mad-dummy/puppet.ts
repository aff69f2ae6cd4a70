import { KintarPoint, type PlainPoint } from '#engine/core';
import type { BattleEntry } from '#game/records';

/** How the mad dummy moves. Scenes set these values, and its figure follows them smoothly. */
export interface Puppet {
  /** How fast and how far it sways. */
  speed: number;
  multiplier: number;
  /** Whether it lies on the floor, and what its parts do: they hold together, fall, fly about or gather again. */
  ragdolled: boolean;
  mode: 'normal' | 'ragdoll' | 'random' | 'restore';
  /** How it floats about: around a point, seen from where it stands. */
  movement: {
    rate: number;
    /** A factor on its reach: 0 keeps it in its place. */
    intensity: number;
    center: KintarPoint;
    /** How often it goes to and fro on each axis, and how far. */
    sineRate: PlainPoint;
    sinePower: PlainPoint;
    /** Holds it still. */
    pov: boolean;
  };
}

declare module '#engine/scene/metadata' {
  interface Metadata {
    puppet?: Puppet;
  }
}

export const createPuppet = (): Puppet => ({
  speed: 0.5,
  multiplier: 0.1,
  ragdolled: false,
  mode: 'normal',
  movement: {
    rate: 0.5,
    intensity: 0,
    center: new KintarPoint(),
    sineRate: { x: 1, y: 4 },
    sinePower: { x: 45, y: 5 },
    pov: false,
  },
});

/** The puppet that an opponent shows, if it is one. */
export const puppetOf = ({ figure }: BattleEntry): Puppet | undefined => figure?.metadata.puppet;
