/*
 * Plays the music at a quarter of its rate through a reverb, and the clicks without it. The flag
 * `open` links `start` and `stop` across the loading.
 */
import { context, convolver, music, sounds } from '#assets';
import { KintarEffect } from '#engine/audio';
import type { KintarRenderer } from '#engine/scene';
import { earlySound } from '#framework';

/** The selector's own sound: slow music from far away, and two clicks. */
export function createSounds(renderer: KintarRenderer) {
  const reverb = new KintarEffect(context, convolver, 1);
  const tune = earlySound(music.redacted, '$option_music', {
    loop: true,
    rate: music.redacted.rate / 4,
    router: node => node.connect(reverb.input),
  });
  const moved = earlySound(sounds.menu, '$option_sfx');
  const chosen = earlySound(sounds.select, '$option_sfx');

  let open = false;

  return {
    move: () => void moved.instance(renderer),
    choose: () => void chosen.instance(renderer),
    /** The music joins in as soon as it is there. */
    async start(): Promise<void> {
      open = true;
      reverb.connect(context);
      await tune.audio.load();
      // `stop` may have run while the music was loading; without this check the tune would begin
      // after the selector had closed.
      if (!open) return;
      const { gain } = tune.instance(renderer);
      // The music swells from a tenth of its gain to all of it: 0.5 would begin at 0.05.
      gain.value = tune.gain / 10;
      void gain.modulate(renderer, 200, tune.gain);
    },
    stop(): void {
      open = false;
      tune.stop();
      reverb.disconnect(context);
    },
  };
}
