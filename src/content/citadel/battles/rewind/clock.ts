// The time of a round, on which everything in it depends. It can be set back.
import { sounds } from '#assets';
import type { KintarDaemon, KintarInstance } from '#engine/audio';
import { KintarValueRandom, type Vow } from '#engine/core';
import { renderer } from '#game/core';

/** The round from which there is no way back. */
export const LAST = 6;

/** What is known of a round; `hypervisor` adds what is done with it. All times are in game ticks. */
export const clock = {
  /** The round under way, from 0 to 6. */
  phase: 0,
  time: 0,
  /** How long the round has really taken, with all that has been played twice. */
  time_total: 0,
  /** Confirmed when the round has been survived. */
  end: null as Vow | null,
  /** When Zimble will turn time back; not a number while he hasn't made up his mind. */
  time_load: Number.NaN,
  /** What Zimble decides by. It goes on when time is turned back. */
  random: new KintarValueRandom(),
  /** The sounds that are turned back with everything else. */
  instances: [] as KintarInstance[],
  /** Whether none is added to them. */
  nosound: false,
  /** Makes the heart blink. */
  inv_ticks: 0,
  /** How long the lines of the purple heart are. */
  line_width: 325,
};

export interface Sound {
  daemon: KintarDaemon;
  gain?: number;
  /** In seconds. */
  position?: number;
  rate?: number;
}

/** What a sound calls when it stops. */
export function forget(this: KintarInstance): void {
  const index = clock.instances.indexOf(this);
  if (index !== -1) clock.instances.splice(index, 1);
}

/** Starts a sound that goes back when time does. */
export function play({ daemon, gain = daemon.gain, position = 0, rate = daemon.rate }: Sound): void {
  if (clock.nosound) return;
  const instance = daemon.instance(renderer, position, true);
  instance.gain.value = gain;
  instance.rate.value = rate;
  instance.on('stop', forget);
  clock.instances.push(instance);
}

/** The heart's own sounds go by themselves, and are silenced with the others. */
const own = [sounds.hurt, sounds.arrow_leap, sounds.boom_orange, sounds.heartshot];

export function silence(): void {
  for (const daemon of own) daemon.stop();
  for (const instance of clock.instances.splice(0)) {
    instance.off('stop', forget);
    instance.stop();
  }
}

/** What plays now, and could be started again just there. */
export const playing = (): Required<Sound>[] =>
  [...clock.instances, ...sounds.arrow_leap.instances, ...sounds.boom_orange.instances].map(
    ({ daemon, gain, position, rate }) => ({ daemon, gain: gain.value, position, rate: rate.value }),
  );
