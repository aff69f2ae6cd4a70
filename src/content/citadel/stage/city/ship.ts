import { content } from '#assets';
import { KintarMath } from '#engine/core';
import { KintarAnimation } from '#engine/scene';
import { rand_rad, saver } from '#framework';

interface Course {
  manner: 'glide' | 'surge' | 'sway' | 'zigzag';
  /** From 0 to 11. */
  speed: number;
  /** How far it goes until it surges or sways anew. */
  cycle: number;
  /** The ship is seen on one lap out of this many. */
  spread: number;
}

const course = (manner: Course['manner'], speed: number, cycle: number, spread: number): Course => ({
  manner,
  speed,
  cycle,
  spread,
});

/** By the numbers of their pictures. */
const courses: readonly Course[] = [
  course('glide', 8, 0, 2),
  course('surge', 4, 32, 4),
  course('sway', 3, 60, 4),
  course('zigzag', 6, 120, 4),
  course('sway', 7, 140, 4),
  course('sway', 2, 40, 4),
  course('glide', 5, 0, 2),
  course('zigzag', 1, 100, 4),
  course('sway', 9, 180, 6),
  course('glide', 10, 0, 6),
  course('glide', 0, 0, 3),
  course('surge', 11, 68, 6),
];

/** When a run begins, they have been on their way for an hour. */
const HEAD_START = 108000;
/** So far beyond the houses they turn round. */
const MARGIN = 50;

/** It gathers speed, shoots ahead and falls back a little. */
const surge = (phase: number): number => KintarMath.bezier(phase / 2 + (phase < 0.5 ? 0 : 0.5), 0, 0, -0.5, 1.5, 1, 1);

/** A ship on its rounds over a row of houses. Where it is follows from the time alone, so it flies on while nobody looks. */
export class Ship extends KintarAnimation {
  readonly #course: Course;
  readonly #seed: number;
  readonly #top: number;
  #lap = -1;
  #height = 0;

  constructor(ship: number, row: number, place: number, top: number) {
    super({ anchor: 0, index: ship, resources: content.iooCCityship });
    this.#course = courses[ship];
    this.#seed = row * 8 + place;
    this.#top = top + place * 10;
  }

  fly(width: number, pace: number): void {
    const { manner, speed, spread } = this.#course;
    const factor = KintarMath.remap(speed / 11, 1, 5) * pace;
    const way = (saver.time + HEAD_START) * factor;
    const length = width + 2 * MARGIN;
    const lap = Math.floor(way / length);
    const isSeen = lap % spread === 0;
    this.alpha.value = Number(isSeen);
    if (!isSeen) return;
    if (lap !== this.#lap) this.#turn(lap);

    const cycle = this.#course.cycle * pace;
    const phase = cycle && (way % cycle) / cycle;
    const along = (way % length) + (manner === 'surge' ? (surge(phase) - phase) * cycle : 0);
    const rise = {
      glide: 0,
      surge: 0,
      sway: KintarMath.wave(phase) * 2 - 1,
      zigzag: KintarMath.linear(phase, 1, -1, 1),
    };
    this.position.set(
      (this.scale.x > 0 ? along : length - along) - MARGIN,
      this.#top + this.#height + rise[manner] * factor * 2,
    );
  }

  /** Each lap has a height and a direction of its own. */
  #turn(lap: number): void {
    const random = rand_rad(this.#seed + ((lap / 100) % 1));
    this.#lap = lap;
    this.#height = random.next() * 10;
    this.scale.x = random.next() < 0.5 ? 1 : -1;
  }
}
