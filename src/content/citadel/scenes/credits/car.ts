// Osbrick and Gribb are on the road. One of them drives, and the other one nearly does.
import { content } from '#assets';
import { picture } from '#content/common';
import { wait } from '#content/common/stage';
import { isRescue } from '#content/common/story/run';
import { FEET, KintarAnimation, KintarObject } from '#engine/scene';
import { instance, sineWaver } from '#framework';
import { game, renderer } from '#game/core';
import { Interlude } from './interlude';
import type { Reel } from './reel';

/** The road is this long, and then it is the same road again. */
const ROAD = { end: 460, length: 240 };
/**
 * Car, carrier and the trike once it has caught up share this speed, which keeps the distances
 * between them fixed.
 */
const SPEED = 6;
/** How far the trike stays behind, and how far down it gets in the meantime. */
const GAP = { far: 120, near: 30, deep: 20 };

/** The cape goes up and down with the car. */
const jolts = [0, 0, -1, -3, -4, -4, -3, -1];

const moving = (resources: KintarAnimation['resources'], options: object = {}) =>
  new KintarAnimation({ active: true, anchor: FEET, resources, ...options });

/**
 * Driver and hull are parts of the car and move with it, so their positions are relative to it.
 * The jolts go into the driver's offset and leave his position alone: in frame 3 he is at -4 - 3 =
 * -7.
 */
function createCar() {
  const driver = moving(content.iocOsbrickCape, { position: { y: -4 }, scale: { x: -1, y: 1 } });
  driver.crop.bottom = 40;
  const hull = moving(content.iooHovercar);
  const car = moving(content.iooHovercarBack, {
    objects: [driver, hull],
    position: { x: -36, y: 105 },
    velocity: { x: SPEED },
  });
  car.on('tick', () => {
    driver.offsets[0].y = jolts[car.index % jolts.length];
  });
  return { car, driver, hull };
}

/** Gribb pedals up from behind, takes a dip, and is there. */
async function catchUp(trike: KintarAnimation, car: KintarAnimation): Promise<void> {
  // Measured against the car as it moves. At 8.5 against 6 the trike gains 2.5 a tick, so from 200
  // behind it needs 32 ticks to the far gap.
  const behind = (gap: number) => trike.position.x >= car.position.x - gap;
  await renderer.when(() => behind(GAP.far));
  // The trike may have come a little too far within the tick, and is set exactly on the gap.
  trike.position.x = car.position.x - GAP.far;
  trike.velocity.y = 1.5;
  await renderer.when(() => trike.position.y >= car.position.y + GAP.deep);
  trike.velocity.y = 0;
  await renderer.when(() => behind(GAP.near));
  trike.position.x = car.position.x - GAP.near;
  trike.velocity.x = SPEED;
}

export async function drive(reel: Reel, ready: Promise<unknown>, seconds: number): Promise<void> {
  const scene = new Interlude(reel, {
    axis: 'y',
    outside: -160,
    seen: 120,
    sky: { count: 20, strip: [0, 96], way: 'left' },
    unseen: 280,
  });
  const { car, driver, hull } = createCar();
  const carrier = new KintarObject({ position: car.position, velocity: { x: SPEED } });
  const bird = moving(content.ionFBirdFly, {
    position: { x: 0, y: 40 },
    priority: -1000,
    scale: { x: -1, y: 1 },
    velocity: { x: 7 },
  });
  const start = renderer.time;
  bird.on('tick', () => {
    bird.offsets[0].y = sineWaver(start, 1000, -3, 3);
  });
  const trike = moving(content.iooTrike1, { position: { x: 0, y: 105 }, velocity: { x: 8.5 } });
  const friend = picture('iocTavrinUp', { anchor: FEET, position: { x: 570, y: 70 } });
  let isNear = false;

  // The statue does not travel, but it has to go back with the others, or it would come past again
  // on each round.
  const statue = instance('main', 'hoooooooooooooooooman')?.object;
  const travelers = [car, carrier, bird, trike, friend, ...(statue ? [statue] : [])];
  const wrap = {
    // Before anything else has moved, so that nobody sees the seam.
    priority: -1_000_000,
    // Looks one step ahead, as the camera has yet to move in this tick: at 456 with speed 6 it
    // would reach 462, so all go back by 240 and it is at 216. Whatever the camera follows has to
    // be among the travelers, or this would repeat in each tick.
    listener() {
      if (game.camera.position.x + game.camera.velocity.x <= ROAD.end) return;
      for (const { position } of travelers) position.x -= ROAD.length;
      if (!isNear) return;
      isNear = false;
      // Set after the loop, which has moved the friend back on every round so far. Right after a
      // round 570 is far ahead of the camera, so nobody sees him appear.
      friend.position.x = 570;
      scene.add('main', friend);
    },
  };
  renderer.on('tick', wrap);

  scene.add('main', carrier);
  scene.add('main', car);
  game.camera = car;
  await wait(500);
  const osbrick = scene.show('osbrick', { x: 85, y: 200 }, { x: 65 }, { x: 105 });
  await wait(1500);
  // Placed only now, since the rounds have shifted the bird too while it was waiting.
  bird.position.x = car.position.x - 200;
  scene.add('below', bird);
  await wait(4500);
  trike.position.x = car.position.x - 200;
  scene.add('main', trike);
  // Runs on its own, so that the name of Gribb can appear while he is still pedaling.
  const caught = catchUp(trike, car);
  await wait(1000);
  const gribb = scene.show('gribb', { x: 235, y: 200 }, { x: 215 }, { x: 255 });
  await caught;
  await wait(1000);
  driver.use(content.iocOsbrickDown).scale.x = 1;
  // This only asks for the friend; the next round of the road puts him there.
  isNear = isRescue();
  await wait(1500);
  // Has to wait for the catching up to be over, which ends by setting the trike to the car's
  // speed.
  trike.velocity.x = 8.5;
  trike.use(content.iooTrike2);
  driver.use(content.iocOsbrickStomp).enable();
  await wait(1000);
  osbrick.isLeaving = gribb.isLeaving = true;
  await wait(500);
  // The camera changes to something unseen at the same spot, so that the picture doesn't jump.
  // From here on the car can fall back at 3 and race off at 20 while the view goes on at 6.
  carrier.position.x = car.position.x;
  game.camera = carrier;
  driver.use(content.iocOsbrickRightMadTalk);
  for (const part of [car, hull]) {
    part.extrapolate = false;
    part.duration = 2;
  }
  void car.velocity.modulate(renderer, 500, { x: 3 }).then(() => car.velocity.modulate(renderer, 1000, { x: 20 }));
  await scene.end(ready, seconds);
  renderer.off('tick', wrap);
}
