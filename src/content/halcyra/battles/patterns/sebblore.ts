// Beside Tadrookex, its master, Sebblore draws a ring of stars around the player. Alone it has each of them carry an
// arrow.
import { content, sounds } from '#assets';
import { type Bullet, boxCheck, chips, sendStarfly, Turn } from '#content/common';
import { KintarMath } from '#engine/core';
import { type KintarHitbox, KintarSprite } from '#engine/scene';
import { battler, box, sineWaver, throwSpecks } from '#framework';
import { renderer, rng } from '#game/core';
import { DAMAGE } from './damage';

/**
 * Fifteen stars at the 24 degrees that encircle puts between them make 360, so the ring closes;
 * change one number and the other has to follow.
 */
const STARS = 15;
const ROOM = 38;

/** They fly around the middle of the box, which sways among them. */
function encircle(turn: Turn): void {
  const start = renderer.time;
  const middle = { x: box.x, y: 160 };
  let sway = 0;
  const place = (bullet: KintarHitbox, index: number) => {
    const radius = ROOM + sineWaver(start, 750, -5, 5);
    const { value: angle } = bullet.rotation;
    // The phase puts neighbours about half a wave apart: star 1 gets 8/15, or 0.53, and star 2
    // gets 16/15 % 1, or 0.07. The ring looks jagged instead of swelling as one.
    const out = KintarMath.ray(angle - 90, sineWaver(start, 1500, radius, radius + 6, ((8 * index) / STARS) % 1));
    const aside = KintarMath.ray(sway, 5);
    bullet.position.set(middle.x + out.x + aside.x, middle.y + out.y + aside.y);
  };
  for (let index = 0; index < STARS; index++) {
    const { bullet } = sendStarfly(turn, { rotation: -24 * index, scale: 0.5 });
    place(bullet, index);
    bullet.on('tick', () => {
      // All the stars share this angle, so only the first advances it. If each did, it would turn
      // by 60 degrees a tick instead of 4.
      if (index === 0) sway += 4;
      bullet.rotation.value -= 2;
      place(bullet, index);
    });
  }
}

/** An arrow leaves its star at some point, and flies to where the heart is then. */
function arm(turn: Turn, carrier: Bullet, sway: () => number): void {
  // Taken before the star has swayed, since the sway is added to it anew in each tick.
  const height = carrier.bullet.y;
  const launchAt = box.x1 + 35 + rng.attack.next() * (box.sx - 70);
  const arrow = turn.launch({
    objects: [new KintarSprite({ anchor: 0, frames: [content.ibbTiparrow], rotation: -45 })],
    position: carrier.bullet.position.add(10, 0),
    rotation: 180,
    scale: 0.5,
    size: { x: 28, y: 3 },
    velocity: { x: -3 },
  });
  const { bullet, detach } = arrow;
  let flies = false;
  let falls = false;
  bullet.on('tick', () => {
    if (falls) return;
    if (flies) {
      if (boxCheck(bullet.position, 10)) detach();
      return;
    }
    bullet.position.y = height + sway();
    // The aim follows the heart up to the tick of the launch, and the velocity is then set from it
    // once, so the arrow flies straight on.
    bullet.rotation.value = bullet.position.angleTo(battler.SOUL.position);
    if (bullet.x > launchAt) return;
    flies = true;
    bullet.velocity.set(KintarMath.ray(bullet.rotation.value, 4));
    sounds.arrow.instance(renderer);
    throwSpecks(bullet.position, { angle: bullet.rotation.value + 180, spread: 30, tints: chips.gold });
  });
  // An arrow whose star goes before the launch fades out, unable to hurt. One that already flies
  // no longer depends on its star.
  void turn.wait(carrier.detached).then(async () => {
    if (flies || arrow.gone) return;
    falls = true;
    bullet.metadata.bullet = false;
    bullet.velocity.set(0);
    void bullet.scale.modulate(turn, 150, 2);
    await bullet.alpha.modulate(turn, 150, 0);
    detach();
  });
}

function volley(turn: Turn): void {
  turn.repeat(async () => {
    const start = renderer.time;
    // Pulls the height 15% towards box.y: 50 away becomes 42.5.
    const height = box.y + 0.85 * (box.y1 + rng.attack.next() * box.sy - box.y);
    const phase = rng.attack.next();
    // Star and arrow use this same function, with one start and phase, and so stay level.
    const sway = () => sineWaver(start, 2000, -3, 3, phase);
    const flight = sendStarfly(turn, {
      metadata: { hit: false },
      position: { x: box.x2 + 5, y: height },
      priority: -10,
      velocity: { x: -3 },
    });
    const { bullet, detach } = flight;
    arm(turn, flight, sway);
    bullet.on('tick', () => {
      bullet.position.y = height + sway();
      if (bullet.x < box.x1 - 5) detach();
    });
    await turn.pause(750);
  });
}

/** Attacks until the turn ends, beside its master or alone. */
export const sebblore = (inCompany = false): void => (inCompany ? encircle : volley)(new Turn(DAMAGE));
