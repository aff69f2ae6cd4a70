// The volleys of training dummies.
import { content, sounds } from '#assets';
import { KintarMath, KintarValue } from '#engine/core';
import { KintarAnimation, KintarHitbox, type KintarObject, KintarSprite } from '#engine/scene';
import { type BulletColor, battler, reached } from '#framework';
import { renderer, rng } from '#game/core';
import type { Bullet } from './bullets';
import { boxCheck, pastBox, screenCheck } from './places';
import { trail } from './trail';
import { Turn } from './turn';

/** The frames of the figure. */
const look = { idle: 0, sad: 2, shocked: 3, robot: 4, knife: 5 } as const;

const sides = ['top', 'right', 'bottom', 'left'] as const;
/** How the figure is turned, so that it rises head first. */
const turns = [-180, -90, 0, 90] as const;

/** The color in which a dummy announces that it will charge, and charges. */
const charges = {
  charge: { frame: 1, color: 'white' },
  blue: { frame: 6, color: 'blue' },
  orange: { frame: 7, color: 'orange' },
} as const satisfies Record<string, { frame: number; color: BulletColor }>;

/** What a dummy throws. */
const missiles = { dummy: throwScribble, robot: fireRocket, knife: throwKnife } as const;

export type DummyKind = keyof typeof charges | keyof typeof missiles;

export interface Volley {
  kind: DummyKind;
  side: (typeof sides)[number];
  /** The part of the side that they come from: somewhere between the two, or all at `from`. */
  from: number;
  to?: number;
  count?: number;
  /** Milliseconds from one to the next. */
  interval?: number;
  /** Lets them look on until the mad dummy has shocked and then saddened them, and leave. */
  reactions?: boolean;
}

/** How much each of them, and all that it throws, hurts. */
const DAMAGE = 5;

export interface DummyOptions {
  /** When this completes, all dummies go at once. */
  stop?: Promise<unknown> | null;
  /** Leaves the player 1 HP at least. */
  osbrick?: boolean;
}

/** What all dummies of one pattern have in common. */
interface Troop {
  turn: Turn;
  osbrick: boolean;
  /** Whether a knife may still be heard in this salvo. */
  loud: boolean;
}

/**
 * Runs a script that sends dummies against the player. Done when the script, all its dummies and whatever it adds to
 * `pending` are done, or soon after they have been stopped.
 */
export async function dumPattern(
  script: (volley: (options: Volley) => Promise<void>, pending: unknown[]) => unknown,
  { osbrick = false, stop }: DummyOptions = {},
): Promise<void> {
  // Not ended with the enemy's turn, since some dummies stay to listen to the talk between the turns.
  const turn = new Turn(DAMAGE, ['battle-exit']);
  const troop: Troop = { turn, osbrick, loud: true };
  void stop?.then(turn.end);
  const pending: unknown[] = [];

  async function volley({ count = 1, from, interval = 0, kind, reactions = false, side, to = from }: Volley) {
    for (let index = 0; index < count && !turn.isOver; index++) {
      const fraction = from === to ? from : KintarMath.remap(rng.attack.next(), from, to);
      pending.push(rise(troop, kind, sides.indexOf(side), fraction, reactions));
      if (interval <= 0) continue;
      await renderer.pause(interval);
      troop.loud = true;
    }
  }

  await script(volley, pending);
  // What the dummies of a finished script have thrown may still be flying.
  await Promise.all(pending);
}

/** A dummy comes over the edge of the box and does what its kind does. */
async function rise(troop: Troop, kind: DummyKind, side: number, fraction: number, reactions: boolean): Promise<void> {
  /** How far outside the edge it is. */
  const height = new KintarValue(10);
  const figure = new KintarAnimation({
    anchor: 0,
    index: kind === 'robot' || kind === 'knife' ? look[kind] : look.idle,
    resources: content.ibbDummy,
    rotation: turns[side],
  });
  const body = new KintarHitbox({
    anchor: 0,
    metadata: { bullet: true, color: 'white', damage: DAMAGE, osbrick: troop.osbrick },
    objects: [figure],
    position: pastBox(height.value, side, fraction).position,
    scale: 0.5,
    size: 15,
  });
  const { turn } = troop;
  const flight = turn.send(body);
  const axis = side % 2 === 0 ? 'y' : 'x';
  let charging = false;
  body.on('tick', () => {
    if (!charging) body.position[axis] = pastBox(height.value, side, fraction).position[axis];
    else if (boxCheck(body.position, 25)) flight.detach();
  });
  /** Robots move evenly, the others with a swing. */
  const slide = (to: number, ms: number, ...ease: number[]) =>
    height.modulate(renderer, ms, ...(kind === 'robot' ? [] : ease), to);
  const sink = async (ms: number) => {
    await slide(10, ms, height.value);
    flight.detach();
  };

  await slide(-5, 450, -5);
  if (turn.isOver) return;
  if (reactions) {
    await listen(troop, figure);
    await sink(1250);
    return;
  }
  await renderer.pause(300);
  if (turn.isOver) return;

  if (kind in missiles) {
    await Promise.all([sink(450), missiles[kind as keyof typeof missiles](troop, body)]);
    return;
  }
  await flash(troop, figure, body, charges[kind as keyof typeof charges]);
  if (turn.isOver) return;
  charging = true;
  body.gravity[axis] = side === 0 || side === 3 ? 0.3 : -0.3;
  await flight.detached;
}

