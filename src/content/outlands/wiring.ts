/*
 * Hooks the Outlands into the shared registries, then sets up its fights and its area, and last of
 * all leaves listeners for what happens later in the game. The registering is done at once, while
 * the listeners do nothing until their event comes. The two load lines mark the end of the
 * registering and of the whole.
 */
import { addFights, addMap } from '#content/common';
import { isKilled } from '#content/common/story/run';
import { loadLine } from '#engine/core';
import { battler, keyring, phone, roomReaction, saver } from '#framework';
import { events, items, renderer, rooms } from '#game/core';
import { translator } from '#game/translator';
import { openOutlands } from './area';
import { outlandsGroups, outlandsOpponents, outlandsPatterns } from './battles';
import { outlandsMap, outlandsRooms } from './rooms';
import { mourning } from './scenes/mourning';
import { sayFarewell } from './scenes/tour';
import { distort } from './stage/distortion';
import { morvenaOverride } from './stage/morvena';
import { outlandsText } from './text';
import { outlandsItems } from './world/items';
import { keyItems } from './world/keys';
import { contacts } from './world/phone';
import { outlandsWeapons } from './world/weapons';

/** Joins the Outlands to the game: what there is, whom one can fight, and what happens. */
export function wireOutlands(): void {
  addMap('outlands', 'imOutlands', outlandsMap);
  battler.weapons.register(outlandsWeapons);
  items.register(outlandsItems);
  keyring.register(keyItems);
  phone.register(contacts);
  rooms.register(outlandsRooms);
  saver.locations.register(outlandsText.s_save_outlands);
  translator.addText('outlands', outlandsText);
  loadLine('OUTLANDS BOOTSTRAP');

  addFights('OUTLANDS', outlandsPatterns, outlandsOpponents, outlandsGroups);

  openOutlands();
  // Whether Morvena was killed is asked only after init-between, not while wiring. The void says
  // that nobody waits for this promise, so wireOutlands returns before the override is decided.
  void events.on('init-between').then(() => {
    if (isKilled('wastelands_morvena')) morvenaOverride();
  });
  events.on('teleport-pre', sayFarewell);
  // The reaction is started and not waited for, so the listener itself returns nothing to the
  // event.
  events.on('battle', () => void roomReaction(mourning));
  renderer.on('tick', distort);
  loadLine('OUTLANDS AREA');
}
