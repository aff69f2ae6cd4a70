// Greatdog sends a small one, which wants to play, too.
import { content, sounds } from '#assets';
import { type Bullet, boxCheck, screenCheck, Turn, trail } from '#content/common';
import { KintarMath } from '#engine/core';
import { FEET, KintarAnimation, type KintarHitbox, KintarSprite } from '#engine/scene';
import { battler, box, flourish } from '#framework';
import { renderer } from '#game/core';
import { DAMAGE } from './damage';
import { pup } from './pup';
import { watchHeart } from './watch';

/** Attacks, and ends by itself. */
export const greatdog = (variant: 0 | 1): Promise<void> => (variant === 0 ? yap : frisbee)(new Turn(DAMAGE));

/** It runs up and down beside the box and barks at the heart: seldom at one that moves, all the time at one that sits. */
async function yap(turn: Turn): Promise<void> {
  // A bark comes every 45 steps, not after a fixed time, so the number of steps per call below
  // sets how often it barks.
  const STEPS = 45;
  const small = pup(content.ibbPomwag, { x: -1, y: 0 }, { x: box.x2 + 10, y: box.y });
  let steps = 0;
  let way = -1;
  let barking = false;

  const bark = async () => {
    const { position } = small;
    // The bark is aimed once, at where the heart is now, and flies straight on at speed 5.
    const { bullet, detach } = turn.launch({
      objects: [new KintarSprite({ anchor: 0, frames: [content.ibbBark] })],
      place: true,
      position,
      size: { x: 21, y: 9 },
      velocity: KintarMath.ray(position.angleTo(battler.SOUL.position), 5),
    });
    bullet.on('tick', () => {
      if (screenCheck(bullet.position, 15)) detach();
    });
    sounds.bark.instance(renderer);
    flourish(2);
    barking = true;
    small.use(content.ibbPombark);
    await turn.pause(150);
    barking = false;
  };
  const run = (count: number, gait: typeof content.ibbPomwag) => {
    // While it barks, its picture is left alone, or the next step would replace the barking one at
    // once.
    if (!barking && small.animation.resources !== gait) small.use(gait);
    for (; count > 0; count--) {
      small.position.y += way;
      // The walls are tested after every single step, so the dog turns in time even when it takes
      // four steps in one call.
      if (small.y <= box.y1) way = 1;
      else if (small.y >= box.y2) way = -1;
      if (++steps % STEPS === 0) void bark();
    }
  };

  turn.show(small, true);
  // At exactly the heart's full speed a bark takes 45 calls, at any other movement about 23, and
  // at rest about 12.
  watchHeart(turn, distance => {
    if (distance === battler.stat.speed.compute()) run(1, content.ibbPomwag);
    else run(distance > 0 ? 2 : 4, content.ibbPomwalk);
  });
  await turn.pause(8000);
  turn.end();
}

/** It takes a run-up, and jumps for a frisbee: over a heart that lies low, at one that is in the air. */
async function frisbee(turn: Turn): Promise<void> {
  const look = pup(content.ibbPomwag, FEET, { x: 0, y: 1 });
  const runner = turn.launch({
    anchor: FEET,
    objects: [look],
    position: { x: box.x2 - 10, y: box.y2 },
    priority: 20,
    size: { x: 17, y: 15 },
  });
  const { bullet: small } = runner;
  small.on('tick', () => {
    if (boxCheck(small.position, 20)) runner.detach();
  });
  await turn.pause(250);
  for (let bark = 0; bark < 2; bark++) {
    sounds.bark.instance(renderer);
    flourish(2);
    look.use(content.ibbPombark);
    await turn.pause(150);
    look.use(content.ibbPomwag);
    await turn.pause(350);
  }

  look.use(content.ibbPomwalk);
  small.velocity.x = -0.2;
  small.gravity.x = -0.15;
  void small.scale.modulate(turn, 2000, { x: 1.5, y: 0.8 });
  const { SOUL } = battler;
  // The heart must be more than 15 above the dog's feet. If it stays lower, the dog runs on until
  // it has left the box, and the attack is over without a leap.
  await turn.when(() => runner.gone || (small.x - SOUL.x < 50 && SOUL.y < small.y - 15));
  if (runner.gone) return;

  void small.scale.modulate(turn, 500, 1.5, 1, 1);
  // This also ends the pull to the left from the run-up.
  small.gravity.set(0, 0.2);
  const leap = KintarMath.ray(small.position.angleTo(SOUL.position), 3);
  // Two fifths of the run are kept. At a speed of -5 to the left, with the heart straight above,
  // this gives -2 + 0 + 1 = -1 across and 0 - 3 - 1.35 = -4.35 upwards.
  small.velocity.set(small.velocity.x / 2.5 + leap.x + 1, small.velocity.y / 2.5 + leap.y - 1.35);
  look.use(content.ibbPomjump);
  // Gravity changes the speed by 0.2 at a time, so it can't skip this range, which lies shortly
  // before the top of the leap.
  await turn.when(() => runner.gone || (small.velocity.y > -2 && small.velocity.y < -1));
  if (!runner.gone) throwDisc(turn, runner);
  await runner.detached;
}

/** The frisbee flies on the same curve as the dog, so that they meet. */
function throwDisc(turn: Turn, { bullet: small, detached }: Bullet): void {
  // Gravity and upward speed equal the dog's, and the disc starts level with the dog's middle. So
  // comparing x is enough to tell when they meet.
  const disc = turn.launch({
    gravity: { y: 0.2 },
    lasting: true,
    objects: [new KintarAnimation({ active: true, anchor: 0, resources: content.ibbFrisbee })],
    position: { x: box.x1 - 15, y: small.y - 7.5 * small.scale.y },
    priority: 2,
    scale: 0.5,
    size: { x: 36, y: 13 },
    velocity: { x: 8, y: small.velocity.y },
  });
  const { bullet } = disc;
  // If the dog is gone first, the disc goes with it.
  void detached.then(disc.detach);
  bullet.on('tick', () => {
    // The disc starts 15 outside the box, so the margin has to be larger than that.
    if (boxCheck(bullet.position, 20)) disc.detach();
    else if (Math.abs(bullet.x - small.x) >= 10) trail(bullet);
    else {
      disc.detach();
      sounds.swallow.instance(renderer);
      void small.scale.modulate(turn, 500, 3, 2);
      void gulp(turn, small);
    }
  });
}

/** A copy of the dog's picture grows and fades. */
async function gulp(turn: Turn, small: KintarHitbox): Promise<void> {
  const ghost = new KintarSprite({
    alpha: 0.8,
    anchor: 0,
    frames: [content.ibbPomjump],
    position: small.position.subtract(0, 7.5 * small.scale.y),
    scale: 0.5,
  });
  // The copy stays where the dog swallowed the disc, while the dog itself flies on.
  const remove = turn.show(ghost);
  void ghost.scale.modulate(turn, 300, 2);
  await ghost.alpha.modulate(turn, 300, 0);
  remove();
}
