// Blinkrel's attacks: rings of teeth turn past each other like couples in a ballroom, or an eye looks around for a
// partner.
import { content, sounds } from '#assets';
import { Turn } from '#content/common';
import { KintarMath, KintarValue } from '#engine/core';
import { KintarHitbox, KintarObject, KintarSprite } from '#engine/scene';
import { battler, box, flourish, shake, throwSpecks } from '#framework';
import { rng } from '#game/core';
import { DAMAGE } from './damage';

/** Where the rings are at first, seen from the middle: one of them is around the heart. */
const PLACES = [130, 65, 0, -65, -130];
const PLACES_OF_A_RING = 30;
/** So many of them stay empty on each side of the first one, for the heart to slip through. */
const GAP = 2;

interface Figure {
  /** How fast the rings go on, and turn. */
  step: KintarValue;
  spin: KintarValue;
}

function growRing(place: number, way: 1 | -1, { spin, step }: Figure): KintarObject {
  const ring = new KintarObject({ position: { x: 160 + place, y: box.y }, rotation: way > 0 ? 0 : 180 });
  for (let index = 0; index < PLACES_OF_A_RING; index++) {
    if (Math.min(index, PLACES_OF_A_RING - index) <= GAP) continue;
    const angle = 12 * index;
    const scale = 0.8 + 0.4 * rng.attack.next();
    const tilt = 20 * rng.attack.next() - 10;
    const tooth = new KintarHitbox({
      anchor: 0,
      metadata: { bullet: true, damage: DAMAGE },
      objects: [new KintarSprite({ anchor: 0, frames: [content.ibbToothsingle] })],
      position: KintarMath.ray(angle, 28),
      rotation: angle + tilt,
      scale,
      size: { x: 6, y: 4 },
    });
    ring.attach(tooth);
  }
  ring.on('tick', () => {
    ring.velocity.x = step.value;
    ring.spin.value = way * spin.value;
    if (ring.x > box.x2 + 70) ring.position.x -= 260;
    if (ring.x < box.x1 - 70) ring.position.x += 260;
  });
  return ring;
}

function waltz(turn: Turn): void {
  const toTheRight = rng.attack.next() < 0.5 ? 0 : 1;
  const figure = { spin: new KintarValue(), step: new KintarValue() };
  const rings = [0, 1, 2, 3].map(index =>
    growRing(PLACES[toTheRight + index], index % 2 === toTheRight ? 1 : -1, figure),
  );
  void figure.step.modulate(turn, 2000, toTheRight ? 1 : -1);
  void figure.spin.modulate(turn, 2000, rng.attack.next() < 0.5 ? -6 : 6);
  for (const ring of rings) turn.show(ring);
}

/** Half of what the eye sees at a time, in degrees, and how near nobody is seen. */
const VIEW = 22.5;
const BLIND_SPOT = 16;

/** The smaller angle between two directions. */
const between = (first: number, second: number): number => {
  const angle = Math.abs(first - second) % 360;
  return Math.min(angle, 360 - angle);
};

function stare(eye: KintarObject, cone: KintarSprite): void {
  const { position } = battler.SOUL;
  const distance = eye.position.extentOf(position);
  if (battler.invulnerable > 0 || distance < BLIND_SPOT) return;
  // The heart is seen as soon as its edge is.
  const edge = (4 * 360) / (2 * Math.PI * distance);
  if (between(cone.rotation.value, eye.position.angleTo(position)) < VIEW + edge)
    battler.damage(battler.bonus_var(DAMAGE));
}

function lookAround(turn: Turn): void {
  battler.SOUL.position.y = box.y2 - 8;
  const { bullet: eye } = turn.launch({
    lasting: true,
    objects: [new KintarSprite({ anchor: 0, frames: [content.ibbCircle4] })],
    position: { x: box.x, y: box.y },
    priority: 1,
    size: 14,
  });
  turn.repeat(async () => {
    const [miss, side, around] = [rng.attack.next(), rng.attack.next(), rng.attack.next()];
    const aim = eye.position.angleTo(battler.SOUL.position) + miss ** 2 * (side < 0.5 ? -180 : 180);
    const start = aim + (around < 0.5 ? 1 : -1) * (180 + ((2 * around) % 1) * 180);
    const cone = new KintarSprite({
      alpha: 0,
      anchor: { x: -1, y: 0 },
      frames: [content.ibbEyecone],
      rotation: start,
    });
    eye.attach(cone);
    turn.play(sounds.appear);
    void glance();
    await turn.pause(1000);

    async function glance(): Promise<void> {
      await cone.alpha.modulate(turn, 300, 0.5);
      await turn.pause(300);
      await cone.rotation.modulate(turn, 1000, start, aim, aim);
      await turn.pause(300);
      cone.alpha.value = 1;
      turn.play(sounds.bomb);
      void shake();
      flourish();
      throwSpecks(eye.position, {
        angle: aim,
        count: 14,
        life: 16,
        speed: 6,
        spread: 20,
        tints: [0xffd05a],
        weight: 0,
      });
      const look = () => stare(eye, cone);
      cone.on('tick', look);
      await turn.pause(300);
      cone.off('tick', look);
      await cone.alpha.modulate(turn, 300, 0);
      eye.detach(cone);
    }
  });
}

/** Begins one of its attacks. */
export function blinkrel(): void {
  (battler.pattern('blinkrel', [true, false]) ? waltz : lookAround)(new Turn(DAMAGE));
}
