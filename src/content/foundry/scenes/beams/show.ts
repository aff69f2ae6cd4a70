// The light on its way from lamp to lamp, as the player sees it.
import { sounds } from '#assets';
import {
  type Beam,
  beamOf,
  drawBeam,
  drawGleam,
  type Gleam,
  gleamOf,
  lamp,
  looks,
  type Pylon,
  type Ray,
} from '#content/common/beams';
import type { KintarRectangle, KintarSprite } from '#engine/scene';
import { temporary } from '#framework';
import { renderer } from '#game/core';

/** What the save keeps of it. */
export type Layout = [beams: Beam[], gleams: Gleam[]];

/** What is heard as the light flashes at its end. */
const verdicts = {
  solved: [sounds.indicator, sounds.indicator],
  nearly: [sounds.indicator, sounds.noise],
  wrong: [sounds.noise, sounds.noise],
} as const;

/** The light on its way through a hall, and what it has left there. */
export class Light {
  readonly beams: KintarRectangle[] = [];
  readonly gleams: KintarSprite[] = [];
  readonly layout: Layout = [[], []];
  readonly hit = new Set<Pylon>();

  constructor(readonly pylons: readonly Pylon[]) {}

  async run(rays: readonly Ray[]): Promise<void> {
    for (const [index, ray] of rays.entries()) {
      const record = beamOf(ray);
      const beam = drawBeam(record, index === 0);
      const { x, y } = beam.size;
      beam.size.set(Math.min(x, 5), Math.min(y, 5));
      this.beams.push(beam);
      this.layout[0].push(record);
      temporary(beam, 'main');
      await beam.size.modulate(renderer, 2 * ray.length, { x: (x * 3) / 4, y: (y * 3) / 4 }, { x, y });
      if (ray.pylon !== undefined) this.#reach(this.pylons[ray.pylon], ray.front);
    }
  }

  #reach(pylon: Pylon, front: Ray['front']): void {
    sounds.indicator.instance(renderer);
    pylon.lamp.index = lamp.hit;
    this.hit.add(pylon);
    if (!front) return;
    const gleam = gleamOf(pylon.position, front);
    this.layout[1].push(gleam);
    const side = drawGleam(gleam);
    this.gleams.push(side);
    temporary(side, 'main');
  }

  /** Flashes twice in the color of the verdict. */
  async flash(verdict: keyof typeof verdicts): Promise<void> {
    const { color, frame } = looks[verdict];
    const [first, second] = verdicts[verdict];
    const show = (fill: number, index: number) => {
      for (const beam of this.beams) beam.fill = fill;
      for (const pylon of this.hit) pylon.lamp.index = index;
    };
    first.instance(renderer);
    show(color, frame);
    await renderer.pause(100);
    show(0, lamp.dark);
    await renderer.pause(200);
    second.instance(renderer);
    show(color, frame);
    await renderer.pause(400);
  }

  end(): void {
    for (const pylon of this.hit) pylon.lamp.index = lamp.dark;
    renderer.detach('main', ...this.beams, ...this.gleams);
  }
}
