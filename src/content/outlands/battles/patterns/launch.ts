import { type Bullet, bulletSetup } from '#content/common';
import { KintarHitbox, type SizedOptions } from '#engine/scene';

/** What the bullets of the Outlands take; the caretaker's fires are milder. */
export const DAMAGE = 3;

export interface Launched extends Bullet<KintarHitbox> {
  /** Whether it has been taken away. */
  gone: boolean;
}

export interface LaunchOptions extends SizedOptions {
  /** Lets it go on hurting after a hit. */
  lasting?: boolean;
}

/** Sends a bullet into the box. */
export function launch({ lasting = false, metadata, ...options }: LaunchOptions): Launched {
  const bullet = new KintarHitbox({ anchor: 0, metadata: { bullet: true, damage: DAMAGE, ...metadata }, ...options });
  const launched = Object.assign(bulletSetup(bullet, false, lasting ? null : bullet), { gone: false });
  launched.detached.then(() => {
    launched.gone = true;
  });
  return launched;
}
