import { KintarHitbox, type KintarObject, type SizedOptions } from '#engine/scene';
import { type Bullet, bulletSetup } from './bullets';

export interface Launched extends Bullet<KintarHitbox> {
  /** Whether it has been taken away. */
  gone: boolean;
}

export interface LaunchOptions extends SizedOptions {
  /** Lets it go on hurting after a hit. */
  lasting?: boolean;
  /** Where it flies, as `bulletSetup` takes it; in the box if nothing is said. */
  place?: boolean | KintarObject;
}

/** Sends a bullet on its way. An area has a usual `damage` of its own. */
export const launcher =
  (damage: number) =>
  ({ lasting = false, metadata, place = false, ...options }: LaunchOptions): Launched => {
    const bullet = new KintarHitbox({ anchor: 0, metadata: { bullet: true, damage, ...metadata }, ...options });
    const launched = Object.assign(bulletSetup(bullet, place, lasting ? null : bullet), { gone: false });
    void launched.detached.then(() => {
      launched.gone = true;
    });
    return launched;
  };
