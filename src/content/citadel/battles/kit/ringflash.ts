// Arcs spiral in on a place. Then everything is white but that place, and the hole in the light grows from there.
import { content, sounds } from '#assets';
import type { Turn } from '#content/common';
import { KintarMath, type KintarPoint, KintarUtils, KintarValue } from '#engine/core';
import { KintarObject, KintarSprite } from '#engine/scene';
import { box, shake } from '#framework';
import { renderer } from '#game/core';
import { dogtrigger, type PieceOptions } from './control';
import { DIAGONAL, inBox } from './place';
import { burn, Wave } from './wave';

/** How fast the light spreads in its first tick, and by how much faster in each one after it. */
const BURST = 16;
const FASTER = 2;
/** The hole opens this far, waits, and then widens by so much in a tick. */
const HOLE = 12;
const WAIT = 100;
const WIDENS = 5;
/** How far from the middle nothing happens to a heart. */
const SHELTER = 8;

const ARCS = 8;

async function charge(turn: Turn, middle: KintarPoint, ms: number, priority?: number): Promise<void> {
  const distance = new KintarValue(60);
  const arcs = KintarUtils.populate(ARCS, () => new KintarSprite({ anchor: 0, frames: [content.ibbArccircle] }));
  const wheel = new KintarObject({ alpha: 0, objects: arcs, position: middle, priority, rotation: -45 });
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
  const hide = turn.show(wheel, true);
  await Promise.all([
    distance.modulate(turn, ms, 0),
    wheel.rotation.modulate(turn, ms, 45),
    wheel.alpha.modulate(turn, ms, 0.7),
  ]);
  hide();
  sounds.bomb.instance(renderer);
  void shake(2, 500);
}

export async function ringflash(
  turn: Turn,
  fx: number,
  fy: number,
  warning = 1500,
  { damage, factor = 1, priority }: PieceOptions = {},
): Promise<void> {
  const middle = inBox(fx, fy);
  await charge(turn, middle, warning / factor, priority);

  const wave = new Wave(middle);
  const hole = new KintarValue();
  let light = 0;
  let speed = BURST;
  let isSpreading = false;
  /** The dog that guards the heart has caught it. */
  const caught = KintarUtils.hyperpromise();
  const meet = () => {
    if (!dogtrigger.value) return burn(damage);
    dogtrigger.value();
    caught.resolve();
  };
  wave.circle.on('tick', () => {
    if (light < box.sx * DIAGONAL) {
      light += speed;
      speed += FASTER;
    }
    if (isSpreading) hole.value += WIDENS;
    // A heart that waits in the middle is safe before the hole has opened around them.
    if (wave.spread(hole.value, light) && wave.distance >= SHELTER && caught.active) meet();
  });
  const hide = turn.show(wave.circle);

  async function open(): Promise<void> {
    await hole.modulate(turn, 100, HOLE);
    await turn.pause(WAIT);
    isSpreading = true;
    await turn.when(() => hole.value > box.sx * DIAGONAL);
  }
  await turn.race(open(), caught.promise);
  if (!caught.active) {
    const { alpha, scale } = wave.circle;
    await Promise.all([alpha.modulate(turn, 500, 0), scale.modulate(turn, 500, 2)]);
  }
  hide();
}
