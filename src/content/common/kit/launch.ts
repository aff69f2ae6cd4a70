import { KintarHitbox, type SizedOptions } from '#engine/scene';
import { type Bullet, bulletSetup } from './bullets';

export interface Launched extends Bullet<KintarHitbox> {
  /** Whether it has been taken away. */
  gone: boolean;
}

export interface LaunchOptions extends SizedOptions {
  /** Lets it go on hurting after a hit. */
  lasting?: boolean;
}

/** Sends a bullet into the box. An area has a usual `damage` of its own. */
export const launcher =
  (damage: number) =>
  ({ lasting = false, metadata, ...options }: LaunchOptions): Launched => {
    const bullet = new KintarHitbox({ anchor: 0, metadata: { bullet: true, damage, ...metadata }, ...options });
    const launched = Object.assign(bulletSetup(bullet, false, lasting ? null : bullet), { gone: false });
    launched.detached.then(() => {
      launched.gone = true;
    });
    return launched;
  };
