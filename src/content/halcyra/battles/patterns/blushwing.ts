// Blushwing's small ships, flown from afar: they dive, or come in from the left, tremble, and burst into stars. A blast
// throws them.
import { content, sounds } from '#assets';
import { bulletSequence, bulletSetup, type Launched, type SequenceStep, screenCheck } from '#content/common';
import { KintarMath, KintarPoint, KintarValue } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarSprite } from '#engine/scene';
import { box, flourish, quickshadow, rand_rad } from '#framework';
import { renderer, rng } from '#game/core';
import { DAMAGE, launch } from './walkway';

const NOSE = { anchor: 0, position: { y: 3 }, size: { x: 10, y: 40 } };

const picture = (index: 0 | 1) => new KintarAnimation({ anchor: 0, index, resources: content.ibbVertship });

/** A ship and its long hull, which come and go together. */
function sendShip(options: { lasting?: boolean; position: KintarPoint; rotation?: number; speed?: number }): Launched {
  const { lasting = false, position, rotation = 0, speed = 0 } = options;
  const ship = launch({
    lasting,
    metadata: { pyExplodable: true },
    objects: [picture(0)],
    place: true,
    position,
    priority: 31,
    rotation,
    scale: 0.5,
    size: 24,
    velocity: { y: speed },
  });
  const nose = new KintarHitbox({ ...NOSE, metadata: { bullet: true, damage: DAMAGE } });
  const hull = bulletSetup(nose, ship.bullet, lasting ? null : nose);
  void ship.detached.then(hull.detach);
  void hull.detached.then(ship.detach);
  return ship;
}

const leaveTrail = (ship: KintarHitbox, position: KintarPoint = ship.position) => {
  const { rotation, scale } = ship;
  const shadow = quickshadow(ship.children[0] as KintarSprite, { position });
  shadow.rotation.set(rotation);
  shadow.scale.set(scale);
};

/** What comes out at the back of a ship, the more often the faster it flies. */
class Exhaust {
  #wait = 0;

  constructor(
    readonly ship: KintarHitbox,
    readonly stoppers: (() => void)[],
  ) {}

