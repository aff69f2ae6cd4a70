// The first words come before everything that isn't read, seen or heard with them.
import { content, inventories, music } from '#assets';
import { KintarInventory } from '#engine/assets';
import { events, launch } from '#game/core';

/** What the legend begins with. */
export const legendAssets = new KintarInventory(content.ieStory, content.avMythwright, content.asMenu);
legendAssets.name = 'legendAssets';

/** Settled when the legend can begin: its first assets and all letters are there. */
export const legendLoader = events
  .on('titled')
  .then(() => (launch.intro ? Promise.all([inventories.fontAssets.load(), legendAssets.load()]) : undefined));

/** The rest of the title, which is fetched while the legend is read. */
export const menuLoader = legendLoader.then(() => (launch.intro ? inventories.menuAssets.load() : undefined));

// Whether the title was seen or not: the slot may have turned it off while it was loading.
events.on('init-between', () => {
  void menuLoader.then(() => {
    legendAssets.unload();
    inventories.menuAssets.unload();
  });
  const { menu0, menu1, menu2, menu3, menu4, story } = music;
  for (const piece of [menu0, menu1, menu2, menu3, menu4, story]) piece.audio.unload();
});
