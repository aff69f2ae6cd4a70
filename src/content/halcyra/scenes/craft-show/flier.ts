// The player with a jetpack: it pushes, hovers and drops, and a fast one stays fast for a while.
import { sounds } from '#assets';
import { picture, type Sides, sides } from '#content/common';
import type { KintarInstance } from '#engine/audio';
import { type Face, type FaceSprites, FEET, KintarEntity } from '#engine/scene';
import { keyState, player, quickshadow, sineWaver } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** How the player flies. */
    f?: typeof f;
  }
}

const dress = (looks: Sides): FaceSprites =>
  Object.fromEntries(
    Object.entries(looks).map(([face, key]) => [face, picture(key, { active: true, anchor: FEET })]),
  ) as FaceSprites;

export const tamselJetpack = dress(sides('Tamsel', 'Jetpack'));
export const tamselJetpackOff = dress(sides('Tamsel', 'JetpackOff'));
export const tamselWaterJetpack = dress(sides('Tamsel', 'WaterJetpack'));
export const tamselWaterJetpackOff = dress(sides('Tamsel', 'WaterJetpackOff'));

/** In pixels a tick, and how much they change in one. */
const f = {
  /** Push to the side, and the fastest that it leads to. */
  shift: 1,
  leftX: -4,
  rightX: 8,
  /** A flier faster than this loses speed; without a push everybody does. */
  restex: 6,
  sus: 0.1,
  /** Push upwards, and fall without it. */
  thrust: 2,
  upY: -6,
  drop: 0.5,
  downY: 12,
  /** What is left of a climb or a fall while the jetpack hovers. */
  ideal: 0.95,
  /** How far ahead of the player, for each pixel of speed, bombs begin to fall. */
  lt: 27.5,
};

/** Nobody flies faster than that on either axis, whatever hits them. */
const LIMIT = 16;

/** Once the player is there, so much of the speed is left in each tick, and they come to this height, beside the switch. */
const BRAKE = 0.9;
const LEVEL = 205;

/** Above this the sky begins again at the bottom, and the other way round. */
const TOP = 80;
const BOTTOM = 350;

const released = { down: false, left: false, right: false, up: false };

export class Flier extends KintarEntity {
  readonly f = f;
  /** Whether the keys act. */
  isSteered = false;
  /** Whether the flight has come to its end. Then the jetpack hovers, and lets go of nobody. */
  isOver = false;
  /** Whether a flier who leaves the sky above comes back from below. */
  isWrapped = true;
  roar: KintarInstance | undefined;

  #isOff = false;
  #isHeld = false;
  readonly #start = renderer.time;
  readonly #burning = SAVE.data.b.water ? tamselWaterJetpack : tamselJetpack;

  constructor() {
    super({ metadata: { f } });
    this.sprites = this.#burning;
  }

  override tick(): void {
    const { offsets, position, velocity } = this;
    velocity.set(velocity.clamp(-LIMIT, LIMIT));
    super.tick();
    if (this.isSteered) this.#steer();
    else this.face = 'down';
    position.x = Math.max(position.x, player.x - 20);
    offsets[0].y = sineWaver(this.#start, 1500, 0, -3 / (1 + Math.abs(velocity.y)));
    this.#leaveTrail();
  }

  /** Ends the flight. `isOut` tells whether the time is up. */
  end(isOut: boolean): void {
    this.isOver = true;
    this.isWrapped = isOut;
    if (this.#isOff) this.#switch();
  }

  #steer(): void {
    const { down, left, right, up } = this.isOver ? released : keyState;
    if (this.#isOff ? !down && (up || left || right) : down && !this.#isHeld) this.#switch();
    this.#isHeld = down;
    if (this.roar) this.roar.rate.value = this.#isOff ? 0 : up ? 1.2 : left || right ? 1 : 0.8;

    const { position, velocity } = this;
    const rest = { left: left ? -f.restex : 0, right: right ? f.restex : 0 };
    if (velocity.x > rest.right) velocity.x = Math.max(velocity.x - f.sus, rest.right);
    else if (velocity.x < rest.left) velocity.x = Math.min(velocity.x + f.sus, rest.left);
    if (left && velocity.x > f.leftX) velocity.x = Math.max(velocity.x - f.shift, f.leftX);
    if (right && velocity.x < f.rightX) velocity.x = Math.min(velocity.x + f.shift, f.rightX);

    if (this.#isOff) velocity.y = Math.min(velocity.y + f.drop, Math.max(velocity.y, f.downY));
    else if (!up) velocity.y *= f.ideal;
    else if (velocity.y > f.upY) velocity.y = Math.max(velocity.y - f.thrust, f.upY);

    if (!this.isWrapped) velocity.set(velocity.multiply(BRAKE).add(0, (LEVEL - position.y) / 200));
    else if (position.y > BOTTOM) position.y -= BOTTOM - TOP;
    else if (position.y < TOP) position.y += BOTTOM - TOP;
    this.face = this.#heading();
  }

  #heading(): Face {
    const { x, y } = this.velocity;
    if (Math.abs(x) < 1.5) return y < 0 ? 'up' : 'down';
    return x < 0 ? 'left' : 'right';
  }

  #switch(): void {
    sounds.noise.instance(renderer);
    this.#isOff = !this.#isOff;
    const off = SAVE.data.b.water ? tamselWaterJetpackOff : tamselJetpackOff;
    this.sprites = this.#isOff ? off : this.#burning;
  }

  #leaveTrail(): void {
    const { position, sprite, velocity } = this;
    const opacity = Math.min(velocity.extent / 30, 1);
    const shadow = quickshadow(sprite, { minimum: 0.01, opacity, parent: 'main', position });
    shadow.priority.value = -60;
    shadow.velocity.x = velocity.x / 5;
  }
}
