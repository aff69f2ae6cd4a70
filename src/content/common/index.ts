// What all areas share: who there is and how they look and speak, the rooms between the areas, and what any room may do.
//
// For an area there are `createMap` for its rooms, `resident`, `createOpponent`, `makeGroups` and `roam` for its fights, the
// kit for its bullets, ./stage for its scenes, and ./text/lines for its words. `addMap` and `addFights` make them known.
import type { ZorvaneShop } from '#game/records';

export * from './battles';
export { BorderManager, borderManager, borders } from './borders';
export { characters } from './characters';
export { combo } from './combo';
export { defineItems, type ItemIn, type ItemKey, type ItemRow } from './items';
export * from './kit';
export * from './party';
export { figure, picture, type Sides, sides } from './pictures';
export { type FaceKey, faces, nerethDialogue } from './portraits';
export { _map, addMap, commonRooms, createMap } from './rooms';
export { bullyEnding } from './scenes/last-night';
export { basic, blue, brightenSky, galaxy, grey } from './sky';
export { Flight, type View } from './sky/flight';
export { slowDown } from './slow-down';
export { type Faces, speaker, speakers, voice } from './speech';
export { endCall, quickCall } from './stage/calls';
export { genCB } from './stage/corners';
export { evacuate } from './stage/evacuate';
export { hangMirror, type Mirror } from './stage/mirror';
export { tripper } from './stage/trip';
export { rgHeaders } from './stage/wobble';
export { genoDisplay, musicOverrides, updateMusic } from './start/dark-world';
export { updateMoniker, updateName } from './start/names';
export { oversaver } from './start/oversaver';
export { lazyLoader, queue, queueLoader } from './start/queue';
export { cs_state } from './story/archive';
export { epilogueOverride } from './story/epilogue';
export { helmetneth, helmetnethAttack, helmetoverride } from './story/helmet';
export { hasFeed, pms } from './story/pms';
export { areFew } from './story/population';
export { isSaved, survivors } from './story/survivors';
export { tavrininter } from './story/tavrininter';
export { jitter, strikeAt } from './strike';
export { type Hit, swing } from './swing';
export { commonText } from './text';

/** Whoever sells something belongs to an area. */
export const commonShops: Record<string, ZorvaneShop> = {};
