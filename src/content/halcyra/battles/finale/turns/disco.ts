// Two fans of light turn, one after the other. Blue rays spare a heart that keeps still. A shot at the DJ swaps the
// colors.
import { content, sounds } from '#assets';
import { repeat, type Timetable } from '#content/common';
import { hasGoneOnKilling } from '#content/common/story/run';
import { KintarValue } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarObject, KintarRectangle } from '#engine/scene';
import { type BulletColor, box } from '#framework';
import { renderer, rng } from '#game/core';
import { vxb } from '../kit';
import { DAMAGE } from '../kit/thrown';
import type { Piece, Show } from './score';

const WIDTH = 1000;

const fills = { blue: 0x00a2e8, orange: 0xff993d, white: 0xffffff };

/** The ray that comes in with a turn, and the one that goes out. */
const FIRST = 0;
const LAST = 4;

const coin = () => rng.attack.next() >= 0.5;

/** What both fans dance to. */
interface Beat {
  /** The other color: blue, or orange where Vexalon means it. */
  color: 'blue' | 'orange';
  isInverted: boolean;
  /** The angle from one ray to the next. */
  step: number;
}

class Fan extends KintarObject {
  /** By ray, whether it has the other color. */
  readonly #colored = [true, coin(), coin(), coin(), coin()];
  readonly #rays: KintarHitbox[];
  readonly #turn = new KintarValue();

  constructor(
    side: -1 | 1,
    readonly beat: Beat,
  ) {
    super({ position: { x: 70 * side, y: 57 } });
    // Both begin above the box and turn downwards.
    const start = side < 0 ? -2.5 * beat.step : 180 + 2.5 * beat.step;
    this.#rays = this.#colored.map((_, index) => this.#ray(start - side * beat.step * index));
    this.#rays[FIRST].alpha.value = 0;
    this.objects = this.#rays;
    this.on('tick', () => {
      this.rotation.value = -side * this.#turn.value;
      for (const [index, ray] of this.#rays.entries()) this.#light(ray, index);
    });
  }

  /** Turns on by one ray. */
  async advance(ms: number): Promise<void> {
    const { step } = this.beat;
    await Promise.all([
      this.#rays[FIRST].alpha.modulate(renderer, ms, 1),
      this.#rays[LAST].alpha.modulate(renderer, ms, 0),
      this.#turn.modulate(renderer, ms, 0, step, step),
    ]);
    // It is back where it was, and the colors have moved on instead.
    this.#colored.pop();
    this.#colored.unshift(coin());
    this.#turn.value = 0;
    this.#rays[FIRST].alpha.value = 0;
    this.#rays[LAST].alpha.value = 1;
  }

  #ray(rotation: number): KintarHitbox {
    const shape = { anchor: { x: -1, y: 0 }, size: { x: WIDTH, y: 2 } };
    return new KintarHitbox({
      ...shape,
      metadata: { bullet: true, damage: DAMAGE },
      objects: [new KintarRectangle({ ...shape, stroke: -1 })],
      rotation,
    });
  }

  #light(ray: KintarHitbox, index: number): void {
    const { color, isInverted } = this.beat;
    const look: BulletColor & keyof typeof fills = this.#colored[index] === isInverted ? 'white' : color;
    ray.metadata.color = look;
    ray.metadata.bullet = ray.alpha.value > 0.5;
    ray.fill = fills[look];
  }
}

/** The lights, and whoever runs them. */
function light(show: Show, ms: number): Timetable<Show> {
  const isHard = hasGoneOnKilling();
  const beat: Beat = { color: isHard ? 'orange' : 'blue', isInverted: false, step: isHard ? 60 : 45 };
  const fans = [new Fan(-1, beat), new Fan(1, beat)];
  const picture = new KintarAnimation({
    active: true,
    anchor: { x: 0 },
    position: { y: -3 },
    resources: content.ibcVexalonDjdisco,
  });
  const booth = new KintarRectangle({
    anchor: { x: 0 },
    border: 1,
    fill: 0,
    position: { y: -4 },
    size: { x: 24, y: 18 },
    stroke: fills.white,
  });
  const dj = new KintarHitbox({
    anchor: { x: 0 },
    metadata: { shootable: true },
    objects: [booth, picture, ...fans],
    position: { x: box.x, y: box.y - 57 },
    size: { x: 14, y: 10 },
  });
  dj.on('shot', () => {
    sounds.noise.instance(renderer);
    beat.isInverted = !beat.isInverted;
    picture.use(beat.isInverted ? content.ibcVexalonDjdiscoInv : content.ibcVexalonDjdisco);
  });
  renderer.attach('menu', dj);
  show.clear = () => renderer.detach('menu', dj);
  const turns = isHard ? 10 : 15;
  const dance = repeat(turns, ms, index => [
    isHard && index < turns - 1 ? vxb.paratrooper({ shotSpeed: 7 }) : undefined,
    fans[index % 2].advance(ms),
  ]);
  return [ms, dance, ms];
}

/** Each turn of the lights takes so many milliseconds. */
export const disco = (ms: number): Piece => ({ steps: [show => light(show, ms)], width: 80 });
