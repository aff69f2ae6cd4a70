// Two emitters take their places and charge; then lightning strikes between them.
import { content, sounds } from '#assets';
import { KintarMath, KintarPoint, KintarUtils, type PlainPoint } from '#engine/core';
import { KintarAnimation, KintarHitbox } from '#engine/scene';
import { box } from '#framework';
import { renderer } from '#game/core';
import { baseDM, DIAGONAL } from './place';

/** All in milliseconds. 0 leaves that phase out. */
export interface LightningTimes {
  /** Until the emitters are in their places, and what they wait there. */
  approach?: number;
  hold?: number;
  charge?: number;
  /** Half of it the bolt hurts; in the other half it fades. */
  strike?: number;
}

/** From how far beside the middle the emitters come. */
const APART = 100;
/** The length of one piece of the arc. */
const PIECE = 14;

/** The arc, in pieces that lie end to end. The last one is cut so that it ends with the bolt. */
const arc = (length: number): KintarAnimation[] =>
  KintarUtils.populate(length / PIECE, index => {
    const left = length - index * PIECE;
    return new KintarAnimation({
      active: true,
      anchor: { x: -1, y: 0 },
      position: { x: index * PIECE },
      resources: content.ibbBuzzlightning,
      scale: { x: 1, y: 1.5 },
      subcrop: { right: Math.max(PIECE - left, 0) },
    });
  });

export async function lightning(
  from: PlainPoint,
  to: PlainPoint,
  { approach = 400, charge = 133, hold = 0, strike = 400 }: LightningTimes = {},
  isHeard = true,
): Promise<void> {
  const start = new KintarPoint(from);
  const middle = start.add(to).divide(2);
  const angle = start.angleTo(to);
  const length = start.extentOf(to);
  const comes = approach > 0;

  const emitters = [180, 0].map(side => {
    const end = side ? start : new KintarPoint(to);
    const emitter = new KintarAnimation({
      alpha: comes ? 0 : 1,
      anchor: 0,
      position: comes ? middle.add(KintarMath.ray(angle + side, APART)) : end,
      resources: content.ibbLightningEmitter,
      rotation: angle + 180 - side,
      scale: 0.5,
    });
    return { emitter, end };
  });
  const bolt = new KintarHitbox({
    anchor: { x: -1, y: 0 },
    metadata: { bullet: false, damage: baseDM },
    position: start,
    rotation: angle,
    size: { x: length, y: 8 },
  });
  const show = (frame: number) => {
    for (const { emitter } of emitters) emitter.index = frame;
  };
  const pictures = emitters.map(({ emitter }) => emitter);
  renderer.attach('menu', bolt, ...pictures);

  if (comes) {
    await Promise.all(
      emitters.flatMap(({ emitter, end }) => [
        emitter.position.modulate(renderer, approach, end),
        emitter.alpha.modulate(renderer, approach, 1),
      ]),
    );
  }
  if (hold > 0) await renderer.pause(hold);
  for (const frame of [1, 2]) {
    show(frame);
    if (charge > 0) await renderer.pause(charge / 2);
  }

  bolt.attach(...arc(length));
  if (isHeard) sounds.lightningstrike.instance(renderer);
  bolt.metadata.bullet = true;
  await renderer.pause(strike / 2);
  bolt.metadata.bullet = false;
  if (strike > 0) await bolt.alpha.modulate(renderer, strike / 4, 0);
  renderer.detach('menu', bolt);
  if (strike > 0)
    await Promise.all(pictures.map(({ alpha }, index) => alpha.modulate(renderer, (strike / 4) * (index + 1), 0)));
  renderer.detach('menu', ...pictures);
}

/** How far over the edge of the box the emitters stand. */
const BEYOND = 5;

/** Bolts right across the box at these places on the screen. They are heard as one. */
export async function lightningAcross(
  isVertical: boolean,
  places: readonly number[],
  times?: LightningTimes,
): Promise<void> {
  const { x1, x2, y1, y2 } = box;
  await Promise.all(
    places.map((place, index) =>
      isVertical
        ? lightning({ x: place, y: y1 - BEYOND }, { x: place, y: y2 + BEYOND }, times, index === 0)
        : lightning({ x: x1 - BEYOND, y: place }, { x: x2 + BEYOND, y: place }, times, index === 0),
    ),
  );
}

/** Bolts through the middle of the box, turned by these angles. */
export async function lightningAngle(angles: readonly number[], times?: LightningTimes): Promise<void> {
  const middle = new KintarPoint(box);
  const radius = (box.sx / 2) * DIAGONAL + 10;
  await Promise.all(
    angles.map((angle, index) => {
      const reach = KintarMath.ray(angle, radius);
      return lightning(middle.add(reach), middle.subtract(reach), times, index === 0);
    }),
  );
}
