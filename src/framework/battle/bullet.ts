// What makes a hitbox a bullet, or something that the heart can stand on or shoot at.
import type { KintarHitbox } from '#engine/scene';
import type { HeartColor } from './heart-state';

/**
 * When a bullet hurts the heart: white always, blue if the heart moves, orange if it stands still. Green and yellow
 * ones heal, yellow without a sound.
 */
export type BulletColor = 'white' | 'blue' | 'orange' | 'green' | 'yellow';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** Whether the heart can touch it. */
    bullet?: boolean;
    /** What a hit takes, or gives, before armor and the like. */
    damage?: number;
    color?: BulletColor | HeartColor;
    /** Added to the damage in place of what the armor takes off. */
    modifier?: number;
    /** Whether a hit counts among those that the player took; it does unless this is false. */
    hit?: boolean;
    /** Leaves the player 1 HP at least. */
    osbrick?: boolean;
    /** Hurts again and again, however short a time ago the last hit was. */
    passthrough?: boolean;

    /** The height at which a blue heart can stand on it. */
    platform?: number;
    /** Gets a "shot" event when a shot or a blast hits it. */
    shootable?: boolean;
    /** Swallows shots with a sound. */
    absorb?: boolean;
    /** Lets shots pass on. */
    scissors?: boolean;
  }
}

declare module '#engine/scene/base' {
  interface FrameEvents {
    /**
     * The yellow heart has hit it, with no distance, or the orange one's blast from that direction and distance. Other
     * blasts count as infinitely far.
     */
    shot: [angle: number, distance: number];
  }
}

export const isBullet = ({ metadata }: KintarHitbox): boolean => metadata.bullet === true;
export const isShootable = ({ metadata }: KintarHitbox): boolean => Boolean(metadata.shootable);
