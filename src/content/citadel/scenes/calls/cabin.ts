// The small ship: a bench under a window that looks back, a phone on it, and everything that Orvald has packed.
import { content, sounds } from '#assets';
import { Flight, figure, picture, sides } from '#content/common';
import { lineRead } from '#content/common/stage';
import { killCount } from '#content/common/story/run';
import { FEET, KintarEntity, KintarObject, KintarRectangle, type ObjectOptions } from '#engine/scene';
import { sineWaver } from '#framework';
import { renderer } from '#game/core';

/** One lamp at home stands for so many people. */
const PEOPLE_PER_LAMP = 5;
const LAMPS = 6;

/** After so many seconds the outpost looks half as large. */
const HALFWAY = 40;

/** Where the child's things are. */
const SEAT = 106;
/** In how many steps the child comes nearer to the phone, and how many pixels each has. */
const approach = { parts: 4, way: 28 };

/**
 * The marks that pass by outside, and the x of each. There is one for every so many lines of a call, but at least
 * three. The last one is always the buoy of the harbor. `speed` is in pixels a second, `size` what each mark covers.
 */
const passing = { places: [60, 248, 76, 246, 70, 146], every: 18, least: 3, speed: 2, from: 134, to: -12, size: 52 };

const SCREEN = { calling: 0xffd36b, open: 0x8fe8ff };

export class Cabin extends KintarObject {
  /** The one who flies home. */
  readonly child = new KintarEntity({
    face: 'up',
    position: { x: SEAT, y: 158 },
    scale: 2,
    sprites: figure(sides('Tamsel')),
  });
  /** What is outside, between the stars and the glass. */
  readonly outside = new KintarObject();
  /** When the ship has left. */
  #start = renderer.time;
  #goBack = () => {};
  readonly #screen = new KintarRectangle({ anchor: 0, fill: 0, position: { x: 233, y: 115 }, size: { x: 8, y: 5 } });

  constructor(options: ObjectOptions) {
    super(options);
    const phone = new KintarRectangle({
      anchor: 0,
      fill: 0x14182c,
      position: { x: 233, y: 116 },
      size: { x: 12, y: 9 },
    });
    this.outside.attach(this.#recede());
    this.objects = [
      new Flight(0.12, { way: 'up', count: 30, strip: [36, 284] }, { priority: 0 }),
      this.outside,
      picture('iooShipCabin'),
      phone,
      this.#screen,
      this.child,
    ];
  }

  turn(face: 'down' | 'right' | 'up'): void {
    this.child.face = face;
  }

  /** What is left behind. There are fewer lamps in it when people are missing. */
  #recede(): KintarObject {
    const lit = Math.max(LAMPS - Math.ceil(killCount() / PEOPLE_PER_LAMP), 1);
    const outpost = picture('iooShipOutpost', { anchor: 0, index: lit, position: { x: 186, y: 66 } });
    return outpost.on('tick', () => {
      outpost.scale.set(HALFWAY / (HALFWAY + (renderer.time - this.#start) / 1000));
    });
  }

  /** Much of the flight is over when the cabin is seen again. */
  async travel(meanwhile: () => Promise<void>): Promise<void> {
    await this.alpha.modulate(renderer, 2000, 0);
    this.#start -= 2 * HALFWAY * 1000;
    await meanwhile();
    await this.alpha.modulate(renderer, 2000, 1);
  }

  /** The phone rings until somebody has answered it, and stays on for as long as they listen. */
  async answer(ring: () => Promise<void>): Promise<void> {
    const screen = this.#screen;
    const start = renderer.time;
    const shake = () => {
      screen.fill = sineWaver(start, 500, 0, 1) > 0.5 ? SCREEN.calling : 0;
      screen.offsets[0].x = Math.random() - 0.5;
    };
    screen.on('tick', shake);
    await ring();
    screen.off('tick', shake);
    screen.offsets[0].x = 0;
    screen.fill = SCREEN.open;
  }

  /** Nobody picks up the phone. But the longer the caller talks, the nearer the child comes. */
  listen(lines: number): void {
    const { child } = this;
    const come = () => {
      const x = SEAT + approach.way * Math.floor((approach.parts * lineRead()) / lines);
      if (child.idle && x > child.position.x) void child.walk(renderer, 1, { x }).then(() => this.turn('up'));
    };
    child.on('tick', come);
    this.#pass(lines);
    this.#goBack = () => {
      child.off('tick', come);
      void child.walk(renderer, 2, { x: SEAT });
    };
  }

  /** Lets the marks pass by during a call of so many lines. */
  #pass(lines: number): void {
    const { every, from, least, places, size, speed, to } = passing;
    const count = Math.min(Math.max(Math.ceil(lines / every), least), places.length);
    const marks = [...places.keys()];
    marks.splice(count - 1, places.length - count);
    const shown: KintarObject[] = [];
    for (const [order, index] of marks.entries()) {
      const ahead = shown.filter(({ position: { x } }) => Math.abs(x - places[index]) < size);
      const mark = picture('iooShipWaymark', { anchor: 0, index, position: { x: places[index], y: from } });
      let isComing = false;
      mark.on('tick', () => {
        // However fast somebody reads, no mark runs into the one ahead.
        isComing ||=
          lineRead() * count >= lines * (order + 0.1) && ahead.every(({ position: { y } }) => y < from - size);
        if (isComing && mark.position.y > to) mark.position.y -= speed / 30;
      });
      shown.push(mark);
      this.outside.attach(mark);
    }
  }

  hangUp(): void {
    this.#screen.fill = 0;
    this.#goBack();
  }

  /** A light leaves the outpost. With every line that is read it is nearer, and in the end it fills the window. */
  pursue(lines: number): void {
    const ship = picture('iooShipPursuer', { anchor: 0 });
    const last = ship.frames.length - 1;
    let near = 0;
    ship.on('tick', () => {
      near += (lineRead() / (lines - 1) - near) / 20;
      ship.index = Math.round(near * last);
      ship.position.set(216 - 30 * near, 48 + 16 * near);
    });
    this.outside.attach(ship);
  }

  /** Nereth has caught up with the child, and looks in. */
  showCaptain(): void {
    const captain = picture('iocNerethDownArmorSpear', {
      active: true,
      alpha: 0,
      anchor: FEET,
      position: { x: 186, y: 134 },
      scale: 2,
    });
    this.outside.attach(captain);
    void captain.alpha.modulate(renderer, 300, 1);
  }

  /** A heart that breaks, with nobody there anymore. */
  async breakHeart(): Promise<void> {
    const { x } = this.child.position;
    const heart = picture('ibuSOUL', { anchor: 0, position: { x, y: 118 }, scale: 0.5 });
    this.attach(heart);
    await renderer.pause(660);
    heart.frames = [content.ibuBreak];
    sounds.break.instance(renderer);
    await renderer.pause(1330);
    this.detach(heart, this.child);
    this.outside.objects = [];
  }
}
