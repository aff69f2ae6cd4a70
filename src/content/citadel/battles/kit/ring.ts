// A ring opens where a star has been, and spreads over the whole box.
import { content, sounds } from '#assets';
import { KintarMath, type KintarPoint, KintarValue } from '#engine/core';
import { KintarRectangle, KintarSprite } from '#engine/scene';
import { battler, box, shake } from '#framework';
import { renderer } from '#game/core';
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

async function shine(position: KintarPoint, ms: number): Promise<void> {
  const star = new KintarSprite({
    alpha: 0.5,
    anchor: 0,
    frames: [content.ibbCirclestar],
    position,
    scale: 0,
    spin: 10,
  });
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
  let isSpreading = false;
  wave.circle.on('tick', () => {
    if (isSpreading) hole.value += speed;
    if (wave.spread(hole.value, WIDTH)) burn();
  });
  battler.bullets.attach(wave.circle);
  sounds.appear.instance(renderer);
  if (grow > 0) await hole.modulate(renderer, grow, radius);
  if (hold > 0) await renderer.pause(hold);
  if (speed !== 0) {
    isSpreading = true;
    await renderer.when(() => hole.value > box.sx * DIAGONAL || hole.value < 0);
  }
  battler.bullets.detach(wave.circle);
}
