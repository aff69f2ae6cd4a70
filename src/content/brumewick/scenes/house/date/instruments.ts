// What measures how the date with Osbrick is going.
import { Color } from 'pixi.js';
import { content, sounds } from '#assets';
import { KintarValue, type PlainPoint, type PointLike } from '#engine/core';
import { KintarLine, KintarObject, KintarRectangle } from '#engine/scene';
import { KintarText } from '#engine/text';
import { renderer } from '#game/core';

const [WHITE, GRAY, RED] = [0xffffff, 0x808080, 0xff0000];

export const hue = (h: number, s: number, l: number): number => new Color({ h, s, l }).toNumber();

/** Something written on an instrument. */
export const caption = (words: string, position: Partial<PlainPoint>, anchor?: PointLike): KintarText =>
  new KintarText({
    anchor,
    content: words,
    fill: WHITE,
    fontFamily: content.fKorrisoft,
    fontSize: 16,
    position,
    stroke: -1,
  });

/** An instrument comes in from the side and goes off by it. */
export const glide = (thing: KintarObject, x: number): Promise<void> =>
  thing.position.modulate(renderer, 2000, { x, y: thing.y });

/** A blue bar in a frame. Nothing keeps it from growing out of it. */
export class Gauge extends KintarObject {
  readonly value = new KintarValue();
  readonly #bar = new KintarRectangle({ anchor: { x: -1, y: 0 }, position: { x: -35 }, size: { x: 0, y: 12 } });

  /** `light` tells how bright the blue is, in percent. */
  constructor(name: string, position: PlainPoint, light: (value: number) => number) {
    const layer = (fill: number, x: number, y: number) => new KintarRectangle({ anchor: 0, fill, size: { x, y } });
    super({ position });
    this.attach(
      layer(WHITE, 73, 14.5),
      layer(0, 71, 13),
      layer(GRAY, 70, 12),
      this.#bar,
      caption(name, { y: -24 }, { x: 0 }),
    );
    this.on('tick', () => {
      this.#bar.size.x = this.value.value;
      this.#bar.fill = hue(225.88, 100, light(this.value.value));
    });
  }
}

/** The meter makes a sound each time it has changed by this many points. */
const POINTS = 5;

/** Shows how smitten Osbrick is. It flickers, the more the fuller it is. */
export class Meter extends Gauge {
  constructor(name: string) {
    let ticks = 0;
    super(name, { x: 54, y: 27.5 }, value => {
      const light = 200 + Math.sin((ticks++ * value) / 35) * (20 + value);
      return (Math.min(Math.max(light, 180), 255) * 50) / 255;
    });
    let points = 0;
    this.on('tick', () => {
      const next = Math.floor(this.value.value / POINTS);
      if (next === points) return;
      points = next;
      sounds.menu.instance(renderer).rate.value = 0.75 + points / 15;
    });
  }

  rise(value: number, duration = 2000): Promise<void> {
    return this.value.modulate(renderer, duration, value);
  }
}

/** The outline of a graph, whose corner below at the right is its place. */
export const panel = (name: string, position: PlainPoint, height: number): KintarRectangle =>
  new KintarRectangle({
    anchor: 1,
    border: 1,
    fill: -1,
    objects: [caption(name, { x: -42, y: 2 })],
    position,
    size: { x: 42, y: height },
    stroke: WHITE,
  });

/** How far a graph comes out of the left edge of the screen. */
export const REACH = 65;

/** Draws a red line that jumps up and down and runs off to the left. */
export function drawPulse(name: string): KintarRectangle {
  const graph = panel(name, { x: -5, y: 103 }, 63);
  let ticks = 0;
  let last = 0;
  return graph.on('tick', () => {
    for (const line of graph.objects) if (line instanceof KintarLine && line.x < -40) graph.detach(line);
    if (ticks++ % 3) return;
    const next = -63 * Math.random();
    const line = new KintarLine({ end_x: 5, end_y: next - last, stroke: RED });
    line.position.set(-5, last);
    line.velocity.x = -5 / 3;
    graph.attach(line);
    last = next;
  });
}
