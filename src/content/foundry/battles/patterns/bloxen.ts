// Light shows where it is going to fall, and then it does: over two small mirrors, or out of a large one.
import { content, sounds } from '#assets';
import { type Bullet, chips, Turn } from '#content/common';
import { KintarImageUtils } from '#engine/assets';
import { KintarMath, KintarPoint, KintarValue, type PlainPoint } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { battler, box, flourish, shake, throwSpecks } from '#framework';
import { renderer, rng } from '#game/core';
import { DAMAGE } from './damage';

/** A beam of light: dim as a warning, bright while it hurts. */
class Beam {
  readonly #light = new KintarValue();
  readonly #flight: Bullet;

  constructor(
    readonly turn: Turn,
    position: PlainPoint,
    angle: number,
  ) {
    const size = { x: 200, y: 6 };
    // White, with an edge of gold like that of the mirrors.
    const ray = new KintarRectangle({ anchor: 0, fill: 0xffd05a, size, stroke: -1 });
    const core = new KintarRectangle({ anchor: 0, fill: 0xffffff, size: { x: 200, y: 4 }, stroke: -1 });
    this.#flight = turn.launch({
      lasting: true,
      position,
      rotation: angle,
      size,
      metadata: { bullet: false },
      objects: [ray, core],
    });
    const { bullet } = this.#flight;
    ray.tint = core.tint = 0;
    ray.on('tick', () => {
      ray.tint = core.tint = KintarImageUtils.gradient(0, 0xffffff, this.#light.value);
    });
    void bullet.scale.modulate(turn, 200, { y: 1.25 }, { y: 1 });
  }

  get angle(): KintarValue {
    return this.#flight.bullet.rotation;
  }

  show(): Promise<void> {
    return this.#light.modulate(this.turn, 600, 0.4, 0.4);
  }

  /** Burns for a moment, and then fades. */
  async burn(): Promise<void> {
    const { turn } = this;
    const { bullet, detach } = this.#flight;
    this.#light.value = 1;
    bullet.metadata.bullet = true;
    await turn.pause(100);
    bullet.metadata.bullet = false;
    await this.#light.modulate(turn, 300, 0);
    detach();
  }
}

function burnAll(beams: readonly Beam[]): void {
  void shake(2, 300);
  sounds.bomb.instance(renderer);
  flourish();
  for (const beam of beams) void beam.burn();
}

const edge = (size: PlainPoint) => new KintarHitbox({ anchor: 0, metadata: { bullet: true, damage: DAMAGE }, size });

/** A small mirror on a hinge, which runs up and down a side of the box. */
function hang(turn: Turn, side: -1 | 1) {
  const glass = new KintarSprite({ anchor: 0, frames: [content.ibbMirror], rotation: side < 0 ? 0 : 180 });
  const hinge = new KintarAnimation({ anchor: 0, index: side < 0 ? 0 : 1, resources: content.ibbHinge });
  const holder = new KintarObject({
    objects: [glass, hinge, edge({ x: 13, y: 10 })],
    position: { x: box.x + side * (box.sx / 2 - 4), y: box.y },
    priority: 1,
  });
  turn.show(holder);
  return { glass, holder };
}

const upright = (angle: number) => (angle > 270 ? angle - 360 : angle);

/** Light comes in at a corner below, goes over both mirrors, and out at a corner above. */
function reflect(turn: Turn): void {
  const mirrors = [hang(turn, -1), hang(turn, 1)];
  turn.repeat(async () => {
    const heights = mirrors.map(() => box.y1 + 4 + rng.attack.next() * (box.sy - 8));
    const goals = mirrors.map(({ holder }, index) => new KintarPoint(holder.x, heights[index]));
    // The right one counts as the lower one when they are level.
    const lower = heights[0] > heights[1] ? 0 : 1;
    const [low, high] = [goals[lower], goals[1 - lower]];
    const corner = (mirror: number, y: number) => new KintarPoint(mirror === 0 ? box.x2 : box.x1, y);
    const way = [corner(lower, box.y2), low, high, corner(1 - lower, box.y1)];
    const angles = way.slice(1).map((point, index) => way[index].angleTo(point));
    /** A mirror looks at the middle between where the light comes from and where it goes. */
    const face = (mirror: number, step: number) => {
      const back = KintarMath.ray(angles[step] + 180, 1);
      const on = KintarMath.ray(angles[step + 1], 1);
      const { glass } = mirrors[mirror];
      const facing = new KintarPoint(back.x + on.x, back.y + on.y).angle;
      return glass.rotation.modulate(turn, 400, upright((facing + 360) % 360));
    };
    await turn.wait(
      ...mirrors.map(({ holder }, index) =>
        holder.position.modulate(turn, 400, holder.position, goals[index], goals[index]),
      ),
      face(lower, 0),
      face(1 - lower, 1),
    );
    const beams = angles.map((angle, index) => new Beam(turn, way[index].add(way[index + 1]).divide(2), angle));
    sounds.appear.instance(renderer);
    await turn.wait(...beams.map(beam => beam.show()));
    burnAll(beams);
    for (const { holder } of mirrors)
      throwSpecks(holder.position, { angle: holder.x < box.x ? 0 : 180, count: 8, speed: 3, tints: chips.gold });
    await turn.pause(700);
  });
}

/** Light comes out of the middle in all directions, and turns before it burns. */
function radiate(turn: Turn): void {
  battler.SOUL.position.y = box.y1 + 8;
  turn.show(
    new KintarSprite({
      anchor: 0,
      frames: [content.ibbMirrorLarge],
      objects: [edge({ x: 9, y: 23 }), edge({ x: 21, y: 11 }), edge({ x: 17, y: 19 })],
      position: battler.box.position.clone(),
      priority: 1,
      scale: 1.5,
    }),
  );
  turn.repeat(async () => {
    const start = 360 * rng.attack.next();
    const beams = [0, 60, 120].map(angle => new Beam(turn, { x: box.x, y: box.y }, start + angle));
    sounds.appear.instance(renderer);
    const sweep = (60 * rng.attack.next() + 60) * (rng.attack.next() < 0.5 ? -1 : 1);
    for (const beam of beams) void beam.show();
    await turn.pause(200);
    await turn.wait(...beams.map(({ angle }) => angle.modulate(turn, 1000, angle.value + sweep, angle.value + sweep)));
    burnAll(beams);
    throwSpecks(box, { count: 16, speed: 4, spread: 180, tints: chips.gold });
    await turn.pause(500);
  });
}

/** Begins one of its attacks. */
export function bloxen(): void {
  (battler.pattern('bloxen', [true, false]) ? reflect : radiate)(new Turn(DAMAGE));
}
