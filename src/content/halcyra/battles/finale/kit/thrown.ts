// What all that Vexalon throws has in common.
import { sounds } from '#assets';
import { type Bullet, bulletSetup, type LaunchOptions } from '#content/common';
import type { Vow } from '#engine/core';
import { KintarHitbox, type KintarObject } from '#engine/scene';
import { box, sineWaver } from '#framework';
import { renderer, rng } from '#game/core';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** Swallows shots: only the sideways blast of a bomb takes it away. */
    blastable?: boolean;
    /** The blast of a bomb does nothing to it, and doesn't get past it. */
    bombexempt?: boolean;
    /** The blast of a bomb passes over it. */
    bombignore?: boolean;
  }
}

export const DAMAGE = 6;
export const YELLOW = 0xffff00;

/** What hurts everybody is white; the others spare who stands still, or who moves. */
export const hues = { blue: 0x00a2e8, orange: 0xff993d, white: 0xffffff };
export type Hue = 'blue' | 'orange';
export const anyHue = (): Hue => (rng.attack.next() < 0.5 ? 'blue' : 'orange');

/** Sends something that belongs to no turn: the timetable waits until it has gone. */
export function launch({ lasting = false, metadata, place, ...options }: LaunchOptions): Bullet {
  const bullet = new KintarHitbox({ anchor: 0, metadata: { bullet: true, damage: DAMAGE, ...metadata }, ...options });
  return bulletSetup(bullet, place, lasting ? null : bullet);
}

/** Where a column stands that is told as a part of the box's width. */
export const column = (at: number): number => box.x1 + box.sx * at;

/** The left side, or the right one. */
export type Side = -1 | 1;
export const anySide = (): Side => (rng.attack.next() < 0.5 ? -1 : 1);

/** How far something is to one side that sways as it falls, from -1 to 1. */
export const swing = (start: number, speed: number): number => sineWaver(start, 2500 / speed, -1, 1);

/** Once the tape runs backwards, what fell slows down and flies up again. */
export function rewind({ velocity }: KintarObject, speed: number, reverse?: Vow): void {
  if (reverse && !reverse.active && velocity.y > -speed) velocity.y -= 0.2;
}

/** A gun goes off. */
export function playShot(): void {
  sounds.node.instance(renderer).gain.value *= 0.4;
  sounds.frypan.instance(renderer, 0.07).rate.value = 1.3;
}
