/*
 * Shows a text with slowed music instead of a fight, and ends the battle once the interact key is
 * pressed. `init` only sets the scene and returns at once, while `wait` runs on by itself.
 */
import { content, music } from '#assets';
import { KintarInventory } from '#engine/assets';
import { battler } from '#framework';
import { atlas, events, game, keys, renderer } from '#game/core';
import { ZorvaneGroup } from '#game/records';
import { haveMoreFledThanDied } from '../story/run';
import { commonText } from '../text';

/** The encounter of an emptied area: nobody comes. */
export const nobody = new ZorvaneGroup({
  assets: new KintarInventory(content.amPrebattle),
  init() {
    battler.SOUL.alpha.value = 0;
    battler.alpha.value = 1;
    game.text = commonText.b_group_common.nobody();
    atlas.attach(renderer, 'menu', 'battlerAdvancedText');
    void wait();
    return false;
  },
});

async function wait(): Promise<void> {
  const song = music.prebattle.instance(renderer);
  song.rate.value = haveMoreFledThanDied() ? 0.5 : 0.25;
  song.gain.value = 0;
  void song.gain.modulate(renderer, 300, music.prebattle.gain);
  await keys.interactKey.on('down');
  game.text = '';
  atlas.detach(renderer, 'menu', 'battlerAdvancedText');
  // The fade-out isn't awaited: the battle ends right away, and the song is stopped once it is
  // silent.
  void song.gain.modulate(renderer, 300, 0).then(song.stop);
  events.fire('exit');
}
