import { content } from '#assets';
import { KintarMath } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarSprite } from '#engine/scene';
import { battler, box, reached, sineWaver } from '#framework';
import { renderer, rng } from '#game/core';
import { type Bullet, bulletSetup } from './bullets';
import { screenCheck } from './places';
import { Turn } from './turn';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** Lets others than the bullet's own pattern take it away. */
    detach?: () => void;
    /** Above the box it can strike the mad dummy. */
    dummybullet?: boolean;
    /** When this bullet hits the mad dummy, the fight with it ends. */
    finalhit?: boolean;
  }
}

export interface TearOptions {
  /** Lets them rise, for joy. */
  float?: boolean;
  /** Whether they hurt. */
  harmful?: boolean;
  /** The height at which they begin. */
  y?: number;
  /** Whether they are gone when the turn ends. */
  cut?: boolean;
}

/** The first opponent weeps two tears. They fall into the box and burst on its floor. */
export function sullCry(options: TearOptions = {}): void {
  const turn = new Turn();
  for (const side of [0, 1]) void weep(turn, side, options);
}

/** Shown without the turn, since a tear may still fade when the turn is over. */
async function weep(
  turn: Turn,
  side: number,
  { cut = false, float = false, harmful = false, y = 60 }: TearOptions,
): Promise<void> {
  const [{ container }] = battler.volatile;
  const tear = new KintarHitbox({
    anchor: 0,
    metadata: { bullet: harmful, damage: 1, dummybullet: true, finalhit: true },
    objects: [new KintarSprite({ anchor: 0, frames: [content.ibbTear], position: { y: -1.5 } })],
    position: { x: container.x - 4 + 16 * side, y: y - 3 + 6 * side },
    scale: 0.5,
    size: { x: 6, y: 8 },
    velocity: float
      ? { x: rng.attack.next() * 0.4, y: 0.5 }
      : KintarMath.ray(90 + 25 * (1 - 2 * side) + KintarMath.remap(rng.attack.next(), -22.5, 22.5), 6),
  });
  const flight = bulletSetup(tear, true);
  const { detach } = flight;
  tear.metadata.detach = detach;
  battler.garbage.push(['menu', tear]);

  const start = renderer.time;
  const phase = rng.attack.next();
  const drift = tear.velocity.multiply(0.25, 0.5);
  const offset = tear.offsets[0];
  tear.on('tick', () => {
    if (screenCheck(tear.position, 25)) detach();
    offset.x = sineWaver(start, 1000, -0.5, 0.5, phase);
    const { velocity } = tear;
    if (!float) velocity.set((3 * velocity.x + drift.x) / 4, (3 * velocity.y + drift.y) / 4);
    tear.rotation.value = velocity.angle - 90;
  });

  await renderer.pause(50);
  if (float) {
    const rise = { x: tear.velocity.x / 2, y: -1.2 - 0.6 * rng.attack.next() };
    void tear.velocity.modulate(renderer, 2000, rise, rise);
    await renderer.pause(1400);
  } else {
    const isCut = () => cut && turn.isOver;
    await renderer.when(() => flight.gone || isCut() || tear.y > box.y2 - 10);
    if (!isCut() && Math.abs(tear.x - box.x) < box.sx / 2 - 2) {
      await fallIntoBox(flight);
      if (!flight.gone) splash(tear.x);
      detach();
      return;
    }
  }
  tear.metadata.bullet = false;
  await tear.alpha.modulate(renderer, 300, 0);
  detach();
}

/** On the last bit of its way it is seen inside the box only. */
async function fallIntoBox(flight: Bullet): Promise<void> {
  const { bullet: tear } = flight;
  tear.area = renderer.area;
  tear.filters = [battler.clipFilter];
  await renderer.when(() => flight.gone || tear.y >= box.y2);
}

function splash(x: number): void {
  for (const angle of [-150, -110, -70, -30]) {
    const drop = new KintarAnimation({
      acceleration: 0.99,
      active: true,
      anchor: 0,
      gravity: { y: 0.025 },
      position: { x, y: box.y2 },
      resources: content.ibbFrogstar,
      scale: 0.5,
      velocity: KintarMath.ray(angle + KintarMath.remap(Math.random(), -10, 10), 1),
    });
    drop.on('tick', () => {
      drop.alpha.value = (1 - drop.index / 3) * 0.8;
      if (reached(drop, 3)) battler.bullets.detach(drop);
    });
    battler.bullets.attach(drop);
    battler.garbage.push([battler.bullets, drop]);
  }
}
