import { context } from '#assets';
import { type DaemonOptions, KintarDaemon, type KintarMixer } from '#engine/audio';

/** A sound past the mixers, which are silenced by now, but as loud as they would have made it. */
export const soundPastMixers = (
  mixer: KintarMixer,
  { audio, gain = 1, rate = 1 }: Pick<KintarDaemon, 'audio'> & Partial<KintarDaemon>,
  options: Partial<DaemonOptions> = {},
): KintarDaemon => new KintarDaemon(audio, { context, gain: gain * mixer.value, rate, ...options });
