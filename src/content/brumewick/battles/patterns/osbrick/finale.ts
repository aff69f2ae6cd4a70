// The last point of Osbrick's list. He wrote it nine years ago and has added to it ever since.
import { content } from '#assets';
import { type BoneState, boxCheck } from '#content/common';
import { KintarAnimation, type KintarObject, KintarSprite } from '#engine/scene';
import { battler, box, distanceGravity, sineWaver } from '#framework';
import { renderer } from '#game/core';
import { above, beside, corner, middle } from './pots';
import { blue, both, mirrored, play, type Step, spaced, times, white } from './steps';

const hug = both(white(10, 3), white(-60, 3));

/** Six pots, one after the other, from one side of the box to the other. */
const sweep = [above(100), 600, ...spaced(250, ...[120, 140, 160, 180, 190].map(above)), 1150];
const sweepBack = mirrored(...sweep);

/** It begins on the side where the child isn't. */
const chase = [
  ...[blue(80, 4), 300, ...sweep, ...sweepBack],
  ...[100, 110, 120].flatMap(x => [white(10, 3), white(-60, 3), 700, above(x), 200]),
];

const hotFloor = (pot: Step) => [600, pot, 500, ...both(white(30, 3), white(-40, 3)), 400];

/** Lets something that does no harm fly until it is gone, or the attack has been ended. */
function decorate(state: BoneState, object: KintarObject, isGone: () => boolean): void {
  battler.bullets.attach(object);
  object.on('tick', () => {
    if (state.d || isGone()) battler.bullets.detach(object);
  });
}

/** An airship from each side, with an announcement. */
function sendBlimps(state: BoneState): undefined {
  const start = renderer.time;
  for (const [index, side, phase] of [
    [0, -1, 0],
    [1, 1, 0.2],
  ]) {
    const blimp = new KintarAnimation({
      alpha: 0.7,
      anchor: 0,
      index,
      position: { x: box.x + (side * box.sx) / 2, y: box.y },
      priority: 10,
      resources: content.ibbBlimpstrat,
      velocity: { x: -2 * side },
    });
    blimp.on('tick', () => {
      blimp.position.y = box.y + sineWaver(start, 1000, -2, 2, phase);
    });
    decorate(state, blimp, () => (box.x - blimp.x) * side > box.sx / 2 + 50);
  }
}

/** Juggles two bones in the background; the stronger the throw, the farther they fly. */
const juggle = (state: BoneState, strength: number) => (): undefined => {
  for (const side of [-1, 1]) {
    const bone = new KintarSprite({
      alpha: 0.7,
      anchor: 0,
      frames: [content.ibbSpecatkBone],
      gravity: { y: distanceGravity(-5, box.sy) },
      position: { x: box.x + side * (box.sx / 2 + 5), y: box.y2 - 5 },
      scale: 1 + strength / 2,
      spin: -30,
      velocity: { x: -side * (2.5 + strength), y: -5 },
    });
    decorate(state, bone, () => boxCheck(bone.position, 10));
  }
};

export async function finale(state: BoneState): Promise<void> {
  const volley = (first: number, second: number): Step[] => [
    ...[300, juggle(state, first), 500],
    ...[juggle(state, second), ...both(white(15, 3), white(-55, 3)), 700],
  ];
  await play(state, [
    ...[600, ...spaced(900, hug, hug, middle), 900],
    ...[...sweep, ...sweepBack],
    () => (battler.SOUL.x < 160 ? chase : mirrored(...chase)),
    1000,
    ...times(2, [...hotFloor(mirrored(beside())[0]), ...hotFloor(beside())]).flat(),
    ...[1000, ...both(corner), 1500],
    () => sendBlimps(state),
    ...times(2, [...both(white(15, 3, [1, 10, 20])), 1000]).flat(),
    ...[...both(above(100)), ...volley(0, 1)],
    ...[...both(above(120)), ...volley(0.5, 0.5)],
    ...[...both(above(130)), ...volley(0, 1)],
    ...mirrored({ ...middle, charge: 300, move: 1200, scale: 2.5 }),
  ]);
  await battler.music?.gain.modulate(renderer, 2000, 0);
}
