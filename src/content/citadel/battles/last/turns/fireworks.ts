// Rockets rise behind the box and burst above it.
import { content, sounds } from '#assets';
import { brez, screenCheck } from '#content/common';
import { KintarMath, type PlainPoint } from '#engine/core';
import { KintarAnimation, KintarSprite } from '#engine/scene';
import { battler, box, distanceGravity, quickshadow, shake } from '#framework';
import { renderer, rng } from '#game/core';
import { soft } from './colors';
import type { TavrinTurn } from './turn';

/**
 * Rockets start at this y, and their gravity is worked out from it, so both have to use the same
 * value.
 */
const GROUND = 240;
/** How many bullets a ring has, and how far each ring is turned from the one before. */
const RING = 16;
/**
 * Bullets in a ring stand 22.5 degrees apart, and six turns of 3.75 make 22.5. Up to six rings
 * therefore fill the gaps evenly, and a seventh would fly in the tracks of the first, but for
 * rounding.
 */
const TWIST = 3.75;

interface Rocket {
  x: number;
  /** Where it bursts. */
  height: number;
  speed: number;
  rings: number;
  /** The last one is slow and low to hear. */
  pitch: number;
  shaking: number;
}

export async function fireworks(turn: TavrinTurn, isHard = false): Promise<void> {
  await turn.wait(brez(120, 65));
  const { priority } = battler.box;
  // Lifts the box over the rockets (0.5) and their shadows (0.25), while bullets (2) stay over the
  // box. Without this the rockets would not rise behind it.
  priority.value = 1;
  turn.atEnd(() => {
    priority.value = 0;
  });
  for (let left = isHard ? 15 : 11; left > 0; left--) {
    // One number ties three things together. At 0 the rocket bursts at y 40, with pitch 1.1 and
    // 700 ms until the next; at 1 it bursts lower, at y 80, with pitch 0.9 and 1000 ms.
    const high = rng.attack.next();
    const x = box.x1 + rng.attack.next() * box.sx;
    const speed = isHard ? 9 : 7;
    launch(turn, { height: 40 + 40 * high, pitch: 1.1 - 0.2 * high, rings: isHard ? 3 : 2, shaking: 500, speed, x });
    await turn.pause(700 + 300 * high);
  }
  const speed = isHard ? 5.5 : 3.5;
  // Lies between 0.45 and 0.55, below the 0.6 that `burst` tests for, so the last rocket alone
  // gets the deep boom.
  const pitch = 0.55 - 0.1 * rng.attack.next();
  launch(turn, { height: 40, pitch, rings: isHard ? 6 : 5, shaking: 1000, speed, x: 160 });
  await turn.pause(isHard ? 3500 : 4000);
}

function launch(turn: TavrinTurn, rocket: Rocket): void {
  const { height, pitch, speed, x } = rocket;
  // The burst depends on the rocket getting up to `height`, so speed and gravity belong together.
  // Gravity is worked out from twice the climb: from 240 up to 40 that is 400, not 200.
  const picture = new KintarAnimation({
    active: true,
    anchor: { x: 0 },
    gravity: { y: distanceGravity(speed, 2 * (GROUND - height)) },
    position: { x, y: GROUND },
    priority: 0.5,
    resources: content.ibbFirework,
    velocity: { y: -speed },
  });
  let hue = 0;
  const gone = turn.show(picture, true);
  turn.sound(sounds.starfall, { rate: pitch });
  picture.on('tick', () => {
    if (picture.y <= height) {
      gone();
      // The star of the burst goes on with the color that the rocket has reached.
      burst(turn, rocket, picture.position, hue);
      return;
    }
    picture.tint = soft(hue);
    const shadow = quickshadow(picture);
    shadow.priority.value = 0.25;
    shadow.tint = picture.tint;
    hue += 12;
  });
}

function burst(turn: TavrinTurn, { pitch, rings, shaking }: Rocket, { x, y }: PlainPoint, hue: number): void {
  void blaze(turn, { x, y }, hue);
  turn.sound(sounds.boom, { offset: 0.2, rate: pitch < 0.6 ? 0.8 : 1.6 });
  void shake(2, shaking);
  for (let ring = 0; ring < rings; ring++) {
    for (let index = 0; index < RING; index++) {
      // For example, index 1 in ring 1 gives 22.5 + 3.75 = 26.25, rounded to 26 degrees.
      const angle = Math.round((360 * index) / RING + TWIST * ring);
      const way = KintarMath.ray(angle, 1);
      // Later rings start farther out and fly faster, so they draw apart: ring 0 starts in the
      // middle with speed 4, ring 2 starts 6 away with about 4.29.
      const { bullet, detach } = turn.launch({
        alpha: 0.8,
        objects: [new KintarSprite({ anchor: 0, frames: [content.ibbStardrop], rotation: -45 })],
        place: true,
        position: { x: x + 3 * ring * way.x, y: y + 3 * ring * way.y },
        priority: 2,
        rotation: 45,
        scale: 0.75,
        size: 8,
        spin: rng.attack.next() < 0.5 ? -3 : 3,
        velocity: { x: (4 + ring / 7) * way.x, y: (4 + ring / 7) * way.y },
      });
      bullet.on('tick', () => {
        if (screenCheck(bullet.position, 10)) detach();
      });
    }
  }
}

async function blaze(turn: TavrinTurn, position: PlainPoint, start: number): Promise<void> {
  const star = new KintarSprite({
    anchor: 0,
    frames: [content.ibbGalaxystar],
    position,
    priority: 5,
    scale: 0.25,
    spin: 3,
    tint: soft(start),
  });
  let hue = start;
  star.on('tick', () => {
    hue += 24;
    star.tint = soft(hue);
  });
  const gone = turn.show(star, true);
  // Growing and fading take the same second, so the star is already invisible when it is removed.
  await Promise.all([star.scale.modulate(renderer, 1000, 4), star.alpha.modulate(renderer, 1000, 0)]);
  gone();
}
