import { content, sounds } from '#assets';
import { type Bullet, bulletSetup } from '#content/common';
import { KintarValue, type PointLike } from '#engine/core';
import { FEET, KintarCircle, KintarSprite } from '#engine/scene';
import { battler, box, shake } from '#framework';
import { renderer, rng } from '#game/core';
import { column, DAMAGE, type Hue, hues, launch, playShot } from './thrown';

export interface GunarmOptions {
  /** How long it aims. */
  hold?: number;
  speed?: number;
  /** Whom the ring of an orb hurts that was shot. */
  color?: Hue;
}

/**
 * A gun comes down and lets go of an orb. Shot on its way, the orb bursts into a ring that hurts only who moves, or who
 * doesn't. One that gets to the box bursts into a white ring, which hurts anybody.
 */
export async function gunarm(
  at = rng.attack.next(),
  { hold = 1000, speed = 2.5, color = rng.attack.int(2) ? 'blue' : 'orange' }: GunarmOptions = {},
): Promise<void> {
  const x = column(at);
  const arm = new KintarSprite({ anchor: FEET, frames: [content.ibbGunarm], position: { x } });
  const gun = bulletSetup(arm, true, null);
  await arm.position.modulate(renderer, 500, { y: 32 });
  const orb = new Orb(arm.position, color);
  await orb.load();
  await renderer.pause(hold);
  playShot();
  orb.letGo(speed);
  void arm.position.modulate(renderer, 500, { y: 0 }).then(gun.detach);
  await orb.detached;
}

/** A disc that comes out of a gun. When it has burst, it is a ring around a hole that grows. */
class Orb {
  readonly #disc = new KintarCircle({ alpha: 0.75, stroke: hues.white });
  readonly #launched: Bullet;
  readonly #thickness = new KintarValue(12);
  readonly #tremble = new KintarValue(4);
  #hole = 0;
  #ring: keyof typeof hues | undefined;

  /** `color` is that of its ring if it is shot. */
  constructor(position: PointLike, color: Hue) {
    this.#launched = launch({
      alpha: 0,
      lasting: true,
      metadata: { absorb: true, bullet: false, shootable: true },
      objects: [this.#disc],
      place: true,
      position,
    });
    const { bullet } = this.#launched;
    bullet.on('tick', () => this.#tick());
    bullet.on('shot', () => {
      if (!bullet.metadata.absorb) this.#burst(color);
    });
  }

  get detached(): Promise<void> {
    return this.#launched.detached;
  }

  /** Brings it to light. Until it is let go, shots bounce off it. */
  async load(): Promise<void> {
    sounds.appear.instance(renderer);
    void this.#tremble.modulate(renderer, 1000, 1);
    void this.#thickness.modulate(renderer, 1000, 4);
    await this.#launched.bullet.alpha.modulate(renderer, 1000, 1);
  }

  letGo(speed: number): void {
    const { metadata, velocity } = this.#launched.bullet;
    metadata.absorb = false;
    this.#disc.alpha.value = 1;
    velocity.y = speed;
  }

  #burst(hue: keyof typeof hues): void {
    const { metadata, velocity } = this.#launched.bullet;
    this.#ring = hue;
    this.#disc.stroke = hues[hue];
    metadata.shootable = false;
    velocity.y = this.#tremble.value = 0;
    sounds.bomb.instance(renderer);
    void shake();
  }

  #tick(): void {
    const { bullet, detach } = this.#launched;
    this.#grow();
    this.#draw();
    if (bullet.alpha.value < 1) return;
    if (battler.invulnerable === 0 && this.#reachesHeart() && this.#hurts())
      battler.damage(battler.bonus_var(DAMAGE), { source: bullet });
    if (this.#hole > box.sx * Math.SQRT2) void bullet.alpha.modulate(renderer, 250, 0).then(detach);
  }

  #grow(): void {
    const { metadata, position } = this.#launched.bullet;
    const thickness = this.#thickness;
    if (this.#ring) {
      if (thickness.value > 3) thickness.value -= 1.5;
      else this.#hole += 3;
    } else if (!metadata.absorb) {
      thickness.value = Math.min(thickness.value + 0.25, 6);
      if (position.y >= box.y1) this.#burst('white');
    }
  }

  /** The stroke lies on both sides of its line, and fills the disc as long as there is no hole. */
  #draw(): void {
    const thickness = this.#thickness.value;
    const jitter = () => this.#tremble.value * (Math.random() - 0.5);
    this.#disc.border = thickness;
    this.#disc.radius = this.#hole + thickness / 2;
    this.#disc.position.set(jitter(), jitter());
    this.#launched.bullet.size.set(1.8 * thickness);
  }

  #reachesHeart(): boolean {
    const distance = this.#launched.bullet.position.extentOf(battler.SOUL.position);
    return distance >= this.#hole - 4 && distance < this.#hole + this.#thickness.value + 4;
  }

  #hurts(): boolean {
    const { moved } = battler.SOUL.metadata;
    return this.#ring === 'orange' ? !moved : this.#ring !== 'blue' || moved;
  }
}
