// Arcs spiral in on a place. Then everything is white but that place, and the hole in the light grows from there.
import { content, sounds } from '#assets';
import { KintarMath, type KintarPoint, KintarUtils, KintarValue } from '#engine/core';
import { KintarObject, KintarSprite } from '#engine/scene';
import { battler, box, shake } from '#framework';
import { renderer } from '#game/core';
import { DIAGONAL, inBox } from './place';
import { Wave } from './wave';

/** How fast the light spreads in its first tick, and by how much faster in each one after it. */
const BURST = 16;
const FASTER = 2;
/** The hole opens this far, waits, and then widens by so much in a tick. */
const HOLE = 12;
const WAIT = 100;
const WIDENS = 5;

const ARCS = 8;

async function charge(middle: KintarPoint, ms: number): Promise<void> {
  const distance = new KintarValue(60);
  const arcs = KintarUtils.populate(ARCS, () => new KintarSprite({ anchor: 0, frames: [content.ibbArccircle] }));
  const wheel = new KintarObject({ alpha: 0, objects: arcs, position: middle, rotation: -45 });
  const place = () => {
    for (const [index, arc] of arcs.entries()) {
      const angle = (360 * index) / ARCS;
      arc.position.set(KintarMath.ray(angle, distance.value));
      // The picture shows an arc on the diagonal.
      arc.rotation.value = angle + 45;
    }
  };
  place();
  wheel.on('tick', place);
  sounds.appear.instance(renderer);
  renderer.attach('menu', wheel);
  await Promise.all([
    distance.modulate(renderer, ms, 0),
    wheel.rotation.modulate(renderer, ms, 45),
    wheel.alpha.modulate(renderer, ms, 0.7),
  ]);
  renderer.detach('menu', wheel);
  sounds.bomb.instance(renderer);
  shake(2, 500);
}

export async function ringflash(fx: number, fy: number, warning = 1500): Promise<void> {
  const middle = inBox(fx, fy);
  await charge(middle, warning);

  const wave = new Wave(middle);
  const hole = new KintarValue();
  let light = 0;
  let speed = BURST;
  let isSpreading = false;
  wave.circle.on('tick', () => {
    if (light < box.sx * DIAGONAL) {
      light += speed;
      speed += FASTER;
    }
    if (isSpreading) hole.value += WIDENS;
    wave.spread(hole.value, light);
  });
  battler.bullets.attach(wave.circle);
  await hole.modulate(renderer, 100, HOLE);
  await renderer.pause(WAIT);
  isSpreading = true;
  await renderer.when(() => hole.value > box.sx * DIAGONAL);
  battler.bullets.detach(wave.circle);
}
