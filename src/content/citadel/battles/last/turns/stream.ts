// Light streams out of Tavrin's hands: each beam swings out, turns, and crosses the box.
import { Graphics } from 'pixi.js';
import { content, sounds } from '#assets';
import { KintarMath, type PlainPoint } from '#engine/core';
import { type KintarHitbox, KintarObject, KintarSprite } from '#engine/scene';
import { rand_rad } from '#framework';
import { renderer, rng } from '#game/core';
import { arena } from '../boss';
import { soft } from './colors';
import type { Wishes } from './index';
import type { TavrinTurn } from './turn';

/** Where Tavrin's hands are, and the way of what leaves them, at first and at last. */
const hands = [
  { first: 180, last: -10, x: 85, y: 20 },
  { first: 0, last: 190, x: 235, y: 20 },
];
type Hand = (typeof hands)[number];

/** How much faster than the slowest some of them are, which takes them further down. Three in a row are much the same. */
const lanes = [0.05, 0.075, 0.1, 0.45, 0.5, 0.55, 0.9, 0.925, 0.95];

/** The ticks in which it turns; then it only gets faster. By the end of its life it is far outside the picture. */
const TURNING = 50;
const LIFE = 75;

/** The ticks in which the tail catches up, and how wide it is where it begins. */
const TAIL = 12;
const WIDTH = 5;

interface Place extends PlainPoint {
  angle: number;
}

/** Where a beam is, tick by tick. */
function travel({ first, last, x, y }: Hand, extra: number): Place[] {
  return Array.from({ length: LIFE }, (_, tick) => {
    const turned = Math.min(tick / TURNING, 1.5);
    const left = 1 - turned;
    const angle = Math.round(first + (last - first) * (1 - left ** 2));
    const way = KintarMath.ray(angle, extra + 4 * left ** 2 + 6 * turned * left + 15 * turned ** 2);
    x += way.x;
    y += way.y;
    return { angle, x, y };
  });
}

interface Beam {
  bullet: KintarHitbox;
  detach: () => void;
  way: readonly Place[];
  tick: number;
}

/** Moves all of them, and draws their tails. */
class Light extends KintarObject {
  readonly beams = new Set<Beam>();
  readonly #tails = new Graphics();

  constructor() {
    super({ priority: 0.5 });
    this.container.addChild(this.#tails);
    this.on('tick', () => {
      this.#tails.clear();
      for (const beam of this.beams) this.#move(beam);
    });
  }

  #move(beam: Beam): void {
    const { bullet, way } = beam;
    const place = way[beam.tick];
    // The dog may have caught it on its way.
    if (!place || !bullet.metadata.bullet) {
      this.beams.delete(beam);
      if (!place) beam.detach();
      return;
    }
    bullet.position.set(place);
    bullet.rotation.value = place.angle;
    bullet.tint = soft(12 * beam.tick);
    for (let tick = beam.tick; tick > 0 && tick > beam.tick - TAIL; tick -= 2) {
      const end = way[Math.max(tick - 2, 0)];
      const width = WIDTH * (1 - (beam.tick - tick) / TAIL);
      this.#tails
        .moveTo(way[tick].x, way[tick].y)
        .lineTo(end.x, end.y)
        .stroke({ color: soft(12 * tick), width });
    }
    beam.tick++;
  }
}

export async function stream(turn: TavrinTurn, { damage, duration, sub }: Wishes): Promise<void> {
  const { boss } = arena;
  turn.sound(sounds.cast);
  boss?.armRotate();
  await turn.pause(800);
  const source = rand_rad(rng.attack.next());
  const light = new Light();
  turn.show(light, true);
  const end = renderer.time + duration;

  async function send(): Promise<void> {
    // While the picture fades, nothing new comes.
    for (let count = 2 * Math.floor(9 * source.next()); renderer.time < end && renderer.alpha.value > 0; count++) {
      const hand = hands[source.next() < 0.5 ? 0 : 1];
      const lane = lanes[count % lanes.length] + 0.1 * source.next() - 0.05;
      const look = { anchor: { x: -0.75, y: 0 }, scale: 0.5 } as const;
      const { bullet, detach } = turn.launch({
        anchor: look.anchor,
        lasting: true,
        metadata: { damage },
        objects: [new KintarSprite({ anchor: look.anchor, frames: [content.ibbUltima] })],
        place: true,
        position: hand,
        priority: 1,
        rotation: hand.first,
        scale: look.scale,
        size: { x: 36, y: 15 },
      });
      light.beams.add({ bullet, detach, tick: 0, way: travel(hand, 3.5 * lane - 0.25) });
      if (count % 2 === 0) void flash(turn, hand, 40 * count);
      await turn.pause(83 + (100 / 6) * sub);
    }
  }

  void send();
  await turn.pause(duration + 200);
  boss?.armUnrotate();
  await turn.pause(1800);
}

async function flash(turn: TavrinTurn, { x, y }: Hand, hue: number): Promise<void> {
  const ring = new KintarSprite({
    alpha: 0.6,
    anchor: 0,
    frames: [content.ibbBeamcircle],
    position: { x, y },
    scale: 0.25,
    tint: soft(hue),
  });
  const gone = turn.show(ring, true);
  turn.sound(sounds.sega, { gain: renderer.alpha.value });
  await Promise.all([ring.scale.modulate(renderer, 500, 1.5), ring.alpha.modulate(renderer, 500, 0)]);
  gone();
}
