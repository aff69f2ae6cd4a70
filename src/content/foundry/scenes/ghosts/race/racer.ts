import { content } from '#assets';
import { KintarAnimation, KintarObject, KintarRectangle } from '#engine/scene';
import { renderer } from '#game/core';

interface Lane {
  picture: 'iooFTronsnail1' | 'iooFTronsnail2' | 'iooFTronsnail3';
  /** Pixels a tick. */
  speed: number;
  /** Its colors from the rim to the middle. */
  trail: readonly [number, number, number];
}

/** From the top. The last one is the player's, and the slowest. */
export const lanes: readonly Lane[] = [
  { picture: 'iooFTronsnail1', speed: 0.17, trail: [0x05070d, 0x1c2a4f, 0x618fde] },
  { picture: 'iooFTronsnail2', speed: 0.18, trail: [0x0d0606, 0x4d2723, 0xcacaca] },
  { picture: 'iooFTronsnail3', speed: 0.13, trail: [0x0d0c05, 0x4d471d, 0xd8cf67] },
];

export const START = 46;
export const FINISH = 280;

const POP = 200;
/** How far the middle of a snail is from its head. */
const HALF = 9;

/** An electric snail, and the light that it leaves behind. */
export class Racer extends KintarAnimation {
  readonly trail: KintarObject;
  #tail = START;

  constructor(
    { picture, trail }: Lane,
    readonly lane: number,
  ) {
    super({
      anchor: 1,
      position: { x: START, y: 100 + 20 * lane },
      priority: 81 + lane,
      resources: content[picture],
      scale: { x: 0, y: 2 },
    });
    const glow = trail.map((fill, layer) => {
      const width = 5 - 2 * layer;
      return new KintarRectangle({
        anchor: { x: -1, y: 0 },
        fill,
        size: { x: width, y: width },
        position: { x: layer - 7.5 },
      });
    });
    this.trail = new KintarObject({
      objects: glow,
      position: { x: START, y: this.y - 2 },
      priority: 77 + lane,
    });
    this.trail.on('tick', () => {
      for (const [layer, { size }] of glow.entries()) size.x = 5 - 2 * layer + this.x - this.#tail;
    });
  }

  /** Opens out of nothing, from its middle. */
  async popUp(): Promise<void> {
    renderer.attach('main', this);
    this.#center(true);
    await this.scale.modulate(renderer, POP, { x: 1.2, y: 0.6 }, { x: 1, y: 1 });
    this.#center(false);
  }

  crawl(speed: number): void {
    this.velocity.x = speed;
    this.enable();
  }

  halt(): void {
    this.velocity.x = 0;
    this.reset();
  }

  /** Folds up again. Its trail stays as long as it is. */
  async vanish(): Promise<void> {
    this.#center(true);
    this.#tail -= HALF;
    await this.scale.modulate(renderer, POP, { x: 1.1, y: 0.8 }, { x: 0, y: 2 });
  }

  #center(isCentered: boolean): void {
    this.anchor.x = isCentered ? 0 : 1;
    this.position.x += isCentered ? -HALF : HALF;
  }
}
