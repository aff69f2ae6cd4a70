// The way from the start of the program into the game.
import { atlas, events, game, init, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { antiAteThreshold, ateThreshold } from '../../run/population';
import { world } from '../../run/world';
import { firstMenu, frontEnd } from '../state';
import { legendLoader, menuLoader } from './loading';

declare module '#game/core/events' {
  interface GameEvents {
    /** The title is over, and the run begins or goes on. */
    spawn: [];
  }
}

/** How fast the title music plays: it drags where the player has left few alive. */
function pace(): number {
  if (world.genocide || SAVE.flag.b.true_reset) return 0.1;
  if (ateThreshold()) return 0.5;
  return antiAteThreshold() ? 0.8 : 1;
}

events.on('init-intro', async () => {
  const spawned = events.on('spawn');
  const song = frontEnd.menuMusicResource;
  await (frontEnd.nostory ? Promise.all([menuLoader, song.audio.load()]) : legendLoader);
  init();
  await renderer.pause(100);

  frontEnd.index = 1;
  if (frontEnd.nostory) atlas.switch(firstMenu());
  else {
    atlas.switch('frontEnd');
    // Loaded while the legend is told, the music needn't be waited for.
    void song.audio.load();
    await Promise.race(['frontEndStart', 'frontEndLoad'].map(menu => atlas.navigators.of(menu).on('from')));
  }
  frontEnd.impactNoise?.stop();
  frontEnd.menuMusic = song.instance(renderer);
  frontEnd.menuMusic.rate.value *= pace();

  await spawned;
  game.input = false;
  renderer.alpha.value = 0;
  atlas.switch(null);
});
