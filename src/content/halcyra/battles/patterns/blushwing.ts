// Blushwing's small ships, flown from afar: they dive, or come in from the left, tremble, and burst into stars. A blast
// throws them.
import { content, sounds } from '#assets';
import { type Bullet, screenCheck, Turn } from '#content/common';
import { KintarMath, KintarPoint, KintarValue } from '#engine/core';
import { KintarAnimation, KintarHitbox, KintarSprite } from '#engine/scene';
import { box, flourish, quickshadow, rand_rad } from '#framework';
import { renderer, rng } from '#game/core';
import { MILD } from './damage';

/**
 * Shared by the hull of a ship and that of its green coat, so both keep the same long shape.
 */
const NOSE = { anchor: 0, position: { y: 3 }, size: { x: 10, y: 40 } };

const picture = (index: 0 | 1) => new KintarAnimation({ anchor: 0, index, resources: content.ibbVertship });

interface ShipOptions {
  lasting?: boolean;
  position: KintarPoint;
  rotation?: number;
  speed?: number;
}

/** A ship and its long hull, which come and go together. */
function sendShip(turn: Turn, { lasting = false, position, rotation = 0, speed = 0 }: ShipOptions): Bullet {
  // `pyExplodable` doubles as the state of the ship: it is true while the ship flies its own
  // course, and false once a blast, such as Fulgrin's, has thrown it or it has let go of its
  // stars. The tick handlers choose their branch by it.
  const ship = turn.launch({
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
  const nose = new KintarHitbox({ ...NOSE, metadata: { bullet: true, damage: turn.damage } });
  const hull = turn.send(nose, ship.bullet, lasting ? null : nose);
  // Whichever part goes first takes the other along. The answer comes back to the first one, so
  // `detach` gets called on a part that has already gone.
  void ship.detached.then(hull.detach);
  void hull.detached.then(ship.detach);
  return ship;
}

/**
 * Copies the first child, so the picture has to stay first among the ship's objects. Rotation and
 * scale are set on the ship, not on its picture, and must be carried over by hand.
 */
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
    readonly turn: Turn,
    readonly ship: KintarHitbox,
  ) {}

  /** `speed` is how far the ship has moved, down or to the right. */
  tick(speed: number, flies: 'down' | 'right'): void {
    // At speed 6 the wait is 2, so a puff comes every second tick; at 3 it is every fifth, and
    // from 7 on every tick. The first call always lets one out, as the wait begins at 0.
    if (--this.#wait > 0) return;
    this.#wait = 8 - speed;
    const isDown = flies === 'down';
    const puff = new KintarHitbox({
      anchor: 0,
      metadata: { bullet: true, damage: this.turn.damage },
      objects: [new KintarSprite({ anchor: 0, frames: [content.ibcBlushwingExhaust] })],
      position: this.ship.position.subtract(isDown ? { x: 0, y: 8 } : { x: 8, y: 0 }),
      priority: 30,
      rotation: isDown ? 90 : 0,
      scale: 1 / 3,
      size: { x: 18, y: 22 },
      velocity: isDown ? { y: -speed / 12 } : { x: -speed / 12 },
    });
    const remove = this.turn.show(puff, true);
    puff.on('tick', () => {
      // From full alpha, a puff is gone on its seventh tick. It can hurt until then.
      puff.alpha.value -= 0.15;
      if (puff.alpha.value <= 0) remove();
    });
  }
}

/** A wider, green ship around the ship. A heart that touches it first is healed, and given a little more time. */
function wrap(turn: Turn, ship: Bullet): void {
  const body = (options: object) =>
    new KintarHitbox({ anchor: 0, metadata: { bullet: true, color: 'green', damage: 4 }, scale: 2, ...options });
  const coat = body({ objects: [picture(1)], size: 24 });
  // The hull gets its own copy of the metadata, which is why both flags have to be cleared further
  // down.
  const hull = new KintarHitbox({ ...NOSE, metadata: { ...coat.metadata } });
  const flights = [turn.send(coat, ship.bullet), turn.send(hull, coat)];
  const [around, long] = flights;
  // Settles as soon as either part of the coat is gone, by a touch or because the ship left. Only
  // a touch rings the bell and slows the ship, from 6 to 4 or from 3 to 2.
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
  // One link is enough: when the coat goes, the race above takes its hull away too.
  void ship.detached.then(around.detach);
}

function dive(turn: Turn, inCompany: boolean, isKind: boolean): void {
  turn.repeat(async () => {
    const position = new KintarPoint(box.x1 + rng.attack.next() * box.sx, -15);
    const ship = sendShip(turn, { position, speed: inCompany ? 3 : 6 });
    const { bullet, detach } = ship;
    if (isKind) wrap(turn, ship);
    const exhaust = new Exhaust(turn, bullet);
    bullet.on('tick', () => {
      // A thrown ship may fly in any direction, so it leaves shadows in place of exhaust, which
      // only knows down and right.
      if (screenCheck(bullet.position, 20)) detach();
      else if (bullet.metadata.pyExplodable) exhaust.tick(bullet.velocity.y, 'down');
      else leaveTrail(bullet);
    });
    await turn.pause(inCompany ? 2000 : 1000);
  });
}

/** It comes nearer, holds its breath and lets go of all its stars at once. */
function charge(turn: Turn): void {
  turn.repeat(async () => {
    // The anchor is the planned course, at least 5 away from the top and bottom of the box. The
    // ship gets a clone, since it has to tremble around the anchor without moving it.
    const anchor = new KintarPoint(-15, box.y1 + 5 + rng.attack.next() * (box.sy - 10));
    const ship = sendShip(turn, { lasting: true, position: anchor.clone(), rotation: -90 });
    const { bullet, detach } = ship;
    const jitter = rand_rad(rng.attack.next());
    const tension = new KintarValue();
    const exhaust = new Exhaust(turn, bullet);
    // Between 20 inside the left edge and the middle of the box. With a width of 140 and a draw of
    // 0.5, that is 45 from the edge.
    const goal = box.x1 + 20 + rng.attack.next() * (box.sx / 2 - 20);
    void anchor.modulate(turn, 2000, { x: goal }, { x: goal });
    bullet.on('tick', () => {
      if (screenCheck(bullet.position, 20)) {
        detach();
        return;
      }
      // From here on the velocity moves the ship. Setting it back to the anchor would undo a blast
      // or its own departure.
      if (!bullet.metadata.pyExplodable) {
        leaveTrail(bullet);
        exhaust.tick(bullet.velocity.x, 'right');
        return;
      }
      // Has to be measured before the ship is set to the anchor, or it would always be 0.
      const moved = Math.round(anchor.x - bullet.x);
      bullet.position.set(anchor);
      if (tension.value > 0) {
        const shake = () => tension.value * (2 * jitter.next() - 1);
        bullet.position.set(anchor.add(shake(), shake()));
        // The shadow lies four times as far out as the ship: a shake of 0.5 and -0.25 puts it at 2
        // and -1 from the anchor.
        leaveTrail(bullet, anchor.add(bullet.position.subtract(anchor).multiply(4)));
      }
      exhaust.tick(moved, 'right');
    });
    void letGo(turn, bullet, tension);
    await turn.pause(1000);
  });
}

/**
 * The pause of 1500 and the tension of 500 add up to the 2000 that the anchor travels, so the
 * burst falls on its arrival. A blast may come at any point before, hence the check after each
 * wait.
 */
async function letGo(turn: Turn, bullet: KintarHitbox, tension: KintarValue): Promise<void> {
  await turn.pause(1500);
  if (!bullet.metadata.pyExplodable) return;
  const hum = turn.play(sounds.deeploop2);
  const { gain, rate } = hum;
  const full = gain.value;
  gain.value = 0;
  rate.value *= 2;
  void gain.modulate(turn, 500, full / 2);
  // Ends early when the ship is thrown, so that the hum doesn't outlast the tension.
  await turn.race(
    tension.modulate(turn, 500, 1),
    turn.when(() => !bullet.metadata.pyExplodable),
  );
  hum.stop();
  if (!bullet.metadata.pyExplodable) return;
  // Frees the ship from its anchor, so that the velocity set below takes effect, and keeps a later
  // blast from throwing it.
  bullet.metadata.pyExplodable = false;
  tension.value = 0;
  // Twelve stars, from 0 to 330 degrees, begin a little behind the middle of the ship.
  for (let angle = 0; angle < 360; angle += 30) sendStar(turn, bullet.position.subtract(8, 0), angle);
  flourish();
  sounds.stab.instance(renderer);
  sounds.boom.instance(renderer, 0.2).rate.value = 1.6;
  bullet.velocity.x = 7;
}

/** A star burns out before it has crossed the box. */
function sendStar(turn: Turn, position: KintarPoint, angle: number): void {
  const { bullet, detach } = turn.launch({
    metadata: { pyExplodable: true },
    objects: [new KintarSprite({ anchor: 0, frames: [content.ibbBlushstar], scale: 0.5 })],
    place: true,
    position,
    priority: 29,
    size: 2,
    velocity: KintarMath.ray(angle, 3),
  });
  let age = 0;
  bullet.on('tick', () => {
    quickshadow(bullet.children[0] as KintarSprite, { position: bullet.position });
    // At 3 a tick, a star covers about 63 before it turns harmless and fades over some ten more
    // ticks.
    if (++age <= 21) return;
    bullet.metadata.bullet = false;
    bullet.alpha.value -= 0.1;
    if (bullet.alpha.value <= 0) detach();
  });
}

/** Begins Blushwing's attack. In company, or once she has taken a liking to the player, she dives. */
export function blushwing(inCompany = false, isKind = false): void {
  const turn = new Turn(MILD);
  // The stars are only for a player who is alone with her and not yet liked. Company by itself
  // slows the dive, but brings no green coat.
  if (inCompany || isKind) dive(turn, inCompany, isKind);
  else charge(turn);
}
