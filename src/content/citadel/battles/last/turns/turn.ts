import { type Launched, type LaunchOptions, launcher } from '#content/common';
import type { KintarDaemon, KintarInstance } from '#engine/audio';
import { KintarUtils } from '#engine/core';
import type { KintarObject } from '#engine/scene';
import { renderer } from '#game/core';
import { baseDM, type Control } from '../../kit';

const launch = launcher(baseDM);

interface SoundOptions {
  /** Where in its file it begins, in seconds. */
  offset?: number;
  /** Factors on what it is usually played with. */
  gain?: number;
  rate?: number;
}

/** One attack while it lasts: what it has put on the screen and what is heard of it, all of which ends with it. */
export class Turn {
  /** Resolved at the end; for the pieces of the kit. */
  readonly control: Control = KintarUtils.hyperpromise();
  isOver = false;

  readonly #endings = new Set<() => void>();
  readonly #heard = new Set<KintarInstance>();

  /**
   * Waits for so many milliseconds, or for something else. A bullet that waits while the attack ends doesn't go on, so
   * that nothing that it would have sent comes after it.
   */
  async wait(what: number | Promise<unknown>): Promise<void> {
    await (typeof what === 'number' ? renderer.pause(what) : what);
    // A promise of its own for each of them, which is forgotten together with them.
    if (this.isOver) await new Promise(() => {});
  }

  /**
   * Has something done when the attack ends. Done before, it is done once. A bullet that was about to go on when it
   * ended still does so once, and what it brings is taken away again at once.
   */
  atEnd(ending: () => void): () => void {
    if (this.isOver) {
      ending();
      return () => {};
    }
    const end = () => {
      if (this.#endings.delete(end)) ending();
    };
    this.#endings.add(end);
    return end;
  }

  /** Puts something in front of everything, or into an object. The answer takes it away. */
  show(thing: KintarObject, place?: KintarObject): () => void {
    if (place) place.attach(thing);
    else renderer.attach('menu', thing);
    return this.atEnd(() => {
      if (place) place.detach(thing);
      else renderer.detach('menu', thing);
    });
  }

  /** Sends a bullet. */
  launch(options: LaunchOptions): Launched {
    const flight = launch(options);
    const { bullet, detach, detached } = flight;
    bullet.metadata.doggerDetach = detach;
    void detached.then(this.atEnd(detach));
    return flight;
  }

  play(sound: KintarDaemon, { gain = 1, offset = 0, rate = 1 }: SoundOptions = {}): KintarInstance {
    const heard = sound.instance(renderer, offset);
    heard.gain.value *= gain;
    heard.rate.value *= rate;
    this.#heard.add(heard);
    heard.on('stop', () => this.#heard.delete(heard));
    return heard;
  }

  /** Ends it, and takes away what is left of it. */
  end(): void {
    if (this.isOver) return;
    this.isOver = true;
    this.control.resolve();
    for (const ending of [...this.#endings]) ending();
  }

  /** Cuts off what is still heard. Otherwise it fades by itself. */
  hush(): void {
    for (const sound of [...this.#heard]) sound.stop();
  }
}
