// A white circle with a hole in it. It hurts by how far from its middle the heart is: a box would have corners.
import type { KintarPoint } from '#engine/core';
import { KintarCircle } from '#engine/scene';
import { battler } from '#framework';
import { baseDM } from './place';

/** How far the heart reaches. */
const HEART = 4;

export class Wave {
  readonly circle = new KintarCircle({ anchor: 0 });

  constructor(readonly middle: KintarPoint) {
    this.circle.position.set(middle);
  }

  /** Gives it a hole of this radius and a band of this width. Tells whether the heart is in the band. */
  spread(hole: number, width: number): boolean {
    const { circle } = this;
    const radius = hole + width;
    const isWhole = hole <= 0;
    circle.radius = radius <= 0 ? 0 : isWhole ? radius : hole + width / 2;
    circle.border = radius <= 0 || isWhole ? 0 : width;
    circle.fill = isWhole ? 0xffffff : -1;
    circle.stroke = 0xffffff;

    const { distance } = this;
    return distance < radius + HEART && distance >= hole - HEART;
  }

  /** How far the heart is from its middle. */
  get distance(): number {
    return this.middle.extentOf(battler.SOUL.position);
  }
}

/** Hurts the heart, unless it is in the air or has just been hit. */
export function burn(damage = baseDM): void {
  const { invulnerable, SOUL } = battler;
  if (invulnerable === 0 && !SOUL.metadata.cyanLeap) battler.damage(battler.bonus_var(damage));
}
