import { content, sounds } from '#assets';
import { KintarMath } from '#engine/core';
import { KintarAnimation, KintarObject } from '#engine/scene';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { hyper } from '../arena';
import { clock, play } from '../clock';
import { hp_max, strike } from '../heart';
import { anyTick, type Bullet, shock } from './kind';
import { cry } from './sunbeam';
import { Warning } from './warning';

/** The ages at which it takes aim, has done so, fires and fades. */
const AIM = 105;
const AIMED = 120;
const FIRE = 130;
const FADE = 140;
/** A heart that is as near as this is inside. */
const INSIDE = 18;
/** How much is seen of it before. */
const FAINT = 0.25;
/** It rests with its mouth up. */
const REST = 270;

const { SOUL, shadow } = battler;

function findPlace(): readonly [x: number, y: number] {
  const { color } = SOUL.metadata;
  const [center, least, most] =
    color === 'cyan' ? [shadow, 80, 160] : color === 'orange' ? [SOUL, 30, 60] : [SOUL, 40, 80];
  const places = hyper.bullet_dbv.filter(([x, y]) => {
    const distance = center.position.extentOf(x, y);
    return distance >= least && distance < most;
  });
  return places[clock.random.int(places.length)] ?? [SOUL.x, SOUL.y];
}

/** A turret that never misses. It heals a heart that stands in it when it takes aim. */
export class Rotater extends KintarObject implements Bullet {
  readonly #warning = new Warning(15, 50, 330, 6);
  readonly #beam = new KintarAnimation({
    anchor: { x: -1, y: 0 },
    metadata: anyTick(),
    resources: content.ibcZimbleRotaterBeam,
  });
  readonly #turret = new KintarAnimation({
    anchor: 0,
    metadata: anyTick(),
    resources: content.ibcZimbleRotater,
  });
  #aim = REST;
  #inside = false;

  constructor() {
    super({ priority: 6 });
    this.attach(this.#warning, this.#beam, this.#turret);
  }

  begin(): void {
    this.position.set(...findPlace());
  }

  place(age: number, index: number): void {
    // The first one comes down around the heart, and shows what they are good for.
    if (index === 0 && age < AIM) this.position.set(SOUL.position);
    if (age === AIM) this.#takeAim();
    const turning = Math.min((age - AIM) / (AIMED - AIM), 1);
    const fires = !this.#inside && age >= FIRE;
    this.#warning.grow(this.#inside || age < AIMED ? 1 : (age - AIMED) / (FIRE - AIMED), 30);
    this.#beam.alpha.value = fires ? 1 : 0;
    this.scale.set(1);
    // The turret is mirrored when it aims to the left, so that its face doesn't stand on its head.
    this.#turret.scale.y = age >= AIM && !this.#inside && this.#aim < REST ? -1 : 1;
    if (age < AIM) {
      this.#inside = false;
      this.alpha.value = age % 20 < 10 ? FAINT : 0;
      this.rotation.value = REST;
    } else if (this.#inside) {
      this.alpha.value = FAINT * (1 - turning);
      this.scale.set(1 + turning / 2);
    } else {
      this.alpha.value = age < FADE ? 1 : 1 - (age - FADE) / 10;
      this.rotation.value = KintarMath.bezier(turning, REST, REST, this.#aim, this.#aim);
    }
    if (!fires || age >= FADE) return;
    if (age === FIRE) {
      play({ daemon: sounds.specout, rate: 1.5 });
      cry(1.8);
    }
    strike();
  }

  quake(age: number): number {
    return this.#inside ? 0 : shock(age - FIRE);
  }

  #takeAim(): void {
    const { n } = SAVE.data;
    this.#inside = this.position.extentOf(SOUL) < INSIDE;
    if (this.#inside) {
      n.hp = Math.max(n.hp, Math.min(n.hp + 1, hp_max()));
      sounds.heal.instance(renderer);
      return;
    }
    const angle = (SOUL.position.angleFrom(this.position) + 360) % 360;
    // The shorter way round.
    this.#aim = angle < REST - 180 ? angle + 360 : angle;
    play({ daemon: sounds.noise });
  }
}
