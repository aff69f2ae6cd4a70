import { content, sounds } from '#assets';
import { KintarImageUtils } from '#engine/assets';
import { KintarMath } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarObject } from '#engine/scene';
import { battler } from '#framework';
import { hyper } from '../arena';
import { clock, play } from '../clock';
import { hyper_phases } from '../phases';
import { type Bullet, hyper_bullet_storage, shock } from './kind';
import { Warning } from './warning';

const STRIKE = 27;
const TURN = 54;
const FADE = 78;
/** A bolt as old as this doesn't keep others away anymore. */
const OLD = 60;

/** What is left of its light in the end: the next one has struck by then, and has to stand out. But it still hurts. */
const SPENT = 0x9890b0;

const sides = [0, 90, 180, 270];
const REACH = 29.5;

/** The bolts before this one that are still young. Those of a time that has been turned back aren't among them. */
const youngBefore = (place: number): KintarObject[] =>
  hyper_phases[clock.phase].pattern.flatMap(({ time, type }, index) =>
    type === 'diamondbolt' && index < place && clock.time - time < OLD
      ? (hyper_bullet_storage.entries.get(`diamondbolt/${index}`) ?? [])
      : [],
  );

/** Where the next one may strike: beside the heart, but neither in line with it nor with the others. */
function findPlace(others: readonly KintarObject[]): readonly [x: number, y: number] {
  const { x: heartX, y: heartY } = battler.SOUL;
  const search = (aside: number, least: number, most: number, apart: number) =>
    hyper.bullet_dbv.filter(([x, y]) => {
      const distance = Math.hypot(x - heartX, y - heartY);
      return (
        Math.abs(x - heartX) >= aside &&
        Math.abs(y - heartY) >= aside &&
        distance >= least &&
        distance <= most &&
        others.every(
          other =>
            Math.abs(x - other.x) > aside &&
            Math.abs(y - other.y) > aside &&
            Math.hypot(x - other.x, y - other.y) > apart,
        )
      );
    });
  const near = search(10, 30, 70, 30);
  const places = near.length ? near : search(8, 30, 110, 25);
  return places.length ? places[clock.random.int(places.length)] : [heartX, heartY];
}

/** Lightning in a diamond, with a ray from each corner. After a while the rays sweep a quarter of the way round. */
export class Diamondbolt extends KintarObject implements Bullet {
  #turn = 90;
  readonly #start = Math.floor(Math.random() * 3);
  readonly #warnings = sides.map(side => new Warning(20, 40, 280, 7, side));
  readonly #boxes = sides.flatMap(side => [
    new KintarHitbox({
      anchor: 0,
      metadata: { damage: 1 },
      position: KintarMath.ray(side - 45, 14.5 * Math.SQRT2),
      rotation: side + 45,
      size: { x: 42, y: 2 },
    }),
    new KintarHitbox({
      anchor: { x: -1, y: 0 },
      metadata: { damage: 1 },
      position: KintarMath.ray(side, REACH),
      rotation: side,
      size: { x: 400, y: 3 },
    }),
  ]);
  readonly #pictures = new KintarObject({
    objects: [
      new KintarAnimation({ anchor: 0, metadata: { time: this.#start }, resources: content.ibcZimbleDiamondboltArc }),
      ...sides.map(
        side =>
          new KintarAnimation({
            anchor: { x: -1, y: 0 },
            metadata: { time: 3 * Math.floor(Math.random() * 5) + this.#start },
            position: KintarMath.ray(side, REACH),
            resources: content.ibcZimbleDiamondboltRay,
            rotation: side,
          }),
      ),
    ],
  });

  constructor() {
    super({ priority: 1 });
    this.attach(...this.#warnings, ...this.#boxes, this.#pictures);
  }

  begin(index: number): void {
    this.#turn = clock.random.next() < 0.5 ? 90 : -90;
    this.position.set(...findPlace(youngBefore(index)));
  }

  place(age: number): void {
    if (age === STRIKE) play({ daemon: sounds.lightningstrike });
    for (const warning of this.#warnings) warning.grow(age / STRIKE, 0);
    const strikes = age >= STRIKE && age < FADE;
    for (const { metadata } of this.#boxes) metadata.bullet = strikes;
    const fading = Math.max(age - FADE, 0) / 12;
    this.#pictures.alpha.value = age < STRIKE ? 0 : strikes ? 1 : 0.7 * (1 - fading);
    this.scale.set(1 + fading / 2);
    const turned = Math.min(Math.max(age - TURN, 0) / (FADE - TURN), 1);
    this.rotation.value = this.#turn * KintarMath.bezier(turned, 0, 0, 1, 1);
    this.#pictures.tint = KintarImageUtils.gradient(0xffffff, SPENT, turned ** 3);
  }

  quake(age: number): number {
    return shock(age - STRIKE);
  }
}
