// The beam into which Tavrin puts all that he has left.
import { Graphics } from 'pixi.js';
import { KintarMath, KintarValue } from '#engine/core';
import { KintarObject } from '#engine/scene';
import { bright, soft } from './colors';

/** Where it comes out: under Tavrin's hands, over the heart. */
export const SOURCE = { x: 160, y: 130 };

const LENGTH = 1000;
/** The layers of the beam. They swell and swing one after the other. */
const LAYERS = 3;

export class Beam extends KintarObject {
  /** How much of it there is, from 0 to 1. */
  readonly power = new KintarValue();
  /** How desperate Tavrin is, from 0 to 2. */
  readonly force = new KintarValue();
  readonly #light = new Graphics();
  #ticks = 0;

  constructor() {
    super({ position: SOURCE, priority: 2 });
    this.container.addChild(this.#light);
    this.on('tick', () => this.#shine());
  }

  #shine(): void {
    const { force, power } = this;
    const time = this.#ticks++ / 2;
    this.#light.clear();
    if (power.value <= 0) return;
    for (let layer = LAYERS - 1; layer >= 0; layer--) {
      const hue = 24 * this.#ticks - 40 * layer;
      const swing = Math.sin(time / 1.5 + (layer * Math.PI) / 3) * (2 + force.value / 2);
      const angle = power.value * (35 + 20 * force.value + swing) * (1 - layer / 12);
      const beat = Math.sin(time) / 2 + 0.5;
      const swell = beat * (7.5 + force.value * (7.5 + 2 * layer)) + 5 * layer - 7.5;
      const alpha = 0.2 + 0.1 * (LAYERS - layer);
      this.#wedge(angle, bright(hue), alpha);
      this.#light.circle(0, 0, power.value * (30 + swell)).fill({ alpha, color: soft(hue) });
    }
    this.#wedge(8 * power.value, 0xffffff, 0.5);
  }

  #wedge(angle: number, color: number, alpha: number): void {
    const { x, y } = KintarMath.ray(90 - Math.round(Math.min(angle, 85)), LENGTH);
    this.#light.poly([0, 0, x, y, -x, y]).fill({ alpha, color });
  }
}
