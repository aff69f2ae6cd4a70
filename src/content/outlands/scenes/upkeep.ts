// What the rooms look after all the time, as the story goes on around the player.

import { music } from '#assets';
import { fadeIn } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import type { ByRoom } from '#framework';
import { events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { outlandsStates } from '../states';

export const keepUp: ByRoom<() => void> = {
  w_alley4() {
    const state = outlandsStates.room('w_alley4');
    if (!isKillingRoute() || SAVE.data.n.plot >= at.outlandsEnd || state.active2) return;
    state.active2 = true;
    void drone();
  },
};

/** The last way out hums when nobody is left, until the Outlands lie behind. */
async function drone(): Promise<void> {
  const { gain: level } = music.prebattle;
  const hum = fadeIn(music.prebattle, 300, 0);
  hum.rate.value = 0.25;
  for (;;) {
    const [from, to] = await events.on('teleport-start');
    if (SAVE.data.n.plot >= at.outlandsEnd) break;
    if (from === 'w_alley4' && to === 'w_alley3') {
      void hum.gain.modulate(renderer, 300, 0);
    } else if (from === 'w_alley3' && to === 'w_alley4') {
      await events.on('teleport');
      void hum.gain.modulate(renderer, (hum.gain.value / level) * 300, level);
    }
  }
  hum.stop();
}
