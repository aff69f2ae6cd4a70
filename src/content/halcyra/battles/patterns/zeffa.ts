// Plus signs fly from her antenna. They come down as columns and bounce a can, or stop above the box and aim.
import { content, sounds } from '#assets';
import { boxCheck, bulletSequence, type Launched, trail } from '#content/common';
import { KintarMath, KintarValue } from '#engine/core';
import { KintarRectangle, KintarSprite } from '#engine/scene';
import { battler, box, quickshadow, shake } from '#framework';
import { renderer, rng } from '#game/core';
import { zeffaAntenna } from '../zeffa/figure';
import { launch } from './launch';

/** How clearly the one of two signs is seen that take turns, from one eighth of 800 ms to the next. */
const beats = [1, 1, 1, 1, 0, 0, 0, 0, 1];

/** A plus that becomes a cross, and a plus again. */
function signs(): KintarSprite[] {
  const start = renderer.time;
  const [plus, cross] = [0, 45].map(
    rotation => new KintarSprite({ anchor: 0, frames: [content.ibbPlusSign], rotation }),
  );
  plus.on('tick', () => {
    const clearness = KintarMath.linear(((((renderer.time - start) % 800) + 800) % 800) / 800, ...beats);
    plus.alpha.value = clearness;
    cross.alpha.value = 1 - clearness;
  });
  return [plus, cross];
}

function toss(x: number): Launched {
  return launch({
    gravity: { y: 0.5 },
    lasting: true,
    objects: signs(),
    place: true,
    position: zeffaAntenna(),
    rotation: 360 * rng.attack.next(),
    size: 8,
    spin: 10 * rng.attack.next() - 5,
    velocity: { x, y: -2 },
  });
}

/** The share of the box's width at which her antenna is. */
const lean = () => (zeffaAntenna().x - box.x1) / box.sx;

/** Where a sign comes down light shoots up, and a can falls after it. */
function burst(x: number, stoppers: (() => void)[]): void {
  const column = launch({
    anchor: { x: 0, y: 1 },
    lasting: true,
    objects: [new KintarRectangle({ anchor: { x: 0, y: 1 }, fill: 0xffffff, size: { x: 12, y: box.sy }, stroke: -1 })],
    position: { x, y: box.y2 },
    size: { x: 12, y: box.sy },
  });
  stoppers.push(column.detach);
  column.bullet.scale.modulate(renderer, 500, { x: 1, y: 1 }, { x: 1, y: 1 }, { x: 0, y: 1 }).then(column.detach);
  sounds.bomb.instance(renderer);
  sounds.arrow.instance(renderer);
  shake();

  const { bullet: can, detach } = launch({
    objects: [new KintarSprite({ anchor: 0, frames: [content.ibbSoda] })],
    position: { x, y: box.y1 - 10 },
    size: { x: 10, y: 16 },
    velocity: { y: 12 },
  });
  stoppers.push(detach);
  let hasBounced = false;
  can.on('tick', () => {
    if (hasBounced) {
      if (boxCheck(can.position, 15)) detach();
      return;
    }
    trail(can);
    if (can.y < box.y2 - 10) return;
    hasBounced = true;
    can.position.y = box.y2 - 10;
    can.velocity.set(rng.attack.next() < 0.5 ? -2 : 2, -7);
    can.gravity.y = 0.5;
    can.spin.value = 40 * rng.attack.next() - 20;
    shake();
    sounds.burst.instance(renderer);
  });
}

function rain(): Promise<void> {
  return bulletSequence(async (stoppers, state) => {
    const { bullet, detach, detached } = toss(3.3 * (rng.attack.next() - lean()));
    stoppers.push(detach);
    bullet.on('tick', () => {
      if (bullet.y >= box.y2) detach();
    });
    detached.then(() => {
      if (state.b) burst(bullet.x, stoppers);
    });
    await renderer.pause(1400);
  });
}

const SHOTS = 5;

/** The signs wait above the box, and then go where the heart was. */
function aim(): Promise<void> {
  return bulletSequence(async (stoppers, state) => {
    for (let shot = 0; shot < SHOTS; shot++) {
      const isLast = shot === SHOTS - 1;
      const { bullet, detach } = toss(3.63 * (shot / (SHOTS - 1) - lean()) - 0.2);
      stoppers.push(detach);
      let isWaiting = false;
      bullet.on('tick', async () => {
        if (isWaiting || bullet.velocity.y <= 0 || bullet.y < box.y1 - 10) return;
        isWaiting = true;
        bullet.gravity.set(0);
        bullet.velocity.set(0);
        if (isLast) {
          sounds.landing.instance(renderer);
          shake();
        }
        await renderer.pause(200);
        if (!state.b) return;
        if (isLast) sounds.arrow.instance(renderer);
        const goal = battler.SOUL.position.clone();
        bullet.on('tick', () => void quickshadow(bullet.children[0] as KintarSprite, { position: bullet.position }));
        await bullet.position.modulate(renderer, 600, goal);
        detach();
        if (isLast && state.b) scatter(goal, stoppers);
      });
    }
    await renderer.pause(2600);
  });
}

function scatter(goal: { x: number; y: number }, stoppers: (() => void)[]): void {
  const sign = () => new KintarSprite({ anchor: 0, frames: [content.ibbPlusSign] });
  const size = new KintarValue(1);
  const blast = launch({ lasting: true, objects: [sign()], place: true, position: goal, size: 8, spin: 4 });
  stoppers.push(blast.detach);
  blast.bullet.on('tick', () => blast.bullet.scale.set(size.value));
  renderer.pause(400).then(() => {
    blast.bullet.metadata.bullet = false;
  });
  size.modulate(renderer, 600, 8);
  blast.bullet.alpha.modulate(renderer, 600, 0).then(blast.detach);
  sounds.bomb.instance(renderer);
  shake();
  for (let angle = 0; angle < 360; angle += 45) {
    const { bullet, detach } = launch({
      objects: [sign()],
      position: goal,
      rotation: 360 * rng.attack.next(),
      scale: 0.75,
      size: 8,
      spin: 10 * rng.attack.next() - 5,
      velocity: KintarMath.ray(angle, 2.5),
    });
    stoppers.push(detach);
    bullet.on('tick', () => {
      if (boxCheck(bullet.position, 10)) detach();
    });
  }
}

/** Begins one of her attacks. */
export function zeffa(): void {
  (battler.pattern('zeffa', [true, false]) ? rain : aim)();
}
