import { KintarMath } from '#engine/core';
import type { KintarObject } from '#engine/scene';
import { battler } from '#framework';
import { renderer } from '#game/core';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** In the box: blasts push it away, the harder the nearer. */
    moon?: boolean;
    /** Outside the box: the first blast nearby throws it off its way. */
    pyExplodable?: boolean;
  }
}

/** How far a blast throws things off their way. */
const REACH = 40;

/** Lets a blast act on whatever minds it. */
export function explosionPower({ position }: KintarObject): void {
  for (const moon of battler.bullets.children) {
    if (!moon.metadata.moon) continue;
    const push = KintarMath.ray(Math.round(position.angleTo(moon.position)), 40 / distance(moon));
    moon.velocity.x += push.x;
    moon.velocity.y += push.y;
  }
  for (const object of renderer.layers.menu.list) {
    if (!object.metadata.pyExplodable || distance(object) > REACH) continue;
    object.metadata.pyExplodable = false;
    const way = KintarMath.ray(Math.round(position.angleTo(object.position)), 1);
    const speed = Math.max(75 / distance(object), 4);
    object.velocity.set(way.x * speed, way.y * speed);
    object.spin.value += (2 + 10 * way.x) * (way.y < 0 ? -1 : 1);
  }

  /** Never so near that the push would have no bounds. */
  function distance(object: KintarObject): number {
    return Math.max(position.extentOf(object.position), 1);
  }
}
