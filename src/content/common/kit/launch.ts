import { KintarHitbox } from '#engine/scene';
import { type Bullet, bulletSetup } from './bullets';
import type { LaunchOptions } from './turn';

export type Launched = Bullet;

/** Sends a bullet on its way. An area has a usual `damage` of its own. */
export const launcher =
  (damage: number) =>
  ({ lasting = false, metadata, place = false, ...options }: LaunchOptions): Bullet => {
    const bullet = new KintarHitbox({ anchor: 0, metadata: { bullet: true, damage, ...metadata }, ...options });
    return bulletSetup(bullet, place, lasting ? null : bullet);
  };
