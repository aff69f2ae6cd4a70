// Tibbra's court holds the core in its threads, as long as there is a court.
import { content } from '#assets';
import { KintarMath, KintarUtils } from '#engine/core';
import { FEET, KintarAnimation, KintarObject, KintarRectangle } from '#engine/scene';
import { rand_rad, temporary } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import type { Core } from './core';

const THREADS = 20;
/** The number of threads that snap first: the faintest. */
const WEAK = 12;
/** Where on the core they all end, and the middle of the room. */
const KNOT = { x: 260, y: 600 };
/** Out of sight, up there. */
const UP = 330;

export class Web {
  readonly #core: Core;
  /** The faintest first. */
  #threads: KintarRectangle[] = [];
  readonly #holder = new KintarObject({ priority: -99_999_999 });
  readonly #spiders: KintarObject[];

  constructor(core: Core) {
    this.#core = core;
    // Seeded by the player's name, so that each player always sees the same web.
    const chance = rand_rad(SAVE.data.s.name || Math.random());
    const threads = KintarUtils.populate(THREADS, index => {
      const thread = new KintarRectangle({
        alpha: 0.5 + chance.next() / 2,
        anchor: { x: -1, y: 0 },
        fill: 0xffffff,
        position: { x: (index < 10 ? 0 : 430) + (index % 10) * 10, y: 340 },
        size: { x: 260, y: 1 },
      });
      return thread.on('tick', () => {
        const { x, y } = core.tremor;
        thread.rotation.value = thread.position.angleTo({ x: KNOT.x + x, y: KNOT.y + y });
      });
    });
    this.#threads = threads.sort((one, other) => one.alpha.value - other.alpha.value);
    this.#holder.attach(...threads);
    temporary(this.#holder, 'below');
    this.#spiders = [370, 360, 380, 370].map((y, index) =>
      temporary(
        new KintarObject({
          objects: [
            new KintarRectangle({ alpha: 0.5, anchor: FEET, fill: 0xffffff, size: { x: 1, y: 240 } }),
            new KintarAnimation({ active: true, anchor: { x: 0 }, resources: content.ionFSpider }),
          ],
          position: { x: 200 + 40 * index, y },
        }),
        'main',
      ),
    );
  }

  /** Those who hang on threads of their own go up again, or halfway. */
  async climb(ms = 800, isWhole = true): Promise<void> {
    await Promise.all(
      this.#spiders.map(({ position }) =>
        position.modulate(renderer, ms, { y: isWhole ? UP : KintarMath.remap(0.5, position.y, UP) }),
      ),
    );
    if (isWhole) renderer.detach('main', ...this.#spiders);
  }

  /** The threads give way: some of them, or all. */
  async snap(isPartial = false): Promise<void> {
    this.#core.boom(isPartial);
    const torn = this.#threads.splice(0, isPartial ? WEAK : THREADS);
    const gone = torn.map(({ alpha, position }) => {
      void position.modulate(renderer, 1000, { x: position.x + (position.x < KNOT.x ? -10 : 10) });
      return alpha.modulate(renderer, 1000 * alpha.value, 0);
    });
    if (isPartial) return this.climb(800, false);
    await Promise.all(gone);
    this.#holder.objects = [];
    await this.climb();
  }
}
