// The field behind Tessop: squares that run out of the dark, or back into it, as the music has it.
import { Graphics } from 'pixi.js';
import { AdvancedBloomFilter, RGBSplitFilter } from 'pixi-filters';
import { KintarObject } from '#engine/scene';
import { battler } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';

/** What the squares follow: one strength for each 32 beats of the song, over and over. Below 0 they run inwards. */
export interface Score {
  strengths: readonly number[];
  /** Beats a minute. */
  tempo: number;
  /** Seconds that the song lacks at its beginning. */
  offset?: number;
}

const BEATS = 32;
const LARGEST = 570;
const SMALLEST = 20;
/** From one square to the next larger one. */
const STEP = 1.4;
/** How many squares there are from one bold one to the next. */
const BOLD = 16;

export class Tunnel extends KintarObject {
  isDrawn = true;
  #score: Score = { strengths: [0], tempo: 180 };
  /** How far the squares are on their way to the next size, and how many sizes they have run. */
  #phase = 0;
  #steps = 0;
  readonly #graphics = new Graphics();
  readonly #bloom = new AdvancedBloomFilter({
    blur: 2,
    bloomScale: 0.3,
    brightness: 0.5,
    pixelSize: { x: 0.5, y: 0.5 },
    quality: 10,
    threshold: 0,
  });
  readonly #split = new RGBSplitFilter({ red: { x: 0, y: 0 }, green: { x: 0, y: 0 }, blue: { x: 0, y: 0 } });

  constructor() {
    super({ alpha: 0, area: renderer.area });
    this.container.addChild(this.#graphics);
    this.filters = [this.#bloom, this.#split];
    this.on('tick', () => this.#move());
  }

  /** Follows another song. Where flashes are reduced, it does so from a distance. */
  follow(score: Score): void {
    const isGentle = SAVE.flag.b.$option_epilepsy;
    this.#score = isGentle ? { ...score, strengths: score.strengths.map(strength => strength / 3) } : score;
  }

  /** The strength at this moment of the song. It changes at the end of a section, with a jolt. */
  #strength(): number {
    const { offset = 0, strengths, tempo } = this.#score;
    const section = battler.music ? (offset + battler.music.position) / ((BEATS * 60) / tempo) : 0;
    const index = Math.floor(section);
    const change = (section - index) ** 10;
    const now = strengths[index % strengths.length];
    const next = strengths[(index + 1) % strengths.length];
    const jolt = (2 * change - 1) * now;
    if (this.isDrawn && change > 0.5 && now !== next && jolt > renderer.shake.value) {
      renderer.shake.value = jolt;
      void renderer.shake.modulate(renderer, 300, 0);
    }
    return now + change * (next - now);
  }

  #move(): void {
    const strength = this.#strength();
    const force = Math.abs(strength) / 2;
    const way = this.#phase + strength / 20;
    this.#steps += Math.floor(way);
    this.#phase = way - Math.floor(way);
    this.spin.value = (1 + force / 4) / (SAVE.flag.b.$option_epilepsy ? 3 : 1);
    this.#graphics.clear();
    if (!this.isDrawn) return;
    this.#bloom.brightness = 0.2 + 0.3 * force;
    this.#bloom.bloomScale = 0.3 + force;
    this.#split.red = { x: -force / 2, y: -force / 2 };
    this.#split.blue = { x: force / 2, y: force / 2 };
    this.#draw();
  }

  #draw(): void {
    let ring = this.#steps;
    for (let size = LARGEST * (1 + (STEP - 1) * this.#phase); size > SMALLEST; size /= STEP) {
      this.#graphics.rect(-size / 2, -size / 2, size, size).stroke({
        alpha: Math.min(((size + 50) / LARGEST) ** 1.4, 1),
        color: 0xffffff,
        width: ((ring % BOLD === 0 ? 10 : 4) * size) / LARGEST,
      });
      ring++;
    }
  }
}
