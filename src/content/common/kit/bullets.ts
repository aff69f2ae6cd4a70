import type { KintarInstance } from '#engine/audio';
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
export interface Bullet<Shape extends KintarObject = KintarObject> {
  bullet: Shape;
  /**
   * Takes it away once the frame is over; until then it can still hit. May be called again and at any time, and without
   * the record: `const { detach } = bulletSetup(…)`.
   */
  detach: () => void;
  /** Completes when it has gone, whatever the reason. */
  detached: Promise<void>;
  /** Whether it has hurt or healed the player. */
  hit: boolean;
}

/** A class, so that the browser doesn't take flights for long-lived: see `fleetingList`. */
class Flight<Shape extends KintarObject = KintarObject> implements Bullet<Shape> {
  readonly detach: () => void;
  readonly detached: Promise<void>;
  hit = false;
  /** How far outside the screen it was last seen. */
  distance = Infinity;

  /** `hitKey` is the one whose hit ends it; `place` is true for the front of the screen. */
  constructor(
    readonly bullet: Shape,
    place: KintarObject | true,
    readonly hitKey: KintarObject | null,
  ) {
    const { promise, resolve } = KintarUtils.hyperpromise();
    this.detach = resolve;
    this.detached = promise.then(() => {
      flights.splice(flights.indexOf(this), 1);
      if (place === true) renderer.detach('menu', bullet);
      else place.detach(bullet);
    });
    flights.push(this);
    if (place === true) renderer.attach('menu', bullet);
    else place.attach(bullet);
  }
}

const flights: Flight[] = [];

/**
 * Lets a bullet fly.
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
  return new Flight(bullet, container === false ? battler.bullets : container, hitKey);
}

/** It goes only after the frame, which may be a long one, and mustn't hit again until then. */
function land(source: KintarObject): void {
  for (const flight of flights) {
    if (flight.hitKey !== source) continue;
    flight.hit = true;
    source.metadata.bullet = false;
    flight.detach();
  }
}
events.on('hurt', land);
events.on('heal', land);

events.on('battle-exit', () => {
  for (const { detach } of flights) detach();
});

/** How far outside the screen a bullet that still flies on can't be meant to come back. */
const LOST = 320;

/** Takes away what has left the field and nobody has thought of. Once a second is enough. */
renderer.on('tick', () => {
  if (renderer.ticks % 60 > 1) return;
  for (const flight of flights) {
    const body = flight.hitKey ?? flight.bullet;
    if (!(body instanceof KintarHitbox) || body.metadata.returns) continue;
    const [min, max] = body.calculate().region;
    const distance = Math.max(min.x - 320, -max.x, min.y - 240, -max.y);
    if (distance > LOST && distance > flight.distance) flight.detach();
    flight.distance = distance;
  }
});

/** What a sequence tells its steps. */
export interface SequenceState {
  /** Whether the turn goes on. */
  b: boolean;
  /** Completes when it ends and everything has been stopped. */
  p: Promise<void>;
}

/**
 * One pass of a pattern. What it puts on the list is called when the turn ends: the `detach` of every bullet belongs
 * there. So do sounds, which `register` takes care of and hands back.
 */
export type SequenceStep = (
  stoppers: (() => void)[],
  state: SequenceState,
  register: (sound: KintarInstance) => KintarInstance,
) => unknown;

/**
 * Repeats a step until the enemy's turn ends. Each pass has to wait for something, mostly a pause at its end. A step
 * that waits in between looks at `state.b` afterwards, and returns at once when the turn is over.
 */
export async function bulletSequence(step: SequenceStep): Promise<void> {
  const stoppers: (() => void)[] = [];
  const state: SequenceState = {
    b: true,
    p: events.on('turn-timer').then(() => {
      state.b = false;
      for (const stop of stoppers) stop();
    }),
  };
  const register = (sound: KintarInstance) => {
    stoppers.push(sound.stop);
    return sound;
  };
  while (state.b) await step(stoppers, state, register);
}
