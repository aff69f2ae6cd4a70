// The way from the start of the program into the game.
import { inventories, music } from '#assets';
import { atlas, events, game, init, launch, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { antiAteThreshold, ateThreshold } from '../../overworld/story/population';
import { world } from '../../overworld/story/world';
import { firstMenu, frontEnd } from '../state';

declare module '#game/core/events' {
  interface GameEvents {
    /** The title is over, and the run begins or goes on. */
    spawn: [];
  }
}

const menuLoader = events.on('titled').then(() => (launch.intro ? inventories.menuAssets.load() : undefined));

/** How fast the title music plays: it drags where the player has left few alive. */
function pace(): number {
  if (world.genocide || SAVE.flag.b.true_reset) return 0.1;
  if (ateThreshold()) return 0.5;
  return antiAteThreshold() ? 0.8 : 1;
}

events.on('init-intro', async () => {
  const spawned = events.on('spawn');
  const song = frontEnd.menuMusicResource;
  await Promise.all([menuLoader, frontEnd.nostory ? song.audio.load() : undefined]);
  init();
  await renderer.pause(100);

  frontEnd.index = 1;
  if (frontEnd.nostory) atlas.switch(firstMenu());
  else {
    atlas.switch('frontEnd');
    // Loaded while the legend is told, the music needn't be waited for.
    song.audio.load();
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

// Whether the title was seen or not: the slot may have turned it off while it was loading.
events.on('init-between', () => {
  inventories.menuAssets.unload();
  for (const piece of [music.menu0, music.menu1, music.menu2, music.menu3, music.menu4]) piece.audio.unload();
});
