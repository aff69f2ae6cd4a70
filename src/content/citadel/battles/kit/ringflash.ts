// Arcs spiral in on a place. Then everything is white but that place, and the hole in the light grows from there.
import { content, sounds } from '#assets';
import { KintarMath, type KintarPoint, KintarUtils, KintarValue } from '#engine/core';
import { KintarObject, KintarSprite } from '#engine/scene';
import { battler, box, shake } from '#framework';
import { renderer } from '#game/core';
import { type Control, dogtrigger, goesOn, type PieceOptions } from './control';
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

interface Warning {
  middle: KintarPoint;
  ms: number;
  priority?: number;
  control?: Control;
}

/** Tells whether the light comes. */
async function charge({ control, middle, ms, priority }: Warning): Promise<boolean> {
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
  renderer.attach('menu', wheel);
  const closing = Promise.all([
    distance.modulate(renderer, ms, 0),
    wheel.rotation.modulate(renderer, ms, 45),
    wheel.alpha.modulate(renderer, ms, 0.7),
  ]);
  const isComing = await goesOn(closing, control);
  renderer.detach('menu', wheel);
  if (!isComing) return false;
  sounds.bomb.instance(renderer);
  void shake(2, 500);
  return true;
}

export async function ringflash(
  fx: number,
  fy: number,
  warning = 1500,
  { control, damage, factor = 1, priority }: PieceOptions = {},
): Promise<void> {
  if (control?.active === false) return;
  const middle = inBox(fx, fy);
  if (!(await charge({ control, middle, ms: warning / factor, priority }))) return;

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
  battler.bullets.attach(wave.circle);

  async function open(): Promise<void> {
    await hole.modulate(renderer, 100, HOLE);
    await renderer.pause(WAIT);
    isSpreading = true;
    await renderer.when(() => hole.value > box.sx * DIAGONAL);
  }
  await goesOn(Promise.race([open(), caught.promise]), control);
  if (!caught.active) {
    const { alpha, scale } = wave.circle;
    await Promise.all([alpha.modulate(renderer, 500, 0), scale.modulate(renderer, 500, 2)]);
  }
  battler.bullets.detach(wave.circle);
}
