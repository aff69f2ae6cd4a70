// A road that leads straight into the picture. What stands beside it grows as the walker comes near.
import { Graphics } from 'pixi.js';
import { sounds } from '#assets';
import { KintarMath } from '#engine/core';
import { type FaceSprites, KintarEntity, KintarObject } from '#engine/scene';
import { keyState } from '#framework';
import { game, renderer } from '#game/core';

const STEP = 3;
const SPRINT = 30;
/** How far to the side one can walk, and how far the picture goes along. */
const WIDE = 75;
const FOLLOW = 40;
/** Where the walker begins, in full view. From here on the picture goes along. */
const NEAR = 80;
/** Half the width of the road at the lower edge, and how far the verge goes beyond it. */
const ROAD = 110;
const VERGE = 150;
/** The lower edge of the picture, seen from the horizon. */
const EDGE = 120;
/**
 * How far below the horizon the ground is where the picture is as large as it was drawn. A walker who has gone back as
 * far as possible is twice as large, and stands on the lower edge.
 */
export const GROUND = EDGE / 2;
/** How far the joints of the road are apart, and its lamps. */
const JOINTS = 40;
const LAMPS = 190;

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** On a road: sideways, upwards where negative, and how far along. */
    x?: number;
    y?: number;
    z?: number;
    /** How large it is, and its place in the drawing order where that isn't its distance. */
    s?: number;
    p?: number;
  }
}

export interface RoadOptions {
  length: number;
  /** How the figure looks that walks there. */
  walker: FaceSprites;
  /** Whether the steps die away toward the end. */
  hushes?: boolean;
  /** The colors of the road and its edges. */
  road: number;
  edge: number;
  /** The colors of the land and the verge, where there is a world beside the road, and its lamps. */
  land?: { ground: number; lamp: number; verge: number };
  /** What stands there, each with its place. */
  things: readonly KintarObject[];
  /** Called on every tick with the way that lies behind the walker, and the last two thirds of it as a share. */
  follow: (z: number, share: number, x: number) => void;
}

export class Road extends KintarObject {
  readonly walker: KintarEntity;
  /** Whether the walker has to stand still. */
  isHeld = false;
  readonly #graphics = new Graphics();
  readonly #options: RoadOptions;
  #step = 0;

  constructor(options: RoadOptions) {
    super({ position: { x: 160, y: 120 } });
    this.#options = options;
    this.walker = new KintarEntity({ face: 'up', metadata: { x: 0, y: GROUND, z: NEAR }, sprites: options.walker });
    this.show(this.#graphics);
    this.attach(...options.things, this.walker);
  }

  /** Waits until the walker has come to the end. */
  async walk(): Promise<void> {
    const { metadata } = this.walker;
    await renderer.when(() => metadata.z! >= this.#options.length);
    for (const sprite of Object.values(this.walker.sprites)) sprite.reset();
  }

  override tick(): void {
    const { follow, length } = this.#options;
    if (!this.isHeld) this.#walk();
    const { x = 0, z = 0 } = this.walker.metadata;
    const camera = Math.min(Math.max(x, -FOLLOW), FOLLOW);
    const share = KintarMath.remap_clamped(z, 0, 1, length / 3, length);
    for (const thing of this.children) {
      const { metadata } = thing;
      const distance = metadata.z! - Math.max(z - NEAR, 0) + NEAR;
      thing.alpha.value = distance > 0 ? 1 : 0;
      if (distance <= 0) continue;
      const size = 160 / distance;
      thing.scale.set(size * (metadata.s ?? 1));
      thing.position.set(size * (metadata.x! - camera), size * metadata.y!);
      thing.priority.value = metadata.p ?? -metadata.z!;
    }
    this.#pave(camera, 0.5 - share / 2);
    follow(z, share, camera);
    super.tick();
  }

  #walk(): void {
    const { metadata, sprites } = this.walker;
    const { x = 0, z = 0 } = metadata;
    const { down, left, right, special, up } = keyState;
    const step = game.sprint && special ? SPRINT : STEP;
    const { length } = this.#options;
    if (left) metadata.x = Math.max(x - step, -WIDE);
    else if (right) metadata.x = Math.min(x + step, WIDE);
    if (up) metadata.z = Math.min(z + step, length);
    else if (down) metadata.z = Math.max(z - step, 0);
    const moves = metadata.x !== x || metadata.z !== z;
    this.walker.face = up ? 'up' : down ? 'down' : left ? 'left' : right ? 'right' : this.walker.face;
    for (const sprite of Object.values(sprites)) {
      if (moves && sprite === this.walker.sprite) sprite.enable();
      else sprite.reset();
    }
    if (!moves || ++this.#step % 9) return;
    const { gain } = sounds.step.instance(renderer);
    if (this.#options.hushes) gain.value *= 1 - metadata.z! / length;
  }

  #pave(camera: number, alpha: number): void {
    const { edge, land, road } = this.#options;
    const [left, right] = [-ROAD - camera, ROAD - camera];
    const way = (...corners: number[]) => this.#graphics.poly([...corners, 0, 0]);
    this.#graphics.clear();
    if (land) {
      this.#graphics.rect(-160, 0, 320, EDGE).fill(land.ground);
      way(left - VERGE, EDGE, right + VERGE, EDGE).fill(land.verge);
    }
    way(left, EDGE, right, EDGE).fill({ alpha: alpha + 0.25, color: road });
    way(left - 8, EDGE, left, EDGE).fill({ alpha: alpha + 0.25, color: edge });
    way(right, EDGE, right + 8, EDGE).fill({ alpha: alpha + 0.25, color: edge });
    if (!land) return;
    for (const [, size] of this.#along(JOINTS)) {
      const y = GROUND * size;
      this.#graphics
        .rect((left * y) / EDGE, y, ((right - left) * y) / EDGE, size)
        .fill({ alpha: 0.5, color: land.ground });
    }
    for (const [index, size] of this.#along(LAMPS)) {
      const [foot, head] = [GROUND * size, (GROUND - 44) * size];
      const x = (((index % 2 ? 1 : -1) * (ROAD + 36) - camera) * foot) / EDGE;
      this.#graphics
        .rect(x - size, head, 2 * size, foot - head)
        .fill(edge)
        .circle(x, head, 12 * size)
        .fill({ alpha: 0.2, color: land.lamp })
        .circle(x, head, 4 * size)
        .fill(land.lamp);
    }
  }

  /** What comes again and again on the way, from the farthest to the nearest: which it is, and how large it looks. */
  #along(gap: number): (readonly [index: number, size: number])[] {
    const passed = Math.max(this.walker.metadata.z! - NEAR, 0);
    const first = Math.ceil(passed / gap);
    const last = Math.floor(this.#options.length / gap);
    return Array.from({ length: Math.max(last - first + 1, 0) }, (_, index) => {
      const which = last - index;
      return [which, 160 / (which * gap - passed + NEAR)] as const;
    });
  }
}
