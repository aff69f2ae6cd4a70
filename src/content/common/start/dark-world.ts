// The rooms as they sound and look once the story has gone dark.
import { musicRegistry } from '#assets';
import { KintarInventory } from '#engine/assets';
import { KintarSprite } from '#engine/scene';
import { maps, rooms } from '#game/core';
import type { ZorvaneRoom } from '#game/records';
import { isKillingRoute, isRescue, isVexalonOffAir } from '../story/run';

declare module '#game/records/room' {
  interface RoomMetadata {
    /** The room's own music, to be restored when the killing has stopped, or when Vexalon is back. */
    restoreMuzak?: string;
    restoreZigma?: string;
  }
}

type Exchange = (readonly [music: string, instead: string | null])[];

/** What is heard in place of each piece while the player is out to kill; null for silence. */
export const musicOverrides: Exchange = [
  ['muscle', null],
  ['factory', 'factoryEmpty'],
  ['brumewick', 'brumewickEmpty'],
  ['brumewickTown', 'brumewickTownEmpty'],
  ['factoryquiet', 'factoryquietEmpty'],
  ['halcyra', 'halcyraEmpty'],
  ['mall', 'youscreweduppal'],
  ['CORE', 'youscreweduppal'],
];

/** The mall belongs to Vexalon, the star, and is silent without him. */
const starless: Exchange = [['mall', null]];

/** What the rooms are like at present: `state` without life, `dark` as at night, `mus` without the star's music. */
export const genoDisplay = { state: false, dark: false, mus: false };

/** Brings the rooms in line with the story, where something has changed. */
export function updateMusic(): void {
  const murder = isRescue() || isKillingRoute();
  if (murder !== genoDisplay.state) {
    genoDisplay.state = murder;
    if (murder) exchangeMusic(musicOverrides, 'restoreMuzak');
    else restoreMusic('restoreMuzak');
  }
  const gone = isVexalonOffAir();
  if ((murder || gone) !== genoDisplay.dark) {
    genoDisplay.dark = murder || gone;
    if (genoDisplay.dark) repaint('halcyra-b', 'halcyra-b-dark');
    else repaint('halcyra-b-dark', 'halcyra-b');
  }
  if (gone !== genoDisplay.mus) {
    genoDisplay.mus = gone;
    if (gone) exchangeMusic(starless, 'restoreZigma');
    else restoreMusic('restoreZigma');
  }
}

type Mark = 'restoreMuzak' | 'restoreZigma';

function exchangeMusic(table: Exchange, mark: Mark): void {
  for (const room of rooms.values()) {
    const exchange = table.find(([music]) => music === room.score.music);
    if (!exchange) continue;
    const [music, instead] = exchange;
    room.metadata[mark] = music;
    setMusic(room, instead);
  }
}

function restoreMusic(mark: Mark): void {
  for (const room of rooms.values()) {
    const music = room.metadata[mark];
    if (!music) continue;
    delete room.metadata[mark];
    setMusic(room, music);
  }
}

/** Gives a room other music, and has that loaded with it in place of the old one. */
function setMusic(room: ZorvaneRoom, music: string | null): void {
  const { preload, score } = room;
  const old = score.music === null ? undefined : musicRegistry.of(score.music).audio;
  const assets = preload.assets.filter(asset => asset !== old);
  if (music !== null) assets.push(musicRegistry.of(music).audio);
  score.music = music;
  room.preload = new KintarInventory(...assets);
  room.preload.name = preload.name;
  // Loaded anew before the old assets are released, so that those in use stay loaded.
  if (!preload.promise) return;
  void room.preload.load();
  preload.unload();
}

/** In all rooms with one map's picture, shows that of another map. */
function repaint(from: string, to: string): void {
  if (!maps.has(from) || !maps.has(to)) return;
  const [old, next] = [from, to].map(key => maps.of(key));
  for (const room of rooms.values()) {
    // Other rooms are skipped, since reading a room's layers creates all its objects.
    if (!room.preload.assets.includes(old)) continue;
    const picture = room.layers.below?.[0];
    if (picture instanceof KintarSprite && picture.frames[0] === old.image) picture.frames = [next.image];
  }
}
