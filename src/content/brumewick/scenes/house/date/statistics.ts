import { sounds } from '#assets';
import { KintarValue } from '#engine/core';
import { KintarObject, KintarRectangle } from '#engine/scene';
import { keys, renderer } from '#game/core';
import { brumewickText } from '../../../text';
import { caption, Gauge, hue, panel, REACH } from './instruments';

const text = brumewickText.a_brumewick.osbrdate41;

const YELLOW = 0xffff00;

/** Where the heading waits above the screen, and how far it comes down. */
const HEADING = 16;

/** A bar that can't decide whether it is a high or a low one. */
function restlessBar(index: number): KintarRectangle {
  let isHigh = Math.random() < 0.5;
  const choose = () => {
    isHigh = !isHigh;
    const part = Math.floor(Math.random() * 10);
    return isHigh ? 45 - part : 5 + part;
  };
  let goal = choose();
  const bar = new KintarRectangle({
    anchor: 1,
    fill: YELLOW,
    position: { x: -3 - 10 * index, y: -1 },
    size: { x: 6, y: goal },
    stroke: -1,
  });
  return bar.on('tick', () => {
    if (Math.abs(goal - bar.size.y) < 1) goal = choose();
    bar.size.y += goal > bar.size.y ? 0.5 : -0.5;
  });
}

/** The bar runs to and fro, fastest in the middle. */
function rattling(): Gauge {
  const pace = (width: number) => 1 + 5 * (1 - Math.abs(35 - width) / 35);
  let way = 1;
  const gauge = new Gauge(text.d, { x: 0, y: 27.5 }, width => 40 + 4 * (pace(width) - 1));
  return gauge.on('tick', () => {
    const { value } = gauge;
    value.value = Math.min(Math.max(value.value + way * pace(value.value), 0), 70);
    if (value.value === 0 || value.value === 70) way = -way;
  });
}

/** Half of the window in which dust drifts from below at the right. */
const PANE = 22.5;

function grain(): KintarRectangle {
  const size = 1 + 3 * Math.random();
  const start = Math.random();
  const dust = new KintarRectangle({
    alpha: size / 4,
    fill: 0xffffff,
    position: { x: -PANE + Math.min(start, 0.5) * 4 * PANE, y: -PANE + Math.min(1 - start, 0.5) * 4 * PANE },
    size: size / 2,
    stroke: -1,
    velocity: { x: -size / 3, y: -size / 3 },
  });
  return dust.on('tick', () => {
    if (dust.x < -PANE || dust.y < -PANE) dust.parent?.detach(dust);
  });
}

function dustWindow(): KintarRectangle {
  const pane = new KintarRectangle({
    anchor: 0,
    border: 1,
    fill: 0,
    objects: [caption(text.e, { x: -PANE - 4.5, y: PANE }, 1)],
    position: { y: 97.5 },
    size: 2 * PANE,
    stroke: 0xffffff,
  });
  let pause = 0;
  return pane.on('tick', () => {
    if (--pause >= 0) return;
    pause = Math.floor(Math.random() * 3);
    pane.attach(grain());
  });
}

/** What goes on in Osbrick, in figures. The player can open it, and he can't close it. */
export class Statistics {
  readonly #window = new KintarObject();
  readonly #slide = new KintarValue();
  readonly #heading = caption(text.c, { x: 160 }, { x: 0, y: 1 });
  isOpen = false;

  /** Lets the menu key open it for a while. When somebody speaks, the same key hurries them. */
  async unlock(moment: Promise<unknown>): Promise<void> {
    keys.menuKey.on('down', this.#open);
    await moment;
    keys.menuKey.off('down', this.#open);
  }

  readonly #open = (): void => {
    if (this.isOpen) return;
    this.isOpen = true;
    sounds.swallow.instance(renderer);
    void this.#furnish();
    renderer.attach('menu', this.#window);
  };

  /** Slides everything out of sight. */
  async close(): Promise<void> {
    await Promise.all([
      this.#slide.modulate(renderer, 1500, 0),
      this.#heading.position.modulate(renderer, 1500, { x: 160, y: 0 }),
    ]);
    this.remove();
  }

  remove(): void {
    renderer.detach('menu', this.#window);
  }

  async #furnish(): Promise<void> {
    const opened = renderer.time;
    const heading = this.#heading;
    heading.on('tick', () => {
      heading.fill = hue(((renderer.time - opened) % 1000) * 0.25, 100, 50);
    });

    const bones = panel(text.b, { x: -5, y: 90 }, 50);
    bones.attach(...[0, 1, 2, 3].map(restlessBar));
    const rattle = rattling();
    const dust = dustWindow();
    this.#window.attach(heading, bones, rattle, dust);
    this.#window.on('tick', () => {
      const { value } = this.#slide;
      bones.position.x = -5 + REACH * value;
      rattle.position.x = -75 + 129 * value;
      dust.position.x = 400 - 120 * value;
    });
    await heading.position.modulate(renderer, 1000, { x: 160, y: HEADING });
    await this.#slide.modulate(renderer, 2000, 1);
  }
}