  /** `speed` is how far the ship has moved, down or to the right. */
  tick(speed: number, flies: 'down' | 'right'): void {
    if (--this.#wait > 0) return;
    this.#wait = 8 - speed;
    const isDown = flies === 'down';
    const puff = new KintarHitbox({
      anchor: 0,
      metadata: { bullet: true, damage: DAMAGE },
      objects: [new KintarSprite({ anchor: 0, frames: [content.ibcBlushwingExhaust] })],
      position: this.ship.position.subtract(isDown ? { x: 0, y: 8 } : { x: 8, y: 0 }),
      priority: 30,
      rotation: isDown ? 90 : 0,
      scale: 1 / 3,
      size: { x: 18, y: 22 },
      velocity: isDown ? { y: -speed / 12 } : { x: -speed / 12 },
    });
    const remove = () => void renderer.detach('menu', puff);
    puff.on('tick', () => {
      puff.alpha.value -= 0.15;
      if (puff.alpha.value <= 0) remove();
    });
    this.stoppers.push(remove);
    renderer.attach('menu', puff);
  }
}

/** A wider, green ship around the ship. A heart that touches it first is healed, and given a little more time. */
function wrap(ship: Launched): void {
  const body = (options: object) =>
    new KintarHitbox({ anchor: 0, metadata: { bullet: true, color: 'green', damage: 4 }, scale: 2, ...options });
  const coat = body({ objects: [picture(1)], size: 24 });
  const hull = new KintarHitbox({ ...NOSE, metadata: { ...coat.metadata } });
  const flights = [bulletSetup(coat, ship.bullet), bulletSetup(hull, coat)];
  const [around, long] = flights;
  void Promise.race(flights.map(({ detached }) => detached)).then(() => {
    if (flights.some(({ hit }) => hit)) {
      sounds.bell.instance(renderer);
      ship.bullet.velocity.y *= 2 / 3;
    }
    // Nobody is healed twice by the same ship.
    coat.metadata.bullet = hull.metadata.bullet = false;
    around.detach();
    long.detach();
  });
  void ship.detached.then(around.detach);
}

function dive(inCompany: boolean, isKind: boolean): Promise<void> {
  return bulletSequence(async stoppers => {
    const position = new KintarPoint(box.x1 + rng.attack.next() * box.sx, -15);
    const ship = sendShip({ position, speed: inCompany ? 3 : 6 });
    const { bullet, detach } = ship;
    if (isKind) wrap(ship);
    const exhaust = new Exhaust(bullet, stoppers);
    stoppers.push(detach);
    bullet.on('tick', () => {
      if (screenCheck(bullet.position, 20)) detach();
      else if (bullet.metadata.pyExplodable) exhaust.tick(bullet.velocity.y, 'down');
      else leaveTrail(bullet);
    });
    await renderer.pause(inCompany ? 2000 : 1000);
  });
}

/** It comes nearer, holds its breath and lets go of all its stars at once. */
function charge(): Promise<void> {
  return bulletSequence(async (stoppers, state, register) => {
    const anchor = new KintarPoint(-15, box.y1 + 5 + rng.attack.next() * (box.sy - 10));
    const ship = sendShip({ lasting: true, position: anchor.clone(), rotation: -90 });
    const { bullet, detach } = ship;
    const jitter = rand_rad(rng.attack.next());
    const tension = new KintarValue();
    const exhaust = new Exhaust(bullet, stoppers);
    stoppers.push(detach);
    const goal = box.x1 + 20 + rng.attack.next() * (box.sx / 2 - 20);
    void anchor.modulate(renderer, 2000, { x: goal }, { x: goal });
    bullet.on('tick', () => {
      if (screenCheck(bullet.position, 20)) {
        detach();
        return;
      }
      if (!bullet.metadata.pyExplodable) {
        leaveTrail(bullet);
        exhaust.tick(bullet.velocity.x, 'right');
        return;
      }
      const moved = Math.round(anchor.x - bullet.x);
      bullet.position.set(anchor);
      if (tension.value > 0) {
        const shake = () => tension.value * (2 * jitter.next() - 1);
        bullet.position.set(anchor.add(shake(), shake()));
        leaveTrail(bullet, anchor.add(bullet.position.subtract(anchor).multiply(4)));
      }
      exhaust.tick(moved, 'right');
    });
    void letGo(bullet, tension, stoppers, state, register);
    await renderer.pause(1000);
  });
}

async function letGo(
  bullet: KintarHitbox,
  tension: KintarValue,
  ...[stoppers, state, register]: Parameters<SequenceStep>
): Promise<void> {
  await renderer.pause(1500);
  if (!state.b || !bullet.metadata.pyExplodable) return;
  const hum = sounds.deeploop2.instance(renderer);
  const { gain, rate } = hum;
  const full = gain.value;
  register(hum);
  gain.value = 0;
  rate.value *= 2;
  void gain.modulate(renderer, 500, full / 2);
  await Promise.race([tension.modulate(renderer, 500, 1), renderer.when(() => !bullet.metadata.pyExplodable)]);
  hum.stop();
  if (!state.b || !bullet.metadata.pyExplodable) return;
  bullet.metadata.pyExplodable = false;
  tension.value = 0;
  for (let angle = 0; angle < 360; angle += 30) sendStar(bullet.position.subtract(8, 0), angle, stoppers);
  flourish();
  sounds.stab.instance(renderer);
  sounds.boom.instance(renderer, 0.2).rate.value = 1.6;
  bullet.velocity.x = 7;
}

/** A star burns out before it has crossed the box. */
function sendStar(position: KintarPoint, angle: number, stoppers: (() => void)[]): void {
  const { bullet, detach } = launch({
    metadata: { pyExplodable: true },
    objects: [new KintarSprite({ anchor: 0, frames: [content.ibbBlushstar], scale: 0.5 })],
    place: true,
    position,
    priority: 29,
    size: 2,
    velocity: KintarMath.ray(angle, 3),
  });
  stoppers.push(detach);
  let age = 0;
  bullet.on('tick', () => {
    quickshadow(bullet.children[0] as KintarSprite, { position: bullet.position });
    if (++age <= 21) return;
    bullet.metadata.bullet = false;
    bullet.alpha.value -= 0.1;
    if (bullet.alpha.value <= 0) detach();
  });
}

/** Begins Blushwing's attack. In company, or once she has taken a liking to the player, she dives. */
export function blushwing(inCompany = false, isKind = false): void {
  if (inCompany || isKind) void dive(inCompany, isKind);
  else void charge();
}
