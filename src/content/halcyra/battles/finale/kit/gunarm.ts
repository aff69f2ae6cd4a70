import { content, sounds } from '#assets';
import { bulletSetup } from '#content/common';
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
  const { detached, letGo, load } = createOrb(arm.position, color);
  await load();
  await renderer.pause(hold);
  playShot();
  letGo(speed);
  void arm.position.modulate(renderer, 500, { y: 0 }).then(gun.detach);
  await detached;
}

/** An orb at the mouth of a gun. It is a disc until it bursts, and then a ring around a hole that grows. */
function createOrb(place: PointLike, color: Hue) {
  const disc = new KintarCircle({ alpha: 0.75, stroke: hues.white });
  const { bullet, detach, detached } = launch({
    alpha: 0,
    lasting: true,
    metadata: { absorb: true, bullet: false, shootable: true },
    objects: [disc],
    place: true,
    position: place,
  });
  const { alpha, metadata, position, velocity } = bullet;
  const thickness = new KintarValue(12);
  const tremble = new KintarValue(4);
  let hole = 0;
  let ring: keyof typeof hues | undefined;

  const burst = (hue: keyof typeof hues) => {
    ring = hue;
    disc.stroke = hues[hue];
    metadata.shootable = false;
    velocity.y = tremble.value = 0;
    sounds.bomb.instance(renderer);
    void shake();
  };
  const reaches = () => {
    const distance = position.extentOf(battler.SOUL.position);
    return distance >= hole - 4 && distance < hole + thickness.value + 4;
  };
  const hurts = () => {
    const { moved } = battler.SOUL.metadata;
    return ring === 'orange' ? !moved : ring !== 'blue' || moved;
  };

  bullet.on('tick', () => {
    if (ring) {
      if (thickness.value > 3) thickness.value -= 1.5;
      else hole += 3;
    } else if (!metadata.absorb) {
      thickness.value = Math.min(thickness.value + 0.25, 6);
      if (position.y >= box.y1) burst('white');
    }
    // The stroke lies on both sides of its line, and fills the disc as long as there is no hole.
    disc.border = thickness.value;
    disc.radius = hole + thickness.value / 2;
    disc.position.set(tremble.value * (Math.random() - 0.5), tremble.value * (Math.random() - 0.5));
    bullet.size.set(1.8 * thickness.value);
    if (alpha.value < 1) return;
    if (battler.invulnerable === 0 && reaches() && hurts())
      battler.damage(battler.bonus_var(DAMAGE), { source: bullet });
    if (hole > box.sx * Math.SQRT2) void alpha.modulate(renderer, 250, 0).then(detach);
  });
  bullet.on('shot', () => {
    if (!metadata.absorb) burst(color);
  });

  return {
    detached,
    async load(): Promise<void> {
      sounds.appear.instance(renderer);
      void tremble.modulate(renderer, 1000, 1);
      void thickness.modulate(renderer, 1000, 4);
      await alpha.modulate(renderer, 1000, 1);
    },
    letGo(speed: number): void {
      metadata.absorb = false;
      disc.alpha.value = 1;
      velocity.y = speed;
    },
  };
}
