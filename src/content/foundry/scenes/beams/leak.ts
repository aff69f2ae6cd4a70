// A little light gets out of the lamps all the time, so that one sees where all of it would go.
import { beamOf, drawBeam, type Pylon, type Ray } from '#content/common/beams';
import type { KintarRectangle } from '#engine/scene';
import { temporary } from '#framework';
import { renderer } from '#game/core';

const FAINT = 0.6;

/** Keeps a thread of light up to date with the pylons. `trace` gives its way as they stand. */
export class Leak {
  #threads: KintarRectangle[] = [];
  #seen = '';

  constructor(
    readonly pylons: readonly Pylon[],
    readonly trace: () => readonly Ray[],
  ) {}

  refresh(): void {
    const places = this.pylons.map(({ position: { x, y } }) => `${x} ${y}`).join();
    if (places === this.#seen) return;
    this.#seen = places;
    this.end();
    this.#threads = this.trace().map((ray, index) => drawBeam(beamOf(ray), index === 0));
    for (const thread of this.#threads) {
      thread.alpha.value = FAINT;
      temporary(thread, 'main');
    }
  }

  end(): void {
    renderer.detach('main', ...this.#threads);
    this.#threads = [];
  }
}
