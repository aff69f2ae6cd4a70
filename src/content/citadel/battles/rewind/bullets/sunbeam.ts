/*
 * Aims a ray from the sun at the heart once, at age 0, warns along that line and then strikes
 * there, even if the heart has left. Warning, ray, harm and fading all follow from the age alone,
 * so nothing has to be undone when time is turned back.
 */
import { content, context, soundRouter, sounds } from '#assets';
import { KintarDaemon } from '#engine/audio';
import { KintarAnimation, KintarHitbox } from '#engine/scene';
import { battler } from '#framework';
import { play } from '../clock';
import { hyper_center, sun } from '../sky';
import { anyTick, type Bullet, shock } from './kind';
import { Warning } from './warning';

/** The ages at which it strikes, and at which it fades. */
const STRIKE = 18;
const FADE = 33;

/** Tavrin is heard in every ray. */
const voice = new KintarDaemon(content.avTavrin3, { context, router: soundRouter });

export function cry(rate: number): void {
  play({ daemon: voice, gain: 0.75, rate });
}

/** A ray of the sun to where the heart has been. */
export class Sunbeam extends KintarHitbox implements Bullet {
  readonly #warning = new Warning(40, 0, 260, 20);
  readonly #ray = new KintarAnimation({
    anchor: { x: -1, y: 0 },
    metadata: anyTick(),
    resources: content.ibcZimbleSunbeam,
  });

  constructor() {
    super({
      anchor: { x: -1, y: 0 },
      metadata: { damage: 1 },
      position: sun.position,
      priority: 4,
      size: { x: 260, y: 20 },
    });
    this.attach(this.#warning, this.#ray);
  }

  begin(): void {
    this.rotation.value = battler.SOUL.position.angleFrom(hyper_center);
  }

  place(age: number): void {
    if (age === STRIKE) {
      play({ daemon: sounds.specout });
      cry(1.2);
    }
    this.#warning.grow(age / STRIKE, 0);
    this.#ray.alpha.value = age < STRIKE ? 0 : 1;
    // Hurts from 18 to 32; the fading ray doesn't.
    this.metadata.bullet = age >= STRIKE && age < FADE;
    // Drops to 0.7 at 33, then loses a fifteenth of that each tick: about 0.05 is left at 47, the
    // last age it is placed at.
    this.alpha.value = age < FADE ? 1 : 0.7 * (1 - (age - FADE) / 15);
  }

  quake(age: number): number {
    return shock(age - STRIKE);
  }
}
