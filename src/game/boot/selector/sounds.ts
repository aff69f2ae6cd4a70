import { content, context, convolver, music, sounds } from '#assets';
import { KintarDaemon, KintarEffect } from '#engine/audio';
import type { KintarRenderer } from '#engine/scene';
import { SAVE } from '../../save';

/** The settings say what is taken off the full volume. The game's mixers don't know them yet. */
const volume = (option: '$option_music' | '$option_sfx') => (SAVE.flag.b[option] ? 0 : 1 - SAVE.flag.n[option]);

/** The selector's own sound, past the mixers: slow music from far away, and two clicks. */
export function createSounds(renderer: KintarRenderer) {
  const reverb = new KintarEffect(context, convolver, 1);
  const tune = new KintarDaemon(content.amRedacted, {
    context,
    gain: music.redacted.gain * volume('$option_music'),
    loop: true,
    rate: music.redacted.rate / 4,
    router: node => node.connect(reverb.input),
  });
  const click = (key: 'asMenu' | 'asSelect', { gain, rate }: KintarDaemon) =>
    new KintarDaemon(content[key], { context, gain: gain * volume('$option_sfx'), rate });
  const moved = click('asMenu', sounds.menu);
  const chosen = click('asSelect', sounds.select);

  return {
    move: () => void moved.instance(renderer),
    choose: () => void chosen.instance(renderer),
    start(): void {
      reverb.connect(context);
      const { gain } = tune.instance(renderer);
      gain.value = tune.gain / 10;
      gain.modulate(renderer, 200, tune.gain);
    },
    stop(): void {
      tune.stop();
      reverb.disconnect(context);
    },
  };
}
