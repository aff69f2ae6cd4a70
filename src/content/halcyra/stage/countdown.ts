// The seconds that a show has left. Everybody hears them pass.
import { fInstruments, sounds } from '#assets';
import type { PointLike } from '#engine/core';
import { KintarText } from '#engine/text';
import { renderer } from '#game/core';

/** From so many seconds on each of them beeps twice, and then three times. */
const SOON = 10;
const NOW = 5;

/** Milliseconds from one beep to the next. */
const BEAT = 133;

export const beep = (): void => {
  sounds.select.instance(renderer).rate.value = 1.7;
};

interface CountdownOptions {
  position: PointLike;
  seconds: number;
  /** What is written, with "$(x)" for the seconds. */
  words: () => string;
  digits: number;
}

export class Countdown extends KintarText {
  left: number;
  running = false;
  /** Whether the time is up. */
  isOut = false;
  readonly #words: () => string;
  readonly #digits: number;

  constructor({ digits, position, seconds, words }: CountdownOptions) {
    super({ fill: 0xffffff, fontFamily: fInstruments, fontSize: 14, position });
    this.left = seconds;
    this.#words = words;
    this.#digits = digits;
  }

  override tick(): void {
    super.tick();
    if (!this.running) return;
    const before = Math.floor(this.left);
    this.left -= 1 / 30;
    const now = Math.floor(this.left);
    if (now < before && before > 0) void this.#strike(now);
  }

  /** The new number is shown when its beeps have been heard. */
  async #strike(seconds: number): Promise<void> {
    beep();
    if (seconds <= SOON) {
      this.fill = seconds > NOW ? 0xffff00 : 0xff0000;
      await renderer.pause(BEAT);
      beep();
    }
    if (seconds <= NOW) {
      await renderer.pause(BEAT);
      if (seconds > 0) beep();
      else if (this.running) {
        this.isOut = true;
        this.running = false;
      }
    }
    this.content = this.#words().replace('$(x)', String(seconds).padStart(this.#digits, '0'));
  }

  /** Flashes, for a player who can't believe it. */
  async flash(): Promise<void> {
    for (let times = 0; times < 2; times++) {
      await renderer.pause(BEAT);
      this.alpha.value = 0;
      await renderer.pause(BEAT);
      this.alpha.value = 1;
      beep();
    }
  }
}
