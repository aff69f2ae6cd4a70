/*
 * Draws the tool as a trembling, smeared picture inside a hitbox that stays put. The jitter moves
 * the attached picture alone, so the area the heart must touch never shakes with it.
 */
import { ZoomBlurFilter } from 'pixi-filters';
import { content } from '#assets';
import { KintarAnimation, KintarHitbox } from '#engine/scene';
import { renderer } from '#game/core';
import type { Place } from './toy';

const jitter = () => 2 * Math.random() - 1;

/** What a guest has asked for. It isn't quite there. */
export class Goal extends KintarHitbox {
  readonly #blur = new ZoomBlurFilter({ innerRadius: 0, radius: 60, strength: 0 });
  readonly #picture: KintarAnimation;

  constructor(tool: number, position: Place) {
    super({ anchor: 0, position, priority: 2, size: 30 });
    this.#picture = new KintarAnimation({
      anchor: 0,
      area: renderer.area,
      filters: [this.#blur],
      index: tool,
      metadata: { auto: false },
      resources: content.ibcZimbleTools,
    });
    this.attach(this.#picture);
  }

  override tick(): void {
    super.tick();
    this.#picture.position.set(jitter(), jitter());
    this.#blur.strength = 0.1 + 0.2 * Math.random();
    // The scene scrolls sideways by its parent's x, so that is added: x 400 under a parent at -240
    // gives 320.
    this.#blur.center = { x: 2 * (this.x + (this.parent?.x ?? 0)), y: 2 * this.y };
  }
}
