/*
 * Registers an area's maps, items, rooms, text and fights with the shared registries, then opens
 * the area and hooks its reactions to game events. It all happens in one call, with a loading line
 * after the registrations and another at the end.
 */
import { addFights, addMap } from '#content/common';
import { loadLine } from '#engine/core';
import { battler, saver } from '#framework';
import { events, game, items, rooms, speech } from '#game/core';
import { SAVE } from '#game/save';
import { tome } from '#game/story';
import { translator } from '#game/translator';
import { openFoundry } from './area';
import { foundryGroups, foundryOpponents, foundryPatterns } from './battles';
import { foundryMap, foundryOverlayMap, foundryRooms } from './rooms';
import { watchHunt } from './scenes/finale/hunt';
import { react } from './scenes/mourning';
import { resumeStereo, turnOffStereo } from './scenes/stereo';
import { playGribbsTune } from './stage/gribbs-tune';
import { endVision } from './stage/vision';
import { isGribbPosted } from './story';
import { foundryText } from './text';
import { foundryItems } from './world/items';
import { speakers } from './world/speakers';
import { foundryWeapons } from './world/weapons';

/** Joins the Foundry to the game: what there is, whom one can fight, and what happens. */
export function wireFoundry(): void {
  addMap('foundry', 'imFoundry', foundryMap);
  addMap('foundry-overlay', 'imFoundryOverlay', foundryOverlayMap);
  battler.weapons.register(foundryWeapons);
  items.register(foundryItems);
  rooms.register(foundryRooms);
  saver.locations.register(foundryText.s_save_foundry);
  speech.presets.register(speakers);
  translator.addText('foundry', foundryText);
  loadLine('FOUNDRY BOOTSTRAP');

  addFights('FOUNDRY', foundryPatterns, foundryOpponents, foundryGroups);

  openFoundry();
  watchHunt();
  // This listens to every battle in the game, so the room's first letter keeps the reaction to
  // rooms whose names start with "f". `void` lets it run without being waited for.
  events.on('battle', () => {
    if (game.room.startsWith('f')) void react();
  });
  // Without a handler, `on` gives something to wait for, and the stereo resumes once the game has
  // loaded.
  void events.on('loaded').then(resumeStereo);
  events.on('story-end', turnOffStereo);
  // Both checks look at one move from opposite ends: the vision ends on leaving `f_truth`, the
  // tune starts on the way into `f_gribb`.
  events.on('teleport-start', (from, to) => {
    if (from === 'f_truth' && SAVE.data.n.epiphany === tome.shining) endVision();
    if (to === 'f_gribb' && isGribbPosted()) void playGribbsTune();
  });
  loadLine('FOUNDRY AREA');
}
