// A very long cable on cheap balloons, and the switch at its end. It shows the player how fast they are.
import { Graphics } from 'pixi.js';
import { KintarObject } from '#engine/scene';
import { game, renderer } from '#game/core';

/** From the edge of the floor to the switch. */
const START = 520;
const END = 12_040;

/** From one balloon to the next. The cable consists of a few such parts, which are moved on unseen. */
const SPAN = 160;
const COUNT = 4;
const HEIGHT = 292;
const SAG = 14;

const INK = 0x1a1024;
const balloon = { dark: 0xa3224f, plain: 0xe2447a, light: 0xffb3c7 };

function drawSpans(): Graphics {
  const graphics = new Graphics();
  for (let x = 0; x < COUNT * SPAN; x += 2) {
    const way = (x % SPAN) / SPAN;
    const y = Math.round(HEIGHT + 4 * SAG * way * (1 - way));
    graphics.rect(x, y, 2, 2);
    // Every now and then there is a lamp.
    if (x % 32 === 16) graphics.rect(x - 1, y + 2, 4, 4);
  }
  graphics.fill(0xf2b544);
  for (let x = 0; x < COUNT * SPAN; x += SPAN)
    graphics
      .rect(x, HEIGHT - 14, 1, 14)
      .fill(0xcfc4ff)
      .ellipse(x, HEIGHT - 24, 9, 11)
      .fill(INK)
      .ellipse(x, HEIGHT - 24, 8, 10)
      .fill(balloon.dark)
      .ellipse(x - 1, HEIGHT - 25, 7, 9)
      .fill(balloon.plain)
      .rect(x - 5, HEIGHT - 31, 3, 4)
      .fill(balloon.light);
  return graphics;
}

/** A button as large as a door, on a pole, under a lamp. */
function drawSwitch(lamp: number): Graphics {
  return new Graphics()
    .rect(-2, 40, 4, 80)
    .fill(0x6a5a8a)
    .rect(-22, -30, 44, 72)
    .fill(INK)
    .rect(-20, -28, 40, 68)
    .fill(0xf2b544)
    .rect(-17, -25, 34, 62)
    .fill(0xfff0c8)
    .circle(0, 14, 15)
    .fill(INK)
    .circle(0, 14, 13)
    .fill(0xa3224f)
    .circle(0, 11, 12)
    .fill(0xff3b4e)
    .rect(-6, 3, 5, 3)
    .fill(0xffb3c7)
    .circle(0, -14, 7)
    .fill(INK)
    .circle(0, -14, 5)
    .fill(lamp);
}

class Drawing extends KintarObject {
  constructor(graphics: Graphics, x: number, y = 0) {
    super({ position: { x, y } });
    this.show(graphics);
  }
}

export class Cable extends KintarObject {
  readonly #spans = new Drawing(drawSpans(), START);
  readonly #lamps = [0xff3b4e, 0x3be07a].map(lamp => new Drawing(drawSwitch(lamp), END, 190));

  constructor() {
    super({ priority: -600 });
    const [red] = this.#lamps;
    this.attach(this.#spans, red);
  }

  override tick(): void {
    super.tick();
    const left = game.camera.position.clamp(...renderer.region).x - 160 - SPAN;
    const parts = Math.min(Math.max(Math.floor((left - START) / SPAN), 0), (END - START) / SPAN - COUNT);
    this.#spans.position.x = START + parts * SPAN;
  }

  /** The player has come by the switch. */
  turnOff(): void {
    const [red, green] = this.#lamps;
    this.detach(red).attach(green);
  }
}
