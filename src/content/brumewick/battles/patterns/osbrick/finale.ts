// The last point of Osbrick's list. He wrote it nine years ago and has added to it ever since.
import { content } from '#assets';
import { boxCheck, spaced, type Turn, times } from '#content/common';
import { KintarAnimation, type KintarObject, KintarSprite } from '#engine/scene';
import { battler, box, distanceGravity, sineWaver } from '#framework';
import { renderer } from '#game/core';
import { above, beside, corner, middle, slowMiddle } from './pots';
import { blue, both, mirrored, play, type Throw, white } from './steps';

const hug = both(white(10, 3), white(-60, 3));

/** Six pots, one after the other, from one side of the box to the other. */
const sweep = [above(100), 600, spaced(250, ...[120, 140, 160, 180, 190].map(above)), 1150];

/** It begins on the side where the child isn't. */
const chase = [
  ...[blue(80, 4), 300, sweep, mirrored(sweep)],
  ...[100, 110, 120].map(x => [white(10, 3), white(-60, 3), 700, above(x), 200]),
];

const hotFloor = (pot: Throw) => [600, pot, 500, both(white(30, 3), white(-40, 3)), 400];

/** Lets something that does no harm fly until it is gone. */
function decorate(turn: Turn, object: KintarObject, isGone: () => boolean): void {
  const leave = turn.show(object);
  object.on('tick', () => {
    if (isGone()) leave();
  });
}

/** An airship from each side, with an announcement. */
const sendBlimps: Throw = ({ turn }) => {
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
    decorate(turn, blimp, () => (box.x - blimp.x) * side > box.sx / 2 + 50);
  }
};

/** Juggles two bones in the background; the stronger the throw, the farther they fly. */
const juggle =
  (strength: number): Throw =>
  ({ turn }) => {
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
      decorate(turn, bone, () => boxCheck(bone.position, 10));
    }
  };

const volley = (first: number, second: number) => [
  ...[300, juggle(first), 500],
  ...[juggle(second), both(white(15, 3), white(-55, 3)), 700],
];

const steps = [
  ...[600, spaced(900, hug, hug, middle), 900],
  ...[sweep, mirrored(sweep)],
  () => (battler.SOUL.x < 160 ? chase : mirrored(chase)),
  1000,
  ...times(2, [hotFloor(mirrored(beside())), hotFloor(beside())]),
  ...[1000, both(corner), 1500],
  sendBlimps,
  ...times(2, [both(white(15, 3, [1, 10, 20])), 1000]),
  ...[both(above(100)), volley(0, 1)],
  ...[both(above(120)), volley(0.5, 0.5)],
  ...[both(above(130)), volley(0, 1)],
  mirrored(slowMiddle),
];

export async function finale(turn: Turn): Promise<void> {
  await play(turn, steps);
  await battler.music?.gain.modulate(renderer, 2000, 0);
}
