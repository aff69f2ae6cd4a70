// The field is gone, and everybody has let go of a lantern: they rise past a player who is out on the roads.
import { Graphics } from 'pixi.js';
import { haveAllGone } from '#content/common/story/run';
import { KintarMath } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { rand_rad } from '#framework';
import { game, renderer } from '#game/core';

const rooms: readonly string[] = ['c_exit', 'c_road3', 'c_courtyard', '_hangar'];

/** Paper and flame. Most are honey, as all lamps here. */
const papers = [0xf2a033, 0xf2a033, 0xf2a033, 0xff9c80, 0x2fa98a] as const;
const FLAME = 0xffe9c7;
const GLOW = 0xffd05a;

/** From far to near: how many there are, how large they are, and how far they rise in a tick. */
const distances = [
  { count: 26, light: 0.45, size: 1, speed: 0.09 },
  { count: 14, light: 0.75, size: 2, speed: 0.17 },
  { count: 7, light: 1, size: 4, speed: 0.32 },
];
/** They come up from below the screen and go out above it. */
const HEIGHT = 280;

const random = rand_rad('lanterns');
const lanterns = distances.flatMap(({ count, ...distance }) =>
  Array.from({ length: count }, () => ({
    ...distance,
    paper: papers[random.int(papers.length)],
    phase: random.next(),
    x: random.int(320),
    y: random.int(HEIGHT),
  })),
);

class Lanterns extends KintarObject {
  readonly #graphics = new Graphics();
  #time = 0;

  constructor() {
    super({ area: renderer.area, priority: 100_000 });
    this.show(this.#graphics);
  }

  override tick(): void {
    super.tick();
    if (!rooms.includes(game.room)) {
      renderer.detach('base', this);
      return;
    }
    this.#time++;
    const graphics = this.#graphics.clear();
    for (const { light, paper, phase, size, speed, x, y } of lanterns) {
      const left = Math.round(x + (KintarMath.wave((this.#time / 300 + phase) % 1) - 0.5) * 6 * size);
      const top = Math.round(HEIGHT - 20 - ((y + this.#time * speed) % HEIGHT));
      const flicker = 0.85 + 0.15 * KintarMath.wave((this.#time / 23 + phase) % 1);
      const tall = Math.round(size * 1.4);
      for (const reach of [2.2, 3.6])
        graphics.circle(left + size / 2, top + tall / 2, size * reach + 1).fill({ alpha: 0.1 * light, color: GLOW });
      graphics.rect(left, top, size, tall).fill({ alpha: light, color: paper });
      if (size > 1)
        graphics
          .rect(left + size / 4, top + tall / 2, size / 2, tall / 2)
          .fill({ alpha: light * flicker, color: FLAME });
    }
  }
}

const sky = new Lanterns();

/** Shows the lanterns, unless all have gone: from a feared player, or later on board. */
export function raiseLanterns(): void {
  if (!haveAllGone()) renderer.attach('base', sky);
}
