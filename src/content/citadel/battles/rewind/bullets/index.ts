// Everything that Zimble, the flower, throws, by the names that the rounds use.
import { Diamondbolt } from './diamondbolt';
import { kind } from './kind';
import { Orbiter } from './orbiter';
import { platform } from './platform';
import { Rotater } from './rotater';
import { Shotstar } from './shotstar';
import { Sunball } from './sunball';
import { Sunbeam } from './sunbeam';
import { Sunring } from './sunring';
import { Warpstar } from './warpstar';

export { hyper_bullet_storage } from './kind';

/**
 * The number is a life in ticks: from that age on, `kind` reports the bullet as inactive and no
 * longer places it. The name becomes part of the storage key, so 'diamondbolt' has to match the
 * key that `youngBefore` looks up. Platforms bypass `kind` because they share one strip.
 */
export const hyper_bullets = {
  sunbeam: kind('sunbeam', 48, () => new Sunbeam()),
  sunball: kind('sunball', 120, () => new Sunball()),
  sunring_orange: kind('sunring_orange', 62, () => new Sunring('orange')),
  sunring_blue: kind('sunring_blue', 60, () => new Sunring('blue')),
  diamondbolt: kind('diamondbolt', 90, () => new Diamondbolt()),
  warpstar: kind('warpstar', 40, () => new Warpstar()),
  platform_fixed: platform(true),
  platform: platform(false),
  orbiter: kind('orbiter', 300, () => new Orbiter()),
  rotater: kind('rotater', 150, () => new Rotater()),
  shotstar: kind('shotstar', 150, () => new Shotstar()),
};

/**
 * Follows the keys, so a new entry extends it.
 */
export type BulletKind = keyof typeof hyper_bullets;
