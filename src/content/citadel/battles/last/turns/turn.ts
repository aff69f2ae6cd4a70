import { type Bullet, type LaunchOptions, Turn } from '#content/common';
import type { KintarDaemon, KintarInstance } from '#engine/audio';
import { renderer } from '#game/core';
import { baseDM } from '../../kit';

interface SoundOptions {
  /** Where in its file it begins, in seconds. */
  offset?: number;
  /** Factors on what it is usually played with. */
  gain?: number;
  rate?: number;
}

/**
 * The turn of one of Tavrin's attacks, which ends it himself: when the heart breaks, all stays until nobody sees it
 * anymore. The dog can catch what flies in it.
 */
export class TavrinTurn extends Turn {
  readonly #heard = new Set<KintarInstance>();

  constructor() {
    super(baseDM, ['battle-exit']);
  }

  override launch(options: LaunchOptions): Bullet {
    const flight = super.launch(options);
    flight.bullet.metadata.doggerDetach = flight.detach;
    return flight;
  }

  /** Plays a sound that fades by itself, unless the heart breaks. */
  sound(sound: KintarDaemon, { gain = 1, offset = 0, rate = 1 }: SoundOptions = {}): KintarInstance {
    const heard = sound.instance(renderer, offset);
    heard.gain.value *= gain;
    heard.rate.value *= rate;
    this.#heard.add(heard);
    heard.on('stop', () => this.#heard.delete(heard));
    return heard;
  }

  /** Cuts off what is still heard. */
  hush(): void {
    for (const sound of [...this.#heard]) sound.stop();
  }
}
