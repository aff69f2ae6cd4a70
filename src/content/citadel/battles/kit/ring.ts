// A pair of compasses turns on the spot, and there a ring opens and spreads over the whole box, with its degrees.
import { content, sounds } from '#assets';
import { KintarMath, type KintarPoint, KintarUtils, KintarValue } from '#engine/core';
import { KintarCircle, KintarObject, KintarRectangle, KintarSprite } from '#engine/scene';
import { battler, box, shake } from '#framework';
import { renderer } from '#game/core';
import { BENEATH, cross, MARKS, WOOD } from './pencil';
import { DIAGONAL, inBox } from './place';
import { burn, Wave } from './wave';

export interface RingOptions {
  /** Milliseconds until it is there, and those of the star. */
  approach?: number;
  star?: number;
  /** How large it opens, in how many milliseconds, and how long it stays so. */
  radius?: number;
  grow?: number;
  hold?: number;
  /** By how much it then widens in a tick. */
  speed?: number;
}

const WIDTH = 2;
const FAR = 240;
const RIM = 2.5;

/** Four bars come from as many sides, and meet where it will be. */
async function announce(middle: KintarPoint, ms: number): Promise<void> {
  const bars = [0, 90, 180, 270].map(
    rotation =>
      new KintarRectangle({
        alpha: 0.2,
        anchor: { x: -1, y: 0 },
        fill: 0xffffff,
        position: middle.add(KintarMath.ray(rotation, FAR)),
        rotation,
        size: { x: 30, y: 2 },
      }),
  );
  renderer.attach('menu', ...bars);
  sounds.node.instance(renderer).gain.value *= 0.4;
  sounds.frypan.instance(renderer, 0.07).rate.value = 1.3;
  await Promise.all(bars.map(({ position }) => position.modulate(renderer, ms, middle)));
  renderer.detach('menu', ...bars);
  sounds.bomb.instance(renderer);
  void shake(2, 500);
}

/** How wide the protractor is at most, how thick its marks are, and how far it is from the ring. */
const PLATE = 7;
const MARK = 1;
const BESIDE = 1;
/** The radii of the ring from which on there is room for long marks, and for short ones. */
const SMALL = 8;
const ROOMY = 30;

/** A protractor inside the ring: long marks at each thirty degrees, and short ones at each ten. */
class Scale extends KintarObject {
  readonly #plate = WOOD.map(({ color, part }) => ({ circle: new KintarCircle({ anchor: 0, stroke: color }), part }));
  readonly #marks = KintarUtils.populate(36, index => {
    const isLong = index % 3 === 0;
    const size = { x: (isLong ? 0.75 : 0.35) * PLATE, y: MARK };
    return {
      isLong,
      mark: new KintarRectangle({ anchor: { x: 1, y: 0 }, border: 0, fill: MARKS, rotation: 10 * index, size }),
      way: KintarMath.ray(10 * index, 1),
    };
  });

  constructor(position: KintarPoint) {
    super({ position, priority: BENEATH });
    this.attach(...this.#plate.map(({ circle }) => circle), ...this.#marks.map(({ mark }) => mark), ...cross(MARKS));
  }

  widen(radius: number): void {
    const end = Math.max(radius - BESIDE, 0);
    const wide = Math.min(PLATE, end / 2);
    let edge = end;
    for (const { circle, part } of this.#plate) {
      circle.border = radius < SMALL ? 0 : part * wide;
      circle.radius = edge - (part * wide) / 2;
      edge -= part * wide;
    }
    for (const { isLong, mark, way } of this.#marks) {
      mark.position.set(way.x * end, way.y * end);
      mark.scale.x = wide / PLATE;
      mark.alpha.value = radius >= (isLong ? SMALL : ROOMY) ? 1 : 0;
    }
  }
}

/** A dark rim on both sides of a ring, so that it stands out where it crosses other lines. */
class Rims extends KintarObject {
  readonly #rims = [
    { off: -BESIDE / 2, wide: BESIDE },
    { off: WIDTH + RIM / 2, wide: RIM },
  ].map(({ off, wide }) => ({ circle: new KintarCircle({ anchor: 0, border: wide, stroke: 0 }), off }));

  constructor() {
    super();
    this.attach(...this.#rims.map(({ circle }) => circle));
  }

  widen(radius: number): void {
    for (const { circle, off } of this.#rims) circle.radius = Math.max(radius + off, 0);
  }
}

async function shine(position: KintarPoint, ms: number): Promise<void> {
  const picture = new KintarSprite({ anchor: 0, frames: [content.ibbCirclestar], scale: 0.5 });
  const star = new KintarObject({ alpha: 0.5, objects: [picture], position, scale: 0, spin: 10 });
  battler.bullets.attach(star);
  await star.scale.modulate(renderer, ms, 1.5, 1.5, 0);
  battler.bullets.detach(star);
}

export async function ring(
  fx: number,
  fy: number,
  { approach = 300, grow = 300, hold = 100, radius = 15, speed = 5, star = 300 }: RingOptions = {},
): Promise<void> {
  const middle = inBox(fx, fy);
  if (approach > 0) await announce(middle, approach);
  if (star > 0) await shine(middle, star);
  if (grow <= 0 && hold <= 0 && speed === 0) return;

  const hole = new KintarValue(grow > 0 ? -WIDTH : radius);
  const wave = new Wave(middle);
  const scale = new Scale(middle);
  const rims = new Rims();
  wave.circle.attach(rims);
  let isSpreading = false;
  wave.circle.on('tick', () => {
    if (isSpreading) hole.value += speed;
    scale.widen(hole.value);
    rims.widen(hole.value);
    if (wave.spread(hole.value, WIDTH)) burn();
  });
  battler.bullets.attach(scale, wave.circle);
  sounds.appear.instance(renderer);
  if (grow > 0) await hole.modulate(renderer, grow, radius);
  if (hold > 0) await renderer.pause(hold);
  if (speed !== 0) {
    isSpreading = true;
    await renderer.when(() => hole.value > box.sx * DIAGONAL || hole.value < 0);
  }
  battler.bullets.detach(scale, wave.circle);
}
