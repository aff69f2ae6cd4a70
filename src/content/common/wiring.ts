import { loadLine } from '#engine/core';
import type { KintarEntity } from '#engine/scene';
import { battler, frontEnder, phone, player, portraits, saver } from '#framework';
import { events, rooms, speech } from '#game/core';
import { SAVE } from '#game/save';
import { translator } from '#game/translator';
import { enterRoom } from './arrival';
import { addFights, commonGroups, commonOpponents, commonPatterns } from './battles';
import { cutShort } from './battles/music';
import { borderManager } from './borders';
import { watchFlights } from './kit/bullets';
import { alphaCheck, bimmo, dressPlayer, hornkin, hornkinTrue, ulneth } from './party';
import { contacts } from './phone';
import { faces } from './portraits';
import { _map, addMap, commonRooms } from './rooms';
import { commonScript } from './script';
import { speakers } from './speech';
import { updateMusic } from './start/dark-world';
import { oversaver } from './start/oversaver';
import { enterWorld } from './start/overworld';
import { loadQueue } from './start/queue';
import { beginRun } from './start/run';
import { isKillingRoute } from './story/run';
import { commonText } from './text';

/** Joins to the game what all areas share: the start of a run, the companions, and what rooms ask for. */
export function wireCommon(): void {
  for (const act of Object.keys(commonText.b_act) as (keyof typeof commonText.b_act)[])
    battler.acts.register(act, () => commonText.b_act[act]);
  addMap('_', 'im_', _map);
  phone.register(contacts);
  portraits.register(faces);
  rooms.register(commonRooms);
  saver.locations.register(commonText.s_save_common);
  speech.presets.register(speakers);
  translator.addText('common', commonText);
  frontEnder.borders = borderManager;
  loadLine('COMMON BOOTSTRAP');

  addFights('COMMON', commonPatterns, commonOpponents, commonGroups);
  events.on('fatal', cutShort);
  watchFlights();

  player.on('tick', dressPlayer);
  // Added after the listeners that give people the room's color, since this changes it.
  const walkers: KintarEntity[] = [player, hornkin, hornkinTrue, bimmo, ulneth];
  for (const walker of walkers) walker.on('tick', alphaCheck);

  void events.on('loaded').then(loadQueue);
  void events.on('loaded', 1).then(() => {
    oversaver.primed = isKillingRoute();
  });
  events.on('init-between', beginRun);
  events.on('init-overworld', enterWorld);
  // The player's own first save has replaced the murderous run, and must not be written over.
  events.on('saved', () => {
    oversaver.primed = false;
  });

  events.on('teleport', () => {
    if (SAVE.ready) updateMusic();
  });
  events.on('teleport', enterRoom);
  events.on('script', commonScript);
  loadLine('COMMON AREA');
}
