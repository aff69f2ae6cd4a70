/*
 * Hands everything that makes up Brumewick to the shared registries, then opens the area and ties
 * its scenes and its jukebox to events of the game. The registering waits until wireBrumewick is
 * called. It is meant for a single call, as a second one would add the listeners again.
 */
import { addFights, addMap } from '#content/common';
import { isKilled } from '#content/common/story/run';
import { loadLine } from '#engine/core';
import { battler, keyring, phone, roomReaction, saver } from '#framework';
import { events, items, rooms } from '#game/core';
import { translator } from '#game/translator';
import { openBrumewick } from './area';
import { brumewickGroups, brumewickOpponents, brumewickPatterns } from './battles';
import { brumewickMap, brumewickRooms } from './rooms';
import { stopBy } from './scenes/brothers/talk';
import { mourning } from './scenes/mourning';
import { osbrickOverride } from './stage';
import { makeWayForJukebox, resumeJukebox, turnOffJukebox } from './stage/jukebox';
import { addNavscript } from './stage/navscript';
import { brumewickText } from './text';
import { brumewickItems } from './world/items';
import { keyItems } from './world/keys';
import { osbrick } from './world/phone';
import { brumewickWeapons } from './world/weapons';

/** Joins Brumewick to the game: what there is, whom one can fight, and what happens. */
export function wireBrumewick(): void {
  addMap('brumewick', 'imBrumewick', brumewickMap);
  battler.weapons.register(brumewickWeapons);
  items.register(brumewickItems);
  keyring.register(keyItems);
  phone.register('osbrick', osbrick);
  rooms.register(brumewickRooms);
  saver.locations.register(brumewickText.s_save_brumewick);
  translator.addText('brumewick', brumewickText);
  addNavscript();
  loadLine('BRUMEWICK BOOTSTRAP');

  addFights('BRUMEWICK', brumewickPatterns, brumewickOpponents, brumewickGroups);

  openBrumewick();
  // Without a handler, on gives something to wait for. Whether Osbrick is dead is therefore asked
  // when the event comes, and not while the game is still being wired.
  void events.on('init-between').then(() => {
    if (isKilled('brumewick_osbrick')) osbrickOverride();
  });
  events.on('teleport-pre', stopBy);
  // The braces of void keep the result of the reaction from the event, so the battle gets nothing
  // back from it.
  events.on('battle', () => void roomReaction(mourning));
  void events.on('loaded').then(resumeJukebox);
  events.on('story-end', turnOffJukebox);
  events.on('teleport-start', makeWayForJukebox);
  loadLine('BRUMEWICK AREA');
}
