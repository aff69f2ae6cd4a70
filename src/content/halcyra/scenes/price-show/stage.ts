// What hangs above the desks: a light and a number for each player, and the tray on which the prizes come down.
import { content, sounds } from '#assets';
import { picture } from '#content/common';
import { pictureWith, Spotlight } from '#content/common/stage';
import { FEET, KintarObject } from '#engine/scene';
import { KintarText } from '#engine/text';
import { sineWaver } from '#framework';
import { renderer } from '#game/core';

/** The desks from left to right. The player stands at the third. */
export type Desk = 0 | 1 | 2 | 3;
export const desks: readonly Desk[] = [0, 1, 2, 3];
export const OWN_DESK = 2;
const screens = ['gterm1', 'gterm2', 'gterm3', 'gterm4'] as const;

/** Where each desk stands, its light begins and its number hangs, and which way the light points: together or apart. */
const places = [
  { desk: 440, beam: 390, together: -100, apart: -150, answer: 370 },
  { desk: 480, beam: 450, together: -90, apart: -110, answer: 450 },
  { desk: 520, beam: 550, together: -90, apart: -70, answer: 550 },
  { desk: 560, beam: 610, together: -80, apart: -30, answer: 630 },
] as const;

/** The left edge of the picture while the camera is on the stage. */
const LEFT = 340;
/**
 * Where the camera shows all that hangs above the desks, and where those who stand at them can be seen above the words.
 */
export const HIGH = 120;
export const LOW = 144;
/** Where it shows the price, and the players as well. */
export const BETWEEN = 140;

/** The frames of a desk that waits and of one that has answered. */
const DARK = 0;
const LIT = 4;
const VIOLET = 0x7f3fff;

const SEMITONE = 2 ** (1 / 12);

/** The orchestra hits a note, so many semitones higher than usual. */
export function hit(semitones: number): void {
  sounds.orchhit.instance(renderer).rate.value = SEMITONE ** semitones;
}

export class Stage extends KintarObject {
  readonly beams = places.map(({ beam, together }) =>
    picture('iooABeam', { alpha: 0, anchor: { x: -1, y: 0 }, position: { x: beam, y: 130 }, rotation: together }),
  );
  readonly #answers = places.map(
    ({ answer }) =>
      new KintarText({
        alpha: 0.5,
        anchor: 0,
        fill: 0xbf9fff,
        fontFamily: content.fCryptOfTomorrow,
        fontSize: 16,
        position: { x: answer, y: 12 },
      }),
  );
  #spotlight: Spotlight | undefined;

  constructor() {
    super({ priority: 0 });
    this.attach(...this.beams, ...this.#answers);
    renderer.attach('below', this);
  }

  /** Turns all lights, towards Vexalon or away from him. */
  turn(way: 'apart' | 'together', duration: number): Promise<unknown> {
    return Promise.all(this.beams.map((beam, desk) => beam.rotation.modulate(renderer, duration, places[desk][way])));
  }

  /** Brings the lights of some desks up or down. */
  fade(lit: readonly Desk[], alpha: number, duration = 1000): Promise<unknown> {
    return Promise.all(lit.map(desk => this.beams[desk].alpha.modulate(renderer, duration, alpha)));
  }

  /** Shows one desk, and nothing else. */
  single(desk: Desk): void {
    for (const [index, { alpha }] of this.beams.entries()) alpha.value = index === desk ? 1 : 0;
    this.#dropSpotlight();
    // Vexalon has a light of his own, or he would answer out of the dark.
    this.#spotlight = new Spotlight(
      { at: { x: places[desk].desk - LEFT, y: 160 + HIGH - LOW }, radii: { x: 20, y: 35 } },
      { at: { x: 160, y: 55 + HIGH - LOW }, radii: { x: 42, y: 32 } },
    );
    renderer.attach('menu', this.#spotlight);
    sounds.noise.instance(renderer);
  }

  #dropSpotlight(): void {
    if (this.#spotlight) renderer.detach('menu', this.#spotlight);
  }

  /** Shows the whole stage again. */
  async openUp(): Promise<void> {
    await this.#spotlight?.alpha.modulate(renderer, 1500, 0);
    this.#dropSpotlight();
  }

  /** A desk has said its number. */
  answer(desk: Desk, price: number): void {
    const screen = pictureWith(screens[desk]);
    if (screen) screen.index = LIT;
    sounds.purchase.instance(renderer).rate.value = 1.5;
    this.beams[desk].tint = VIOLET;
    this.#answers[desk].content = String(price);
  }

  /** Wipes the numbers out. */
  async wipe(): Promise<void> {
    await this.alpha.modulate(renderer, 1000, 0);
    for (const desk of desks) {
      this.beams[desk].alpha.value = 0;
      this.beams[desk].tint = undefined;
      this.#answers[desk].content = '';
    }
    this.alpha.value = 1;
  }

  rest(): void {
    for (const desk of desks) {
      const screen = pictureWith(screens[desk]);
      if (screen) screen.index = DARK;
    }
  }
}

/** How high the tray hangs while it can't be seen, and while it shows a prize. */
const UP = -20;
const DOWN = 100;

export type Prize = 'iooAMoneyFireworks' | 'iooAMoneyMew' | 'iooAMoneyRadio';

/** A tray that sways a little, since it is carried. */
export class Tray extends KintarObject {
  readonly #start = renderer.time;
  readonly #board = picture('iooACarrier', { active: true, anchor: { x: 0, y: -1 } });

  constructor() {
    super({ offsets: [0], position: { x: 500, y: UP }, priority: 100 });
    this.attach(this.#board);
    renderer.attach('main', this);
  }

  override tick(): void {
    super.tick();
    this.offsets[0].y = sineWaver(this.#start, 4000, 0, -5);
  }

  lower(prize: Prize): void {
    this.#board.attach(picture(prize, { anchor: FEET, position: { y: 8 } }));
    // It is nearly there after a second, and settles gently.
    void this.position.modulate(renderer, 2000, { y: DOWN }, { y: DOWN }, { y: DOWN });
  }

  async raise(): Promise<void> {
    await this.position.modulate(renderer, 2000, { y: UP });
    this.#board.detach(...this.#board.children);
  }
}
