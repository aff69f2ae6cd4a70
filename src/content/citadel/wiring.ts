/*
 * Registers the content of the Citadel with the game's registries, and then hooks its behavior to
 * the game's events. Nothing here runs the area itself: the functions that are handed over are
 * called later, when the battle ticks, a run is loaded, or the player moves or saves. The two
 * calls of loadLine mark the end of each half.
 */
import { addFights, addMap } from '#content/common';
import { loadLine } from '#engine/core';
import { battler, keyring, saver } from '#framework';
import { events, items, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { translator } from '#game/translator';
import { openCitadel } from './area';
import { citadelGroups, citadelOpponents, citadelPatterns } from './battles';
import { touchSunrings } from './battles/rewind/bullets/sunring';
import { resumeEnding } from './resume';
import { citadelMap, citadelRooms } from './rooms';
import { calmWind } from './scenes/archive/lift';
import { remember } from './scenes/companion';
import { resumeTale } from './scenes/companion/monologues';
import { markArmaloop, resumeSongs } from './stage';
import { citadelText } from './text';
import { citadelItems } from './world/items';
import { keyItems } from './world/keys';
import { citadelWeapons } from './world/weapons';

/** Joins the Citadel to the game: what there is, whom one can fight, and what happens. */
export function wireCitadel(): void {
  addMap('citadel', 'imCitadel', citadelMap);
  battler.weapons.register(citadelWeapons);
  items.register(citadelItems);
  keyring.register(keyItems);
  rooms.register(citadelRooms);
  saver.locations.register(citadelText.s_save_citadel);
  translator.addText('citadel', citadelText);
  loadLine('CITADEL BOOTSTRAP');

  addFights('CITADEL', citadelPatterns, citadelOpponents, citadelGroups);
  // Runs on each tick of the heart, so it has to stay cheap.
  battler.SOUL.on('tick', touchSunrings);

  openCitadel();
  events.on('loaded', { listener: resumeEnding, priority: -1 });
  events.on('init-between', resumeTale);
  // Without a listener, on gives a promise, and a promise settles once. So the songs are resumed
  // the first time only, unlike the listeners around it.
  void events.on('init-overworld').then(resumeSongs);
  // The first room after a run has been loaded.
  void events
    .on('init-overworld')
    .then(() => events.on('teleport'))
    .then(remember);
  events.on('teleport-start', calmWind);
  events.on('save', markArmaloop);
  // What has been saved isn't undone by going on from there.
  events.on('saved', () => {
    // TypeScript lets only optional properties be deleted, hence the cast to Partial.
    delete (SAVE.flag.b as Partial<typeof SAVE.flag.b>)._victory;
  });
  loadLine('CITADEL AREA');
}