/** The dummy stays while the mad dummy talks, and looks shocked, then sad. */
async function listen(troop: Troop, figure: KintarAnimation): Promise<void> {
  const [{ vars }] = battler.volatile;
  await renderer.when(() => troop.turn.isOver || Boolean(vars.dudShock));
  figure.index = look.shocked;
  await renderer.when(() => troop.turn.isOver || Boolean(vars.dudSad));
  figure.index = look.sad;
}

/** Flashes the color of a charge once, then keeps it. */
async function flash(
  troop: Troop,
  figure: KintarAnimation,
  { metadata }: KintarHitbox,
  { color, frame }: (typeof charges)[keyof typeof charges],
): Promise<void> {
  const show = (index: number, color: BulletColor) => {
    figure.index = index;
    metadata.color = color;
  };
  show(frame, color);
  await renderer.pause(150);
  show(look.idle, 'white');
  await renderer.pause(150);
  if (!troop.turn.isOver) show(frame, color);
}

interface MissileOptions {
  size: { x: number; y: number };
  picture: KintarSprite;
  speed: number;
  /** Whether it points where it flies. */
  turned?: boolean;
}

/** Sends something from a dummy towards the heart. */
function launch(
  { osbrick, turn }: Troop,
  { position }: KintarObject,
  { picture, size, speed, turned = true }: MissileOptions,
): Bullet {
  const way = position.angleTo(battler.SOUL.position);
  const flight = turn.launch({
    metadata: { dummybullet: true, osbrick },
    objects: [picture],
    place: true,
    position,
    rotation: turned ? way : 0,
    scale: 0.5,
    size,
    velocity: KintarMath.ray(way, speed),
  });
  const { bullet: missile } = flight;
  missile.metadata.detach = flight.detach;
  missile.on('tick', () => {
    if (screenCheck(missile.position, 20)) flight.detach();
  });
  return flight;
}

async function throwScribble(troop: Troop, body: KintarObject): Promise<void> {
  const picture = new KintarAnimation({ active: true, anchor: 0, resources: content.ibbScribble });
  const { bullet, detached } = launch(troop, body, { picture, size: { x: 15, y: 15 }, speed: 1, turned: false });
  bullet.gravity.set(KintarMath.ray(bullet.velocity.angle, 0.03));
  await detached;
}

async function throwKnife(troop: Troop, body: KintarObject): Promise<void> {
  if (troop.loud) sounds.arrow.instance(renderer);
  troop.loud = false;
  const picture = new KintarSprite({ anchor: 0, frames: [content.ibbDummyknife] });
  const { bullet, detached } = launch(troop, body, { picture, size: { x: 30, y: 4 }, speed: 4 });
  bullet.on('tick', () => void trail(bullet, { parent: 'menu' }));
  await detached;
}

/** Follows the heart until it has burnt down. */
async function fireRocket(troop: Troop, body: KintarObject): Promise<void> {
  const picture = new KintarAnimation({ active: true, anchor: 0, resources: content.ibbMissile });
  const { bullet, detached } = launch(troop, body, { picture, size: { x: 17, y: 11 }, speed: 1.5 });
  let speed = 1.5;
  bullet.on('tick', () => {
    speed += 1 / 120;
    if (!picture.active) return;
    if (reached(picture, 9)) picture.disable();
    else steer(bullet, Math.min(speed, 2));
  });
  await detached;
  if (!troop.turn.isOver && !screenCheck(bullet.position, 20)) await explode(bullet);
}

/** Turns a rocket towards the heart, in wide curves. It gets faster only while it turns. */
function steer(rocket: KintarObject, speed: number): void {
  const { rotation, velocity } = rocket;
  const wanted = rocket.position.angleTo(battler.SOUL.position) - rotation.value;
  const turn = wanted - 360 * Math.round(wanted / 360);
  if (Math.abs(turn) <= 4) return;
  rotation.value = (rotation.value + Math.min(Math.ceil(turn / 10), 11)) % 360;
  const { x, y } = KintarMath.ray(rotation.value, speed);
  velocity.x = x;
  velocity.y = y;
}

async function explode({ position, rotation }: KintarObject): Promise<void> {
  if (sounds.strike.lastPlayed !== renderer.ticks) sounds.strike.instance(renderer);
  const blast = new KintarAnimation({ anchor: 0, position, resources: content.ibbMissile, rotation, scale: 0.5 });
  renderer.attach('menu', blast);
  for (blast.index = 3; blast.index >= 0; blast.index--) await renderer.pause(33);
  renderer.detach('menu', blast);
}
