/*
 * Hands the maps, items, keys, contacts, rooms, speakers and texts of Halcyra to the game's
 * registries, then adds the fights, opens the area and hooks its scenes into the game's events. It
 * all happens inside one function, so importing the module registers nothing by itself; somebody
 * has to call it. A second call would add the listeners once more.
 */
import { addFights, addMap } from '#content/common';
import { loadLine } from '#engine/core';
import { battler, keyring, phone, roomReaction, saver } from '#framework';
import { events, items, rooms, speech } from '#game/core';
import { translator } from '#game/translator';
import { openHalcyra } from './area';
import { halcyraGroups, halcyraOpponents, halcyraPatterns } from './battles';
import { halcyraAMap, halcyraAOverlayMap, halcyraBDarkMap, halcyraBMap, halcyraRooms } from './rooms';
import { lowerRoll, raiseRoll } from './scenes/belongings';
import { mourning } from './scenes/mourning';
import { addGossip } from './scenes/shops/gossiper';
import { keepNear } from './scenes/ways/lift';
import { changeGribbsTune } from './stage/gribbs-tune';
import { halcyraText } from './text';
import { addFeed } from './world/feed';
import { halcyraItems } from './world/items';
import { keyItems } from './world/keys';
import { contacts } from './world/phone';
import { speakers } from './world/speakers';
import { halcyraWeapons } from './world/weapons';

/** Joins Halcyra to the game: what there is, whom one can fight, and what happens. */
export function wireHalcyra(): void {
  addMap('halcyra-a', 'imHalcyraA', halcyraAMap);
  addMap('halcyra-a-overlay', 'imHalcyraAOverlay', halcyraAOverlayMap);
  addMap('halcyra-b', 'imHalcyraB', halcyraBMap);
  addMap('halcyra-b-dark', 'imHalcyraBDark', halcyraBDarkMap);
  battler.weapons.register(halcyraWeapons);
  items.register(halcyraItems);
  keyring.register(keyItems);
  phone.register(contacts);
  rooms.register(halcyraRooms);
  saver.locations.register(halcyraText.s_save_halcyra);
  speech.presets.register(speakers);
  translator.addText('halcyra', halcyraText);
  addFeed();
  addGossip();
  loadLine('HALCYRA BOOTSTRAP');

  addFights('HALCYRA', halcyraPatterns, halcyraOpponents, halcyraGroups);

  openHalcyra();
  // These two belong together: one acts before an item is consumed, the other after it has been
  // used. Removing either leaves the other without its counterpart.
  events.on('pre-consume', raiseRoll);
  events.on('post-use', lowerRoll);
  // `void` throws away what `roomReaction` returns, so the listener gives nothing back to the
  // event.
  events.on('battle', () => void roomReaction(mourning));
  events.on('teleport-start', keepNear);
  events.on('teleport-start', changeGribbsTune);
  loadLine('HALCYRA AREA');
}
