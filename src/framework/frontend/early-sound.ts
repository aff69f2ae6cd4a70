import { context } from '#assets';
import { type DaemonOptions, KintarDaemon } from '#engine/audio';
import { SAVE } from '#game/save';

/**
 * A sound for a screen that comes before the game: it goes past the mixers, which don't know the player's volume yet.
 * The settings store one minus the volume.
 */
export function earlySound(
  { audio, gain, rate }: KintarDaemon,
  option: '$option_music' | '$option_sfx',
  options: Partial<DaemonOptions> = {},
): KintarDaemon {
  const volume = SAVE.flag.b[option] ? 0 : 1 - SAVE.flag.n[option];
  return new KintarDaemon(audio, { context, gain: gain * volume, rate, ...options });
}
