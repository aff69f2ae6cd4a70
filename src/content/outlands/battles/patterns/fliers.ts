// How the bullets of several opponents act on each other.
import type { PlainPoint } from '#engine/core';
import type { HitboxFilter, KintarHitbox, KintarSprite, Metadata } from '#engine/scene';
import { renderer } from '#game/core';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** On a small flier: what it is. */
    flier?: 'starfly' | 'roach';
    /** Whether it has been knocked out of the air and only falls. */
    knocked?: boolean;
  }
}

/** The first bullet on the screen that passes the filter and touches this one. */
export const touched = (bullet: KintarHitbox, filter: HitboxFilter): KintarHitbox | undefined =>
  renderer.detect(bullet, ...renderer.calculate('menu', filter))[0];

/** The first flier of that kind that a bullet touches and that nobody has knocked down yet. */
export const flierAt = (bullet: KintarHitbox, kind: Metadata['flier']): KintarHitbox | undefined =>
  touched(bullet, ({ metadata }) => metadata.flier === kind && !metadata.knocked);

/** Knocks a flier out of the air. */
export function knockDown(flier: KintarHitbox, velocity: PlainPoint): void {
  flier.metadata.knocked = true;
  flier.position.task?.();
  flier.velocity.set(velocity);
  flier.gravity.set(0, 0.5);
  (flier.children[0] as KintarSprite).reset();
}
