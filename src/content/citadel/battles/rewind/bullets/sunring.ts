import { content } from '#assets';
import { KintarMath } from '#engine/core';
import { KintarAnimation } from '#engine/scene';
import { battler } from '#framework';
import { hyper } from '../arena';
import { strike } from '../heart';
import { hyper_center } from '../sky';
import type { Bullet } from './kind';

const { SOUL } = battler;

/**
 * A ring of light that widens over the screen. A blue one hits a heart that moves, an orange one a heart that doesn't.
 */
export class Sunring extends KintarAnimation implements Bullet {
  constructor(readonly color: 'blue' | 'orange') {
    super({
      metadata: { auto: false },
      priority: 5,
      resources: color === 'blue' ? content.ibcZimbleSunringBlue : content.ibcZimbleSunringOrange,
    });
  }

  place(age: number): void {
    this.index = Math.floor(age / 2);
  }

  /** Hits the heart, which has to have moved in this tick if it is going to. */
  touch(): void {
    const { color, moved } = SOUL.metadata;
    const aims = color === 'cyan';
    if (this.color === 'blue' ? !moved || aims : moved && !aims) return;
    const thickness = KintarMath.bezier(this.index / 30, 1, 4, 6);
    const off = hyper_center.extentOf(SOUL) - hyper.bullet_radii[this.index];
    if (off >= -thickness && off < thickness) strike();
  }
}

/** Lets them hit once the heart has had its tick. */
export function touchSunrings(): void {
  if (!SOUL.metadata.ticked || !hyper.arena.group) return;
  for (const bullet of hyper.arena.children) if (bullet instanceof Sunring) bullet.touch();
}
