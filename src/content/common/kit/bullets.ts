import { KintarUtils } from '#engine/core';
import { KintarHitbox, type KintarObject } from '#engine/scene';
import { battler } from '#framework';
import { events, renderer } from '#game/core';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** Comes back from however far outside the picture. */
    returns?: boolean;
  }
}

/** A bullet on its way. */
export interface Bullet<Shape extends KintarObject = KintarHitbox> {
  bullet: Shape;
  /**
   * Takes it away once the frame is over; until then it can still hit. May be called again and at any time, and without
   * the record: `const { detach } = bulletSetup(…)`.
   */
  detach: () => void;
  /** Completes when it has gone, whatever the reason. */
  detached: Promise<void>;
  /** Whether it has been taken away. */
  gone: boolean;
  /** Whether it has hurt or healed the player. */
  hit: boolean;
}

/** A class, so that the browser doesn't take flights for long-lived: see `fleetingList`. */
export class Flight<Shape extends KintarObject = KintarObject> implements Bullet<Shape> {
  readonly detach: () => void;
  readonly detached: Promise<void>;
  gone = false;
  hit = false;
  /** How far outside the screen it was last seen. */
  distance = Infinity;

  /** `place` and `hitKey` are those of `bulletSetup`. The owner is the turn with which it ends. */
  constructor(
    readonly bullet: Shape,
    where: boolean | KintarObject,
    readonly hitKey: KintarObject | null,
    readonly owner?: object,
  ) {
    const place = where === false ? battler.bullets : where;
    const { promise, resolve } = KintarUtils.hyperpromise();
    this.detach = resolve;
    this.detached = promise.then(() => {
      flights.splice(flights.indexOf(this), 1);
      if (place === true) renderer.detach('menu', bullet);
      else place.detach(bullet);
    });
    // `gone` is set a moment later, so that code which waited for something else in the same frame runs first.
    void this.detached.then(() => {
      this.gone = true;
    });
    flights.push(this);
    if (place === true) renderer.attach('menu', bullet);
    else place.attach(bullet);
  }
}

const flights: Flight[] = [];

/** Takes away all that an owner has in the air. */
export function endFlights(owner: object): void {
  for (const flight of flights) if (flight.owner === owner) flight.detach();
}

/**
 * Lets a bullet fly that belongs to no turn: whoever sends it takes it away. Patterns send theirs through a `Turn`.
 *
 * `container` says where: `false` in the box, whose border cuts it off; `true` in front of everything, anywhere on the
 * screen; or an object that it becomes a part of and moves with.
 *
 * The first hit of the `hitKey` takes it away: the bullet's own, or that of the hitbox in it that does the hitting.
 * With `null` it goes on hitting, until the pattern takes it away. What is far outside the screen and flies on is taken
 * away by itself; what leaves the box isn't, since it may come back.
 */
export function bulletSetup<Shape extends KintarObject>(
  bullet: Shape,
  container: boolean | KintarObject = false,
  hitKey: KintarObject | null = bullet,
): Bullet<Shape> {
  return new Flight(bullet, container, hitKey);
}

/** The bullet is removed after the frame. As that may take long, it is disarmed at once. */
function land(source: KintarObject): void {
  for (const flight of flights) {
    if (flight.hitKey !== source) continue;
    flight.hit = true;
    source.metadata.bullet = false;
    flight.detach();
  }
}

/** How far outside the screen a bullet that still flies on can't be meant to come back. */
const LOST = 320;

/** Removes bullets far outside the screen that nobody has taken away. Checked once a second. */
function dropStrays(): void {
  if (renderer.ticks % 60 > 1) return;
  for (const flight of flights) {
    const body = flight.hitKey ?? flight.bullet;
    if (!(body instanceof KintarHitbox) || body.metadata.returns) continue;
    const [min, max] = body.calculate().region;
    const distance = Math.max(min.x - 320, -max.x, min.y - 240, -max.y);
    if (distance > LOST && distance > flight.distance) flight.detach();
    flight.distance = distance;
  }
}

/** Looks after all flights, so that none goes on for ever. */
export function watchFlights(): void {
  events.on('hurt', land);
  events.on('heal', land);
  events.on('battle-exit', () => {
    for (const { detach } of flights) detach();
  });
  renderer.on('tick', dropStrays);
}
